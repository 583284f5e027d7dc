import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';

/** The addresses and keys of the desk's service, by their names in `.env`. */
export const deskSettings = parseEnv(readFileSync(new URL('../.env', import.meta.url), 'utf8'));
