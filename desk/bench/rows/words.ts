import { fastPhoneSpeed, type Phone, type Row } from '../phone';

const listButton = '[aria-label="单词列表"]';

/** Opens the menu that sorts the list, and waits until it takes taps. */
async function openSortMenu({ page }: Phone) {
  await page.waitForSelector('text=最近添加');
  await page.waitForTimeout(1000);
  await page.tap('text=最近添加');
  await page.waitForSelector('text=字母顺序');
  await page.waitForTimeout(1000);
}

/**
 * Opens the new-words book with 5,000 words, in alphabetical order, and waits until the phone has stored them. Until
 * then, the phone is a fast one.
 */
async function openLongBook(phone: Phone) {
  const { page } = phone;
  await phone.openLearnTab('5000 new words');
  await page.tap(listButton);
  await openSortMenu(phone);
  await page.tap('text=字母顺序');
  await page.waitForSelector('h3:text-is("A")');
  await page.waitForSelector('text=共5000词');
  await page.waitForTimeout(4000);
  await phone.slowDown();
}

export const wordsRows: Row[] = [
  {
    name: 'words: a tap to the first rows of 5,000 new words',
    unit: 'ms',
    limit: 400,
    async measure(phone) {
      await phone.openLearnTab('5000 new words');
      return phone.tapToFrame(listButton, () => document.body.textContent.includes('共5000词'));
    },
  },
  {
    name: 'words: a tap to alphabetical order, while the service is silent',
    unit: 'ms',
    limit: 400,
    phone: { speed: fastPhoneSpeed },
    async measure(phone) {
      const { page } = phone;
      await openLongBook(phone);
      await page.evaluate(() => window.desk?.setScenario('GetVocList', { $delay: 60_000 }));
      await page.evaluate(() => window.desk?.back());
      await page.waitForTimeout(1000);
      await page.tap(listButton);
      await openSortMenu(phone);
      return phone.tapToFrame('text=字母顺序', () => document.querySelector('h3')?.textContent === 'A');
    },
  },
  {
    name: 'words: late frames, flings through 5,000 new words and back',
    unit: '%',
    limit: 1,
    phone: { speed: fastPhoneSpeed },
    async measure(phone) {
      const { page } = phone;
      await openLongBook(phone);
      await page.waitForTimeout(1000);
      return phone.lateFrames(async () => {
        for (const distance of [-450, 450]) {
          for (let i = 0; i < 8; i++) {
            await phone.swipeUp(4000, distance);
            await page.waitForTimeout(i < 7 ? 100 : 1500);
          }
        }
      });
    },
  },
];
