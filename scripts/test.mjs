// Checks style and types, and runs all tests. `npm test -- src/kit` runs the tests of a folder alone.
import { prepare, prepareBrowser, runScript } from './setup.mjs';

const chosen = process.argv.slice(2);

prepare();
prepareBrowser();
if (!chosen.length) {
  const biome = 'node_modules/@biomejs/biome/bin/biome';
  runScript('Checking the style and the order of the rooms', biome, 'check', '--error-on-warnings', '.');
  runScript('Checking the types', 'node_modules/typescript/bin/tsc', '--noEmit');
}
// What the client logs in a test that passes is of use only to whoever has asked for that test.
const options = chosen.length ? chosen : ['--silent=passed-only'];
runScript('Running the tests, in Node and in Chromium', 'node_modules/vitest/vitest.mjs', 'run', ...options);
