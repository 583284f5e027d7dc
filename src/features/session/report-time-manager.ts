import type { RespOfReportStudyDuration } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { clock, within } from '~/toolkit/clock';
import { ClockInManager } from './clock-in-manager';
import { LearnData } from './learn-data';
import { type Stretch, StudyTime, toSeconds } from './study-time';

/** The most seconds that count as study: for each video, for each question, and for a report with neither. */
const videoMaxTime = 300;
const questionMaxTime = 120;
const otherMaxTime = 600;
/** Milliseconds to wait for the answer to a report. A report that takes longer isn't cancelled. */
const reportTimeout = 3000;

export interface ReportOptions {
  videoNum?: number;
  exerciseNum?: number;
  isReview?: boolean;
  /** Sends a report even if there is no study time to report. */
  forceReport?: boolean;
}

/** Tells the service how long the learner studied. With a daily target, clocks them in once that is enough. */
export class ReportTimeManager {
  static readonly instance = new ReportTimeManager();

  /** `start` and `end` are in seconds since the epoch. Null if nothing was sent, or if no good answer came in time. */
  async reportDuration(
    start: number,
    end: number,
    packId: number,
    { forceReport = false, ...options }: ReportOptions = {},
  ): Promise<RespOfReportStudyDuration | null> {
    const stretch = start > 0 && end > start ? stretchOf(start, end, packId, options) : null;
    if (!stretch && !forceReport) {
      Alog.info('ReportTimeManager', `reportDuration failed, start = ${start}, end = ${end}`);
      return null;
    }
    const isSameLearner = User.instance.watchLearner();
    const letter = stretch && StudyTime.report(stretch);
    void StudyTime.saveRunning();
    await within(reportTimeout, Outbox.instance.sendAll());
    const empty = { startTime: BigInt(start), endTime: BigInt(end), packId, source: sourceOf(options) };
    const report = letter ? within(0, letter.answer) : within(reportTimeout, service.ReportStudyDuration(empty));
    return clockInFor(answerOf(await report), isSameLearner);
  }
}

/**
 * Turns `began`, a time on the steady clock, into a start and an end in seconds since the epoch. The end is now. The
 * time between them is right even if the phone's clock was set meanwhile. If `began` is 0, nothing is timed, and both
 * are now.
 */
export function startAndEndSince(began: number): [start: number, end: number] {
  const now = clock.now();
  const length = began && clock.steady() - began;
  return [toSeconds(now - length), toSeconds(now)];
}

/** The stretch of study from `began`, on the steady clock, until now. Null if `began` is 0: then nothing is timed. */
export const stretchSince = (began: number, packId: number, options: ReportOptions): Stretch | null =>
  began ? stretchOf(...startAndEndSince(began), packId, options) : null;

const sourceOf = ({ isReview = false }: ReportOptions) => (isReview ? 1 : 0);

/** The stretch of study from `startTime` to `end`, in seconds since the epoch, or as much of it as counts. */
function stretchOf(startTime: number, end: number, packId: number, options: ReportOptions): Stretch {
  const { videoNum = 0, exerciseNum = 0 } = options;
  const limit = videoNum * videoMaxTime + exerciseNum * questionMaxTime;
  const endTime = Math.min(end, startTime + (limit || otherMaxTime));
  return { startTime, endTime, packId, source: sourceOf(options) };
}

/**
 * With a daily target, clocks the learner in once the day's study time is long enough, unless another learner has
 * signed in since.
 */
async function clockInFor(report: RespOfReportStudyDuration | null, isSameLearner: () => boolean) {
  const isDue = LearnData.instance.useTargetStyleABTest && report?.todayClockIn === 0;
  if (!isDue || !isSameLearner()) return report;
  const clockIn = await ClockInManager.instance.clockInTime(false, report.totalDuration).catch(() => null);
  if (clockIn) {
    report.todayClockIn = 1;
  }
  return report;
}
