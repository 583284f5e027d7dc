// Everything between a fresh clone and the running client.
import { buildDesk } from './desk.mjs';
import { prepare, root } from './setup.mjs';

const { PORT } = process.env;
if (PORT && !(/^\d+$/.test(PORT) && Number(PORT) < 65_536)) {
  console.error(`✗ PORT names the port to serve at, and "${PORT}" is none.`);
  process.exit(1);
}
prepare();
if (!process.argv.includes('--dev')) buildDesk();
console.log('• Starting the desk');
process.chdir(root);
const { register } = await import('tsx/esm/api');
register();
await import('../desk/server.ts');
