// How fast the client is, on a processor slowed four times. `npm run bench -- pages` runs the rows whose names hold a word.

import { spawn } from 'node:child_process';
import { createServer } from 'node:net';
import { chromium } from 'playwright-core';
import { rows } from '../desk/bench/rows.mjs';
import { findChromium } from './chromium.mjs';
import { prepare, prepareBrowser, root, step } from './setup.mjs';

const runs = 3;
const wanted = process.argv.slice(2);

prepare();
prepareBrowser();
step('Building the client', process.execPath, [
  'scripts/build-desk.mjs',
  'desk/client.html',
  'desk/kit.html',
  'desk/bench/toolkit.html',
  'desk/bench/media.html',
  'desk/bench/data.html',
]);

const port = await new Promise((resolve) => {
  const probe = createServer().listen(0, () => {
    const { port: free } = probe.address();
    probe.close(() => resolve(free));
  });
});
const server = spawn(process.execPath, ['--import', 'tsx', 'desk/server.ts'], {
  cwd: root,
  env: { ...process.env, PORT: String(port) },
  stdio: ['ignore', 'pipe', 'inherit'],
});
process.once('exit', () => server.kill());
await new Promise((resolve) => server.stdout.once('data', resolve));

const launch = (...flags) =>
  chromium.launch({
    executablePath: findChromium(),
    args: ['--autoplay-policy=no-user-gesture-required', ...flags],
  });
const browser = await launch();
/** Makes no machine code as it goes, which would count as the client's own memory. */
const plainBrowser = await launch('--js-flags=--no-opt --no-maglev --no-sparkplug');

/** A fresh phone: 390 × 844, a touch screen, and a slow processor unless a row asks for the full speed. */
async function openPhone(path, { slowdown = 4, isForMemory = false } = {}) {
  const context = await (isForMemory ? plainBrowser : browser).newContext({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    isMobile: true,
  });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  const scripts = [];
  page.on('response', (response) => {
    if (response.request().resourceType() === 'script') scripts.push(response);
  });
  await page.goto(`http://localhost:${port}${path}`);
  return { page, session, scripts };
}

const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
let tooSlow = 0;

console.log(`\n${'what'.padEnd(62)}${'median'.padStart(12)}${'limit'.padStart(12)}`);
for (const row of rows) {
  if (wanted.length && !wanted.some((word) => row.name.includes(word))) continue;
  const results = [];
  for (let i = 0; i < runs; i++) {
    const phone = await openPhone(row.path, row.phone);
    results.push(await row.measure(phone));
    await phone.page.context().close();
  }
  const result = median(results);
  const isGood = row.limit === undefined || result <= row.limit;
  if (!isGood) tooSlow++;
  const limit = row.limit === undefined ? '' : `${row.limit} ${row.unit}`;
  console.log(
    `${row.name.padEnd(62)}${`${result.toFixed(1)} ${row.unit}`.padStart(12)}${limit.padStart(12)}${isGood ? '' : '  too much'}`,
  );
}

await Promise.all([browser.close(), plainBrowser.close()]);
process.exit(tooSlow ? 1 : 0);
