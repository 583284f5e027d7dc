import { once } from 'node:events';
import { createServer } from 'node:net';
import { renewIfChanged, runScript, startBeside, waitForOutput } from './setup.mjs';

const pages = ['desk/index.html', 'desk/client.html', 'desk/kit.html'];
const folders = ['src', 'desk', 'assets', 'proto', 'scripts'];
/** All that the built pages depend on. */
export const sources = [...folders, 'package-lock.json', 'tsconfig.json', 'vite.config.ts', '.env'];

export function buildDesk() {
  renewIfChanged('dist/desk', sources, () =>
    runScript('Building the client', 'scripts/build-desk.mjs', 'dist', ...pages),
  );
}

/** Serves what was built into a folder for as long as this process runs, and gives the port. */
export async function serveDesk(folder = 'dist') {
  const env = { PORT: await freePort(), DESK_FOLDER: folder };
  await waitForOutput(startBeside(process.execPath, ['--import', 'tsx', 'desk/server.ts'], { env }));
  return env.PORT;
}

export async function freePort() {
  const probe = createServer().listen(0);
  await once(probe, 'listening');
  const { port } = probe.address();
  await once(probe.close(), 'close');
  return port;
}
