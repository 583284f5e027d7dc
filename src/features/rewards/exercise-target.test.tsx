import { afterEach, beforeEach, expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { clock } from '~/toolkit/clock';
import { middle, tap, tapHastily, until } from '~/toolkit/touch.testing';
import { ClockInManager } from '../session/clock-in-manager';
import { LearnData } from '../session/learn-data';
import { StudyTime } from '../session/study-time';
import { VideoFirstLoadingState } from '../session/video-first-loading-state';
import { ExerciseTarget } from './exercise-target';

let client: TestClient;
const plan = { planCount: 10, vocPackage: { packageId: 7 } };
const unitFinished = { packUnit: { id: 3, vocCount: 24, learnedCount: 24, status: 3 } };
const shownTexts = (...texts: string[]) => texts.filter((text) => client.find(text));
const steps = () => shownTexts('休息一下', '立即复习', '再学一遍', '继续学习', '再学一组', '换其他词书');

const beginStudy = () => VideoFirstLoadingState.begin({ sBookId: 7, sStudyBeginTimeStamp: clock.steady() - 120_000 });

beforeEach(async () => {
  // Sets the clock to noon, so that no new study day begins during a test.
  clock.set(new Date().setHours(12));
  client = new TestClient();
  await client.signIn();
  LearnData.instance.useTargetStyleABTest = true;
  ClockInManager.instance.clearData();
  beginStudy();
  client.answers = {
    ReportStudyDuration: { totalDuration: 600 },
    GetDailyStudyResult: { userPackPlan: plan, dailyVocCount: 10, dailyStudyDruation: 600 },
  };
});
afterEach(() => clock.set(null));

test.each([
  ['the day’s plan, the learner may learn more words', {}, ['再学一组']],
  ['the day’s plan, words to review come first', { forceReview: 1 }, ['立即复习']],
  [
    'a part of the day’s plan, the learner may review or learn more words',
    { forceReview: 1, dailyVocCount: 4 },
    ['立即复习', '再学一组'],
  ],
  ['a finished unit, the learner may go on', unitFinished, ['继续学习']],
  [
    'a finished book, the learner may learn it again or choose another',
    { ...unitFinished, forceReview: 1, userPackPlan: { status: 2 } },
    ['再学一遍', '换其他词书'],
  ],
])('after %s', async (_, change, expected) => {
  client.answers.ClockIn = { coins: 0 };
  client.answers.GetDailyStudyResult = { userPackPlan: plan, dailyVocCount: 10, ...change };
  await client.show(<ExerciseTarget isNewUser={false} />);
  await client.see('朋友圈');
  expect(steps()).toEqual(expected);
});

test.each([
  ['rest or go on', {}, ['休息一下', '再学一组']],
  ['review', { ...unitFinished, forceReview: 1 }, ['立即复习']],
  ['review or go on', { ...unitFinished, forceReview: 1, dailyVocCount: 4 }, ['立即复习', '继续学习']],
])('a clock-in with coins is celebrated only once, and the learner may then %s', async (_, change, expected) => {
  client.answers.ClockIn = { coins: 50, conseClockInDays: 3 };
  client.answers.GetDailyStudyResult = { userPackPlan: plan, dailyVocCount: 10, ...change };
  await client.show(<ExerciseTarget isNewUser={false} />);
  await client.see('恭喜你连续打卡3天');
  expect(steps()).toEqual(expected);
  expect(ClockInManager.instance.getClockInfo()).toBeNull();
  expect(client.countRequests('ClockIn')).toBe(1);
});

test('a double tap on the button to learn a book again asks for a confirmation only once', async () => {
  client.answers.GetDailyStudyResult = { ...unitFinished, userPackPlan: { status: 2 } };
  await client.show(<ExerciseTarget isNewUser={false} />);
  const place = middle(await client.see('再学一遍'));
  await Promise.all([tap(...place), tap(...place)]);
  await client.press('取消');
  await client.seeNoMore('确定');
  expect(client.navigator.routes).toHaveLength(1);
});

test('study time that the service has refused still counts on the page, and is sent again', async () => {
  client.answers = { GetDailyStudyResult: null, ReportStudyDuration: { errNo: 5 } };
  await client.show(<ExerciseTarget isNewUser={false} />);
  await client.see('点击重试');
  client.answers.GetDailyStudyResult = { userPackPlan: plan, dailyStudyDruation: 60 };
  clock.set(clock.now() + 60_000);
  await client.press('点击重试');
  await client.see('今日累计学习3分钟');
  const reportedSeconds = () =>
    client.requests('ReportStudyDuration').map(({ startTime, endTime }) => endTime - startTime);
  await until(() => reportedSeconds().filter((seconds) => seconds >= 120n).length > 1);
});

test.each([
  ['arrived but got no answer', 2n, true],
  ['never arrived', 3n, false],
])('study time counts once, even if its report %s', async (_, learner, hasArrived) => {
  client.answers.ReportStudyDuration = null;
  client.answers.GetDailyStudyResult = () => {
    const [report] = client.requests('ReportStudyDuration');
    const seconds = hasArrived && report ? Number(report.endTime - report.startTime) : 0;
    return { userPackPlan: plan, dailyStudyDruation: 600 + seconds };
  };
  await client.show(<div />);
  await client.signIn(learner);
  StudyTime.takeDayTotal(600);
  beginStudy();
  client.open(<ExerciseTarget isNewUser={false} />);
  await client.see('今日累计学习12分钟');
});

test('a double tap on the button for more words opens only one study session', async () => {
  client.answers.ClockIn = { coins: 0 };
  await client.show(<ExerciseTarget isNewUser={false} />);
  const place = middle(await client.see('再学一组'));
  await tap(...place);
  await tapHastily(...place);
  await until(() => client.opened.length);
  expect(client.opened.map(([route]) => route)).toEqual(['//video_study']);
});

test('the learn tab is told of a finished unit, even if the learner first reviews or learns more words', async () => {
  LearnData.instance.isCrossUnitLearn = false;
  client.answers.ClockIn = { coins: 0 };
  const cases: [string, object][] = [
    ['立即复习', { ...unitFinished, forceReview: 1 }],
    ['再学一组', {}],
  ];
  for (const [index, [step, change]] of cases.entries()) {
    client.answers.GetDailyStudyResult = { userPackPlan: plan, dailyVocCount: 10, ...change };
    await client.show(<ExerciseTarget isNewUser={false} />);
    await client.press(step);
    await until(() => client.opened.length > index);
    expect(LearnData.instance.isCrossUnitLearn).toBe(true);
  }
});

test('the day’s finished plan is logged, even if the learner has left the page', async () => {
  client.answers.ClockIn = { coins: 0 };
  await client.show(<div />);
  client.open(<ExerciseTarget isNewUser={false} />);
  await until(() => client.countRequests('ReportStudyDuration'));
  const release = client.holdAnswers();
  await until(() => client.countRequests('GetDailyStudyResult'));
  client.navigator.pop();
  release();
  await until(() => client.loggedEvents('target_finish_show').length);
});
