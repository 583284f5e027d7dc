import { expect, test } from 'vitest';
import { RecordingHost } from './host.testing';
import { hostPort } from './port';

test('the host gets a bigint only where a number would lose digits, and all else as it is', async () => {
  const host = RecordingHost.install();
  const body = new Uint8Array([1]);
  const ids = [12n, -1n, 2n ** 53n - 1n, 2n ** 53n, 2n ** 53n + 1n, -(2n ** 63n)];
  await hostPort().invoke('preferences', 'set', { ids, more: { id: 12n, text: '12', body, nothing: null } });
  expect(host.argumentsOf('preferences set')).toEqual([
    {
      ids: [12, -1, 2 ** 53 - 1, 2n ** 53n, 2n ** 53n + 1n, -(2n ** 63n)],
      more: { id: 12, text: '12', body, nothing: null },
    },
  ]);
});
