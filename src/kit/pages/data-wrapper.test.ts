import { expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { setErrorHook } from '~/toolkit/errors';
import { loadWrapped } from './data-wrapper';

test('a wrapper tells missing data from a missing network, and a loader that fails gives one too', async () => {
  const host = RecordingHost.install();
  const faults: unknown[] = [];
  setErrorHook(({ error }) => faults.push(error));
  const words = async () => ['abandon'];
  const broken = async () => {
    throw new Error('broken');
  };
  host.answers['connectivity check'] = 'mobile';
  expect(await loadWrapped(words)).toEqual({ data: ['abandon'] });
  expect(await loadWrapped(broken)).toEqual({ data: null });
  expect(faults).toHaveLength(1);
  for (const answer of ['none', new Error('unknown')]) {
    host.answers['connectivity check'] = answer;
    expect(await loadWrapped(words)).toEqual({ data: null, connectivityResult: 'none' });
  }
});
