// Everything between a fresh clone and the running client.
import { spawn } from 'node:child_process';
import { utimesSync } from 'node:fs';
import { join } from 'node:path';
import { changedAt, prepare, root, step, tool } from './setup.mjs';

const isForDevelopers = process.argv.includes('--dev');
const sources = ['src', 'desk', 'assets', 'proto', 'package-lock.json', 'vite.config.ts', '.env'];

prepare();
if (!isForDevelopers && Math.max(...sources.map(changedAt)) > changedAt('dist/desk/index.html')) {
  step('Building the client', tool('vite'), ['build', '--logLevel', 'warn']);
  const now = new Date();
  utimesSync(join(root, 'dist/desk/index.html'), now, now);
}
console.log('• Starting the desk');
const server = spawn(process.execPath, ['--import', 'tsx', 'desk/server.ts', ...process.argv.slice(2)], {
  cwd: root,
  stdio: 'inherit',
});
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));
server.on('exit', (code) => process.exit(code ?? 0));
