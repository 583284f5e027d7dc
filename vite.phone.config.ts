import { cpSync } from 'node:fs';
import { join } from 'node:path';
import { defineConfig } from 'vite';

/** The client alone, for the web view of a phone's host. Addresses are relative: the host serves it from anywhere. */
export default defineConfig({
  base: './',
  resolve: { tsconfigPaths: true },
  build: {
    // The oldest web views that have all that the client needs. `docs/host.md` names them too.
    target: ['chrome111', 'safari16.4'],
    outDir: 'dist/phone',
    emptyOutDir: true,
    assetsDir: 'code',
    modulePreload: false,
  },
  plugins: [
    {
      // The host plays these by their names. All else is in the bundle under names of its own.
      name: 'sounds-and-clips',
      writeBundle({ dir = '' }) {
        for (const folder of ['assets/challenge', 'assets/datas', 'assets/video']) {
          cpSync(folder, join(dir, folder), { recursive: true });
        }
      },
    },
  ],
});
