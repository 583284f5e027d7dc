import type { Row } from '../phone';

export const clipsRows: Row[] = [
  {
    name: 'clips: a tap on a word to its card',
    unit: 'ms',
    limit: 100,
    path: '/kit?gallery=Clips',
    async measure(phone) {
      const { page } = phone;
      await page.waitForSelector('text=打开');
      await page.waitForTimeout(1000);
      await page.tap('text=打开');
      await page.waitForSelector('[aria-label="播放或暂停视频"]');
      await page.waitForTimeout(1000);
      await page.tap('[aria-label="播放或暂停视频"]');
      // The card counts as seen from the moment in which it begins to fade in.
      return phone.tapToFrame('text=once', () => {
        const card = document.querySelector('[role=dialog]');
        return card && Number(getComputedStyle(card).opacity) > 0;
      });
    },
  },
];
