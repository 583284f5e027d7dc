import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';

const dayStartHour = 2;

/** The study day around a moment, from 2 o'clock to 2 o'clock, in milliseconds since the epoch. */
export function studyDayOf(time: number): { start: number; end: number } {
  const now = new Date(time);
  const day = now.getDate() - (now.getHours() < dayStartHour ? 1 : 0);
  const beginOf = (date: number) => new Date(now.getFullYear(), now.getMonth(), date, dayStartHour).getTime();
  return { start: beginOf(day), end: beginOf(day + 1) };
}

/** The study day around a moment, as yyyy-MM-dd. */
export const studyDateOf = (time: number): string => DateUtils.apiDayFormat(new Date(studyDayOf(time).start));

/** Whether a moment lies in the present study day. */
export const isToday = (time: number) => studyDayOf(time).start === studyDayOf(clock.now()).start;
