import { type Letter, Outbox } from '~/data/outbox';
import { SpUtil } from '~/data/preferences';
import { readKept } from '~/data/read-kept';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { isToday, studyDateOf, studyDayOf } from '~/data/study-day';
import { User } from '~/data/user';
import { clock, PeriodicTimer } from '~/toolkit/clock';
import { stringifyJson } from '~/toolkit/json';
import { VideoFirstLoadingState as session } from './video-first-loading-state';

/** Milliseconds between two saves of the running study time, in case the client ends before it is reported. */
const saveInterval = 5000;

/** A stretch of study, in seconds since the epoch. */
export type Stretch = Record<'startTime' | 'endTime' | 'packId' | 'source', number>;

/** A running stretch as the phone saves it. `total` is the day's study time in seconds, as the service last told it. */
type KeptStretch = Stretch & { total?: number | undefined };

type Report = Letter<'ReportStudyDuration'>;

const operation = 'ReportStudyDuration';
const keyOf = (learner: bigint | null) => `${SpKeys.runningStudy}${learner ?? ''}`;

/** Keeps each learner's study time until the service has counted it. */
class StudyTimeStore {
  /** What is being timed: a function that gives the stretch so far, and one that stops its clock. */
  private readonly _runningClocks = new Map<() => Stretch | null, () => void>();
  private readonly _saveTimer = new PeriodicTimer(saveInterval, () => void this.saveRunning());
  /** The day's study time of each learner, in seconds, as the service told it at `time`. */
  private readonly _toldTotals = new Map<bigint | null, { total: number; time: number }>();

  constructor() {
    Outbox.onTaken(operation, ({ request }, { totalDuration }) => this.takeDayTotal(totalDuration, secondsOf(request)));
  }

  /** The day's study time, in seconds, as far as the service has told it. */
  private _totalOf(learner: bigint | null): number {
    const toldTotal = this._toldTotals.get(learner);
    return toldTotal && isToday(toldTotal.time) ? toldTotal.total : 0;
  }

  report(stretch: Stretch): Report {
    return session.tell(operation, requestOf(stretch), { isCounted: true, note: this._totalOf(session.learner) });
  }

  /**
   * Every few seconds, saves what `stretchSoFar` gives, until it gives null. Stops whatever else is being timed: a link
   * may open a review over a session, or a session over a review, and time counts once.
   */
  saveWhileRunning(stretchSoFar: () => Stretch | null, stop: () => void): void {
    for (const [other, stopOther] of this._runningClocks) if (other !== stretchSoFar) stopOther();
    this._runningClocks.set(stretchSoFar, stop);
    if (!this._saveTimer.isActive) this._saveTimer.start();
  }

  /** Saves the running study time on the phone, in place of what was saved before. */
  async saveRunning(): Promise<void> {
    const key = keyOf(session.learner);
    const stretches = [...this._runningClocks.keys()].map((stretchSoFar) => [stretchSoFar, stretchSoFar()] as const);
    for (const [stretchSoFar, current] of stretches) if (!current) this._runningClocks.delete(stretchSoFar);
    if (!this._runningClocks.size) this._saveTimer.cancel();
    const total = this._totalOf(session.learner);
    const kept = stretches.flatMap(([, current]): KeptStretch[] =>
      current && current.endTime > current.startTime ? [{ ...current, total }] : [],
    );
    void (await SpUtil.getInstance()).putString(key, kept.length ? stringifyJson(kept) : '');
  }

  /** Reports the study time that was running when the client last ended, through the outbox. */
  async recover(): Promise<void> {
    await User.instance.initialize();
    const key = keyOf(User.instance.userId);
    const preferences = await SpUtil.getInstance();
    const text = preferences.getString(key);
    if (!text || this._runningClocks.size) return;
    void preferences.putString(key, '');
    for (const stretch of readKept(text, areStretches) ?? []) {
      const note = isToday(stretch.endTime * 1000) ? stretch.total : 0;
      Outbox.instance.put(operation, requestOf(stretch), { isCounted: true, note });
    }
  }

  /**
   * Takes the day's total study time, in seconds, from an answer of the service. It shows which of the reports without
   * an answer have arrived. `justReportedSeconds` of it are from a report that was just answered. True if a report has
   * to be sent again.
   */
  takeDayTotal(total: number, justReportedSeconds = 0): boolean {
    this._toldTotals.set(User.instance.userId, { total, time: clock.now() });
    // During a sign-in or sign-out, the total may be another learner's.
    if (Outbox.instance.isHeld) return false;
    const reports = Outbox.instance.lettersOf(operation);
    const earlierReports = reports.filter(
      ({ content }) => content.isInDoubt && content.sentAt && !isToday(content.sentAt),
    );
    if (earlierReports.length) void this._settleEarlier(earlierReports);
    return this._settleReports(
      reports.filter((report) => !earlierReports.includes(report)),
      total - justReportedSeconds,
    );
  }

  /** Settles reports that were sent on an earlier day. If they have arrived, that day's total holds them. */
  private async _settleEarlier(reports: Report[]): Promise<void> {
    const records = answerOf(await service.GetMyStudyRecords());
    if (!records || Outbox.instance.isHeld) return;
    const dayOf = ({ content }: Report) => nameOfDay(content.sentAt ?? 0);
    const freedByDay = [...new Set(reports.map(dayOf))].map((day) => {
      const total = records.durationRecords.find(({ date }) => date.replaceAll('-', '') === day)?.duration ?? 0;
      const waiting = reports.filter((report) => report.isWaiting && dayOf(report) === day);
      return this._settleReports(waiting, total);
    });
    if (freedByDay.includes(true)) void Outbox.instance.sendAll();
  }

  /**
   * Drops the reports without an answer that a day's total holds, and frees the others to be sent again. Begins with
   * the longest: otherwise a short report that never arrived could take up the time of a long one that did.
   */
  private _settleReports(reports: Report[], total: number): boolean {
    let restOfTotal = total;
    let isFreed = false;
    for (const report of [...reports].sort((a, b) => secondsOf(b.request) - secondsOf(a.request))) {
      const { isInDoubt, note = 0 } = report.content;
      const seconds = secondsOf(report.request);
      if (isInDoubt && restOfTotal >= note + seconds) {
        restOfTotal -= seconds;
        report.drop();
      } else {
        isFreed ||= isInDoubt === true;
        report.allowResending(this._totalOf(User.instance.userId));
      }
    }
    return isFreed;
  }

  /** The seconds of today's study that wait in the outbox, since the service hasn't taken them yet. */
  get unreportedSeconds(): number {
    const today = studyDayOf(clock.now()).start / 1000;
    return Outbox.instance
      .lettersOf(operation)
      .filter(({ request }) => Number(request.startTime) >= today)
      .reduce((sum, { request }) => sum + secondsOf(request), 0);
  }
}

const areStretches = (kept: KeptStretch[]) => kept.every(({ startTime, endTime }) => endTime > startTime);

/** The service counts in seconds. */
export const toSeconds = (milliseconds: number) => Math.trunc(milliseconds / 1000);

const requestOf = ({ startTime, endTime, packId, source }: Stretch) => ({
  startTime: BigInt(startTime),
  endTime: BigInt(endTime),
  packId,
  source,
});

const secondsOf = ({ startTime = 0n, endTime = 0n }: { startTime?: bigint; endTime?: bigint }) =>
  Number(endTime - startTime);

/** The date without hyphens, since the service's records have it with hyphens or without. */
const nameOfDay = (time: number) => studyDateOf(time).replaceAll('-', '');

export const StudyTime = new StudyTimeStore();
