import { afterEach, beforeEach, describe, expect, test } from 'vitest';
import { clock } from './clock';
import { DateUtils } from './date-utils';

const days = (dates: Iterable<Date>) => [...dates].map(DateUtils.apiDayFormat);

afterEach(() => clock.set(null));

test('DateUtils writes a date in each of its formats', () => {
  const date = new Date(2021, 2, 5, 7, 8, 9, 10);
  expect(DateUtils.apiDayFormat(date)).toBe('2021-03-05');
  expect(DateUtils.chinaFormatDay(date)).toBe('2021年03月05日');
  expect(DateUtils.monthDayFormat(date)).toBe('03月05日');
  expect(DateUtils.monthDayFormat2(date)).toBe('3月5日');
  expect(DateUtils.formatMonth2(date)).toBe('2021.03');
  expect(DateUtils.date2MillString(date.getTime())).toBe('2021-03-05 07:08:09:010');
  expect(DateUtils.m(date)).toBe('2021-03-01');
});

test('texts that are no valid day or time are refused', () => {
  expect(DateUtils.apiDayParse('2020-02-29')).toEqual(new Date(2020, 1, 29));
  expect(DateUtils.time24Parse('23:05')).toEqual(new Date(1970, 0, 1, 23, 5));
  for (const text of ['', '20200229', '2021-02-29', '2021-00-10']) expect(() => DateUtils.apiDayParse(text)).toThrow();
  for (const text of ['', '24:00', '7', '10:61']) expect(() => DateUtils.time24Parse(text)).toThrow();
});

test.each([
  [0, '00:00'],
  [65_999, '01:05'],
  [3_725_000, '62:05'],
])('the length of a clip of %i ms is written as %s', (milliseconds, text) => {
  expect(DateUtils.formatVideoDuration(milliseconds)).toBe(text);
});

test.each([
  ['an hour ahead', '2021-03-17 13:00:00', -1],
  ['23 hours ago', '2021-03-16 13:00:00', 23],
  ['30 hours ago', '1 DAY AGO', 30],
  ['6 days ago', '6 DAYS AGO', 6 * 24],
  ['7 days ago', '1 WEEK AGO', 7 * 24],
  ['15 days ago', '2 WEEKS AGO', 15 * 24],
  ['400 days ago', '57 WEEKS AGO', 400 * 24],
])('at noon on 17 March 2021, a time %s is written as "%s"', (_, text, hours) => {
  const now = new Date(2021, 2, 17, 12).getTime();
  clock.set(now);
  expect(DateUtils.readTimestamp(now / 1000 - hours * 3600)).toBe(text);
});

describe('in Berlin', () => {
  const timeZone = process.env.TZ;
  beforeEach(() => {
    process.env.TZ = 'Europe/Berlin';
  });
  afterEach(() => {
    process.env.TZ = timeZone;
  });

  test('the calendar of a month has all its days, even if summer time begins on the last one', () => {
    const march = new Date(2024, 2, 12);
    expect(DateUtils.lastDayOfMonth(march)).toEqual(new Date(2024, 2, 31));
    const grid = DateUtils.daysInMonth(march);
    expect(grid).toHaveLength(42);
    expect(grid.every((date) => date.getHours() === 0)).toBe(true);
    expect(days([grid[0] as Date, grid[41] as Date])).toEqual(['2024-02-25', '2024-04-06']);
  });
});

test('the month after December, the one before January and ranges of months lie in the right year', () => {
  expect(DateUtils.nextMonth(new Date(2020, 11, 31))).toEqual(new Date(2021, 0, 1));
  expect(DateUtils.previousMonth(new Date(2021, 0, 31))).toEqual(new Date(2020, 11, 1));
  expect(days(DateUtils.monthsInRange(new Date(2020, 10, 15), new Date(2021, 1, 3)))).toEqual([
    '2020-11-01',
    '2020-12-01',
    '2021-01-01',
  ]);
  expect(days(DateUtils.monthsInRange(new Date(2021, 1, 1), new Date(2021, 1, 28)))).toEqual([]);
});

test('the calendar of a month that begins on a Sunday and ends on a Saturday has no days of other months', () => {
  const grid = DateUtils.daysInMonth(new Date(2015, 1, 14));
  expect(days([grid[0] as Date, grid.at(-1) as Date])).toEqual(['2015-02-01', '2015-02-28']);
  expect(grid).toHaveLength(28);
});
