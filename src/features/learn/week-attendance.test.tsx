import { create } from '@bufbuild/protobuf';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { WeekClockInSchema } from '~/data/messages';
import { TestClient } from '~/kit/client.testing';
import { clock, delay } from '~/toolkit/clock';
import { WeekAttendance } from './week-attendance';

const millisecondsPerHour = 60 * 60 * 1000;
const badge = '查看复习规划';
let client: TestClient;

const week = (...days: string[]) =>
  create(WeekClockInSchema, { records: days.map((statDate, index) => ({ statDate, isToday: index === 0 })) });
const show = (canShowNew: boolean) =>
  client.show(<WeekAttendance canShowNew={canShowNew} clockIn={week('2026-06-30')} />);

beforeEach(() => {
  client = new TestClient();
});
afterEach(() => clock.set(null));

test.each([
  [
    'at the end of a month, the week also shows days of the next month, if the service sends them',
    week('2026-06-30', '2026-07-03', '2026-05-01'),
    'Sat2829今3',
  ],
  [
    'at the start of a month, the week also shows days of the previous month, if the service sends them',
    week('2026-07-01', '2026-06-30'),
    'Sat30今234',
  ],
  ['if today’s date is invalid, the strip shows no days', week('2026-13-01'), 'Sat'],
  ['without data, the strip shows no days', undefined, 'Sat'],
])('%s', async (_, clockIn, days) => {
  await client.show(<WeekAttendance canShowNew={false} clockIn={clockIn} />);
  await expect.poll(() => client.text).toMatch(new RegExp(`${days}$`));
});

test('the badge for the review plan lasts 24 hours', async () => {
  const start = Date.now();
  for (const [hours, isShown] of [
    [0, true],
    [23, true],
    [25, false],
  ] as const) {
    clock.set(start + hours * millisecondsPerHour);
    await show(true);
    await expect.poll(() => client.text.includes(badge)).toBe(isShown);
  }
});

test('the badge for the review plan is gone for good once it has led to the calendar', async () => {
  await show(false);
  await client.press('学习日历');
  await expect.poll(() => client.opened.map(([route]) => route)).toEqual(['//attendance']);
  await show(true);
  await expect.poll(() => client.text).toContain(badge);
  await client.press('学习日历');
  await expect.poll(() => client.opened).toHaveLength(2);
  await show(true);
  await delay(50);
  expect(client.text).toContain('查看全部');
});
