// Everything that has to hold. `npm test -- src/kit` runs the tests of a folder alone.
import { prepare, prepareBrowser, step, tool } from './setup.mjs';

const chosen = process.argv.slice(2);

prepare();
prepareBrowser();
if (!chosen.length) {
  step('Checking the style and the order of the rooms', tool('biome'), ['check', '--error-on-warnings', '.']);
  step('Checking the types', tool('tsc'), ['--noEmit']);
}
step('Running the tests, in Node and in Chromium', tool('vitest'), ['run', ...chosen]);
