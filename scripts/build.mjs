// The bundle that a phone's host embeds, in dist/phone.
import { prepare, step, tool } from './setup.mjs';

prepare();
step('Building the bundle for phones', tool('vite'), [
  'build',
  '--config',
  'vite.phone.config.ts',
  '--logLevel',
  'error',
]);
console.log('✓ dist/phone holds the bundle: README.md says what the host has to give it.');
