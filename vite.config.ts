import { defineConfig } from 'vite';
import { deskSettings } from './scripts/desk-settings.mjs';
import { smallPictures } from './scripts/small-pictures.ts';

// The desk takes its settings from `.env` alone. Others, from the environment or another `.env` file, are for phones: with
// them, the client would ask the real service.
Object.assign(process.env, deskSettings);

export default defineConfig({
  appType: 'mpa',
  plugins: [smallPictures],
  resolve: { tsconfigPaths: true },
  optimizeDeps: {
    // The worker of this package looks for its WebAssembly file beside itself, so the package has to stay where it is.
    exclude: ['@sqlite.org/sqlite-wasm'],
    // If Vite found this package only when the first animation plays, it would load the page anew.
    include: ['lottie-web/build/player/lottie_light'],
  },
  worker: { format: 'es' },
  build: {
    target: 'es2022',
    // Not `assets`, where the client's pictures, sounds and clips are, under their own names.
    assetsDir: 'code',
    // Preloading saves time with a far server. On a phone, where all files are near, it only costs time.
    modulePreload: false,
  },
});
