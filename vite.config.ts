import { cpSync } from 'node:fs';
import { defineConfig } from 'vite';

export default defineConfig({
  appType: 'mpa',
  resolve: { tsconfigPaths: true },
  // Its worker finds the WebAssembly file beside itself.
  optimizeDeps: { exclude: ['@sqlite.org/sqlite-wasm'] },
  worker: { format: 'es' },
  build: {
    target: 'es2022',
    // The client's own files keep their names under assets/.
    assetsDir: 'code',
    rollupOptions: {
      input: [
        'desk/index.html',
        'desk/client.html',
        'desk/kit.html',
        'desk/bench/toolkit.html',
        'desk/bench/media.html',
      ],
    },
  },
  plugins: [
    { name: 'assets', apply: 'build', closeBundle: () => cpSync('assets', 'dist/assets', { recursive: true }) },
  ],
});
