import type { Phone, Row } from '../phone';

const searchField = '[placeholder=请输入要查询或翻译的内容]';

async function openSearch(phone: Phone) {
  await phone.openLearnTab();
  await phone.answerSoon('search', 'SugVoc');
  await phone.page.tap('[aria-label=查词]');
  await phone.page.waitForSelector('text=近期学习');
  await phone.page.waitForTimeout(1000);
}

export const searchRows: Row[] = [
  {
    name: 'search: a key press to its letter, while suggestions come',
    unit: 'ms',
    limit: 50,
    async measure(phone) {
      const { page } = phone;
      await openSearch(phone);
      await page.evaluate(() => {
        addEventListener('keydown', ({ timeStamp }) => {
          performance.mark('start', { startTime: timeStamp });
          // The next frame shows the letter. It has been drawn once the frame after it begins.
          requestAnimationFrame(() => requestAnimationFrame((startTime) => performance.mark('shown', { startTime })));
        });
      });
      return phone.timeBetweenMarks(async () => {
        // The client asks the service 200 ms after a key, so the answer comes at about the time of the next key.
        for (const key of 'appreci') {
          await page.keyboard.press(key);
          await page.waitForTimeout(260);
        }
      });
    },
  },
  {
    name: "search: the service's answer to its rows",
    unit: 'ms',
    limit: 100,
    async measure(phone) {
      const { page } = phone;
      await openSearch(phone);
      await page.fill(searchField, 'apple');
      return phone.answerToFrame(
        '/search?',
        () => page.keyboard.press('Enter'),
        () => document.body.textContent.includes('apple的相关视频'),
      );
    },
  },
  {
    name: 'search: late frames, flings through the 120 clips of a word',
    unit: '%',
    limit: 1,
    async measure(phone) {
      const { page } = phone;
      await openSearch(phone);
      await page.fill(searchField, 'the');
      await page.keyboard.press('Enter');
      await page.waitForSelector('text=the的相关视频');
      await page.waitForTimeout(1500);
      return phone.lateFrames(async () => {
        for (let i = 0; i < 25; i++) {
          await phone.swipeUp(4000);
          await page.waitForTimeout(700);
        }
      });
    },
  },
];
