import { expect, test } from 'vitest';
import { Outbox } from '~/data/outbox';
import { getNormalCompleteFlag } from '~/data/study-flags';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { clock } from '~/toolkit/clock';
import { until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { LearnBaseState } from '../../session/learn-base-state';
import { VideoFirstLoadingState as session } from '../../session/video-first-loading-state';
import { FirstCompleteVideo } from './first-complete-video';

const playerChannel = 'vantel.io/videoPlayer';

test('the clip has subtitles in both languages, ignores the back key, and opens the next page only once', async () => {
  const client = new TestClient();
  const { host, opened } = client;
  const reportPlayerEvent = (event: HostMap) => host.emit(`${playerChannel}/videoEvents7`, event);
  Object.assign(host.answers, { [`${playerChannel} create`]: { textureId: 7 }, [`${playerChannel} position`]: 4000 });
  await client.show(<p>home</p>);
  client.open(<FirstCompleteVideo isNewUserLanding />);
  await until(() => host.argumentsOf(`${playerChannel} play`).length);
  reportPlayerEvent({ event: 'initialized', duration: 8000 });
  reportPlayerEvent({ event: 'playbackState', state: 'playing' });
  await client.see('Great job!');
  await client.see('好样的！');
  expect(await getNormalCompleteFlag()).toBe(true);

  await client.navigator?.maybePop();
  await client.press('跳过');
  reportPlayerEvent({ event: 'completed' });
  await until(() => client.find('//study_completed'));
  expect(opened).toEqual([['//study_completed', { isNewUserLanding: true }]]);
});

test('time away from the client doesn’t count as study', async () => {
  const client = new TestClient();
  client.answers.ReportStudyDuration = {};
  session.begin({ sBookId: 7, sStudyBeginTimeStamp: clock.steady() - 60_000 });
  await client.show(<FirstCompleteVideo isNewUserLanding={false} />);
  lifecycle.value = 'paused';
  clock.pass(600_000);
  lifecycle.value = 'resumed';
  await LearnBaseState.reportStudyDuration();
  await Outbox.instance.sendAll();
  clock.set(null);
  // Only about a minute: the page takes a moment to open, and longer on a busy machine.
  expect(client.requests('ReportStudyDuration').map(({ startTime, endTime }) => Number(endTime - startTime))).toEqual([
    expect.closeTo(60, -1),
  ]);
});

test('the clip plays on once a page over it is closed', async () => {
  const client = new TestClient();
  const playCount = () => client.host.argumentsOf(`${playerChannel} play`).length;
  Object.assign(client.host.answers, { [`${playerChannel} create`]: { textureId: 7 } });
  await client.show(<FirstCompleteVideo isNewUserLanding={false} />);
  await until(playCount);
  const countBefore = playCount();
  client.open(<p>invitation</p>);
  await client.see('invitation');
  expect(playCount()).toBe(countBefore);
  client.navigator.pop();
  await until(() => playCount() > countBefore);
});
