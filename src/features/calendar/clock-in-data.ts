import type { RespOfGetMyDailyRecord, RespOfMonthClockInRecord, Share } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { studyDayOf } from '~/data/study-day';
import { clock, Timer } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { ChangeNotifier } from '~/toolkit/notifier';
import { lifecycle } from '~/toolkit/window';
import { LearnData } from '../session/learn-data';
import { DayRecord } from './day-record';
import { type DayItem, MonthItem } from './month-item';

/** The service's clock may be a little behind the phone's. */
const leeway = 10_000;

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
  /** The phone's today, unless its clock is far off. */
  private _localToday = clock.date();
  private readonly _monthsMap = new Map<string, MonthItem>();
  private readonly _monthLoads = new Map<MonthItem, Promise<Reply<RespOfMonthClockInRecord>>>();
  private readonly _dayRecords = new Map<string, DayRecord>();
  private readonly _dayEnd = new Timer(0, () => this._followDay());
  private readonly _stopFollowing = [
    Outbox.instance.subscribe(() => this.refresh()),
    lifecycle.subscribe(() => this._followDay()),
  ];

  constructor() {
    super();
    this._followDay();
  }

  /** Another day begins at two at night, or has begun while the client was out of sight. */
  private _followDay(): void {
    const { start, end } = studyDayOf(clock.now());
    this._dayEnd.start(end + leeway - clock.now());
    const isOver = this.serverToday && !DateUtils.isSameDay(this.serverToday, new Date(start));
    if (isOver && lifecycle.value === 'resumed') this.refresh();
  }

  /** Loads the month of today and those beside it. */
  async loadFirst(): Promise<Reply<RespOfMonthClockInRecord>> {
    const reply = await this._loadAroundToday();
    if (!answerOf(reply) || this.serverToday) return reply;
    // The phone's clock is more than a month off. The week on the learn tab goes by the service's.
    const study = await LearnData.instance.loadingStudyData();
    const today = study?.weekClockIn?.records.find(({ isToday }) => isToday);
    if (!today) return reply;
    this._localToday = DateUtils.apiDayParse(today.statDate);
    return this._loadAroundToday();
  }

  private _loadAroundToday(): Promise<Reply<RespOfMonthClockInRecord>> {
    return this._loadData(DateUtils.previousMonth(this._localToday), 3);
  }

  /** Loads a month, or waits for it where it is on its way. */
  load(month: MonthItem): Promise<Reply<RespOfMonthClockInRecord>> {
    const load =
      this._monthLoads.get(month) ?? this._loadData(month.month).finally(() => this._monthLoads.delete(month));
    this._monthLoads.set(month, load);
    return load;
  }

  private async _loadData(month: Date, count = 1): Promise<Reply<RespOfMonthClockInRecord>> {
    const lastMonth = new Date(month.getFullYear(), month.getMonth() + count - 1);
    await Outbox.instance.settle();
    const reply = await service.monthClockInRecord({
      startDate: DateUtils.m(month),
      endDate: DateUtils.apiDayFormat(DateUtils.lastDayOfMonth(lastMonth)),
    });
    const answer = answerOf(reply);
    if (answer) this._take(answer);
    return reply;
  }

  private _take({ records, firstLaunchTime, share }: RespOfMonthClockInRecord): void {
    this.share = share;
    const today = records.find(({ isToday }) => isToday);
    if (today) this.serverToday = DateUtils.apiDayParse(today.statDate);
    const { serverToday } = this;
    const [first] = records;
    if (!serverToday || !first) return;
    // Whoever came at one at night came on the day that was still today.
    this.firstLaunchDate ??= firstLaunchTime
      ? new Date(studyDayOf(Number(firstLaunchTime) * 1000).start)
      : DateUtils.apiDayParse(first.statDate);
    const firstDay = DateUtils.apiDayFormat(this.firstLaunchDate);
    if (!this.months.length) this._makeMonths(this.firstLaunchDate);
    const months = new Set<MonthItem>();
    for (const record of records) {
      const date = DateUtils.apiDayParse(record.statDate);
      const month = this.monthOf(date);
      if (!month?.dayItemsMap.has(record.statDate)) continue;
      month.dayItemsMap.set(record.statDate, {
        dateTimeStr: record.statDate,
        dateTime: date,
        clockInRecord: record,
        isFuture: date > serverToday,
        isPast: date < serverToday,
        isBeforeInstalled: record.statDate < firstDay,
      });
      months.add(month);
    }
    for (const month of months) month.revision++;
    this.notifyListeners();
  }

  private _makeMonths(first: Date): void {
    const end = new Date(this._localToday.getFullYear(), this._localToday.getMonth() + 2);
    for (const month of DateUtils.monthsInRange(first, end)) {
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

  /** What a day holds. It is asked for once, and kept. One that failed is asked for again when it is chosen again. */
  recordOf(day: string, firstCount?: number): DayRecord {
    const kept = this._dayRecords.get(day);
    if (kept && (kept.hasListeners || !kept.failure)) return kept;
    kept?.dispose();
    const record = new DayRecord(this, day);
    this._dayRecords.set(day, record);
    void record.load(firstCount);
    return record;
  }

  /** Loads the months around today anew, and the day in sight. Other days are asked for when they are chosen again. */
  refresh(): void {
    void this.loadFirst();
    for (const [day, record] of this._dayRecords) {
      if (record.hasListeners) {
        void record.load();
      } else {
        record.dispose();
        this._dayRecords.delete(day);
      }
    }
  }

  /** Asks for a page of what a day holds: of all of it, or of one part from an offset on. */
  async loadDailyRecord(
    date: string,
    offset = 0,
    isLearnedPart = false,
    count = 20,
  ): Promise<Reply<RespOfGetMyDailyRecord>> {
    const morePart = isLearnedPart ? 1 : 2;
    await Outbox.instance.settle();
    return service.GetMyDailyRecord({ date, offset, count, ...(offset > 0 && { morePart }) });
  }

  override dispose(): void {
    for (const stop of this._stopFollowing) stop();
    this._dayEnd.cancel();
    for (const record of this._dayRecords.values()) record.dispose();
    super.dispose();
  }
}
