// The way of a new learner in WebKit, the engine of iPhones: from the welcome to the clip of the first word.
import { buildDesk, serveDesk } from './desk.mjs';
import { prepare, prepareWebKit } from './setup.mjs';
import { WebKitPage } from './webkit.mjs';

const bookTitle = '看视频学单词 · 远行篇';

prepare();
prepareWebKit();
buildDesk();
console.log('• Learning the first word in WebKit, the engine of iPhones');
try {
  await learnFirstWord(await serveDesk());
} catch (error) {
  console.error(`\n✗ ${error.message}`);
  process.exit(1);
}
console.log('✓ Its clip plays.');
process.exit();

async function learnFirstWord(port) {
  const settings = 'platform=ios&firstStart=true&notificationPermission=1';
  const page = await WebKitPage.open(`http://localhost:${port}/client?${settings}`);
  await page.tap('我知道了');
  await skipFilm(page, '跳过测试');
  const heights = await page.see(bookTitle, heightsOf, bookTitle);
  if (heights.needed > heights.given + 1) throw new Error(`The title "${bookTitle}" is cut.`);
  await page.tap(bookTitle);
  await skipFilm(page, '开始学习这本单词书');
  await page.tap('不认识');
  await page.see('a clip that plays', () =>
    [...document.querySelectorAll('video')].some(({ currentTime }) => currentTime > 0.1),
  );
}

/** Skips a film, and taps what follows. On a busy machine the film may be over before it can be skipped. */
async function skipFilm(page, next) {
  if ((await page.tap('跳过', next)) !== next) await page.tap(next);
}

/** Runs in the page: how high a text is, and how high it would have to be to show whole. */
function heightsOf(text) {
  const element = [...document.querySelectorAll('p')].find((one) => one.textContent.replace('\u00a0', ' ') === text);
  return element && { given: element.clientHeight, needed: element.scrollHeight };
}
