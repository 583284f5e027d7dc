import type { Phone, Row } from '../phone';

const toolkitPath = '/desk/bench/toolkit.html';

/** Waits until the page takes taps. Those on something that has just appeared are ignored. */
async function waitForButtons({ page }: Phone) {
  await page.waitForSelector('#words');
  await page.waitForTimeout(650);
}

async function open(phone: Phone, button: string, content: string) {
  const { page } = phone;
  await waitForButtons(phone);
  await page.tap(button);
  await page.waitForSelector(content);
  await page.waitForTimeout(800);
}

export const toolkitRows: Row[] = [
  {
    name: 'toolkit: script of a page that uses it alone',
    unit: 'kB',
    limit: 110,
    path: toolkitPath,
    async measure(phone) {
      await phone.page.waitForSelector('#clips');
      return { value: await phone.scriptSize() };
    },
  },
  {
    name: 'toolkit: start to first picture',
    unit: 'ms',
    path: toolkitPath,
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
    path: toolkitPath,
    async measure(phone) {
      await waitForButtons(phone);
      return phone.tapToFrame('#words', () => document.body.textContent.includes('word 119'));
    },
  },
  {
    name: 'toolkit: late frames, 30 swipes through clip-sized pages',
    unit: '%',
    limit: 1,
    path: toolkitPath,
    async measure(phone) {
      const { page } = phone;
      await open(phone, '#clips', 'text="word 59"');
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
    path: toolkitPath,
    async measure(phone) {
      await open(phone, '#list', 'text="word 5"');
      return phone.lateFrames(() => phone.flingThroughList());
    },
  },
  {
    name: 'toolkit: heap after 100 pages opened and closed, against 10',
    unit: '%',
    limit: 5,
    path: toolkitPath,
    phone: { isForMemory: true },
    async measure(phone) {
      const { page } = phone;
      await waitForButtons(phone);
      const openAndClosePages = async (count: number) => {
        for (let i = 0; i < count; i++) {
          await page.tap('#words');
          await page.waitForTimeout(650);
          await page.evaluate('navigatorWidget.pop()');
          await page.waitForTimeout(650);
        }
      };
      await openAndClosePages(10);
      return phone.heapGrowth(() => openAndClosePages(90));
    },
  },
];
