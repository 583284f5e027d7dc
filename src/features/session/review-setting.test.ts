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
  ['a number stands for the kinds of questions whose bits it has', '20', 20n],
  ['an empty text stands for all kinds of questions', '', ExerciseType.all],
  ['a 0 stands for all kinds of questions', '0', ExerciseType.all],
  ['a number with only an unknown bit stands for all kinds of questions', '2', ExerciseType.all],
  ['a negative number stands for all kinds of questions', '-1', ExerciseType.all],
  ['a text that is no number stands for all kinds of questions', 'choose', ExerciseType.all],
  ['unknown bits beside a known one are left out', '36893488147419103233', 1n],
])('%s', (_, text, types) => {
  expect(askableTypes(text)).toBe(types);
});
