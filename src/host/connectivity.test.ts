import { expect, onTestFinished, test, vi } from 'vitest';
import { clock } from '~/toolkit/clock';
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

test('a phone that has just told of none is asked before anything begins, and believed once something has failed', async () => {
  onTestFinished(() => clock.set(null));
  const host = RecordingHost.install();
  onTestFinished(Connectivity.listen(() => {}));
  host.answers['connectivity check'] = 'wifi';
  host.emit('connectivity', 'none');
  expect([await Connectivity.check(), await Connectivity.mayBeLost()]).toEqual(['wifi', true]);
  // Some phones never tell that it is back.
  clock.pass(5000);
  expect(await Connectivity.mayBeLost()).toBe(false);
});
