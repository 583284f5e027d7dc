import { expect, test } from 'vitest';
import { planRows, rowOf } from './plan-rows';

const written = (wordsLeft: number) => planRows(wordsLeft).map((row) => `${row.dailyCount}/${row.finishDays}`);

test.each([
  [37, '5/8 10/4 15/3 20/2 25/2 30/2 35/2 40/1'],
  [3, '5/1'],
  [0, '5/1'],
  [-4, '5/1'],
  [-5, ''],
])('%i words left can be learned in so many ways: %s', (wordsLeft, rows) => {
  expect(written(wordsLeft).join(' ')).toBe(rows);
});

test('nobody learns more than a hundred words a day', () => {
  expect([planRows(95).length, planRows(96).length]).toEqual([19, 20]);
  expect(written(2500).at(-1)).toBe('100/25');
  expect(written(101)[0]).toBe('5/21');
});

test.each([
  [20, 3],
  [12, 1],
  [13, 2],
  [0, 0],
  [500, 7],
])('a plan of %i words a day stands on row %i', (dailyCount, row) => {
  expect(rowOf(dailyCount, planRows(37))).toBe(row);
});
