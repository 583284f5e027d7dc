import { mkdtempSync, realpathSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { createServer } from 'vite';
import { expect, onTestFinished, test, vi } from 'vitest';
import { followService } from './follow-service';

test('the pages reload when a file of the service changes, goes missing or is added', async () => {
  const root = mkdtempSync(join(realpathSync.native(tmpdir()), 'kivo-service-'));
  onTestFinished(() => rmSync(root, { recursive: true }));
  const write = (file: string, text: string) => writeFileSync(join(root, file), text);
  write('service.ts', "export { answer } from './answers';");
  write('answers.ts', 'export const answer = 1;');
  const server = await createServer({ root, configFile: false, logLevel: 'silent', plugins: [followService] });
  onTestFinished(() => server.close());
  const answer = async () => (await server.ssrLoadModule('/service.ts')).answer;
  expect(await answer()).toBe(1);

  const sendToPages = vi.spyOn(server.ws, 'send');
  // Repeats the change, since the server may not watch the file yet.
  const changeUntil = (change: () => void, check: () => Promise<void>) =>
    vi.waitFor(
      async () => {
        change();
        expect(sendToPages).toHaveBeenCalledWith({ type: 'full-reload' });
        await check();
        sendToPages.mockClear();
      },
      { timeout: 60_000, interval: 500 },
    );
  await changeUntil(
    () => write('answers.ts', 'export const answer = 2;'),
    async () => expect(await answer()).toBe(2),
  );
  await changeUntil(
    () => rmSync(join(root, 'answers.ts'), { force: true }),
    () => expect(answer()).rejects.toThrow('answers'),
  );
  await changeUntil(
    () => write('answers.tsx', 'export const answer = 3;'),
    async () => expect(await answer()).toBe(3),
  );
});
