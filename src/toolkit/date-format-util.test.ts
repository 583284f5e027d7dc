import { afterEach, beforeEach, expect, test } from 'vitest';
import { DateFormatUtil } from './date-format-util';

const timeZone = process.env.TZ;
beforeEach(() => {
  process.env.TZ = 'Asia/Shanghai';
});
afterEach(() => {
  process.env.TZ = timeZone;
});

const format = (tokens: string) => DateFormatUtil.formatDate(new Date(2020, 2, 5, 0, 7, 8, 9), tokens.split(/( )/));

test.each([
  ['yyyy / mm / dd', '2020 / 03 / 05'],
  ['yy m d M MM', '20 3 5 Mar March'],
  ['D DD', 'Thur Thursday'],
  ['HH H hh h am', '00 0 12 12 AM'],
  ['nn n ss s', '07 7 08 8'],
  ['SSS S', '009 9'],
  ['z', '+0800'],
])('at 00:07:08.009 on 5 March 2020, the format "%s" gives "%s"', (tokens, text) => {
  expect(format(tokens)).toBe(text);
});

test('words of a format that are no tokens stay as they are', () => {
  expect(format('yyyy-mm x constructor')).toBe('yyyy-mm x constructor');
});

test.each([
  ['the 7th day of a year lies in its 1st week', 'Asia/Shanghai', '2021-01-07T12:00', '2 1 01'],
  ['the 8th day of a year begins its 2nd week', 'Asia/Shanghai', '2021-01-08T00:00', '2 2 02'],
  ['the 190th day begins the 28th week, even in summer time', 'Europe/Berlin', '2021-07-09T00:00', '2 28 28'],
])('%s', (_, zone, date, weeks) => {
  process.env.TZ = zone;
  expect(DateFormatUtil.formatDate(new Date(date), ['w', ' ', 'W', ' ', 'WW'])).toBe(weeks);
});
