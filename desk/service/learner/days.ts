import { DateUtils } from '~/toolkit/date-utils';

export function dayAfter(day: string, days: number): string {
  const date = DateUtils.apiDayParse(day);
  date.setDate(date.getDate() + days);
  return DateUtils.apiDayFormat(date);
}

/** How many days `last` comes after `first`, each given as yyyy-MM-dd. */
export const daysBetween = (first: string, last: string): number => (Date.parse(last) - Date.parse(first)) / 86_400_000;
