import { expect, test } from 'vitest';
import type { RespOfNextStudyUnit } from '~/data/messages';
import { TestPhone } from '../service.testing';

async function countsOf(phone: TestPhone) {
  const { userVocPack, packUnit } = (await phone.ask('GetMyStudy')).vocPackage ?? {};
  return {
    today: userVocPack?.dailyTotalStudyCount,
    left: userVocPack?.remainCountPerRound,
    inUnit: packUnit?.learnedCount,
  };
}

/** Studies as the client does, with one verdict for all words, until the day is done. */
async function studyAll(phone: TestPhone, verdict: number): Promise<RespOfNextStudyUnit[]> {
  const units: RespOfNextStudyUnit[] = [];
  for (let last: RespOfNextStudyUnit | undefined; last?.taskType !== 3 && units.length < 40; ) {
    last = await phone.ask('NextStudyUnit', {
      reqNext: 1,
      reqTaskType: last?.nextTaskType ?? 0,
      vocId: last?.videoUnit?.vocMeta?.vocId ?? 0n,
      action: last?.videoUnit ? verdict : 0,
      exerciseCapable: 253n,
    });
    units.push(last);
  }
  return units;
}

test('a day goes through its words, with questions on every five, and the counts move', async () => {
  const phone = new TestPhone();
  expect(await countsOf(phone)).toEqual({ today: 4, left: 6, inUnit: 4 });

  const units = await studyAll(phone, 1);
  expect(units.map(({ taskType }) => taskType)).toEqual([1, 2, 1, 1, 1, 1, 1, 2, 3]);
  expect(units.slice(1).map(({ taskType }) => taskType)).toEqual(units.slice(0, -1).map((unit) => unit.nextTaskType));
  expect(units[2]?.nextVocMeta?.vocabulary).toBe(units[3]?.videoUnit?.vocMeta?.vocabulary);
  const asked = units.flatMap(({ exerciseUnit }) => exerciseUnit?.exerciseList ?? []);
  expect(new Set(asked.map(({ exerciseType }) => exerciseType))).toEqual(new Set([1n, 4n, 8n, 16n, 32n, 64n, 128n]));

  expect(await countsOf(phone)).toEqual({ today: 10, left: 0, inUnit: 10 });
  await phone.ask('NextStudyUnit', { reqNext: 1, reqType: 3 });
  expect(await countsOf(phone)).toEqual({ today: 10, left: 10, inUnit: 10 });
});

test('words that are too simple take no place in the day', async () => {
  const phone = new TestPhone();
  const { videoUnit } = await phone.ask('NextStudyUnit', { reqNext: 1 });
  await phone.ask('NextStudyUnit', { vocId: videoUnit?.vocMeta?.vocId ?? 0n, action: 4 });
  expect(await countsOf(phone)).toEqual({ today: 4, left: 6, inUnit: 5 });
});

test('a verdict that arrives twice counts once', async () => {
  const phone = new TestPhone();
  const { videoUnit } = await phone.ask('NextStudyUnit', { reqNext: 1 });
  const verdict = { vocId: videoUnit?.vocMeta?.vocId ?? 0n, action: 2, addUnknownList: 1 };
  await phone.ask('NextStudyUnit', verdict);
  await phone.ask('NextStudyUnit', verdict);
  expect(await countsOf(phone)).toEqual({ today: 5, left: 5, inUnit: 5 });
});

test('the study of two in the morning belongs to the day before', async () => {
  const phone = new TestPhone(undefined, '2026-05-20T10:00');
  const report = async (time: string) => {
    phone.headers['x-desk-clock'] = String(Date.parse(time));
    return (await phone.ask('ReportStudyDuration', { startTime: 100n, endTime: 160n })).totalDuration;
  };
  expect(await report('2026-05-20T23:00')).toBe(320);
  expect(await report('2026-05-21T01:59')).toBe(380);
  expect(await report('2026-05-21T02:00')).toBe(60);
});

test('a review asks about the due words, goes on where it was, and gives the wrong ones', async () => {
  const phone = new TestPhone();
  const first = await phone.ask('GetAdvancedExercises', { exerciseCapable: 253n });
  expect(first).toMatchObject({ index: 0, count: 20 });
  const words = first.exerciseList.flatMap(({ vocId, matchExercise }) => matchExercise?.vocIds ?? [vocId]);
  for (const [index, vocId] of words.entries()) {
    await phone.ask('LogVocStudy', { vocId, source: 2, exercisePart: { result: index < 3 ? 2 : 1 } });
  }
  expect(await phone.ask('GetAdvancedExercises', { exerciseCapable: 253n })).toMatchObject({ index: words.length });
  const result = await phone.ask('GetAdvancedResult');
  expect(result.wrongVocs.map(({ vocMeta }) => vocMeta?.vocId)).toEqual(words.slice(0, 3));
  expect(await phone.ask('GetAdvancedResult')).toEqual(result);
  expect(await phone.ask('GetAdvancedExercises', { exerciseCapable: 253n })).toMatchObject({ index: 0 });
  expect(await phone.ask('GetReviewPage')).toMatchObject({ reviewVocs: 26 - words.length });
});
