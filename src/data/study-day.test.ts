import { expect, onTestFinished, test } from 'vitest';
import { studyDayOf } from './study-day';

test.each([
  ['2026-03-01T01:59', '2026-02-28T02:00', '2026-03-01T02:00'],
  ['2026-03-01T02:00', '2026-03-01T02:00', '2026-03-02T02:00'],
  ['2026-12-31T23:00', '2026-12-31T02:00', '2027-01-01T02:00'],
])('the study day of %s begins at %s and ends at %s', (time, start, end) => {
  expect(studyDayOf(Date.parse(time))).toEqual({ start: Date.parse(start), end: Date.parse(end) });
});

test('on the day when clocks go forward, the study day begins at three and still ends at two', () => {
  const { TZ } = process.env;
  onTestFinished(() => {
    process.env.TZ = TZ;
  });
  process.env.TZ = 'Europe/Berlin';
  const { start, end } = studyDayOf(Date.parse('2027-03-28T12:00'));
  expect([start, end]).toEqual([Date.parse('2027-03-28T03:00'), Date.parse('2027-03-29T02:00')]);
});
