import { defineConfig } from 'vite';
import { smallPictures } from './scripts/small-pictures.ts';

export default defineConfig({
  appType: 'mpa',
  plugins: [smallPictures],
  resolve: { tsconfigPaths: true },
  optimizeDeps: {
    // Its worker finds the WebAssembly file beside itself.
    exclude: ['@sqlite.org/sqlite-wasm'],
    // Found only when the first animation plays, it would make the page load anew.
    include: ['lottie-web/build/player/lottie_light'],
  },
  worker: { format: 'es' },
  build: {
    target: 'es2022',
    // The client's own files keep their names under assets/.
    assetsDir: 'code',
    // What it saves on a far server it costs on a phone, where all files are near.
    modulePreload: false,
  },
});
