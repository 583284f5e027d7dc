import { DateUtils } from '~/toolkit/date-utils';

const nightEnd = 2 * 60 * 60 * 1000;

/** The day for which a moment counts, as yyyy-MM-dd. What one studies before two at night belongs to the day before. */
export const dayOf = (time: number): string => DateUtils.apiDayFormat(new Date(time - nightEnd));

export function dayAfter(day: string, days: number): string {
  const date = DateUtils.apiDayParse(day);
  date.setDate(date.getDate() + days);
  return DateUtils.apiDayFormat(date);
}

/** How many days lie between two, each given as yyyy-MM-dd. */
export const daysBetween = (first: string, last: string): number => (Date.parse(last) - Date.parse(first)) / 86_400_000;
