import { expect, test } from 'vitest';
import { TestService } from '~/data/service.testing';
import { askableTypes, readReviewSetting, saveReviewSetting } from './review-setting';

test('each kind of review keeps a setting of its own', async () => {
  new TestService();
  await saveReviewSetting(true, { isCustom: true, exerciseTypes: 20n });
  expect(await readReviewSetting(true)).toEqual({ isCustom: true, exerciseTypes: 20n });
  expect(await readReviewSetting(false)).toEqual({ isCustom: false, exerciseTypes: 253n });
});

test.each([
  ['20', 20n],
  ['', 253n],
  ['0', 253n],
  ['2', 253n],
  ['-1', 253n],
  ['choose', 253n],
  ['36893488147419103233', 1n],
])('"%s" stands for the kinds %s', (text, types) => {
  expect(askableTypes(text)).toBe(types);
});
