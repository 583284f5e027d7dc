import { spawnSync } from 'node:child_process';
import { existsSync, mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { chromium, type Locator, type Page, type Route } from 'playwright-core';
import { afterAll, expect, onTestFinished, test, vi } from 'vitest';
import { createService } from '../desk/service/service';
import { dependencies } from '../package.json';
import config from '../vite.phone.config';
import { findChromium } from './chromium.mjs';
import { newerNames } from './newer-names';

const folder = mkdtempSync(join(tmpdir(), 'kivo-phone-'));
afterAll(() => rmSync(folder, { recursive: true }));
const { output } = build({ VITE_COMPANY_NAME: 'Owl' });

function build(settings: NodeJS.ProcessEnv) {
  const env = { ...process.env, NODE_ENV: 'production', ...settings };
  const { status, stdout, stderr } = spawnSync(process.execPath, ['scripts/build.mjs', '--outDir', folder], { env });
  return { status, output: `${stdout}${stderr}` };
}

/** Opens the bundle with a host in the page. Requests for anything but its files go to the desk's service. */
async function open(host: string): Promise<Page> {
  const browser = await chromium.launch({ executablePath: findChromium() });
  onTestFinished(() => browser.close());
  const page = await browser.newPage({ viewport: { width: 390, height: 844 }, hasTouch: true });
  const service = createService();
  await page.route('http://phone/**', async (route: Route) => {
    const request = route.request();
    const path = join(folder, new URL(request.url()).pathname);
    if (existsSync(path)) return route.fulfill({ path });
    const body = request.postDataBuffer() as BodyInit | null;
    const init = { method: request.method(), headers: request.headers(), body };
    const answer = await service.fetch(new Request(request.url(), init));
    const headers = Object.fromEntries(answer.headers);
    return route.fulfill({ status: answer.status, headers, body: Buffer.from(await answer.arrayBuffer()) });
  });
  await page.addInitScript(host);
  await page.goto('http://phone/index.html');
  return page;
}

test('the phone bundle starts, with pictures and the font for words, even in a host that answers nothing', async () => {
  const page = await open(`window.kivoHost = {
    platform: 'android',
    invoke: async () => null,
    listen: () => () => {},
    handle: () => {},
    openDatabase: () => Promise.reject(new Error('no databases')),
    view: () => document.createElement('div'),
  }`);
  await page.getByText('奖学金').waitFor();
  await page.waitForLoadState('networkidle');
  const widths = await page
    .locator('img')
    .evaluateAll((images) => (images as HTMLImageElement[]).map((image) => image.naturalWidth));
  expect(widths).not.toContain(0);
  // The last five pictures are those of the tab bar.
  expect(widths.slice(-5)).toEqual([24, 24, 42, 24, 24]);
  // No visible text on this page has this font, but a study session measures words in it.
  expect(await page.evaluate(() => document.fonts.check('16px Montserrat-Bold'))).toBe(true);
  const tabBar = await page.getByText('奖学金').boundingBox();
  expect(tabBar?.y).toBeGreaterThan(750);

  const names = readdirSync(folder, { recursive: true }).map((file) => basename(String(file)));
  expect(names.filter((name) => /^coin@4x/.test(name))).toHaveLength(1);
  expect(names).toEqual(expect.arrayContaining(['learn_completed.mp3', 'Theme_song.mp3']));
});

test('the bundle teaches words without an error in the smallest host that docs/host.md shows', async () => {
  const [, host] = /```js\n(.*?)```/s.exec(readFileSync('docs/host.md', 'utf8')) ?? [];
  // A learner who had an older app needs no welcome.
  const page = await open(`localStorage.setItem('kept', '{"skipLandingOfInstalledBefore":1}');
    ${host}
    delete phone['x-desk-newcomer'];
    window.crashes = [];
    channels.monitor = { reportZemboError: ({ error }) => void crashes.push(error) };`);
  const unknown = page.getByText('不认识');
  const clips = page.locator('video');
  await tapUntil(page.getByText('继续学习'), () => unknown.isVisible());
  await tapUntil(unknown, () =>
    clips.evaluateAll((all) => (all as HTMLVideoElement[]).some((clip) => clip.currentTime && !clip.muted)),
  );
  expect(await page.evaluate('crashes')).toEqual([]);
});

/** Taps a button until the tap has its effect, since a button that has only just appeared takes no taps. */
async function tapUntil(button: Locator, isReached: () => Promise<boolean>): Promise<void> {
  await vi.waitFor(
    async () => {
      if (!(await isReached())) await button.tap({ timeout: 1000 });
      await vi.waitFor(async () => expect(await isReached()).toBe(true), { timeout: 3000 });
    },
    { timeout: 60_000 },
  );
}

test('the bundle uses nothing that the oldest supported web views don’t know', () => {
  const names = newerNames(folder, config.build?.target as string[]);
  expect(names, 'Write these in an older way, or say in newer-names.ts why they do no harm').toEqual([]);
});

test('the bundle holds the licenses of all its packages and fonts', () => {
  const licenses = readFileSync(join(folder, 'licenses.md'), 'utf8').split('\n## ');
  const licensed = licenses.filter((text) => /copyright/i.test(text)).map((text) => text.split(/\s/)[0]);
  expect(licensed).toEqual(expect.arrayContaining(Object.keys(dependencies)));
});

test('a build lists the settings that it takes from the desk, and fails if a setting is empty', () => {
  expect(output).toContain('VITE_SERVICE_HOST');
  expect(output).not.toContain('VITE_COMPANY_NAME');
  const { status, output: complaint } = build({ VITE_GAME_KEY: '' });
  expect(status).toBe(1);
  expect(complaint).toContain('VITE_GAME_KEY');
});
