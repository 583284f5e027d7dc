import { expect, onTestFinished, test, vi } from 'vitest';
import type { RespOfNextStudyUnit } from '~/data/messages';
import { ExerciseType } from '~/features/session/exercise-type';
import { dayAfter } from '../learner/days';
import { kindsIn, TestPhone } from '../service.testing';

async function countsOf(phone: TestPhone) {
  const { userVocPack, packUnit } = (await phone.ask('GetMyStudy')).vocPackage ?? {};
  return {
    today: userVocPack?.dailyTotalStudyCount,
    left: userVocPack?.remainCountPerRound,
    inUnit: packUnit?.learnedCount,
  };
}

/** Studies until the day is done, with one verdict for all words, and answers no question. */
async function studyAll(phone: TestPhone, verdict: number): Promise<RespOfNextStudyUnit[]> {
  const units: RespOfNextStudyUnit[] = [];
  for (let last: RespOfNextStudyUnit | undefined; last?.taskType !== 3 && units.length < 40; ) {
    last = await phone.ask('NextStudyUnit', {
      reqNext: 1,
      reqTaskType: last?.nextTaskType ?? 0,
      vocId: last?.videoUnit?.vocMeta?.vocId ?? 0n,
      action: last?.videoUnit ? verdict : 0,
      exerciseCapable: ExerciseType.all,
    });
    units.push(last);
  }
  return units;
}

test('in a day’s study, questions come after every fifth word, and each word is counted', async () => {
  const phone = new TestPhone();
  expect(await countsOf(phone)).toEqual({ today: 4, left: 6, inUnit: 4 });

  const units = await studyAll(phone, 1);
  expect(units.map(({ taskType }) => taskType)).toEqual([1, 2, 1, 1, 1, 1, 1, 2, 3]);
  expect(units.slice(1).map(({ taskType }) => taskType)).toEqual(units.slice(0, -1).map((unit) => unit.nextTaskType));
  expect(units[2]?.nextVocMeta?.vocabulary).toBe(units[3]?.videoUnit?.vocMeta?.vocabulary);
  const asked = units.flatMap(({ exerciseUnit }) => exerciseUnit?.exerciseList ?? []);
  expect(kindsIn(asked)).toBe(ExerciseType.all);

  expect(await countsOf(phone)).toEqual({ today: 10, left: 0, inUnit: 10 });
  await phone.ask('NextStudyUnit', { reqNext: 1, reqType: 3 });
  expect(await countsOf(phone)).toEqual({ today: 10, left: 10, inUnit: 10 });
});

test('words marked as too simple don’t count for the day, and are never taught or reviewed again', async () => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  const changeBook = (packageId: number) =>
    phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId }, planCount: 5 } });
  await changeBook(1);
  const { videoUnit } = await phone.ask('NextStudyUnit', { reqNext: 1 });
  const wordOnCard = videoUnit?.vocMeta?.vocId ?? 0n;
  await phone.ask('NextStudyUnit', { vocId: wordOnCard, action: 4 });
  expect(await countsOf(phone)).toEqual({ today: 0, left: 5, inUnit: 1 });

  const asked = (await studyAll(phone, 1)).flatMap(({ exerciseUnit }) => exerciseUnit?.exerciseList ?? []);
  const wordInQuestion = asked.at(-1)?.vocId ?? 0n;
  await phone.ask('LogVocStudy', { vocId: wordInQuestion, exercisePart: { result: 4, exerciseType: 1n } });

  phone.headers['x-desk-clock'] = String(Date.parse('2026-06-20T10:00'));
  const { exerciseList } = await phone.ask('GetAdvancedExercises', { exerciseCapable: 1n });
  const { reviewRecord } = await phone.ask('GetMyDailyRecord', { date: '2026-06-20', count: 100 });
  const planned = reviewRecord?.vocStageList.map(({ vocInfo }) => vocInfo?.vocMeta?.vocId) ?? [];
  expect([exerciseList.length, planned.length]).toEqual([4, 4]);
  await changeBook(2);
  const taught = (await studyAll(phone, 1)).map((unit) => unit.videoUnit?.vocMeta?.vocId);
  const all = [...taught, ...exerciseList.map(({ vocId }) => vocId), ...planned];
  expect(all.filter((word) => word === wordOnCard || word === wordInQuestion)).toEqual([]);
});

test('after a right answer, a word comes up for review on the day that its question has forecast', async () => {
  const phone = new TestPhone();
  const questions = (await studyAll(phone, 2)).flatMap(({ exerciseUnit }) => exerciseUnit?.exerciseList ?? []);
  const [match, question] = [128n, 1n].map((kind) => questions.find(({ exerciseType }) => exerciseType === kind));
  const vocId = question?.vocId ?? 0n;
  expect(match?.matchExercise?.vocExerciseList).toEqual([]);
  await phone.ask('LogVocStudy', { vocId, exercisePart: { result: 1, exerciseType: 128n } });
  await phone.ask('LogVocStudy', { vocId, exercisePart: { result: 1, exerciseType: 1n } });
  const forecast = question?.chooseExercise?.vocExercise?.predictResultList.find(({ result }) => result === 1);
  const days = Number(/(\d+)天后复习/.exec(forecast?.tips ?? '')?.[1]);
  const { reviewRecord } = await phone.ask('GetMyDailyRecord', { date: dayAfter('2026-05-20', days), count: 100 });
  expect(reviewRecord?.vocStageList.map(({ vocInfo }) => vocInfo?.vocMeta?.vocId)).toContain(vocId);
});

test('a verdict that arrives twice counts once', async () => {
  const phone = new TestPhone();
  const { videoUnit } = await phone.ask('NextStudyUnit', { reqNext: 1 });
  const verdict = { vocId: videoUnit?.vocMeta?.vocId ?? 0n, action: 2, addUnknownList: 1 };
  await phone.ask('NextStudyUnit', verdict);
  await phone.ask('NextStudyUnit', verdict);
  expect(await countsOf(phone)).toEqual({ today: 5, left: 5, inUnit: 5 });
});

test('study before two in the morning belongs to the day before', async () => {
  const phone = new TestPhone(undefined, '2026-05-20T10:00');
  const report = async (time: string) => {
    phone.headers['x-desk-clock'] = String(Date.parse(time));
    return (await phone.ask('ReportStudyDuration', { startTime: 100n, endTime: 160n })).totalDuration;
  };
  expect(await report('2026-05-20T23:00')).toBe(320);
  expect(await report('2026-05-21T01:59')).toBe(380);
  expect(await report('2026-05-21T02:00')).toBe(60);
});

test("a day keeps its count of learned words when the phone's clock is set to the next day and back", async () => {
  const phone = new TestPhone();
  await phone.setScenario('plan done');
  const counts = [];
  for (const day of ['20', '21', '20']) {
    phone.headers['x-desk-clock'] = String(Date.parse(`2026-05-${day}T12:00`));
    counts.push((await countsOf(phone)).today);
  }
  expect(counts).toEqual([10, 0, 10]);
});

test('phones in different time zones each have the date of their own zone', async () => {
  vi.stubEnv('TZ', 'UTC');
  onTestFinished(() => void vi.unstubAllEnvs());
  const now = '2026-05-20T18:30Z';
  const { service } = new TestPhone();
  const days = [];
  for (const zone of ['America/Los_Angeles', 'Asia/Shanghai', 'America/Los_Angeles']) {
    const phone = new TestPhone(service, now, String(zone.length));
    phone.headers['x-desk-zone'] = zone;
    const { records } = await phone.ask('monthClockInRecord', { startDate: '2026-05-01', endDate: '2026-05-31' });
    days.push(records.find(({ isToday }) => isToday)?.statDate);
  }
  expect(days).toEqual(['2026-05-20', '2026-05-21', '2026-05-20']);
});

test('/desk/record has each report that the service accepted, even if its answer was lost', async () => {
  const phone = new TestPhone();
  const { videoUnit } = await phone.ask('NextStudyUnit', { reqNext: 1 });
  const vocId = videoUnit?.vocMeta?.vocId ?? 0n;
  const word = videoUnit?.vocMeta?.vocabulary;
  await phone.setScenario('NextStudyUnit', [{ errNo: 5 }, { $status: 500 }, { $sample: true, $status: 500 }]);
  await phone.ask('NextStudyUnit', { vocId, action: 1 });
  await phone.send('NextStudyUnit', { vocId, action: 1 });
  expect(await phone.learnerRecord()).toEqual([]);
  expect((await phone.send('NextStudyUnit', { vocId, action: 2 })).status).toBe(500);
  await phone.ask('LogVocStudy', { vocId, exercisePart: { result: 3, exerciseType: 64n } });
  await phone.ask('ReportStudyDuration', { startTime: 100n, endTime: 160n });
  await phone.ask('ClockIn');
  expect(await phone.learnerRecord()).toEqual([
    { what: 'verdict', word, verdict: 'unknown' },
    { what: 'answer', word, result: 'right at last', question: 'letter grid', session: 'study' },
    { what: 'study time', seconds: 60, session: 'study' },
    { what: 'clock-in', coins: 40 },
  ]);
});

test('after the day’s last word only unanswered questions come, and then another round of study', async () => {
  const phone = new TestPhone();
  await phone.setScenario('nothing learnt today');
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: 1 }, planCount: 2 } });
  const next = { reqNext: 1, reqType: 3, exerciseCapable: ExerciseType.all };
  for (const action of [1, 2]) {
    const { videoUnit } = await phone.ask('NextStudyUnit', next);
    await phone.ask('NextStudyUnit', { vocId: videoUnit?.vocMeta?.vocId ?? 0n, action });
  }
  const wordsAskedFor = async (reqTaskType = 0) => {
    const { exerciseUnit } = await phone.ask('NextStudyUnit', { ...next, reqTaskType });
    return exerciseUnit?.exerciseList.map(({ vocId }) => vocId) ?? [];
  };
  const [first = 0n, second = 0n] = await wordsAskedFor(2);
  // The same questions come again, since the first response may have been lost.
  expect(await wordsAskedFor(2)).toEqual([first, second]);
  await phone.ask('LogVocStudy', { vocId: first, exercisePart: { result: 1 } });
  expect(await wordsAskedFor()).toEqual([second]);
  await phone.ask('LogVocStudy', { vocId: second, exercisePart: { result: 1 } });
  expect(await phone.ask('NextStudyUnit', next)).toMatchObject({
    taskType: 1,
    userVocPackage: { studyCountPerRound: 0, remainCountPerRound: 2, dailyPlanCount: 2, dailyTotalStudyCount: 2 },
  });
});

test('a second round of study on a day has no more words than the book has left', async () => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: 36 }, planCount: 6 } });
  await studyAll(phone, 1);
  const { videoUnit } = await phone.ask('NextStudyUnit', { reqNext: 1, reqType: 3 });
  expect(videoUnit?.userVocPackage).toMatchObject({ studyCountPerRound: 0, dailyPlanCount: 4 });
});

test.each([
  ['with the last word of a unit finishes the unit', 24, { id: 6, status: 3 }],
  ['in the middle of a unit leaves the unit unfinished', 26, { id: 7, status: 2 }],
])('a day’s study that ends %s', async (_, planCount, packUnit) => {
  const phone = new TestPhone();
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: 1 }, planCount } });
  await studyAll(phone, 1);
  expect(await phone.ask('GetDailyStudyResult')).toMatchObject({ packUnit });
});

test('three days in one book, three in another and three in the first again teach no word twice', async () => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  const taught: (bigint | undefined)[] = [];
  for (const [day, packageId] of [5, 5, 5, 6, 6, 6, 5, 5, 5].entries()) {
    phone.headers['x-desk-clock'] = String(Date.parse(`2026-05-${20 + day}T10:00`));
    await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId }, planCount: 10 } });
    const units = await studyAll(phone, 1);
    taught.push(...units.flatMap(({ videoUnit }) => (videoUnit ? [videoUnit.vocMeta?.vocId] : [])));
  }
  expect([taught.length, new Set(taught).size]).toEqual([90, 90]);
  const again = await phone.ask('NextStudyUnit', { reqNext: 1, clearCmd: { packId: 5 } });
  expect(again.videoUnit?.vocMeta?.vocId).toBe(taught[0]);
});

test('a unit that is studied again brings its own words, from the start', async () => {
  const phone = new TestPhone();
  const { packUnitList } = await phone.ask('GetMyPackPlan', { packId: 1 });
  const unitId = packUnitList[0]?.id ?? 0;
  const first = await phone.ask('NextStudyUnit', { reqNext: 1, clearCmd: { packId: 1, unitId } });
  expect(first).toMatchObject({ taskType: 1, userPackUnit: { id: unitId, learnedCount: 0 } });
  const { vocList } = await phone.ask('GetVocList', { listType: 1, packId: 1, unitId, count: 100 });
  expect(vocList.map(({ vocMeta }) => vocMeta?.vocId)).toContain(first.videoUnit?.vocMeta?.vocId);
});

test('the state "odd words ahead" brings words with odd data first, such as an empty meaning', async () => {
  const phone = new TestPhone();
  await phone.setScenario('odd words ahead');
  const units = (await studyAll(phone, 2)).flatMap(({ videoUnit }) => videoUnit ?? []);
  const byWord = new Map(units.map((unit) => [unit.vocMeta?.vocabulary, unit]));
  expect([...byWord.keys()].slice(0, 4)).toEqual(['journey', 'launch', 'predict', 'gravity']);
  expect(byWord.get('journey')?.vocMeta?.explains).toContain('');
  expect(byWord.get('launch')?.itemDetail?.itemMeta?.playOnce).toBe(1);
  expect(byWord.get('predict')?.vocMeta?.pronounces).toMatchObject([{ type: 'US', audioId: '' }]);
  expect(byWord.get('gravity')?.itemDetail?.itemMeta?.focusSentence?.vocabularys).toEqual([]);
  expect(byWord.get('silent')?.itemDetail?.itemMeta?.vid).toBe('');
});

test('in the state "200 words without a question", each word has a clip, and no question comes', async () => {
  const phone = new TestPhone();
  await phone.setScenario('200 words without a question');
  let unit = await phone.ask('NextStudyUnit', { reqNext: 1 });
  for (let count = 0; count < 120; count++) {
    expect(unit.videoUnit?.itemDetail?.itemMeta?.duration).toBeGreaterThan(0);
    unit = await phone.ask('NextStudyUnit', { reqNext: 1, vocId: unit.videoUnit?.vocMeta?.vocId ?? 0n, action: 1 });
  }
  expect(unit.userVocPackage).toMatchObject({ studyCountPerRound: 120, dailyPlanCount: 200 });
});
