// Builds the bundle for phones, in dist/phone. Options go to Vite: `npm run build -- --outDir ../app/bundle`.
import { deskSettings } from './desk-settings.mjs';
import { prepare, root, runScript } from './setup.mjs';

prepare();
const { loadEnv } = await import('vite');
const settings = loadEnv('production', root, 'VITE_');
const emptySettings = Object.keys(deskSettings).filter((name) => !settings[name]);
if (emptySettings.length) {
  console.error(`✗ The client doesn't start without ${emptySettings.join(', ')}: give a value.`);
  process.exit(1);
}
const options = ['--config', 'vite.phone.config.ts', '--logLevel', 'error', ...process.argv.slice(2)];
runScript('Building the bundle for phones', 'node_modules/vite/bin/vite.js', 'build', ...options);
console.log('✓ The bundle is there: docs/host.md says what the host has to give it.');
const takenFromDesk = Object.keys(deskSettings).filter((name) => settings[name] === deskSettings[name]);
if (takenFromDesk.length) {
  console.log('! It is for the desk. A build for phones has values of its own for what this one took from .env:');
  for (const name of takenFromDesk) console.log(`  ${name}`);
}
