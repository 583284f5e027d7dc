import { appendFileSync, readFileSync } from 'node:fs';
import { cp } from 'node:fs/promises';
import { join } from 'node:path';
import { defineConfig } from 'vite';
import { smallPictures } from './scripts/small-pictures.ts';

/** Licenses that Vite doesn't find: of fonts, of a package without a license file, and of works within a package. */
const moreLicenses = {
  '@bufbuild/protobuf': 'scripts/protobuf-license.txt',
  'Parts of lottie-web': 'scripts/lottie-parts-license.txt',
  '@fontsource/barlow-semi-condensed': 'node_modules/@fontsource/barlow-semi-condensed/LICENSE',
  '@fontsource/montserrat': 'node_modules/@fontsource/montserrat/LICENSE',
};

/** The client alone, for the web view of a phone's host. Addresses are relative: the host serves it from anywhere. */
export default defineConfig({
  base: './',
  resolve: { tsconfigPaths: true },
  build: {
    // The oldest web views that have all that the client needs. `README.md` and `docs/host.md` name them too.
    target: ['chrome105', 'ios16.4'],
    outDir: 'dist/phone',
    emptyOutDir: true,
    assetsDir: 'code',
    modulePreload: false,
    license: { fileName: 'licenses.md' },
  },
  plugins: [
    smallPictures,
    {
      // The host plays these by their names, while Vite gives new names to the files that the code imports.
      name: 'sounds-and-clips',
      async writeBundle({ dir = '' }) {
        for (const folder of ['assets/challenge', 'assets/datas', 'assets/video']) {
          await cp(folder, join(dir, folder), { recursive: true });
        }
      },
    },
    {
      name: 'more-licenses',
      writeBundle({ dir = '' }) {
        for (const [name, file] of Object.entries(moreLicenses)) {
          appendFileSync(join(dir, 'licenses.md'), `\n## ${name}\n\n${readFileSync(file, 'utf8')}`);
        }
      },
    },
  ],
});
