import { expect, test } from 'vitest';
import type { RespOfGetAdvancedExercises } from '~/data/messages';
import { ExerciseType } from '~/features/session/exercise-type';
import { kindsIn, TestPhone } from '../service.testing';

const allKinds = { exerciseCapable: ExerciseType.all };
const wordsIn = ({ exerciseList }: RespOfGetAdvancedExercises) =>
  exerciseList.flatMap(({ vocId, matchExercise }) => matchExercise?.vocIds ?? [vocId]);

async function answer(phone: TestPhone, words: bigint[], result: number): Promise<void> {
  for (const vocId of words) await phone.ask('LogVocStudy', { vocId, source: 2, exercisePart: { result } });
}

test('a review asks about the due words, goes on where it was, and lists the words answered wrong', async () => {
  const phone = new TestPhone();
  const first = await phone.ask('GetAdvancedExercises', allKinds);
  expect(first).toMatchObject({ index: 0, count: 20 });
  const words = wordsIn(first);
  expect(words).toHaveLength(20);
  await answer(phone, words.slice(0, 3), 2);
  await answer(phone, words.slice(3, 12), 1);
  const rest = await phone.ask('GetAdvancedExercises', allKinds);
  expect(rest).toMatchObject({ index: 12, count: 20 });
  expect(wordsIn(rest)).toEqual(words.slice(12));
  await answer(phone, words.slice(12), 1);

  const result = await phone.ask('GetAdvancedResult');
  expect(result).toMatchObject({ total: 20, wrong: 3, hasMore: true });
  expect(result.wrongVocs.map(({ vocMeta }) => vocMeta?.vocId)).toEqual(words.slice(0, 3));
  expect(await phone.ask('GetAdvancedResult')).toEqual(result);
  expect(await phone.ask('GetReviewPage')).toMatchObject({ reviewVocs: 6 });
  expect((await phone.ask('GetMyStudy')).vocPackage?.needReviewCount).toBe(6);

  const second = await phone.ask('GetAdvancedExercises', allKinds);
  expect(second).toMatchObject({ index: 0, count: 6 });
  await answer(phone, wordsIn(second), 1);
  expect(await phone.ask('GetAdvancedResult')).toMatchObject({ hasMore: false, reviewMode: 1, wrong: 0 });
  // A further review asks about words that aren't due yet.
  const further = wordsIn(await phone.ask('GetAdvancedExercises', allKinds));
  expect(further).toHaveLength(20);
  expect(further.filter((word) => words.includes(word))).toEqual([]);
});

test('a resumed review skips a word that was called too simple meanwhile', async () => {
  const phone = new TestPhone();
  const [vocId, ...others] = wordsIn(await phone.ask('GetAdvancedExercises', allKinds));
  await phone.ask('NextStudyUnit', { vocId, action: 4 });
  expect(wordsIn(await phone.ask('GetAdvancedExercises', allKinds))).toEqual(others);
});

test('a word that was reviewed before it was taught is still to be taught', async () => {
  const phone = new TestPhone();
  await phone.setScenario('new learner');
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: { packageId: 1 }, planCount: 10 } });
  const { videoUnit } = await phone.ask('NextStudyUnit', { reqNext: 1 });
  const vocId = videoUnit?.vocMeta?.vocId ?? 0n;
  await phone.ask('AddUnknownVocs', { vocIds: [vocId] });
  await phone.ask('GetAdvancedExercises', { ...allKinds, source: 1 });
  await phone.ask('LogVocStudy', { vocId, source: 4, exercisePart: { result: 1 } });
  expect(await phone.ask('GetMine')).toMatchObject({ totalVocs: 0 });
  expect((await phone.ask('NextStudyUnit', { reqNext: 1 })).videoUnit?.vocMeta?.vocId).toBe(vocId);
});

test.each([
  ['two review questions left', { index: 18, count: 20 }, { wrong: 0 }],
  ['review answered, three of ten wrong', { index: 10, count: 10 }, { total: 10, wrong: 3 }],
  ['review answered, none wrong', { index: 10, count: 10 }, { total: 10, wrong: 0 }],
] as const)('the state "%s" sets the review and its result', async (state, session, result) => {
  const phone = new TestPhone();
  await phone.setScenario(state);
  const review = await phone.ask('GetAdvancedExercises', allKinds);
  expect(review).toMatchObject(session);
  expect(wordsIn(review)).toHaveLength(session.count - session.index);
  expect(await phone.ask('GetAdvancedResult')).toMatchObject(result);
});

test('the state "questions of every kind" works in a review and in study', async () => {
  const phone = new TestPhone();
  await phone.setScenario('questions of every kind');
  const review = await phone.ask('GetAdvancedExercises', allKinds);
  expect(review).toMatchObject({ index: 0, count: 12 });
  expect(kindsIn(review.exerciseList)).toBe(ExerciseType.all);
  await phone.setScenario('questions of every kind');
  const { exerciseUnit, ...study } = await phone.ask('NextStudyUnit', { reqNext: 1 });
  expect(exerciseUnit?.exerciseList).toEqual(review.exerciseList);
  expect(study).toMatchObject({ taskType: 2, nextTaskType: 1 });
  expect(exerciseUnit?.exerciseList[4]?.completeSentence?.answers).toHaveLength(2);
  expect(exerciseUnit?.exerciseList[7]?.gridSpell?.options).toHaveLength(16);

  await phone.setScenario('last questions of the day, a match first');
  const last = await phone.ask('NextStudyUnit', { reqNext: 1, reqType: 3 });
  expect(last).toMatchObject({ taskType: 2, nextTaskType: 3 });
  expect(last.exerciseUnit?.exerciseList[0]?.exerciseType).toBe(128n);
});
