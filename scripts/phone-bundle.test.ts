import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { chromium } from 'playwright-core';
import { build } from 'vite';
import { expect, test } from 'vitest';
import { findChromium } from './chromium.mjs';

test('the bundle for phones starts in a host that knows nothing yet, with all its pictures', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'kivo-phone-'));
  const browser = await chromium.launch({ executablePath: findChromium() });
  try {
    await build({ configFile: 'vite.phone.config.ts', logLevel: 'error', build: { outDir: folder } });
    const page = await browser.newPage({ viewport: { width: 390, height: 844 } });
    await page.route('http://phone/**', (route) =>
      route.fulfill({ path: join(folder, new URL(route.request().url()).pathname) }),
    );
    await page.addInitScript(() => {
      const host = {
        platform: 'android',
        invoke: async () => null,
        listen: () => () => {},
        handle: () => {},
        openDatabase: () => Promise.reject(new Error('no databases')),
        view: () => document.createElement('div'),
      } as const;
      window.kivoHost = host;
    });
    await page.goto('http://phone/index.html');
    await page.getByText('奖学金').waitFor();
    await page.waitForLoadState('networkidle');
    const pictures = await page
      .locator('img')
      .evaluateAll((images) => (images as HTMLImageElement[]).map((image) => image.naturalWidth));
    expect(pictures.length).toBeGreaterThan(4);
    expect(pictures).not.toContain(0);
    const tabBar = await page.getByText('奖学金').boundingBox();
    expect(tabBar?.y).toBeGreaterThan(750);

    const names = readdirSync(folder, { recursive: true }).map((file) => basename(String(file)));
    expect(names.filter((name) => /^coin-.*svg$/.test(name))).toHaveLength(1);
    expect(names).toEqual(expect.arrayContaining(['learn_completed.mp3', 'Theme_song.mp3']));
  } finally {
    await browser.close();
    rmSync(folder, { recursive: true });
  }
});
