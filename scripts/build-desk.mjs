// Builds pages of the desk into dist/. Each is built by itself, as the bundle for phones is: in few files, which load fast.
import { cpSync, rmSync } from 'node:fs';
import { build } from 'vite';

// The benchmark's own tools leave it at "development", which would make the client twice as slow.
process.env.NODE_ENV = 'production';
rmSync('dist/code', { recursive: true, force: true });
rmSync('dist/desk', { recursive: true, force: true });
cpSync('assets', 'dist/assets', { recursive: true });
for (const page of process.argv.slice(2)) {
  await build({ logLevel: 'error', build: { emptyOutDir: false, rolldownOptions: { input: page } } });
}
