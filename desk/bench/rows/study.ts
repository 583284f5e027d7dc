import type { Phone, Row } from '../phone';

const stateWithoutQuestions = '200 words without a question';
const studyButton = 'text=/开始学习|继续学习/';

async function openStudy(phone: Phone, state?: string) {
  const { page } = phone;
  await phone.openLearnTab(state);
  await page.tap(studyButton);
  await page.waitForSelector('text=认识');
  await page.waitForTimeout(1500);
}

/** Says of each word that it is known. */
async function studyWords({ page }: Phone, count: number, pause = 650) {
  for (let i = 0; i < count; i++) {
    await page.tap('text="认识"');
    await page.waitForTimeout(pause);
  }
}

/**
 * Studies words, the last six slowly. After quick answers, the pager holds a varying number of cards, which would
 * change the heap that is measured next.
 */
async function studyAndSettle(phone: Phone, count: number) {
  await studyWords(phone, count - 6);
  await studyWords(phone, 6, 1500);
}

export const studyRows: Row[] = [
  {
    name: "study: a tap on the study button to the first word's card",
    unit: 'ms',
    limit: 400,
    async measure(phone) {
      await phone.openLearnTab();
      return phone.tapToFrame(studyButton, () => document.body.textContent.includes('点击查看释义'));
    },
  },
  {
    name: "study: a verdict to the next word's card coming in",
    unit: 'ms',
    limit: 250,
    async measure(phone) {
      await openStudy(phone);
      return phone.tapToFrame('text="认识"', () => document.body.textContent.includes('adventure'));
    },
  },
  {
    name: "study: 不认识 to the clip's first picture",
    unit: 'ms',
    limit: 500,
    async measure(phone) {
      await openStudy(phone);
      return phone.tapToFrame('text="不认识"', () => (document.querySelector('video')?.readyState ?? 0) >= 2);
    },
  },
  {
    name: 'study: late frames, 30 swipes through studied words',
    unit: '%',
    limit: 1,
    async measure(phone) {
      await openStudy(phone, stateWithoutQuestions);
      await studyWords(phone, 6);
      return phone.lateFrames(async () => {
        for (let i = 0; i < 30; i++) {
          await phone.swipeUp(2500, i % 10 < 5 ? 450 : -450);
          await phone.page.waitForTimeout(250);
        }
      });
    },
  },
  {
    name: 'study: heap after 100 words, against 10',
    unit: '%',
    limit: 5,
    phone: { isForMemory: true },
    async measure(phone) {
      await openStudy(phone, stateWithoutQuestions);
      await studyAndSettle(phone, 10);
      return phone.heapGrowth(() => studyAndSettle(phone, 90));
    },
  },
  {
    name: "study: script beyond the learn tab's",
    unit: 'kB',
    limit: 60,
    async measure(phone) {
      const { page } = phone;
      await page.waitForSelector('text=今日单词');
      // From here on, only the code for studying loads: that of the other tabs waits while the learner studies.
      const before = await phone.scriptSize();
      await page.tap(studyButton);
      await page.waitForSelector('text=认识');
      // A card that has just appeared ignores taps.
      await page.waitForTimeout(1000);
      await page.tap('text="不认识"');
      await page.waitForSelector('video');
      return { value: (await phone.scriptSize()) - before };
    },
  },
];
