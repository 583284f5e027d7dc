import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { KivoRouter } from '~/kit/router/kivo-router';
import { DeskClient } from '~desk/client.testing';
import { routeTable } from './route-table';

/** How bright the client is where the status bar's icons stand, from 0 to 1. */
async function brightnessOfTop(box: HTMLElement): Promise<number> {
  const picture = new Image();
  picture.src = `data:image/png;base64,${await page.screenshot({ element: box, save: false })}`;
  await picture.decode();
  const pixel = new OffscreenCanvas(1, 1).getContext('2d') as OffscreenCanvasRenderingContext2D;
  const scale = picture.width / box.offsetWidth;
  pixel.drawImage(picture, 24 * scale, 4 * scale, 40 * scale, 12 * scale, 0, 0, 1, 1);
  const [red = 0, green = 0, blue = 0] = pixel.getImageData(0, 0, 1, 1).data;
  return (0.3 * red + 0.6 * green + 0.1 * blue) / 255;
}

test.each([
  ['//choose_review', '智能复习'],
  ['//exercise_review', '复习设置'],
  ['//learn_settings', '自动加入生词本'],
  ['//ChallengeGameEntry', '开始挑战'],
  ['//ai_book_intro', '关闭'],
  ['//my_study_data', '付出与收获'],
  ['//my_team_info', '退出队伍'],
  ['//team_square', '推荐队伍'],
  ['//root_sell_page', '常用词根，完整收录'],
])('the icons of the status bar stand out from the top of the page %s', async (address, content) => {
  const client = await DeskClient.start();
  KivoRouter.init({
    pages: routeTable,
    homePage: () => null,
    notFoundAddress: async () => '',
    bindInvite: async () => {},
  });
  client.open(address);
  await client.see(content);
  await expect.poll(() => client.navigator.currentRoute?.animation.value).toBe(1);
  const fittingIcons = async () => ((await brightnessOfTop(client.box)) > 0.6 ? 'dark' : 'light');
  await expect.poll(fittingIcons).toBe(client.desk.screen.statusBar.value);
});
