import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { Signal } from '~/toolkit/signal';

let host: RecordingHost;
let SpUtil: typeof import('./preferences').SpUtil;

beforeEach(async () => {
  host = RecordingHost.install();
  host.answers = { 'preferences getAll': { speed: 0.8, words: ['a', 'b'], seen: true }, 'preferences set': true };
  vi.resetModules();
  ({ SpUtil } = await import('./preferences'));
});

test('callers that ask for the preferences at the same time share one load', async () => {
  const [first, second] = await Promise.all([SpUtil.getInstance(), SpUtil.getInstance()]);
  expect(first).toBe(second);
  expect(host.argumentsOf('preferences getAll')).toHaveLength(1);
  expect([first.getDouble('speed'), first.getStringList('words'), first.getBool('seen', false)]).toEqual([
    0.8,
    ['a', 'b'],
    true,
  ]);
});

test('if the preferences can’t be loaded, the caller gets the error, and the next caller tries again', async () => {
  host.answers['preferences getAll'] = new Error('busy');
  await expect(SpUtil.getInstance()).rejects.toThrow('busy');
  host.answers['preferences getAll'] = {};
  expect((await SpUtil.getInstance()).getString('speed')).toBeNull();
});

test('if the host answers too late, all callers get an error, but the late answer is still used', async () => {
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const lateAnswer = new Signal();
  host.answers['preferences getAll'] = async () => {
    await lateAnswer.reached;
    return { speed: 0.8 };
  };
  const waiting = Promise.allSettled([SpUtil.getInstance(), SpUtil.getInstance(), SpUtil.getInstance()]);
  await vi.advanceTimersByTimeAsync(5000);
  expect((await waiting).map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected']);

  let askedCount = 0;
  const askTwelveTimes = async () => {
    for (; askedCount < 12; askedCount++) await SpUtil.getInstance().catch(() => {});
  };
  void askTwelveTimes();
  await vi.advanceTimersByTimeAsync(2000);
  expect(askedCount).toBe(12);

  host.answers['preferences getAll'] = () => new Promise(() => {});
  const next = SpUtil.getInstance();
  lateAnswer.complete();
  await vi.advanceTimersByTimeAsync(5000);
  expect((await next).getDouble('speed')).toBe(0.8);
});

test('a written preference can be read at once, and the write says whether it was stored', async () => {
  const preferences = await SpUtil.getInstance();
  expect(preferences.getInt('count', -1)).toBe(-1);
  const stored = preferences.putInt('count', 0);
  expect(preferences.getInt('count', -1)).toBe(0);
  expect(await stored).toBe(true);
  expect(host.argumentsOf('preferences set')).toEqual([{ key: 'count', value: 0 }]);

  host.answers['preferences set'] = new Error('full');
  expect(await preferences.putInt('count', 1)).toBe(false);
  expect(host.argumentsOf('alog alog_error')).toHaveLength(1);
});

test('an id keeps every digit', async () => {
  const preferences = await SpUtil.getInstance();
  expect(preferences.getInt('id', -1n)).toBe(-1n);
  preferences.putInt('id', 9223372036854775807n);
  expect(preferences.getInt('id', -1n)).toBe(9223372036854775807n);
  preferences.putInt('id', 7);
  expect(preferences.getInt('id', -1n)).toBe(7n);
});

test('a preference whose value has the wrong type counts as missing', async () => {
  const preferences = await SpUtil.getInstance();
  expect([preferences.getInt('seen', 7), preferences.getString('words')]).toEqual([7, null]);
});
