import type { Phone, Row } from '../phone';

/** Opens the tab of clips after a look at the first tab, and measures how long that takes. */
async function openDiscovery(phone: Phone) {
  await phone.openLearnTab();
  await phone.page.waitForTimeout(2000);
  await phone.answerSoon('channelList', 'feedList');
  return phone.tapToFrame('text="发现"', () => document.querySelectorAll('img[src^="data:image/webp"]').length > 1);
}

/** Opens the pager over the list, at its first clip. */
async function openClipPager(phone: Phone) {
  const { page } = phone;
  await openDiscovery(phone);
  await page.waitForTimeout(1500);
  await phone.press('[role=button][class*="_title_"] >> visible=true');
  await page.waitForTimeout(1000);
  // Closes the hint about swiping, which comes the first time.
  await phone.press('text=上下滑动可切换视频');
  await page.waitForTimeout(1500);
}

export const discoveryRows: Row[] = [
  {
    name: 'discovery: a tap on the tab to its first posters',
    unit: 'ms',
    limit: 400,
    measure: (phone) => openDiscovery(phone),
  },
  {
    name: 'discovery: a tap on a clip to its first moving picture',
    unit: 'ms',
    limit: 500,
    async measure(phone) {
      await openDiscovery(phone);
      await phone.page.waitForTimeout(1500);
      return phone.tapToFrame('[aria-label="播放或暂停视频"]', () => document.querySelector('video')?.currentTime);
    },
  },
  {
    name: 'discovery: late frames, flings through 200 clips',
    unit: '%',
    limit: 1,
    async measure(phone) {
      await openDiscovery(phone);
      await phone.page.waitForTimeout(1500);
      return phone.lateFrames(async () => {
        for (let i = 0; i < 4; i++) await phone.flingThroughList();
      });
    },
  },
  {
    name: 'discovery: late frames, 30 swipes through the pager',
    unit: '%',
    limit: 1,
    async measure(phone) {
      await openClipPager(phone);
      return phone.lateFrames(async () => {
        for (let i = 0; i < 30; i++) {
          await phone.swipeUp();
          await phone.page.waitForTimeout(1000);
        }
      });
    },
  },
  {
    name: 'discovery: heap after 100 clips watched, against 10',
    unit: '%',
    limit: 5,
    phone: { isForMemory: true },
    async measure(phone) {
      await openClipPager(phone);
      const watch = async (count: number) => {
        for (let i = 0; i < count; i++) {
          await phone.swipeUp();
          await phone.page.waitForTimeout(700);
        }
      };
      await watch(10);
      return phone.heapGrowth(() => watch(90));
    },
  },
];
