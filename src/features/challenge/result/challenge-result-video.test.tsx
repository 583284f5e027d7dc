import { expect, test } from 'vitest';
import { delay } from '~/toolkit/clock';
import { until } from '~/toolkit/touch.testing';
import { DeskClient } from '../../../../desk/client.testing';
import { ChallengeResultVideo } from './challenge-result-video';

test.each([
  ['a clip that plays', 'marvek.result', true],
  ['one that is not there', 'nobody.result', false],
  ['no clip at all', '', false],
])('%s is over once', async (_, vid, hasPlayed) => {
  const client = await DeskClient.start();
  const told: boolean[] = [];
  await client.show(<ChallengeResultVideo vid={vid} imageCoverUrl="" playCallback={(played) => told.push(played)} />);
  await until(() => told.length);
  client.desk.pause();
  client.desk.resume();
  await delay(700);
  expect(told).toEqual([hasPlayed]);
});
