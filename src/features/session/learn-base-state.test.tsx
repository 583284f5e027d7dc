import { fromBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, onTestFinished, test } from 'vitest';
import { ReqOfReportStudyDurationSchema } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { SpKeys } from '~/data/sp-keys';
import type { HostMap } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { untilStill } from '~/kit/rest.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { clock } from '~/toolkit/clock';
import { lifecycle } from '~/toolkit/window';
import { LearnBaseState } from './learn-base-state';
import { StudyTime } from './study-time';
import { VideoFirstLoadingState } from './video-first-loading-state';

let client: TestClient;
let log: string[];

class StudyPage extends LearnBaseState {
  override dialogNegativeListener = () => void log.push('leaves');
  override dialogPositiveListener = () => void log.push('stays');

  override buildMainContent() {
    return <div>study page</div>;
  }
}

const reportedSeconds = () =>
  client.host
    .argumentsOf('wj_network send')
    .map((request) => request as HostMap)
    .filter(({ url }) => String(url).includes('report_study_duration'))
    .map(({ body }) => fromBinary(ReqOfReportStudyDurationSchema, body as Uint8Array))
    .map(({ startTime, endTime }) => Number(endTime - startTime));

const savedStudyTime = () =>
  client.host
    .argumentsOf('preferences set')
    .map((entry) => entry as HostMap)
    .findLast(({ key }) => String(key).includes(SpKeys.runningStudy))?.value;

/** 90 seconds, or more on a busy machine. From 180 on, some time would have been counted twice. */
const aboutNinety = expect.toSatisfy((seconds: number) => seconds >= 90 && seconds < 180);

async function pressBack() {
  await client.navigator?.maybePop();
  await untilStill(client.box);
}

beforeEach(async () => {
  log = [];
  client = new TestClient();
  client.answers = { ReportStudyDuration: { totalDuration: 90, todayClockIn: 1 } };
  Object.assign(VideoFirstLoadingState, {
    sBookId: 7,
    sBookTitle: '四级',
    sEnterFrom: 'study_main_card',
    isNewUserLanding: false,
    sStudyBeginTimeStamp: clock.steady() - 90_000,
    sLogEnterPageTimeStamp: clock.steady() - 90_000,
    sLogTotalNewLearnedVideoCount: 2,
    sLogTotalExerciseCount: 3,
    sStudyReportedNewLearnedVideoCount: 0,
    sStudyReportedExerciseCount: 0,
  });
  await client.show(<StudyPage />);
});

test('the back key asks whether to leave; pressing it again neither asks twice nor leaves', async () => {
  await Promise.all([pressBack(), pressBack()]);
  await pressBack();
  expect(client.text.match(/继续学习/g)).toHaveLength(1);
  await client.press('继续学习');
  await expect.poll(() => client.text).toBe('study page');
  expect([log, VideoFirstLoadingState.sBookId]).toEqual([['stays'], 7]);

  await pressBack();
  await client.press('离开');
  await expect.poll(() => log).toEqual(['stays', 'leaves']);
  expect(client.loggedEvents('stay_page')).toEqual([
    expect.objectContaining({ video_num: 2, exercise_num: 3, item_total_num: 5, book_type: '四级', book_id: 7 }),
  ]);
  await expect.poll(reportedSeconds).toEqual([aboutNinety]);
  expect(VideoFirstLoadingState).toMatchObject({ sBookId: 0, sBookTitle: '', sStudyBeginTimeStamp: 0 });
});

test('a session ends when a link closes its page, and its time counts for the learner who began it', async () => {
  await client.signIn(1n);
  VideoFirstLoadingState.begin({ sBookId: 7, sStudyBeginTimeStamp: clock.steady() - 90_000 });
  await client.signOut();
  client.navigator?.pushAndRemoveUntil(pageRoute(<p>word</p>), () => false);
  await client.seeNoMore('study page');
  expect(VideoFirstLoadingState.sBookId).toBe(0);
  expect(reportedSeconds()).toEqual([]);
  await client.signIn(2n);
  await Outbox.instance.sendAll();
  expect(reportedSeconds()).toEqual([]);
  await client.signIn(1n);
  await Outbox.instance.sendAll();
  expect(reportedSeconds()).toEqual([aboutNinety]);
});

test('study time since the last report is saved on the phone', async () => {
  await LearnBaseState.reportStudyDuration();
  clock.pass(60_000);
  const now = Math.trunc(clock.now() / 1000);
  await StudyTime.saveRunning();
  clock.set(null);
  expect(JSON.parse(String(savedStudyTime()))).toMatchObject([
    { endTime: expect.toSatisfy((time: number) => time >= now) },
  ]);
});

test('putting the phone’s clock back during a session doesn’t shorten the study time', async () => {
  onTestFinished(() => clock.set(null));
  clock.set(clock.now() - 3_600_000);
  await StudyTime.saveRunning();
  expect(JSON.parse(String(savedStudyTime()))).toHaveLength(1);
  const end = Math.trunc(clock.now() / 1000);
  await LearnBaseState.reportStudyDuration();
  expect(reportedSeconds()).toEqual([aboutNinety]);
  expect(Number(client.requests('ReportStudyDuration')[0]?.endTime)).toBeGreaterThanOrEqual(end);
});

test('time away from the client doesn’t count as study', async () => {
  lifecycle.value = 'paused';
  await expect.poll(reportedSeconds).toEqual([aboutNinety]);
  expect(savedStudyTime()).toBe('');
  expect(VideoFirstLoadingState).toMatchObject({ sBookId: 7, sStudyBeginTimeStamp: 0, sLogTotalExerciseCount: 0 });
  const back = clock.steady();
  lifecycle.value = 'resumed';
  expect(VideoFirstLoadingState.sStudyBeginTimeStamp).toBeGreaterThanOrEqual(back);
});
