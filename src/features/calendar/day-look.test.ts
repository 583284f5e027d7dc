import { create, type MessageInitShape } from '@bufbuild/protobuf';
import { expect, onTestFinished, test } from 'vitest';
import { AwardType, ClockInRecordSchema } from '~/data/messages';
import { DateUtils } from '~/toolkit/date-utils';
import { bandOf, stylesOf } from './day-look';
import { MonthItem } from './month-item';

type RecordInit = MessageInitShape<typeof ClockInRecordSchema>;

const month = new MonthItem(new Date(2026, 6, 1));
const today = '2026-07-08';

function looks(day: string, record: RecordInit | null, isLearnTargetTest = true): string[] {
  const clockInRecord = record && create(ClockInRecordSchema, record);
  const item = { dateTimeStr: day, ...(clockInRecord && { clockInRecord }) };
  return [...stylesOf(item, { isLearnTargetTest, today, month: month.monthStr })];
}

const coins = { awardType: AwardType.Coin, coins: 5 };

test.each([
  ['an ordinary day shows its number', '2026-07-09', null, ['normal'], ['normal']],
  ['a day of another month isn’t shown', '2026-06-30', null, ['exclude'], ['exclude']],
  ['a day of another month is shown if it has a record', '2026-06-30', {}, ['normal'], ['normal']],
  [
    'a clock-in shows as a band or, without a daily target, as a check mark',
    '2026-07-07',
    { clockIn: true, ...coins },
    ['clockedIn'],
    ['learnedEnoughWords'],
  ],
  [
    'a finished plan shows as a check mark, but only with a daily target',
    '2026-07-07',
    { planFinish: true },
    ['learnedEnoughWords'],
    ['normal'],
  ],
  [
    'today shows its clock-in and its finished plan',
    '2026-07-08',
    { clockIn: true, planFinish: true },
    ['clockedIn', 'learnedEnoughWords', 'today'],
    ['learnedEnoughWords', 'today'],
  ],
  ['today doesn’t show its coins', '2026-07-08', coins, ['today'], ['today']],
  ['a future day shows its coins', '2026-07-10', coins, ['coin'], ['coin']],
  ['a future day without coins shows its number', '2026-07-10', { ...coins, coins: 0 }, ['normal'], ['normal']],
  ['a future day shows its gift', '2026-07-10', { awardType: AwardType.Gift }, ['gift'], ['gift']],
])('%s', (_, day, record, withTarget, withoutTarget) => {
  expect(looks(day, record)).toEqual(withTarget);
  expect(looks(day, record, false)).toEqual(withoutTarget);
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
])('the month of %s is shown as %i whole weeks, from %s to %s', (first, weeks, start, end) => {
  const item = new MonthItem(DateUtils.apiDayParse(first));
  const days = [...item.dayItemsMap.keys()];
  expect([item.weekCount, days[0], days.at(-1)]).toEqual([weeks, start, end]);
  expect([start, end, '2020-01-01'].map((day) => item.weekIndexOfDateItemStr(day))).toEqual([0, weeks - 1, -1]);
});

test('a month keeps its days when the phone changes to a time zone further west', () => {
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
