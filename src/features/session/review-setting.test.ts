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
  ['20', 20n],
  ['', ExerciseType.all],
  ['0', ExerciseType.all],
  ['2', ExerciseType.all],
  ['-1', ExerciseType.all],
  ['choose', ExerciseType.all],
  ['36893488147419103233', 1n],
])('the text "%s" stands for the kinds of questions %s', (text, types) => {
  expect(askableTypes(text)).toBe(types);
});
