import { availableParallelism } from 'node:os';
import { playwright } from '@vitest/browser-playwright';
import { defineConfig } from 'vitest/config';
import { servicePlugin } from './desk/mount.ts';
import { findChromium } from './scripts/chromium.mjs';

// The runner wraps each dynamic import in a call that it makes in the page alone. The desk's service needs it here too.
Object.assign(globalThis, { __vitest_browser_runner__: { wrapDynamicImport: (load: () => unknown) => load() } });

const resolve = { tsconfigPaths: true };

/** `*.test.ts` runs in Node; `*.test.tsx` runs in a real Chromium, with real touches. */
export default defineConfig({
  test: {
    projects: [
      {
        resolve,
        test: { name: 'node', environment: 'node', include: ['{src,desk,scripts}/**/*.test.ts'] },
      },
      {
        resolve,
        plugins: [servicePlugin()],
        optimizeDeps: {
          exclude: ['@sqlite.org/sqlite-wasm'],
          include: ['react', 'react-dom', 'react-dom/client', 'lottie-web/build/player/lottie_light'],
        },
        test: {
          name: 'chromium',
          // Real touches need real time: on a crowded machine a flick becomes a drag.
          maxWorkers: Math.ceil(availableParallelism() / 2),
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
