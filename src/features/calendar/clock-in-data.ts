import type { RespOfGetMyDailyRecord, RespOfMonthClockInRecord, Share } from '~/data/messages';
import { service } from '~/data/service';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { ChangeNotifier } from '~/toolkit/notifier';
import { DayRecord } from './day-record';
import { type DayItem, MonthItem } from './month-item';

/** A row of a month. A week in which one month ends and the next begins is a row of both. */
export interface WeekItem {
  monthItem: MonthItem;
  weekIndex: number;
}

/** Everything that a learner's calendar shows, from the month of the first day to the one after today's. */
export class ClockInData extends ChangeNotifier {
  /** In order. None until the first answer. */
  readonly months: MonthItem[] = [];
  /** The rows of all months. */
  readonly weeks: WeekItem[] = [];
  /** The day that the service calls today, which ends at two at night. */
  serverToday: Date | null = null;
  firstLaunchDate: Date | null = null;
  share: Share | undefined;
  private readonly _localToday = clock.date();
  private readonly _monthsMap = new Map<string, MonthItem>();
  private readonly _monthLoads = new Map<MonthItem, Promise<RespOfMonthClockInRecord | null>>();
  private readonly _dayRecords = new Map<string, DayRecord>();

  /** Loads the month of the phone's today and those beside it. */
  loadFirst(): Promise<RespOfMonthClockInRecord | null> {
    return this._loadData(DateUtils.previousMonth(this._localToday), 3);
  }

  /** Loads a month, or waits for it where it is on its way. */
  load(month: MonthItem): Promise<RespOfMonthClockInRecord | null> {
    const load =
      this._monthLoads.get(month) ?? this._loadData(month.month).finally(() => this._monthLoads.delete(month));
    this._monthLoads.set(month, load);
    return load;
  }

  private async _loadData(month: Date, count = 1): Promise<RespOfMonthClockInRecord | null> {
    const lastMonth = new Date(month.getFullYear(), month.getMonth() + count - 1);
    const answer = await service.monthClockInRecord({
      startDate: DateUtils.m(month),
      endDate: DateUtils.apiDayFormat(DateUtils.lastDayOfMonth(lastMonth)),
    });
    if (answer?.errNo === 0) this._take(answer);
    return answer;
  }

  private _take({ records, firstLaunchTime, share }: RespOfMonthClockInRecord): void {
    const today = records.find(({ isToday }) => isToday);
    if (today) this.serverToday = DateUtils.apiDayParse(today.statDate);
    const [first] = records;
    if (!this.months.length && first) {
      const launch = firstLaunchTime ? new Date(Number(firstLaunchTime) * 1000) : DateUtils.apiDayParse(first.statDate);
      this._makeMonths(launch);
    }
    const months = new Set<MonthItem>();
    for (const record of records) {
      const date = DateUtils.apiDayParse(record.statDate);
      const month = this.monthOf(date);
      if (!month?.dayItemsMap.has(record.statDate)) continue;
      const { serverToday, firstLaunchDate } = this;
      month.dayItemsMap.set(record.statDate, {
        dateTimeStr: record.statDate,
        dateTime: date,
        clockInRecord: record,
        isFuture: serverToday !== null && date > serverToday,
        isPast: serverToday === null || date < serverToday,
        isBeforeInstalled: firstLaunchDate !== null && record.statDate < DateUtils.apiDayFormat(firstLaunchDate),
      });
      months.add(month);
    }
    for (const month of months) month.revision++;
    this.share = share;
    this.notifyListeners();
  }

  private _makeMonths(firstLaunchDate: Date): void {
    this.firstLaunchDate = firstLaunchDate;
    const end = new Date(this._localToday.getFullYear(), this._localToday.getMonth() + 2);
    for (const month of DateUtils.monthsInRange(firstLaunchDate, end)) {
      const monthItem = new MonthItem(month, this.months.length);
      this.months.push(monthItem);
      this._monthsMap.set(DateUtils.m(month), monthItem);
      for (let weekIndex = 0; weekIndex < monthItem.weekCount; weekIndex++) this.weeks.push({ monthItem, weekIndex });
    }
  }

  /** The month of the service's today. */
  get currentMonth(): MonthItem | undefined {
    return this.serverToday ? this.monthOf(this.serverToday) : undefined;
  }

  monthOf(date: Date): MonthItem | undefined {
    return this._monthsMap.get(DateUtils.m(date));
  }

  /** A day as its own month has it, and not one of the months beside that. */
  dayItemOf(day: string): DayItem {
    return this.monthOf(DateUtils.apiDayParse(day))?.dayItemsMap.get(day) as DayItem;
  }

  /** Where the row of a day stands among the rows of all months. */
  weekIndexOfDayItemStr(day: string, month: MonthItem): number {
    const row = month.weekIndexOfDateItemStr(day);
    return this.weeks.findIndex(({ monthItem, weekIndex }) => monthItem === month && weekIndex === row);
  }

  /** What a day holds. It is asked for once, and kept. */
  recordOf(day: string, firstCount?: number): DayRecord {
    const kept = this._dayRecords.get(day);
    if (kept) return kept;
    const record = new DayRecord(this, day);
    this._dayRecords.set(day, record);
    void record.load(firstCount);
    return record;
  }

  /** After a review other words are due, on this day and on others. */
  refresh(day: DayRecord): void {
    for (const [date, record] of this._dayRecords) {
      if (record === day) continue;
      record.dispose();
      this._dayRecords.delete(date);
    }
    void day.load();
    const month = this.monthOf(DateUtils.apiDayParse(day.day));
    if (month) void this.load(month);
  }

  /** Asks for a page of what a day holds: of all of it, or of one part from an offset on. */
  loadDailyRecord(date: string, offset = 0, isLearnedPart = false, count = 20): Promise<RespOfGetMyDailyRecord | null> {
    const morePart = isLearnedPart ? 1 : 2;
    return service.GetMyDailyRecord({ date, offset, count, ...(offset > 0 && { morePart }) });
  }

  override dispose(): void {
    for (const record of this._dayRecords.values()) record.dispose();
    super.dispose();
  }
}
