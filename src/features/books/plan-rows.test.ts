import { expect, test } from 'vitest';
import { planRows, rowOf } from './plan-rows';

const rowTexts = (wordsLeft: number) => planRows(wordsLeft).map((row) => `${row.dailyCount}/${row.finishDays}`);

test.each([
  [
    'the choices for a daily plan go up in fives until one finishes the book in a day',
    37,
    '5/8 10/4 15/3 20/2 25/2 30/2 35/2 40/1',
  ],
  ['a book with 3 words left offers only 5 words a day', 3, '5/1'],
  ['a finished book still offers 5 words a day', 0, '5/1'],
  ['a book with 4 more words learned than it has still offers 5 words a day', -4, '5/1'],
  ['a book with 5 more words learned than it has offers no choice', -5, ''],
])('%s', (_, wordsLeft, rows) => {
  expect(rowTexts(wordsLeft).join(' ')).toBe(rows);
});

test('the largest choice for a daily plan is a hundred words', () => {
  expect([planRows(95).length, planRows(96).length]).toEqual([19, 20]);
  expect(rowTexts(2500).at(-1)).toBe('100/25');
  expect(rowTexts(101)[0]).toBe('5/21');
});

test.each([
  ['with 709 words left, at 20 a day, is 35 days ahead', 709, 0, 35],
  ['doesn’t move when half of today’s words are learned', 699, 10, 35],
  ['doesn’t move when all of today’s words are learned', 689, 20, 35],
  ['comes a day nearer once twice the day’s words are learned', 669, 40, 34],
])('the day on which a book will be finished %s', (_, wordsLeft, learnedToday, daysAhead) => {
  expect(planRows(wordsLeft, learnedToday)[3]).toMatchObject({ dailyCount: 20, daysAhead });
});

test.each([
  [20, 20, 3],
  [12, 10, 1],
  [13, 15, 2],
  [0, 5, 0],
  [500, 40, 7],
])('for a plan of %i words a day, the nearest choice is selected: %i', (dailyCount, _nearestChoice, row) => {
  expect(rowOf(dailyCount, planRows(37))).toBe(row);
});
