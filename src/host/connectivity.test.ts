import { expect, onTestFinished, test, vi } from 'vitest';
import { clock } from '~/toolkit/clock';
import { Connectivity } from './connectivity';
import { RecordingHost } from './host.testing';

test('listeners share one subscription; just after a network change, check() ignores the phone’s answer', async () => {
  onTestFinished(() => clock.set(null));
  const host = RecordingHost.install();
  const listen = vi.spyOn(host, 'listen');
  const listener = vi.fn();
  for (const stop of [Connectivity.listen(listener), Connectivity.onceConnected(listener)]) onTestFinished(stop);
  expect(listen).toHaveBeenCalledOnce();

  host.answers['connectivity check'] = 'none';
  const answer = Connectivity.check();
  host.emit('connectivity', 'mobile');
  expect(listener.mock.calls).toEqual([['mobile'], []]);
  expect(await answer).toBe('mobile');
  expect(await Connectivity.check()).toBe('mobile');
  clock.pass(5000);
  host.emit('connectivity', 'mobile');
  expect(await Connectivity.check()).toBe('none');
});

test.each([
  [
    'a request is worth a try if the phone has reported that it is offline, but names a network when asked',
    'none',
    'wifi',
    true,
  ],
  [
    'a request is worth a try if the phone has just reported a network, but says that it is offline when asked',
    'wifi',
    'none',
    true,
  ],
  [
    'a request isn’t worth a try if the phone has reported that it is offline, and says the same when asked',
    'none',
    'none',
    false,
  ],
])('%s', async (_, told, answer, isWorthATry) => {
  const host = RecordingHost.install();
  onTestFinished(Connectivity.listen(() => {}));
  host.answers['connectivity check'] = answer;
  host.emit('connectivity', told);
  expect(await Connectivity.isWorthATry()).toBe(isWorthATry);
});
