import type { ClockInRecord } from '~/data/messages';
import { DateUtils } from '~/toolkit/date-utils';

export interface DayItem {
  /** yyyy-MM-dd */
  dateTimeStr: string;
  /** What the service knows of the day, once that is loaded. The study calendar sets it only in the day's own month. */
  clockInRecord?: ClockInRecord;
  // The day compared with the service's today and the learner's first day. Only the study calendar sets these, together
  // with the record.
  isPast?: boolean;
  isFuture?: boolean;
  isBeforeInstalled?: boolean;
}

/** The month of a day: yyyy-MM of yyyy-MM-dd. */
export const monthStrOf = (day: string) => day.slice(0, 7);

/**
 * A month as a calendar shows it: whole weeks from Sunday to Saturday, so that it may begin and end with days of its
 * neighbours. Its days are texts, for a `Date` may become another day when the phone comes to another time zone.
 */
export class MonthItem {
  /** The days by their dates (yyyy-MM-dd), in order. */
  readonly dayItemsMap: Map<string, DayItem>;

  /** How often the study calendar has put the service's records into this month. */
  revision = 0;

  /** yyyy-MM */
  readonly monthStr: string;

  constructor(
    month: Date,
    /** Its place among the months of a calendar. */
    readonly index = 0,
  ) {
    this.monthStr = monthStrOf(DateUtils.apiDayFormat(month));
    const days = DateUtils.daysInMonth(month).map(DateUtils.apiDayFormat);
    this.dayItemsMap = new Map(days.map((dateTimeStr) => [dateTimeStr, { dateTimeStr }]));
  }

  /** Midnight of the month's first day, in the phone's present time zone. */
  get month(): Date {
    return DateUtils.apiDayParse(`${this.monthStr}-01`);
  }

  get isLoaded(): boolean {
    return this.revision > 0;
  }

  get weekCount(): number {
    return this.dayItemsMap.size / 7;
  }

  dayItemsOfWeek(weekIndex: number): DayItem[] {
    return [...this.dayItemsMap.values()].slice(weekIndex * 7, weekIndex * 7 + 7);
  }

  /** The row that holds a day, or -1. */
  weekIndexOfDateItemStr(day: string): number {
    return Math.floor([...this.dayItemsMap.keys()].indexOf(day) / 7);
  }
}
