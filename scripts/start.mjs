// Everything between a fresh clone and the running client.
import { utimesSync } from 'node:fs';
import { join } from 'node:path';
import { changedAt, prepare, root, step } from './setup.mjs';

const isForDevelopers = process.argv.includes('--dev');
const pages = ['desk/index.html', 'desk/client.html', 'desk/kit.html'];
const sources = ['src', 'desk', 'assets', 'proto', 'package-lock.json', 'vite.config.ts', '.env'];

const { PORT } = process.env;
if (PORT && !(/^\d+$/.test(PORT) && Number(PORT) < 65_536)) {
  console.error(`✗ PORT names the port to serve at, and "${PORT}" is none.`);
  process.exit(1);
}
prepare();
if (!isForDevelopers && Math.max(...sources.map(changedAt)) > changedAt('dist/desk/index.html')) {
  step('Building the client', process.execPath, ['scripts/build-desk.mjs', ...pages]);
  const now = new Date();
  utimesSync(join(root, 'dist/desk/index.html'), now, now);
}
console.log('• Starting the desk');
process.chdir(root);
const { register } = await import('tsx/esm/api');
register();
await import('../desk/server.ts');
