import { afterEach, beforeEach, expect, test } from 'vitest';
import { TestService } from '~/data/service.testing';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { ClockInData } from './clock-in-data';

let client: TestService;
/** The day that the service calls today, and the time at which the learner first opened the client. */
let today: string;
let firstLaunch: string;

const dayOf = (text: string) => DateUtils.apiDayParse(text);

beforeEach(() => {
  client = new TestService();
  client.answers.monthClockInRecord = ({ startDate, endDate }) => {
    const end = dayOf(endDate);
    end.setDate(end.getDate() + 1);
    const days = [...DateUtils.daysInRange(dayOf(startDate), end)].map(DateUtils.apiDayFormat);
    return {
      firstLaunchTime: BigInt(Date.parse(firstLaunch) / 1000),
      records: days.map((statDate) => ({ statDate, isToday: statDate === today })),
    };
  };
});
afterEach(() => clock.set(null));

async function open(now: string): Promise<ClockInData> {
  clock.set(Date.parse(now));
  const data = new ClockInData();
  await data.loadFirst();
  return data;
}

test.each([
  ['2024-03-15T12:00', '2024-02-01', '2024-04-30'],
  ['2025-01-31T23:30', '2024-12-01', '2025-02-28'],
])('at %s, the first load is for three whole months: from %s to %s', async (now, startDate, endDate) => {
  today = now.slice(0, 10);
  firstLaunch = '2024-01-01T20:00';
  await open(now);
  expect(client.requests('monthClockInRecord')).toMatchObject([{ startDate, endDate }]);
});

test('at 1:00 on the first day of a month, today is still the last day of the previous month', async () => {
  today = '2026-04-30';
  firstLaunch = '2026-04-10T20:00';
  const data = await open('2026-05-01T01:00');
  expect(data.months.map(({ month }) => DateUtils.formatMonth2(month))).toEqual(['2026.04', '2026.05', '2026.06']);
  expect(data.currentMonth).toBe(data.months[0]);
  expect(data.dayItemOf('2026-04-30')).toMatchObject({ isPast: false, isFuture: false, isBeforeInstalled: false });
  expect(data.dayItemOf('2026-05-01')).toMatchObject({ isPast: false, isFuture: true });
  expect(data.dayItemOf('2026-04-09')).toMatchObject({ isPast: true, isBeforeInstalled: true });
});

test.each([
  ['1:00 on May 1', '2026-05-01T01:00'],
  ['8:00 on May 1', '2026-05-01T08:00'],
])('if the service’s date is April 30, a new learner’s calendar begins with April, even at %s', async (_, time) => {
  today = '2026-04-30';
  firstLaunch = time;
  const data = await open(firstLaunch);
  expect(data.currentMonth).toBe(data.months[0]);
  expect(data.dayItemOf(today)).toMatchObject({ isBeforeInstalled: false });
});

test.each(['2019-01-01T12:00', '2031-01-01T12:00'])(
  'a phone that thinks it is %s shows the right month',
  async (now) => {
    today = '2026-04-15';
    firstLaunch = '2026-03-20T20:00';
    client.answers.GetMyStudy = { weekClockIn: { records: [{ statDate: today, isToday: true }] } };
    const data = await open(now);
    expect(data.months.map(({ month }) => DateUtils.formatMonth2(month))).toEqual(['2026.03', '2026.04', '2026.05']);
    expect(data.currentMonth).toBe(data.months[1]);
  },
);

test('the calendar always ends with next month, however long it stays open', async () => {
  today = '2026-04-30';
  firstLaunch = '2026-04-10T20:00';
  client.answers.GetMyStudy = () => ({ weekClockIn: { records: [{ statDate: today, isToday: true }] } });
  const data = await open('2026-04-30T23:00');
  const comeBackOn = async (day: string, lastMonth: string) => {
    today = day;
    clock.set(Date.parse(`${day}T08:00`));
    await data.refresh();
    expect(data.months.at(-1)?.monthStr).toBe(lastMonth);
    expect(data.currentMonth).toBe(data.months.at(-2));
  };
  await comeBackOn('2026-05-01', '2026-06');
  await comeBackOn('2026-09-15', '2026-10');
  expect(data.months.map(({ index }) => index)).toEqual([0, 1, 2, 3, 4, 5, 6]);
  expect(data.weeks.filter(({ monthItem }) => monthItem === data.months[6])).toHaveLength(5);
  data.dispose();
});

test('a week with days of two months is shown in both', async () => {
  today = '2026-04-15';
  firstLaunch = '2026-04-01T20:00';
  const data = await open('2026-04-15T12:00');
  const [april, may] = data.months as [never, never];
  // May begins on a Friday: the last row of April and the first of May are the same week.
  expect(data.weekIndexOfDayItemStr('2026-04-30', april)).toBe(4);
  expect(data.weekIndexOfDayItemStr('2026-04-30', may)).toBe(5);
  expect(data.weeks[5]).toEqual({ monthItem: may, weekIndex: 0 });
});

test('if the service doesn’t tell the learner’s first day, the calendar begins with the first record', async () => {
  today = '2026-04-15';
  firstLaunch = '2026-04-01T20:00';
  const { monthClockInRecord } = client.answers;
  client.answers.monthClockInRecord = async (request) => ({
    ...(await (monthClockInRecord as (request: unknown) => object)(request)),
    firstLaunchTime: 0n,
  });
  expect((await open('2026-04-15T12:00')).months).toHaveLength(3);
});
