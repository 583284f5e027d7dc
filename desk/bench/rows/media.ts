import type { Row } from '../phone';

const mediaPath = '/desk/bench/media.html';

export const mediaRows: Row[] = [
  {
    // Has no limit, since much of the work here is the desk's own: a phone fetches pictures outside of the page.
    name: 'media: late frames, flings through a list of 1,000 pictures',
    unit: '%',
    path: mediaPath,
    async measure(phone) {
      await phone.page.waitForSelector('img');
      return phone.lateFrames(() => phone.flingThroughList());
    },
  },
  {
    name: 'media: heap after 100 clips played, against 10',
    unit: '%',
    limit: 5,
    path: mediaPath,
    phone: { isForMemory: true },
    async measure(phone) {
      const { page } = phone;
      await page.waitForFunction('window.playClips');
      const play = (count: number) => page.evaluate(`playClips(${count})`);
      await play(10);
      return phone.heapGrowth(() => play(90));
    },
  },
];
