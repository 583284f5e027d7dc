// Builds pages of the desk into a folder. Each is built by itself, as the bundle for phones is: in few files, which
// load fast.
import { rmSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { join } from 'node:path';
import { build } from 'vite';

// When `npm run bench` starts this script, the value is "development", with which React is slower.
process.env.NODE_ENV = 'production';
const [outDir, ...pages] = process.argv.slice(2);
for (const old of ['desk', 'code']) rmSync(join(outDir, old), { recursive: true, force: true });
// `cpSync` of Node 22 ends the whole process on Windows where a folder's name isn't plain ASCII.
await cp('assets', join(outDir, 'assets'), { recursive: true });
for (const input of pages) {
  await build({ logLevel: 'error', build: { outDir, emptyOutDir: false, rolldownOptions: { input } } });
}
