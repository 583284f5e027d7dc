import { mkdtempSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import { createServer } from 'vite';
import { expect, onTestFinished, test, vi } from 'vitest';
import { findChromium } from '../scripts/chromium.mjs';
import { stylesInPlace } from './styles-in-place';

test('a changed style shows without a reload, and a new class reloads the page', async () => {
  // Vite serves nothing from a folder by its short name, such as C:\Users\RUNNER~1, which Windows gives here.
  const root = mkdtempSync(join(realpathSync.native(tmpdir()), 'kivo-styles-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  const write = (styles: string) => writeFileSync(join(root, 'page.module.css'), styles);
  write('.page { color: red }');
  const script = "import { page } from './page.module.css'; document.body.className = page;";
  writeFileSync(join(root, 'index.html'), `<body><script type="module">${script}</script></body>`);

  const server = await createServer({
    root,
    configFile: false,
    logLevel: 'error',
    server: { port: 0 },
    plugins: [stylesInPlace],
  });
  onTestFinished(() => server.close());
  await server.listen();
  const browser = await chromium.launch({ executablePath: findChromium() });
  onTestFinished(() => browser.close());
  const page = await browser.newPage();
  await page.goto(server.resolvedUrls?.local[0] ?? '');
  await page.evaluate(() => {
    document.title = 'used';
  });

  // Repeats the change, since the server may not watch the file yet.
  const writeUntil = (styles: string, seen: string[]) =>
    vi.waitFor(
      async () => {
        write(styles);
        expect(await page.evaluate(() => [getComputedStyle(document.body).color, document.title])).toEqual(seen);
      },
      { timeout: 60_000, interval: 500 },
    );
  await writeUntil('.page { color: blue }', ['rgb(0, 0, 255)', 'used']);
  await writeUntil('.page { color: blue } .other { color: red }', ['rgb(0, 0, 255)', '']);
});
