// Measures how fast the client is on a phone, whatever machine this is. `npm run bench -- coins calendar` runs only the
// rows whose names hold one of the words.

import { findChromium } from './chromium.mjs';
import { serveDesk } from './desk.mjs';
import { prepare, prepareBrowser, root, runScript } from './setup.mjs';

const neededRuns = 3;
const wantedWords = process.argv.slice(2);

prepare();
prepareBrowser();
// In a fresh clone, these packages are installed only now.
const { chromium } = await import('playwright-core');
const { runnerImport } = await import('vite');
const { module: bench } = await runnerImport(`${root}/desk/bench/rows.ts`);
const rows = bench.rows.filter(({ name }) => !wantedWords.length || wantedWords.some((word) => name.includes(word)));
if (!rows.length) {
  console.error(`✗ No row has a name with ${wantedWords.join(' or ')} in it. These are there:`);
  for (const { name } of bench.rows) console.error(`  ${name}`);
  process.exit(1);
}
// A folder of its own, so that a desk which is running keeps its pages.
const folder = 'dist/bench';
const pages = ['client', 'kit', 'bench/toolkit', 'bench/media', 'bench/data'].map((page) => `desk/${page}.html`);
runScript('Building the client', 'scripts/build-desk.mjs', folder, ...pages);

const port = await serveDesk(folder);

const launch = (...flags) =>
  chromium.launch({
    executablePath: findChromium(),
    args: ['--autoplay-policy=no-user-gesture-required', ...flags],
  });
const browser = await launch();
/** For measuring memory. It compiles no functions to machine code, which would count as memory of the client. */
const browserForMemory = await launch('--js-flags=--no-opt --no-maglev --no-sparkplug');

const print = (name, ...figures) => console.log(name.padEnd(72) + figures.map((text) => text.padStart(13)).join(''));

async function measureOnce({ path = bench.homePath, phone: kind, measure }) {
  const browserOfKind = kind?.isForMemory ? browserForMemory : browser;
  const phone = await bench.Phone.open(browserOfKind, `http://localhost:${port}${path}`, kind);
  try {
    const figure = await measure(phone);
    return { slowdown: phone.slowdown, ...figure, isValid: await phone.keptItsSpeed() };
  } finally {
    await phone.close();
  }
}

/** Runs a row up to six times, until three runs count: those in which the browser kept to the phone's speed. */
async function measure(row) {
  const figures = [];
  const validFigures = () => figures.filter(({ isValid }) => isValid);
  while (validFigures().length < neededRuns && figures.length < 2 * neededRuns) figures.push(await measureOnce(row));
  const isCertain = validFigures().length === neededRuns;
  const usedFigures = isCertain ? validFigures() : figures.slice(-neededRuns);
  const [value, work] = ['value', 'work'].map((key) => bench.median(usedFigures.map((figure) => figure[key])));
  return { value, work, slowdowns: usedFigures.map(({ slowdown }) => slowdown.toFixed(1)), isCertain };
}

console.log(
  '\nAll runs are on the same phone: "slowed" says how many times slower than this machine it was in each. A machine that is\n' +
    "slower by itself, or whose speed changes all the time, judges nothing. Own work is the main thread's, for a tap or for\n" +
    'each frame.\n',
);
print('what', 'median', 'limit', 'own work', 'slowed');
let failures = 0;
for (const row of rows) {
  const { name, unit, limit } = row;
  try {
    const { value, work, slowdowns, isCertain } = await measure(row);
    const isTooMuch = isCertain && value > limit;
    if (isTooMuch) failures++;
    print(
      name,
      `${value.toFixed(1)} ${unit}`,
      limit === undefined ? '' : `${limit} ${unit}`,
      work === undefined ? '' : `${work.toFixed(1)} ms`,
      slowdowns.join(' '),
      isCertain ? (isTooMuch ? 'too much' : '') : 'not judged',
    );
  } catch (error) {
    failures++;
    print(name, 'failed');
    console.error(error);
  }
}

await Promise.all([browser.close(), browserForMemory.close()]);
process.exit(failures ? 1 : 0);
