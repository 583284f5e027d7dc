import { expect, test, vi } from 'vitest';
import { reportError } from './errors';
import { press } from './touch.testing';

test('if a test waits in vain, the failure names its line, and the uncaught error as the cause', async () => {
  const fault = new Error('a fault of the page');
  vi.spyOn(console, 'error').mockImplementationOnce(() => {});
  reportError(fault, 'timer');
  const wait = async () => press(() => expect.fail('in vain'));
  const failure: Error = await wait().catch((error) => error);
  expect(failure.stack?.match(/\n +at .*/)?.[0]).toContain('touch.test.tsx');
  expect(failure.cause).toBe(fault);
});
