import { expect, onTestFinished, test, vi } from 'vitest';
import { Signal } from '~/toolkit/signal';
import { Connectivity } from './connectivity';
import { RecordingHost } from './host.testing';
import { hostPort, isHostError } from './port';

test('the host gets a bigint only where a number might lose digits, and all else as it is', async () => {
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

test('if the host doesn’t answer a method within 5 seconds, the next call of it waits only 0.1 seconds', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const consoleError = vi.spyOn(console, 'error').mockImplementation(() => {});
  const host = RecordingHost.install();
  const lateAnswer = new Signal();
  const answerLate = () => lateAnswer.reached.then(() => '1.0');
  host.answers = { 'version getVersion': answerLate, 'image_picker pick': answerLate, 'device getInfo': null };

  const pickedImage = hostPort().invoke('image_picker', 'pick');
  const askVersion = () => hostPort().ask('version', 'getVersion');
  const outcomeAfter = async (milliseconds: number) => {
    const outcome = vi.fn();
    void askVersion().then(outcome, outcome);
    await vi.advanceTimersByTimeAsync(milliseconds);
    return outcome.mock.calls[0]?.[0];
  };
  expect(await outcomeAfter(4000)).toBeUndefined();
  expect(await outcomeAfter(4000)).toBeUndefined();
  expect(isHostError(await outcomeAfter(100))).toBe(true);
  expect(consoleError).toHaveBeenCalledWith("The host doesn't answer version getVersion");
  expect(await hostPort().ask('device', 'getInfo')).toBeNull();
  // If the phone doesn't answer, that doesn't mean that it has no network.
  host.answers['connectivity check'] = answerLate;
  const network = Connectivity.checkOrNone();
  await vi.advanceTimersByTimeAsync(5000);
  expect(await network).toBe('wifi');

  lateAnswer.complete();
  expect([await pickedImage, await askVersion()]).toEqual(['1.0', '1.0']);
  host.answers['version getVersion'] = () => new Promise(() => {});
  expect(await outcomeAfter(4000)).toBeUndefined();
});
