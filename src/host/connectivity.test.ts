import { expect, onTestFinished, test, vi } from 'vitest';
import { clock, delay } from '~/toolkit/clock';
import { Connectivity } from './connectivity';
import { RecordingHost } from './host.testing';

test('a phone is listened to once, and its answers may be older than what it has told', async () => {
  onTestFinished(() => clock.set(null));
  const host = RecordingHost.install();
  const listen = vi.spyOn(host, 'listen');
  const hears = vi.fn();
  for (const stop of [Connectivity.listen(hears), Connectivity.onceBack(hears)]) onTestFinished(stop);
  expect(listen).toHaveBeenCalledOnce();

  host.answers['connectivity check'] = 'none';
  const answer = Connectivity.check();
  host.emit('connectivity', 'mobile');
  expect(hears.mock.calls).toEqual([['mobile'], []]);
  expect(await answer).toBe('mobile');
  expect(await Connectivity.check()).toBe('mobile');
  clock.pass(5000);
  host.emit('connectivity', 'mobile');
  expect(await Connectivity.check()).toBe('none');
});

test.each([
  ['has told of none for a moment', 'wifi', 'wifi', 1000],
  ['still answers as before the network went', 'none', 'none', 5000],
])('a phone that %s is known by what it tells next, or answers later', async (_, told, later, pause) => {
  onTestFinished(() => clock.set(null));
  const host = RecordingHost.install();
  onTestFinished(Connectivity.listen(() => {}));
  host.answers['connectivity check'] = 'wifi';
  host.emit('connectivity', 'none');
  const answer = Connectivity.check();
  await delay(0);
  clock.pass(pause);
  host.answers['connectivity check'] = later;
  host.emit('connectivity', told);
  expect(await answer).toBe(later);
});
