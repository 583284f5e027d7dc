import { expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { HostError } from '~/host/port';
import { delay, drawingTime } from '~/toolkit/clock';
import { lifecycle } from '~/toolkit/window';
import { qaSEPlay } from './sound-effects';

const channel = 'vantel.io/videoPlayer';

test('each sound has a player of its own, which is disposed of when the sound has ended or failed', async () => {
  const host = RecordingHost.install();
  let playerCount = 0;
  host.answers[`${channel} create`] = () => ({ textureId: ++playerCount, isSystemPlayer: false });
  qaSEPlay(false);
  qaSEPlay(false);
  await expect.poll(() => host.argumentsOf(`${channel} play`)).toHaveLength(2);
  expect(host.argumentsOf(`${channel} create`)).toMatchObject(
    Array(2).fill({ asset: 'assets/datas/learn_qa_error.mp3' }),
  );

  host.emit(`${channel}/videoEvents2`, { event: 'completed', isLoop: false });
  host.emitError(`${channel}/videoEvents1`, new HostError('player_error', 'No sound'));
  await expect.poll(() => host.argumentsOf(`${channel} dispose`)).toEqual([{ textureId: 2 }, { textureId: 1 }]);
});

test('no sound effect plays while the client is in the background', async () => {
  const host = RecordingHost.install();
  lifecycle.value = 'paused';
  qaSEPlay(true);
  // By the end of this wait, the sound would have begun.
  await delay(drawingTime);
  lifecycle.value = 'resumed';
  expect(host.calls).toEqual([]);
});
