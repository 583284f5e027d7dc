import { relative } from 'node:path';
import { loadConfigFromFile, resolveConfig } from 'vite';
import { expect, test, vi } from 'vitest';
import { sources } from './desk.mjs';
import { root } from './setup.mjs';

test('`npm start` builds the client anew if any file has changed that vite.config.ts needs', async () => {
  const config = await loadConfigFromFile({ command: 'build', mode: 'production' }, 'vite.config.ts', root);
  const isSource = (file: string) => sources.some((source) => relative(root, file).startsWith(source));
  expect(config?.dependencies.filter((file) => !isSource(file))).toEqual([]);
});

test('client and service find each other on the desk even if another service is set for phones', async () => {
  vi.stubEnv('VITE_SERVICE_HOST', 'api.phones.example');
  const { env } = await resolveConfig({ root }, 'build');
  expect(env.VITE_SERVICE_HOST).toBe('api.kivo.example');
});
