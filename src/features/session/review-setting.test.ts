import { expect, test } from 'vitest';
import { TestService } from '~/data/service.testing';
import { ExerciseType } from './exercise-type';
import { askableTypes, readReviewSetting, saveReviewSetting } from './review-setting';

test('each kind of review keeps a setting of its own', async () => {
  new TestService();
  await saveReviewSetting(true, { isCustom: true, exerciseTypes: 20n });
  expect(await readReviewSetting(true)).toEqual({ isCustom: true, exerciseTypes: 20n });
  expect(await readReviewSetting(false)).toEqual({ isCustom: false, exerciseTypes: ExerciseType.all });
});

test.each([
  ['a review setting allows the kinds of questions whose bits are set in its number', '20', 20n],
  ['an empty review setting allows all kinds of questions', '', ExerciseType.all],
  ['a review setting of 0 allows all kinds of questions', '0', ExerciseType.all],
  ['a review setting with only an unknown bit allows all kinds of questions', '2', ExerciseType.all],
  ['a negative review setting allows all kinds of questions', '-1', ExerciseType.all],
  ['a review setting that is no number allows all kinds of questions', 'choose', ExerciseType.all],
  ['a review setting’s unknown bits are ignored if it also has a known one', '36893488147419103233', 1n],
])('%s', (_, text, types) => {
  expect(askableTypes(text)).toBe(types);
});
