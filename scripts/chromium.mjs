import { existsSync } from 'node:fs';
import { delimiter, join } from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe'];

/** The browser for tests: the one that CHROMIUM names, or the first that is on the path. */
export function findChromium() {
  const { CHROMIUM } = process.env;
  return CHROMIUM && existsSync(CHROMIUM) ? CHROMIUM : findProgram(...names);
}

/** The first program on the path that has one of these names. */
export function findProgram(...names) {
  const folders = (process.env.PATH ?? '').split(delimiter);
  return names.flatMap((name) => folders.map((folder) => join(folder, name))).find((file) => existsSync(file));
}
