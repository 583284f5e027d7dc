import { readdirSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { playwright } from '@vitest/browser-playwright';
import type { Plugin } from 'vite';
import { defineConfig } from 'vitest/config';
import { servicePlugin } from './desk/mount.ts';
import { findChromium } from './scripts/chromium.mjs';
import { deskSettings } from './scripts/desk-settings.mjs';

// The test runner wraps each dynamic import in a call of this object, which it defines only in the browser. The desk's
// service runs in Node, and needs the object too.
Object.assign(globalThis, { __vitest_browser_runner__: { wrapDynamicImport: (load: () => unknown) => load() } });

const resolve = { tsconfigPaths: true };

// As the desk does, the tests take their settings from `.env` alone.
Object.assign(process.env, deskSettings);

/** Gives the addresses of all pictures at once. Otherwise, each file of tests would ask for hundreds of modules. */
const pictureAddresses: Plugin = {
  name: 'picture-addresses',
  load(id) {
    if (!id.endsWith('/src/kit/picture-addresses.ts')) return null;
    const files = readdirSync('assets/images', { recursive: true, encoding: 'utf8' })
      .filter((file) => /\.(svg|webp)$/.test(file))
      .map((file) => `/assets/images/${file.replaceAll('\\', '/')}`);
    return `export default ${JSON.stringify(Object.fromEntries(files.map((file) => [file, file])))}`;
  },
};

/** What a crowded machine may need. Only a test that fails ever waits as long. */
const timeouts = { testTimeout: 180_000, hookTimeout: 180_000, expect: { poll: { timeout: 30_000, interval: 20 } } };

/** A container may see many more cores than it may use, and has no room for a worker on each. */
const maxWorkers = Math.min(availableParallelism(), 8);

/** `*.test.ts` runs in Node; `*.test.tsx` runs in a real Chromium, with real touches. */
export default defineConfig({
  test: {
    // What a crowded machine may need when the first run bundles the packages. A project can't set it for itself.
    browser: { connectTimeout: 300_000 },
    projects: [
      {
        resolve,
        test: {
          name: 'node',
          ...timeouts,
          maxWorkers,
          environment: 'node',
          include: ['{src,desk,scripts}/**/*.test.ts'],
        },
      },
      {
        resolve,
        plugins: [servicePlugin(), pictureAddresses],
        optimizeDeps: {
          exclude: ['@sqlite.org/sqlite-wasm'],
          // If a package is found only while tests run, the browser loads the tests anew, and one of them gets lost.
          noDiscovery: true,
          include: [
            ...['react', 'react/jsx-runtime', 'react/jsx-dev-runtime', 'react-dom', 'react-dom/client'],
            ...['', '/codegenv2', '/reflect', '/wire'].map((part) => `@bufbuild/protobuf${part}`),
            ...['ciphers/aes.js', 'ciphers/utils.js', 'hashes/legacy.js', 'hashes/utils.js'].map(
              (part) => `@noble/${part}`,
            ),
            ...['lossless-json', 'lottie-web/build/player/lottie_light'],
          ],
        },
        test: {
          name: 'chromium',
          ...timeouts,
          maxWorkers,
          sequence: { groupOrder: 1 },
          include: ['{src,desk}/**/*.test.tsx'],
          browser: {
            enabled: true,
            headless: true,
            screenshotFailures: false,
            viewport: { width: 390, height: 844 },
            provider: playwright({
              launchOptions: {
                executablePath: findChromium(),
                args: ['--window-size=1400,1100', '--autoplay-policy=no-user-gesture-required'],
              },
              contextOptions: { hasTouch: true, viewport: { width: 1400, height: 1100 } },
            }),
            instances: [{ browser: 'chromium' }],
          },
        },
      },
    ],
  },
});
