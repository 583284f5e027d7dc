// The desk, for whatever looks at the client from outside.
import { once } from 'node:events';
import { utimesSync } from 'node:fs';
import { createServer } from 'node:net';
import { join } from 'node:path';
import { changedAt, firstWords, root, startBeside, step } from './setup.mjs';

const pages = ['desk/index.html', 'desk/client.html', 'desk/kit.html'];
const sources = ['src', 'desk', 'assets', 'proto', 'package-lock.json', 'vite.config.ts', '.env'];

/** Builds the desk's pages, unless nothing has changed since the last time. */
export function buildDesk() {
  if (Math.max(...sources.map(changedAt)) <= changedAt('dist/desk/index.html')) return;
  step('Building the client', process.execPath, ['scripts/build-desk.mjs', ...pages]);
  const now = new Date();
  utimesSync(join(root, 'dist/desk/index.html'), now, now);
}

/** Serves what was built for as long as this process runs, and gives the port. */
export async function serveDesk() {
  const port = await freePort();
  await firstWords(startBeside(process.execPath, ['--import', 'tsx', 'desk/server.ts'], { env: { PORT: port } }));
  return port;
}

export async function freePort() {
  const probe = createServer().listen(0);
  await once(probe, 'listening');
  const { port } = probe.address();
  await once(probe.close(), 'close');
  return port;
}
