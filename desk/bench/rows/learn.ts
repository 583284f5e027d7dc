import type { Row } from '../phone';

export const learnRows: Row[] = [
  {
    name: 'start: the home page drawn',
    unit: 'ms',
    limit: 1000,
    measure: (phone) => phone.startToFrame(() => document.body?.textContent.includes('奖学金')),
  },
  {
    name: "learn: today's card drawn",
    unit: 'ms',
    limit: 1500,
    measure: (phone) => phone.startToFrame(() => document.body?.textContent.includes('今日单词')),
  },
  {
    name: "learn: script until today's card is drawn",
    unit: 'kB',
    limit: 250,
    async measure(phone) {
      await phone.page.waitForSelector('text=今日单词');
      return { value: await phone.scriptSize() };
    },
  },
  {
    name: 'learn: late frames, while ring and bar grow and the tab scrolls',
    unit: '%',
    limit: 1,
    async measure(phone) {
      const { page } = phone;
      await page.waitForSelector('text=今日单词');
      return phone.lateFrames(async () => {
        await page.waitForTimeout(1500);
        await phone.flingThroughList();
      });
    },
  },
];
