import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Outbox } from '~/data/outbox';
import { SpUtil } from '~/data/preferences';
import { TestService } from '~/data/service.testing';
import { SpKeys } from '~/data/sp-keys';
import { clock } from '~/toolkit/clock';
import { Signal } from '~/toolkit/signal';
import { LearnData } from './learn-data';
import { ReportTimeManager } from './report-time-manager';
import { StudyTime } from './study-time';
import { VideoFirstLoadingState as session } from './video-first-loading-state';

const manager = ReportTimeManager.instance;
let learner = 0n;
let service: TestService;

const reportedSeconds = () =>
  service.requests('ReportStudyDuration').map(({ startTime, endTime }) => Number(endTime - startTime));

beforeEach(async () => {
  // Any day at noon: study before 2 o'clock at night counts for the day before.
  clock.set(new Date(2026, 4, 10, 12).getTime());
  service = new TestService();
  service.answers = { ReportStudyDuration: { todayClockIn: 1 }, GetMyStudy: {} };
  await service.signIn(++learner);
  session.noteLearner();
});
afterEach(() => {
  vi.useRealTimers();
  clock.set(null);
});

test.each<[string, Parameters<ReportTimeManager['reportDuration']>, object | null]>([
  [
    'without clips or questions counts for ten minutes at most',
    [100, 1000, 7],
    { startTime: 100n, endTime: 700n, packId: 7, source: 0 },
  ],
  [
    'with two clips can count for more than ten minutes',
    [100, 800, 7, { videoNum: 2, exerciseNum: 1 }],
    { endTime: 800n },
  ],
  [
    'with one question counts for two minutes at most',
    [100, 800, 7, { exerciseNum: 1, isReview: true }],
    { endTime: 220n, source: 1 },
  ],
  ['of zero seconds isn’t reported', [100, 100, 7], null],
  ['of zero seconds is reported with `forceReport`', [100, 100, 7, { forceReport: true }], { endTime: 100n }],
])('study time %s', async (_, stretch, sent) => {
  await manager.reportDuration(...stretch);
  expect(service.requests('ReportStudyDuration')).toEqual(sent ? [expect.objectContaining(sent)] : []);
});

test.each([
  ['clocks the learner in', false, 1],
  ['doesn’t clock in another learner who has signed in since', true, 0],
])('a report of enough study time %s', async (_, hasOtherSignedIn, clockIns) => {
  LearnData.instance.useTargetStyleABTest = true;
  service.answers.ClockIn = { coins: 10 };
  service.answers.ReportStudyDuration = async () => {
    if (hasOtherSignedIn) await service.signIn(++learner);
    return { totalDuration: 300 };
  };
  await manager.reportDuration(1, 301, 1);
  expect(service.countRequests('ClockIn')).toBe(clockIns);
});

test('study time that the service refuses counts as unreported, and is sent again after a later report', async () => {
  const now = Math.trunc(clock.now() / 1000);
  service.answers.ReportStudyDuration = { errNo: 5 };
  await manager.reportDuration(now - 200, now - 150, 7);
  expect(StudyTime.unreportedSeconds).toBe(50);
  service.answers.ReportStudyDuration = { totalDuration: 300, todayClockIn: 1 };
  clock.set(clock.now() + 60_000);
  expect(await manager.reportDuration(now - 10, now, 7)).toMatchObject({ totalDuration: 300 });
  await expect.poll(() => StudyTime.unreportedSeconds).toBe(0);
  expect(reportedSeconds()).toEqual([50, 10, 50]);
});

test.each([
  ['is not sent again if the day’s total has grown by its time', 160, [60]],
  ['is sent again if it never arrived', 100, [60, 60]],
])('a time report without an answer %s', async (_, studyDuration, told) => {
  service.answers.GetMyStudy = { studyDuration: 100 };
  await LearnData.instance.loadingStudyData();
  service.answers.ReportStudyDuration = null;
  await manager.reportDuration(1000, 1060, 7);
  service.answers.ReportStudyDuration = {};
  await Outbox.instance.sendAll();
  expect(reportedSeconds()).toEqual([60]);
  service.answers.GetMyStudy = { studyDuration };
  await LearnData.instance.loadingStudyData();
  await Outbox.instance.sendAll();
  expect(reportedSeconds()).toEqual(told);
});

test('study time that was running when the client ended is reported at the next start', async () => {
  let stretch: ReturnType<Parameters<typeof StudyTime.saveWhileRunning>[0]> = {
    startTime: 1,
    endTime: 31,
    packId: 7,
    source: 0,
  };
  StudyTime.saveWhileRunning(
    () => stretch,
    () => {},
  );
  await StudyTime.saveRunning();
  await StudyTime.recover();
  expect(Outbox.instance.count).toBe(0);
  // In the next run of the client, nobody is studying yet.
  const kept = service.host.argumentsOf('preferences set').at(-1) as { key: string; value: string };
  stretch = null;
  await StudyTime.saveRunning();
  await (await SpUtil.getInstance()).putString(kept.key, kept.value);
  await LearnData.instance.loadingStudyData();
  await LearnData.instance.loadingStudyData();
  expect(reportedSeconds()).toEqual([30]);
});

test('a time report without an answer is sent again if only another report has added to the day’s total', async () => {
  const now = Math.trunc(clock.now() / 1000);
  service.answers.ReportStudyDuration = null;
  StudyTime.takeDayTotal(100);
  await manager.reportDuration(now - 200, now - 140, 7);
  const unreportedStretch = { startTime: now - 100, endTime: now - 40, packId: 7, source: 0, total: 100 };
  await (await SpUtil.getInstance()).putString(`${SpKeys.runningStudy}${learner}`, JSON.stringify([unreportedStretch]));
  service.answers.ReportStudyDuration = { totalDuration: 160 };
  service.answers.GetMyStudy = { studyDuration: 160 };
  await LearnData.instance.loadingStudyData();
  await Outbox.instance.sendAll();
  // The first report never arrived, and is sent again.
  expect(reportedSeconds()).toEqual([60, 60, 60]);
});

test('of two time reports without an answer, the day’s total tells which one never arrived', async () => {
  const now = Math.trunc(clock.now() / 1000);
  StudyTime.takeDayTotal(100);
  service.answers.ReportStudyDuration = null;
  await manager.reportDuration(now - 200, now - 170, 7);
  await manager.reportDuration(now - 100, now - 40, 7);
  service.answers.ReportStudyDuration = {};
  service.answers.GetMyStudy = { studyDuration: 160 };
  await LearnData.instance.loadingStudyData();
  await Outbox.instance.sendAll();
  expect(reportedSeconds()).toEqual([30, 60, 30]);
});

test('a day’s total that comes during a sign-in settles no time report: it may be another learner’s', async () => {
  StudyTime.takeDayTotal(100);
  service.answers.ReportStudyDuration = null;
  await manager.reportDuration(1000, 1060, 7);
  const end = new Signal();
  const hold = Outbox.instance.holdUntil(end.reached);
  StudyTime.takeDayTotal(900);
  end.complete();
  await hold;
  service.answers.ReportStudyDuration = {};
  service.answers.GetMyStudy = { studyDuration: 100 };
  await LearnData.instance.loadingStudyData();
  await expect.poll(reportedSeconds).toEqual([60, 60]);
});

test('the time report of a learner who has signed out is compared with their own total, not a guest’s', async () => {
  service.answers.GetMyStudy = { studyDuration: 100 };
  await LearnData.instance.loadingStudyData();
  await service.signOut();
  service.answers.GetMyStudy = {};
  await LearnData.instance.loadingStudyData();
  await manager.reportDuration(1000, 1060, 7);
  await service.signIn(learner);
  service.answers.ReportStudyDuration = null;
  service.answers.GetMyStudy = { studyDuration: 100 };
  await LearnData.instance.loadingStudyData();
  service.answers.ReportStudyDuration = {};
  await expect.poll(reportedSeconds).toEqual([60, 60]);
});

test.each([
  ['isn’t sent again if yesterday’s total includes it', '20260510', 160, [60]],
  ['isn’t sent again if yesterday’s total includes it, even if the total’s date has hyphens', '2026-05-10', 160, [60]],
  ['is sent again if it never arrived', '20260510', 100, [60, 60]],
])('a time report that got no answer yesterday %s', async (_, date, duration, told) => {
  StudyTime.takeDayTotal(100);
  service.answers.ReportStudyDuration = null;
  await manager.reportDuration(1000, 1060, 7);
  clock.set(new Date(2026, 4, 11, 3).getTime());
  service.answers.GetMyStudyRecords = { durationRecords: [{ date, duration }] };
  service.answers.ReportStudyDuration = { totalDuration: 60 };
  await LearnData.instance.loadingStudyData();
  await expect.poll(() => Outbox.instance.count).toBe(0);
  expect(reportedSeconds()).toEqual(told);
});

test.each([
  ['was cut off', '[{"startT'],
  ['is no list', '{}'],
  ['lists nothing but null', '[null]'],
])('saved study time that %s is dropped', async (_, text) => {
  await (await SpUtil.getInstance()).putString(`${SpKeys.runningStudy}${learner}`, text);
  expect(await LearnData.instance.loadingStudyData()).not.toBeNull();
  expect(reportedSeconds()).toEqual([]);
});
