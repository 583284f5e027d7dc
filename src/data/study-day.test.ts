import { expect, test } from 'vitest';
import { studyDayOf } from './study-day';

test.each([
  [new Date(2026, 2, 1, 1, 59), new Date(2026, 1, 28, 2), new Date(2026, 2, 1, 2)],
  [new Date(2026, 2, 1, 2, 0), new Date(2026, 2, 1, 2), new Date(2026, 2, 2, 2)],
  [new Date(2026, 11, 31, 23, 0), new Date(2026, 11, 31, 2), new Date(2027, 0, 1, 2)],
])('the study day of %s begins at %s and ends at %s', (time, start, end) => {
  expect(studyDayOf(time.getTime())).toEqual({ start: start.getTime(), end: end.getTime() });
});
