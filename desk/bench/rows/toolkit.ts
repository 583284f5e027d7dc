import type { Row } from '../phone';

const toolkitPage = '/desk/bench/toolkit.html';

export const toolkitRows: Row[] = [
  {
    name: 'toolkit: script of a page that uses it alone',
    unit: 'kB',
    limit: 110,
    path: toolkitPage,
    async measure(phone) {
      await phone.page.waitForSelector('#clips');
      return { value: await phone.scriptSize() };
    },
  },
  {
    name: 'toolkit: start to first picture',
    unit: 'ms',
    path: toolkitPage,
    async measure(phone) {
      const { page } = phone;
      await page.waitForSelector('#clips');
      const value = await page.evaluate(() => performance.getEntriesByName('first-contentful-paint')[0]?.startTime);
      return { value: value ?? Number.NaN };
    },
  },
  {
    name: "toolkit: a tap to the new page's first frame",
    unit: 'ms',
    limit: 100,
    path: toolkitPage,
    async measure(phone) {
      await phone.page.waitForSelector('#words');
      // Taps on what has just come don't count.
      await phone.page.waitForTimeout(650);
      return phone.tapToFrame('#words', () => document.body.textContent.includes('word 119'));
    },
  },
  {
    name: 'toolkit: late frames, 30 swipes through clip-sized pages',
    unit: '%',
    limit: 1,
    path: toolkitPage,
    async measure(phone) {
      const { page } = phone;
      await page.tap('#clips');
      await page.waitForTimeout(800);
      return phone.lateFrames(async () => {
        for (let i = 0; i < 30; i++) {
          await phone.swipeUp();
          await page.waitForTimeout(250);
        }
      });
    },
  },
  {
    name: 'toolkit: late frames, flings through a list of 5,000 uneven rows',
    unit: '%',
    limit: 1,
    path: toolkitPage,
    async measure(phone) {
      const { page } = phone;
      await page.tap('#list');
      await page.waitForTimeout(800);
      return phone.lateFrames(() => phone.flingThroughList());
    },
  },
  {
    name: 'toolkit: heap after 100 pages opened and closed, against 10',
    unit: '%',
    limit: 5,
    path: toolkitPage,
    phone: { isForMemory: true },
    async measure(phone) {
      const { page } = phone;
      await page.waitForSelector('#words');
      // Taps on what has just come don't count.
      await page.waitForTimeout(650);
      const cycle = async (count: number) => {
        for (let i = 0; i < count; i++) {
          await page.tap('#words');
          await page.waitForTimeout(650);
          await page.evaluate('navigatorWidget.pop()');
          await page.waitForTimeout(650);
        }
      };
      await cycle(10);
      return phone.heapGrowth(() => cycle(90));
    },
  },
];
