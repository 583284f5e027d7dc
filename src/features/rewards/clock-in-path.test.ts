import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { AwardType, ClockInPointSchema } from '~/data/messages';
import { ClockInPathManager, normalPath } from './clock-in-path';

const reward = (pointType: AwardType, pointDays: number) => create(ClockInPointSchema, { pointType, pointDays });
const coins = [10, 4, 2, 8, 6].map((days) => reward(AwardType.Coin, days));
const gifts = [20, 15].map((days) => reward(AwardType.Gift, days));
const pathAfter = (days: number, points = [...gifts, ...coins]) =>
  new ClockInPathManager(points, days, 343, normalPath);

test('the path has coins from left to right, and below them gifts from right to left', () => {
  const places = pathAfter(5).dayPointList.map(({ offset: { x, y }, clockInPoint }) => [clockInPoint.pointDays, x, y]);
  expect(places).toEqual([
    [2, 56, 5],
    [4, 117.5, 5],
    [6, 179, 5],
    [8, 240.5, 5],
    [10, 302, 5],
    [15, 302, 93],
    [20, 56, 93],
  ]);
});

test('a reward that is alone in its row lies at the start of it', () => {
  const points = pathAfter(1, [reward(AwardType.Coin, 3), reward(AwardType.Gift, 7)]).dayPointList;
  expect(points.map(({ offset }) => offset.x)).toEqual([56, 302]);
});

test.each([
  [
    'stays near its start before the first reward',
    1,
    [
      [22, 5],
      [27, 5],
    ],
  ],
  [
    'reaches the first reward on the day of that reward',
    2,
    [
      [22, 5],
      [56, 5],
    ],
  ],
  [
    'ends between two coins on a day between theirs',
    5,
    [
      [22, 5],
      [122.5, 5],
      [148.25, 5],
    ],
  ],
  [
    'reaches a coin on the day of that coin',
    6,
    [
      [22, 5],
      [117.5, 5],
      [179, 5],
    ],
  ],
  [
    'is on its way down between the days of the last coin and the first gift',
    12,
    [
      [22, 5],
      [321, 5],
      [321, 40.2],
    ],
  ],
  [
    'reaches the first gift on the day of that gift',
    15,
    [
      [22, 5],
      [321, 5],
      [321, 93],
      [302, 93],
    ],
  ],
  [
    'ends between two gifts on a day between theirs',
    16,
    [
      [22, 5],
      [321, 5],
      [321, 93],
      [297, 93],
      [244.4, 93],
    ],
  ],
  [
    'reaches its full length on the day of the last gift',
    20,
    [
      [22, 5],
      [321, 5],
      [321, 93],
      [302, 93],
      [22, 93],
    ],
  ],
  ['isn’t drawn after the day of the last reward', 21, undefined],
])('the progress line of the clock-in path %s', (_, days, line) => {
  const progress = pathAfter(days).animProgressPointManager?.progress(1);
  expect(progress?.map(({ x, y }) => [x, y])).toEqual(line);
});

test('half-way through its animation, the line to the first gift has come half-way down to the row of gifts', () => {
  const progress = pathAfter(15).animProgressPointManager?.progress(0.5);
  expect(progress?.map(({ x, y }) => [x, y])).toEqual([
    [22, 5],
    [321, 5],
    [321, 49],
  ]);
});
