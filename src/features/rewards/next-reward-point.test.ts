import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { ClockInPointSchema } from '~/data/messages';
import { getNextRewardPoint } from './next-reward-point';

const path = (...days: number[]) => days.map((pointDays) => create(ClockInPointSchema, { pointDays }));

test.each([
  ['4 days away on day 3, if it comes on day 7', 3, true, [7, 4]],
  ['3 days away on day 4, even before that day’s clock-in', 3, false, [7, 3]],
  ['never today’s own', 6, false, [14, 7]],
  ['the first one of a new path once the old path is finished', 14, true, [3, 3]],
])('the next reward is %s', (_, days, todayIsClocked, expected) => {
  const next = getNextRewardPoint(path(14, 3, 7), days, todayIsClocked);
  expect([next?.point.pointDays, next?.days]).toEqual(expected);
});

test('a path without rewards has no next reward', () => {
  expect(getNextRewardPoint([], 3, true)).toBeNull();
});
