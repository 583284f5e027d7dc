import type { RespOfReportStudyDuration } from '~/data/messages';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { Connectivity } from '~/host/connectivity';
import { delay } from '~/toolkit/clock';
import { ClockInManager } from './clock-in-manager';
import { LearnData } from './learn-data';

/** Seconds that one video, one question and a stretch without either may count for. */
const videoMaxTime = 300;
const questionMaxTime = 120;
const otherMaxTime = 600;
const retryDelay = 1000;

export interface ReportOptions {
  videoNum?: number;
  exerciseNum?: number;
  isReview?: boolean;
  /** Also sends a stretch that is empty. */
  forceReport?: boolean;
}

/** Tells the service how long the learner studied, one report after the other. */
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
    const report = Promise.resolve(this._last).then(() => this._report(isSameLearner, start, end, bookId, options));
    this._last = report;
    LearnData.instance.reportStudyDurationFuture = report;
    return report;
  }

  private async _report(
    isSameLearner: () => boolean,
    start: number,
    end: number,
    packId: number,
    { videoNum = 0, exerciseNum = 0, isReview = false, forceReport = false }: ReportOptions,
  ): Promise<RespOfReportStudyDuration | null> {
    if (!forceReport && (start <= 0 || end <= start)) {
      void Alog.info('ReportTimeManager', `reportDuration failed, start = ${start}, end = ${end}`);
      return null;
    }
    const counted = videoNum * videoMaxTime + exerciseNum * questionMaxTime;
    const longest = counted > 0 ? counted : otherMaxTime;
    if ((await Connectivity.checkOrNone()) === 'none' || !isSameLearner()) return null;
    const request = {
      startTime: BigInt(start),
      endTime: BigInt(Math.min(end, start + longest)),
      packId,
      source: isReview ? 1 : 0,
    };
    const first = await send(request);
    if (first?.errNo === 0) return first;
    await delay(retryDelay);
    return isSameLearner() ? send(request) : null;
  }
}

async function send(request: {
  startTime: bigint;
  endTime: bigint;
  packId: number;
  source: number;
}): Promise<RespOfReportStudyDuration | null> {
  const isSameLearner = User.instance.watchLearner();
  const response = await service.ReportStudyDuration(request);
  // The study time of one learner clocks no other one in.
  if (response?.errNo !== 0 || !isSameLearner()) return response;
  if (LearnData.instance.useTargetStyleABTest && response.todayClockIn === 0) {
    const clockIn = await ClockInManager.instance.clockInTime(false, response.totalDuration).catch(() => null);
    if (clockIn) response.todayClockIn = 1;
  }
  return response;
}
