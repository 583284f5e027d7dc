import type { ClockInRecord } from '~/data/messages';
import { DateUtils } from '~/toolkit/date-utils';

export interface DayItem {
  /** yyyy-MM-dd */
  dateTimeStr: string;
  dateTime: Date;
  /** What the service knows of the day. */
  clockInRecord?: ClockInRecord;
  // Against the service's today and the learner's first day. Unset where there is no record.
  isPast?: boolean;
  isFuture?: boolean;
  isBeforeInstalled?: boolean;
}

/** A month as a calendar shows it: whole weeks from Sunday to Saturday, with the days of its neighbours at both ends. */
export class MonthItem {
  /** By their texts, in order. */
  readonly dayItemsMap: Map<string, DayItem>;

  /** How often the service's records were put into it. */
  revision = 0;

  constructor(
    readonly month: Date,
    /** Its place among the months of a calendar. */
    readonly index = 0,
  ) {
    const days = DateUtils.daysInMonth(month).map((dateTime) => ({
      dateTimeStr: DateUtils.apiDayFormat(dateTime),
      dateTime,
    }));
    this.dayItemsMap = new Map(days.map((day) => [day.dateTimeStr, day]));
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
