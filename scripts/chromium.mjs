import { existsSync, statSync } from 'node:fs';
import { createRequire } from 'node:module';
import { homedir } from 'node:os';
import { delimiter, join } from 'node:path';

const { env } = process;

/** The program files of Chromium and browsers made from it: on Linux, then on a Mac, then on Windows. */
const programFiles = [
  ...['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'],
  ...['Google Chrome', 'Microsoft Edge', 'Chromium'].map((name) => `${name}.app/Contents/MacOS/${name}`),
  ...['Google/Chrome', 'Chromium'].map((name) => `${name}/Application/chrome.exe`),
  ...['Microsoft/Edge/Application/msedge.exe', 'chrome.exe'],
];

/** Where installers put programs that aren't on the path, on a Mac and on Windows. */
const installFolders = [
  ...['/Applications', join(homedir(), 'Applications')],
  ...[env.ProgramFiles, env['ProgramFiles(x86)'], env.LOCALAPPDATA].filter(Boolean),
];

/** The browser for tests: the one that CHROMIUM names, an installed one, or Playwright's, maybe not yet fetched. */
export function findChromium() {
  if (env.CHROMIUM && existsSync(env.CHROMIUM)) return env.CHROMIUM;
  // Playwright is loaded only here, since a fresh clone doesn't have it yet.
  return findProgram(...programFiles) ?? createRequire(import.meta.url)('playwright-core').chromium.executablePath();
}

/** The first program that has one of these names. */
export function findProgram(...names) {
  const folders = [...(env.PATH ?? '').split(delimiter), ...installFolders];
  const files = names.flatMap((name) => folders.map((folder) => join(folder, name)));
  // Leaves out folders: on Windows, Chromium keeps its profile in a folder of the same name.
  return files.find((file) => existsSync(file) && statSync(file).isFile());
}
