// How fast the client is, on a processor slowed four times. `npm run bench -- coins calendar` runs the rows whose names
// hold one of the words.

import { chromium } from 'playwright-core';
import { runnerImport } from 'vite';
import { findChromium } from './chromium.mjs';
import { serveDesk } from './desk.mjs';
import { prepare, prepareBrowser, root, step } from './setup.mjs';

const runs = 3;
const wanted = process.argv.slice(2);

prepare();
prepareBrowser();
const { module: bench } = await runnerImport(`${root}/desk/bench/rows.ts`);
const rows = bench.rows.filter(({ name }) => !wanted.length || wanted.some((word) => name.includes(word)));
if (!rows.length) {
  console.error(`✗ No row has a name with ${wanted.join(' or ')} in it. These are there:`);
  for (const { name } of bench.rows) console.error(`  ${name}`);
  process.exit(1);
}
step('Building the client', process.execPath, [
  'scripts/build-desk.mjs',
  'desk/client.html',
  'desk/kit.html',
  'desk/bench/toolkit.html',
  'desk/bench/media.html',
  'desk/bench/data.html',
]);

const port = await serveDesk();

const launch = (...flags) =>
  chromium.launch({
    executablePath: findChromium(),
    args: ['--autoplay-policy=no-user-gesture-required', ...flags],
  });
const browser = await launch();
/** Makes no machine code as it goes, which would count as the client's own memory. */
const plainBrowser = await launch('--js-flags=--no-opt --no-maglev --no-sparkplug');

const median = (values) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)];
const print = (name, ...figures) => console.log(name.padEnd(72) + figures.map((text) => text.padStart(12)).join(''));

async function measure({ path = bench.homePage, phone: { slowdown, isForMemory } = {}, measure: measureOnce }) {
  const figures = [];
  for (let i = 0; i < runs; i++) {
    const address = `http://localhost:${port}${path}`;
    const phone = await bench.Phone.open(isForMemory ? plainBrowser : browser, address, slowdown);
    try {
      figures.push(await measureOnce(phone));
    } finally {
      await phone.close();
    }
  }
  return { value: median(figures.map(({ value }) => value)), work: median(figures.map(({ work }) => work)) };
}

console.log(
  "\nOwn work is the main thread's, for a tap or for each frame. On a machine that others share, the same work takes up\n" +
    'to three times as long: what is beyond its limit there may hold an hour later.\n',
);
print('what', 'median', 'limit', 'own work');
let failures = 0;
for (const row of rows) {
  const { name, unit, limit } = row;
  try {
    const { value, work } = await measure(row);
    const isGood = limit === undefined || value <= limit;
    if (!isGood) failures++;
    print(
      name,
      `${value.toFixed(1)} ${unit}`,
      limit === undefined ? '' : `${limit} ${unit}`,
      work === undefined ? '' : `${work.toFixed(1)} ms`,
      isGood ? '' : 'too much',
    );
  } catch (error) {
    failures++;
    print(name, 'failed');
    console.error(error);
  }
}

await Promise.all([browser.close(), plainBrowser.close()]);
process.exit(failures ? 1 : 0);
