import { beforeAll, expect, test, vi } from 'vitest';
import { delay, Timer } from '~/toolkit/clock';
import { until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { DeskClient } from '../../../../desk/client.testing';
import { clipStartTimeout } from '../boss-clip';
import { ChallengeResultVideo } from './challenge-result-video';

// Never gives up a clip that is slow to begin, since a busy machine may need longer than `clipStartTimeout`.
beforeAll(() => {
  const { start } = Timer.prototype;
  vi.spyOn(Timer.prototype, 'start').mockImplementation(function (this: Timer, milliseconds) {
    if (milliseconds !== clipStartTimeout) start.call(this, milliseconds);
  });
});

test.each([
  ['a clip that plays', 'marvek.result', true],
  ['a clip that can’t be loaded', 'nobody.result', false],
  ['no clip at all', '', false],
])('with %s, the end of the opponent’s speech is reported once', async (_, vid, hasPlayed) => {
  const client = await DeskClient.start();
  const outcomes: boolean[] = [];
  await client.show(
    <ChallengeResultVideo vid={vid} imageCoverUrl="" playCallback={(played) => outcomes.push(played)} />,
  );
  await until(() => outcomes.length);
  client.desk.pause();
  client.desk.resume();
  await delay(700);
  expect(outcomes).toEqual([hasPlayed]);
});

test('the opponent’s clip plays to its end, even if the learner looks at the notifications meanwhile', async () => {
  const client = await DeskClient.start();
  const outcomes: boolean[] = [];
  await client.show(
    <ChallengeResultVideo vid="marvek.result" imageCoverUrl="" playCallback={(played) => outcomes.push(played)} />,
  );
  await until(() => client.box.querySelector('video')?.currentTime);
  lifecycle.value = 'inactive';
  lifecycle.value = 'resumed';
  await until(() => outcomes.length);
  expect(outcomes).toEqual([true]);
});
