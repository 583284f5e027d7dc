import type { Row } from '../phone';

const firstStartPath = '/client?firstStart=true';

export const firstRunRows: Row[] = [
  {
    name: "first run: start to the welcome's first moving picture",
    unit: 'ms',
    limit: 1500,
    path: firstStartPath,
    measure: (phone) =>
      phone.startToFrame(() => {
        const clip = document.querySelector('video');
        // The clip counts as seen once the cover over it has begun to fade.
        const cover = document.querySelector('img[src*=welcome_cover]');
        return clip?.currentTime && cover && Number(getComputedStyle(cover).opacity) < 1;
      }),
  },
  {
    name: 'first run: late frames, while layers come and go over the clip',
    unit: '%',
    limit: 2,
    path: firstStartPath,
    async measure(phone) {
      const { page } = phone;
      const openLayer = async (button: string, next: string) => {
        await phone.press(`text="${button}" >> visible=true`);
        await page.waitForSelector(`text="${next}" >> visible=true`);
        await page.waitForTimeout(1000);
      };
      await page.waitForSelector('text="跳过"');
      // Opens these layers once before measuring, since that loads the book covers. On a phone the host fetches them,
      // outside of the page.
      await openLayer('跳过', '跳过测试');
      await openLayer('跳过测试', '听得懂的歌词');
      await openLayer('听得懂的歌词', '开始学习这本单词书');
      return phone.lateFrames(async () => {
        await openLayer('换本单词书', '听得懂的歌词');
        await openLayer('听得懂的歌词', '开始学习这本单词书');
        await openLayer('开始学习这本单词书', '跳过');
        await openLayer('跳过', '不允许');
        await openLayer('不允许', '开始学习');
      });
    },
  },
];
