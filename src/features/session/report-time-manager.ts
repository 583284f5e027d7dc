import type { RespOfReportStudyDuration } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { Connectivity } from '~/host/connectivity';
import { clock, delay } from '~/toolkit/clock';
import { parseJson, stringifyJson } from '~/toolkit/json';
import { ClockInManager } from './clock-in-manager';
import { LearnData } from './learn-data';
import { studyDayOf } from './study-day';

/** Seconds that one video, one question and a stretch without either may count for. */
const videoMaxTime = 300;
const questionMaxTime = 120;
const otherMaxTime = 600;
const retryDelay = 1000;
/** More than the phone ever has to keep, unless the service refuses them for good. */
const mostKept = 50;

/** A stretch of study, in seconds since the epoch. */
type Stretch = Record<'startTime' | 'endTime' | 'packId' | 'source', number>;

export interface ReportOptions {
  videoNum?: number;
  exerciseNum?: number;
  isReview?: boolean;
  /** Also sends a stretch that is empty. */
  forceReport?: boolean;
}

/**
 * Tells the service how long the learner studied, one report after the other. The phone keeps each stretch until the
 * service has taken it, and sends it again with the next report.
 */
export class ReportTimeManager {
  static readonly instance = new ReportTimeManager();

  private _last: Promise<RespOfReportStudyDuration | null> | null = null;

  /** `start` and `end` are in seconds since the epoch. Null when nothing was sent or no answer came. */
  reportDuration(
    start: number,
    end: number,
    bookId: number,
    options: ReportOptions = {},
  ): Promise<RespOfReportStudyDuration | null> {
    const isSameLearner = User.instance.watchLearner();
    const key = storageKey();
    const report = Promise.resolve(this._last).then(() =>
      this._report(isSameLearner, key, start, end, bookId, options),
    );
    this._last = report;
    LearnData.instance.reportStudyDurationFuture = report;
    return report;
  }

  /** What the learner studied today and the service hasn't taken yet. */
  async getUnreportedSeconds(): Promise<number> {
    const today = studyDayOf(clock.now()).start / 1000;
    return (await changeKept(storageKey(), (kept) => kept))
      .map(toStretch)
      .filter(({ startTime }) => startTime >= today)
      .reduce((sum, { startTime, endTime }) => sum + endTime - startTime, 0);
  }

  private async _report(
    isSameLearner: () => boolean,
    key: string,
    start: number,
    end: number,
    packId: number,
    { videoNum = 0, exerciseNum = 0, isReview = false, forceReport = false }: ReportOptions,
  ): Promise<RespOfReportStudyDuration | null> {
    const isEmpty = start <= 0 || end <= start;
    if (isEmpty && !forceReport) {
      void Alog.info('ReportTimeManager', `reportDuration failed, start = ${start}, end = ${end}`);
      return null;
    }
    const counted = videoNum * videoMaxTime + exerciseNum * questionMaxTime;
    const longest = counted > 0 ? counted : otherMaxTime;
    const endTime = Math.min(end, start + longest);
    const stretch = stringifyJson({ startTime: start, endTime, packId, source: isReview ? 1 : 0 });
    const kept = await changeKept(key, (kept) => (isEmpty ? kept : [...kept, stretch].slice(-mostKept)));
    if ((await Connectivity.checkOrNone()) === 'none') return null;

    let response: RespOfReportStudyDuration | null = null;
    for (const text of isEmpty ? [...kept, stretch] : kept) {
      if (!isSameLearner()) return null;
      response = await deliver(toStretch(text), isSameLearner);
      if (!response) return null;
      if (response.errNo === 0) await changeKept(key, (kept) => kept.filter((other) => other !== text));
    }
    return response;
  }
}

const storageKey = () => `${SpKeys.studyTimes}${User.instance.userId ?? ''}`;
const toStretch = (text: string) => parseJson(text) as Stretch;

async function changeKept(key: string, edit: (kept: string[]) => string[]): Promise<string[]> {
  const preferences = await SpUtil.getInstance();
  const before = preferences.getStringList(key) ?? [];
  const kept = edit(before);
  if (kept !== before) void preferences.putStringList(key, kept);
  return kept;
}

/** Tries twice. */
async function deliver(stretch: Stretch, isSameLearner: () => boolean): Promise<RespOfReportStudyDuration | null> {
  const first = await send(stretch);
  if (first?.errNo === 0) return first;
  await delay(retryDelay);
  return isSameLearner() ? send(stretch) : null;
}

async function send({ startTime, endTime, ...rest }: Stretch): Promise<RespOfReportStudyDuration | null> {
  const isSameLearner = User.instance.watchLearner();
  const response = await service.ReportStudyDuration({
    startTime: BigInt(startTime),
    endTime: BigInt(endTime),
    ...rest,
  });
  // The study time of one learner clocks no other one in.
  if (response?.errNo !== 0 || !isSameLearner()) return response;
  if (LearnData.instance.useTargetStyleABTest && response.todayClockIn === 0) {
    const clockIn = await ClockInManager.instance.clockInTime(false, response.totalDuration).catch(() => null);
    if (clockIn) response.todayClockIn = 1;
  }
  return response;
}
