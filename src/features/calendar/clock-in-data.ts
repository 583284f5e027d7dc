import type { RespOfMonthClockInRecord, Share } from '~/data/messages';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { studyDateOf } from '~/data/study-day';
import { User } from '~/data/user';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { ChangeNotifier } from '~/toolkit/notifier';
import { LearnData } from '../session/learn-data';
import { DayRecord } from './day-record';
import { type DayItem, MonthItem, monthStrOf } from './month-item';

/** A row of a month. A week in which one month ends and the next begins is a row of both. */
export interface WeekItem {
  monthItem: MonthItem;
  weekIndex: number;
}

/** The months and days of the study calendar, with what the service knows of them. */
export class ClockInData extends ChangeNotifier {
  /** In order. Empty until the service has told which day is today. */
  readonly months: MonthItem[] = [];
  /** The rows of all months. */
  readonly weeks: WeekItem[] = [];
  /** The day that the service calls today, which ends at two at night. */
  serverToday: string | null = null;
  firstLaunchDate: string | null = null;
  share: Share | undefined;
  /**
   * The date around which `loadFirst` loads the months: at first, that of the phone. The service's today takes its
   * place if it is later, or in none of these months.
   */
  private _localToday = DateUtils.apiDayFormat(clock.date());
  private readonly _monthsMap = new Map<string, MonthItem>();
  private readonly _monthLoads = new Map<MonthItem, Promise<Reply<RespOfMonthClockInRecord>>>();
  private readonly _dayRecords = new Map<string, DayRecord>();
  private readonly _isSameLearner = User.instance.watchLearner();

  /** Whether the data is loaded, and the learner is still the same. */
  get isUsable(): boolean {
    return this.currentMonth !== undefined && this._isSameLearner();
  }

  /** Loads the month of today and those beside it. */
  async loadFirst(): Promise<Reply<RespOfMonthClockInRecord>> {
    const reply = await this._loadAroundToday();
    const answer = answerOf(reply);
    if (!answer || answer.records.some((record) => record.isToday)) return reply;
    // These months don't hold today: the phone's clock is more than a month off, or the calendar was open for so long.
    // The week on the learn tab tells which day the service calls today.
    const study = await LearnData.instance.loadingStudyData();
    const today = study?.weekClockIn?.records.find(({ isToday }) => isToday);
    if (!today) return reply;
    this._localToday = today.statDate;
    return this._loadAroundToday();
  }

  private _loadAroundToday(): Promise<Reply<RespOfMonthClockInRecord>> {
    return this._loadData(DateUtils.previousMonth(DateUtils.apiDayParse(this._localToday)), 3);
  }

  /** Loads a month. If it is being loaded already, gives the answer to that request. */
  load(month: MonthItem): Promise<Reply<RespOfMonthClockInRecord>> {
    const load =
      this._monthLoads.get(month) ?? this._loadData(month.month).finally(() => this._monthLoads.delete(month));
    this._monthLoads.set(month, load);
    return load;
  }

  private async _loadData(month: Date, count = 1): Promise<Reply<RespOfMonthClockInRecord>> {
    const lastMonth = new Date(month.getFullYear(), month.getMonth() + count - 1);
    const reply = await service.monthClockInRecord({
      startDate: DateUtils.m(month),
      endDate: DateUtils.apiDayFormat(DateUtils.lastDayOfMonth(lastMonth)),
    });
    const answer = answerOf(reply);
    if (answer) this._takeRecords(answer);
    return reply;
  }

  private _takeRecords({ records, firstLaunchTime, share }: RespOfMonthClockInRecord): void {
    this.share = share;
    const today = records.find(({ isToday }) => isToday);
    if (today) {
      this.serverToday = today.statDate;
      if (today.statDate > this._localToday) this._localToday = today.statDate;
    }
    const { serverToday } = this;
    const [firstRecord] = records;
    if (!serverToday || !firstRecord) return;
    // A study day ends at two at night: a learner who first came at one at night came on the day before.
    this.firstLaunchDate ??= firstLaunchTime ? studyDateOf(Number(firstLaunchTime) * 1000) : firstRecord.statDate;
    // On a phone east of the service, the first day may be the service's tomorrow.
    if (this.firstLaunchDate > serverToday) this.firstLaunchDate = serverToday;
    this._makeMonths(this.firstLaunchDate);
    const months = new Set<MonthItem>();
    for (const record of records) {
      const day = record.statDate;
      const month = this.monthOf(day);
      if (!month?.dayItemsMap.has(day)) continue;
      month.dayItemsMap.set(day, {
        dateTimeStr: day,
        clockInRecord: record,
        isFuture: day > serverToday,
        isPast: day < serverToday,
        isBeforeInstalled: day < this.firstLaunchDate,
      });
      months.add(month);
    }
    for (const month of months) month.revision++;
    this.notifyListeners();
  }

  /** Makes the months that aren't there yet: at first all of them, and more as time goes on. */
  private _makeMonths(firstDay: string): void {
    const last = this.months.at(-1);
    const firstMonth = last ? DateUtils.nextMonth(last.month) : DateUtils.apiDayParse(firstDay);
    const today = DateUtils.apiDayParse(this._localToday);
    for (const month of DateUtils.monthsInRange(firstMonth, new Date(today.getFullYear(), today.getMonth() + 2))) {
      const monthItem = new MonthItem(month, this.months.length);
      this.months.push(monthItem);
      this._monthsMap.set(monthItem.monthStr, monthItem);
      for (let weekIndex = 0; weekIndex < monthItem.weekCount; weekIndex++) this.weeks.push({ monthItem, weekIndex });
    }
  }

  get currentMonth(): MonthItem | undefined {
    return this.serverToday ? this.monthOf(this.serverToday) : undefined;
  }

  monthOf(day: string): MonthItem | undefined {
    return this._monthsMap.get(monthStrOf(day));
  }

  /** A day from its own month. The months beside it may hold the same day, but without its record. */
  dayItemOf(day: string): DayItem {
    return this.monthOf(day)?.dayItemsMap.get(day) as DayItem;
  }

  /** Where the row of a day stands among the rows of all months. */
  weekIndexOfDayItemStr(day: string, month: MonthItem): number {
    const row = month.weekIndexOfDateItemStr(day);
    return this.weeks.findIndex(({ monthItem, weekIndex }) => monthItem === month && weekIndex === row);
  }

  /** The record of a day. It loads when it is first asked for or, if that failed, when the day is chosen again. */
  recordOf(day: string, firstWordCount?: number): DayRecord {
    const kept = this._dayRecords.get(day);
    if (kept && (kept.hasListeners || !kept.failure)) return kept;
    kept?.dispose();
    const record = new DayRecord(this, day, firstWordCount);
    this._dayRecords.set(day, record);
    void record.load();
    return record;
  }

  /** Loads the months around today anew, and the day in sight. Other days are asked for when they are chosen again. */
  async refresh(): Promise<Reply<RespOfMonthClockInRecord>> {
    for (const [day, record] of this._dayRecords) {
      if (record.hasListeners) continue;
      record.dispose();
      this._dayRecords.delete(day);
    }
    const recordsInSight = [...this._dayRecords.values()];
    const [reply] = await Promise.all([this.loadFirst(), ...recordsInSight.map((record) => record.load())]);
    return recordsInSight.some(({ failure }) => failure) ? null : reply;
  }

  override dispose(): void {
    for (const record of this._dayRecords.values()) record.dispose();
    super.dispose();
  }
}
