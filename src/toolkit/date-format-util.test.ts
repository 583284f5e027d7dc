import { afterEach, beforeEach, expect, test } from 'vitest';
import { DateFormatUtil } from './date-format-util';

const timeZone = process.env.TZ;
beforeEach(() => {
  process.env.TZ = 'Asia/Shanghai';
});
afterEach(() => {
  process.env.TZ = timeZone;
});

test.each([
  ['yyyy / mm / dd', '2020 / 03 / 05'],
  ['yy m d M MM', '20 3 5 Mar March'],
  ['D DD', 'Thur Thursday'],
  ['HH H hh h am', '00 0 12 12 AM'],
  ['nn n ss s', '07 7 08 8'],
  ['SSS S', '009 9'],
  ['z', '+0800'],
  ['yyyy-mm x constructor', 'yyyy-mm x constructor'],
])('the format %s gives %s', (format, text) => {
  const date = new Date(2020, 2, 5, 0, 7, 8, 9);
  expect(DateFormatUtil.formatDate(date, format.split(/( )/))).toBe(text);
});

test.each([
  ['Asia/Shanghai', '2021-01-07T12:00', '2 1 01'],
  ['Asia/Shanghai', '2021-01-08T00:00', '2 2 02'],
  // The 190th day is the first of a week, although summer time has taken an hour from the year by then.
  ['Europe/Berlin', '2021-07-09T00:00', '2 28 28'],
])('in %s, the tokens w, W and WW turn %s into %s', (zone, date, weeks) => {
  process.env.TZ = zone;
  expect(DateFormatUtil.formatDate(new Date(date), ['w', ' ', 'W', ' ', 'WW'])).toBe(weeks);
});
