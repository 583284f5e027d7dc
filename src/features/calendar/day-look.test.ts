import { create, type MessageInitShape } from '@bufbuild/protobuf';
import { expect, onTestFinished, test } from 'vitest';
import { AwardType, ClockInRecordSchema } from '~/data/messages';
import { DateUtils } from '~/toolkit/date-utils';
import { bandOf, stylesOf } from './day-look';
import { MonthItem } from './month-item';

type Record = MessageInitShape<typeof ClockInRecordSchema>;

const month = new MonthItem(new Date(2026, 6, 1));
const today = '2026-07-08';

function looks(day: string, record: Record | null, isLearnTargetTest = true): string[] {
  const clockInRecord = record && create(ClockInRecordSchema, record);
  const item = { dateTimeStr: day, ...(clockInRecord && { clockInRecord }) };
  return [...stylesOf(item, { isLearnTargetTest, today, month: month.monthStr })];
}

const coins = { awardType: AwardType.Coin, coins: 5 };

test.each([
  ['an ordinary day', '2026-07-09', null, ['normal'], ['normal']],
  ['a day of another month', '2026-06-30', null, ['exclude'], ['exclude']],
  ['a day of another month with a record', '2026-06-30', {}, ['normal'], ['normal']],
  ['clocked in', '2026-07-07', { clockIn: true, ...coins }, ['clockedIn'], ['learnedEnoughWords']],
  ['the plan finished', '2026-07-07', { planFinish: true }, ['learnedEnoughWords'], ['normal']],
  [
    'clocked in and the plan finished, today',
    '2026-07-08',
    { clockIn: true, planFinish: true },
    ['clockedIn', 'learnedEnoughWords', 'today'],
    ['learnedEnoughWords', 'today'],
  ],
  ['nothing yet today', '2026-07-08', coins, ['today'], ['today']],
  ['coins to come', '2026-07-10', coins, ['coin'], ['coin']],
  ['no coins to come', '2026-07-10', { ...coins, coins: 0 }, ['normal'], ['normal']],
  ['a gift to come', '2026-07-10', { awardType: AwardType.Gift }, ['gift'], ['gift']],
])('the look of a day: %s', (_, day, record, withTarget, withPlan) => {
  expect(looks(day, record)).toEqual(withTarget);
  expect(looks(day, record, false)).toEqual(withPlan);
});

test('clocked-in days in a row share a band, which ends with the week', () => {
  const week = month.dayItemsOfWeek(1);
  for (const index of [0, 1, 2, 4, 6]) {
    const day = week[index];
    if (day) day.clockInRecord = create(ClockInRecordSchema, { clockIn: true });
  }
  expect([0, 1, 2, 4, 6].map((index) => bandOf(week, index))).toEqual([
    'leftHalfCircle',
    'fullSqure',
    'rightHalfCircle',
    'circle',
    'circle',
  ]);
});

test.each([
  ['2026-02-01', 4, '2026-02-01', '2026-02-28'],
  ['2026-08-01', 6, '2026-07-26', '2026-09-05'],
])('the month of %s has %i whole weeks', (first, weeks, start, end) => {
  const item = new MonthItem(DateUtils.apiDayParse(first));
  const days = [...item.dayItemsMap.keys()];
  expect([item.weekCount, days[0], days.at(-1)]).toEqual([weeks, start, end]);
  expect([start, end, '2020-01-01'].map((day) => item.weekIndexOfDateItemStr(day))).toEqual([0, weeks - 1, -1]);
});

test('a month keeps its days when the phone changes to a time zone in the west', () => {
  const { TZ } = process.env;
  onTestFinished(() => {
    process.env.TZ = TZ;
  });
  process.env.TZ = 'Asia/Shanghai';
  const april = new MonthItem(new Date(2026, 3, 1));
  process.env.TZ = 'Europe/Berlin';
  const context = { isLearnTargetTest: true, today, month: april.monthStr };
  const shown = [...april.dayItemsMap.values()].filter((day) => stylesOf(day, context).has('normal'));
  expect([shown.length, shown[0]?.dateTimeStr]).toEqual([30, '2026-04-01']);
  expect(DateUtils.apiDayFormat(april.month)).toBe('2026-04-01');
});
