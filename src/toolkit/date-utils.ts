import { clock } from './clock';

const dayMilliseconds = 24 * 60 * 60 * 1000;

export const pad = (value: number, length = 2) => String(value).padStart(length, '0');
const year = (date: Date) => pad(date.getFullYear(), 4);
const month = (date: Date) => pad(date.getMonth() + 1);
const day = (date: Date) => pad(date.getDate());
const time = (date: Date) => `${DateUtils.time24Format(date)}:${pad(date.getSeconds())}`;

/** Dates and times as texts, and steps through the calendar. All in the phone's own time zone. */
export const DateUtils = {
  /** "2021-03-05" */
  apiDayFormat: (date: Date) => `${year(date)}-${month(date)}-${day(date)}`,

  /** Midnight of a day written as yyyy-MM-dd. */
  apiDayParse(text: string): Date {
    const [, years = 0, months = 0, days = 0] = /^(\d{4})-(\d{1,2})-(\d{1,2})$/.exec(text)?.map(Number) ?? [];
    const date = new Date(years, months - 1, days);
    if (date.getMonth() !== months - 1 || date.getDate() !== days) {
      throw new SyntaxError(`"${text}" is no day of the form yyyy-MM-dd`);
    }
    return date;
  },

  /** "2021年03月05日" */
  chinaFormatDay: (date: Date) => `${year(date)}年${month(date)}月${day(date)}日`,

  /** "03月05日" */
  monthDayFormat: (date: Date) => `${month(date)}月${day(date)}日`,

  /** "3月5日" */
  monthDayFormat2: (date: Date) => `${date.getMonth() + 1}月${date.getDate()}日`,

  /** "2021.03" */
  formatMonth2: (date: Date) => `${year(date)}.${month(date)}`,

  /** "07:08" */
  time24Format: (date: Date) => `${pad(date.getHours())}:${pad(date.getMinutes())}`,

  /** A time written as HH:mm, on the first day of 1970. */
  time24Parse(text: string): Date {
    const [, hours, minutes] = /^(\d{1,2}):(\d{1,2})$/.exec(text)?.map(Number) ?? [];
    const date = new Date(1970, 0, 1, hours, minutes);
    if (date.getHours() !== hours || date.getMinutes() !== minutes) {
      throw new SyntaxError(`"${text}" is no time of the form HH:mm`);
    }
    return date;
  },

  /** Milliseconds since the epoch as yyyy-MM-dd HH:mm:ss */
  date2String(milliseconds: number): string {
    const date = new Date(milliseconds);
    return `${DateUtils.apiDayFormat(date)} ${time(date)}`;
  },

  /** Milliseconds since the epoch as yyyy-MM-dd HH:mm:ss:SSS */
  date2MillString(milliseconds: number): string {
    return `${DateUtils.date2String(milliseconds)}:${pad(new Date(milliseconds).getMilliseconds(), 3)}`;
  },

  /** The first day of a date's month as yyyy-MM-dd */
  m: (date: Date) => DateUtils.apiDayFormat(DateUtils.firstDayOfMonth(date)),

  /** mm:ss; an hour is 60:00 */
  formatVideoDuration(milliseconds: number): string {
    const seconds = Math.trunc(milliseconds / 1000);
    return `${pad(Math.trunc(seconds / 60))}:${pad(Math.abs(seconds % 60))}`;
  },

  /** An age such as "3 DAYS AGO" or "2 WEEKS AGO"; for a time less than a day ago, its date and time. */
  readTimestamp(seconds: number): string {
    const days = Math.trunc((clock.now() - seconds * 1000) / dayMilliseconds);
    if (days < 1) return DateUtils.date2String(seconds * 1000);
    const [count, unit] = days < 7 ? [days, 'DAY'] : [Math.trunc(days / 7), 'WEEK'];
    return `${count} ${unit}${count === 1 ? '' : 'S'} AGO`;
  },

  isSameDay: (a: Date, b: Date) => DateUtils.apiDayFormat(a) === DateUtils.apiDayFormat(b),

  nowAfter: (days: number) => new Date(clock.now() + days * dayMilliseconds),

  firstDayOfMonth: (date: Date) => new Date(date.getFullYear(), date.getMonth(), 1),

  lastDayOfMonth: (date: Date) => new Date(date.getFullYear(), date.getMonth() + 1, 0),

  previousMonth: (date: Date) => new Date(date.getFullYear(), date.getMonth() - 1, 1),

  nextMonth: (date: Date) => new Date(date.getFullYear(), date.getMonth() + 1, 1),

  /** Each day from `first` until before `end`, at the time of day that `first` has. */
  *daysInRange(first: Date, end: Date): Generator<Date> {
    for (let date = new Date(first); date < end; ) {
      yield date;
      date = new Date(date);
      date.setDate(date.getDate() + 1);
    }
  },

  /** The first day of each month, from the month of `first` to the one before the month of `end`. */
  *monthsInRange(first: Date, end: Date): Generator<Date> {
    const last = DateUtils.firstDayOfMonth(end);
    for (let date = DateUtils.firstDayOfMonth(first); date < last; date = DateUtils.nextMonth(date)) yield date;
  },

  /**
   * The days of a month's calendar grid: whole weeks from Sunday to Saturday, also where they reach into other months.
   */
  daysInMonth(date: Date): Date[] {
    const start = DateUtils.firstDayOfMonth(date);
    start.setDate(1 - start.getDay());
    const end = DateUtils.lastDayOfMonth(date);
    end.setDate(end.getDate() + 7 - end.getDay());
    return [...DateUtils.daysInRange(start, end)];
  },
};
