import { expect, test } from 'vitest';
import { planRows, rowOf } from './plan-rows';

const written = (wordsLeft: number) => planRows(wordsLeft).map((row) => `${row.dailyCount}/${row.finishDays}`);

test.each([
  [37, '5/8 10/4 15/3 20/2 25/2 30/2 35/2 40/1'],
  [3, '5/1'],
  [0, '5/1'],
  [-4, '5/1'],
  [-5, ''],
])('with %i words left, the choices of words a day/days are: %s', (wordsLeft, rows) => {
  expect(written(wordsLeft).join(' ')).toBe(rows);
});

test('the choices end at a hundred words a day', () => {
  expect([planRows(95).length, planRows(96).length]).toEqual([19, 20]);
  expect(written(2500).at(-1)).toBe('100/25');
  expect(written(101)[0]).toBe('5/21');
});

test.each([
  ['in the morning', 709, 0, 35],
  ['after some of its words', 699, 10, 35],
  ['once its words are learned', 689, 20, 35],
  ['after another round', 669, 40, 34],
])('20 words a day, %s: %i are left, %i were learned today, and the last day is %i days ahead', (...given) => {
  const [, wordsLeft, learnedToday, daysAhead] = given;
  expect(planRows(wordsLeft, learnedToday)[3]).toMatchObject({ dailyCount: 20, daysAhead });
});

test.each([
  [20, 3],
  [12, 1],
  [13, 2],
  [0, 0],
  [500, 7],
])('a plan of %i words a day selects row %i', (dailyCount, row) => {
  expect(rowOf(dailyCount, planRows(37))).toBe(row);
});
