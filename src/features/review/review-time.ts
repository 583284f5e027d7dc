import { AppLogUtil } from '~/host/app-log';
import { clock } from '~/toolkit/clock';
import { LearnData } from '../session/learn-data';
import { type ReportOptions, ReportTimeManager, startAndEndSince, stretchSince } from '../session/report-time-manager';
import { StudyTime } from '../session/study-time';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';

const questionsInReport = 10;

/** Reports how long the learner has reviewed. No time is reported twice, however the review ends. */
export class ReviewTime {
  /** When the part that isn't reported yet began, by the steady clock; 0 while nothing is timed. */
  private _studyStart = 0;
  private _stayStart = 0;
  private _questionCount = 0;
  private _answerCount = 0;
  private _knownBookId = 0;

  constructor(private readonly _logParams: { enter_from: string; review_type: string }) {
    session.noteLearner();
    this.start();
  }

  start(): void {
    if (this._stayStart) return;
    this._studyStart = this._stayStart = clock.steady();
    this._questionCount = this._answerCount = 0;
    StudyTime.saveWhileRunning(this._stretchSoFar, () => this.stop());
  }

  countAnswer(): void {
    this._answerCount++;
  }

  /** The learner goes on to the next question. A long review is reported in parts. */
  countQuestion(): void {
    if (this._questionCount < questionsInReport) this._questionCount++;
    else this._report();
  }

  /** Reports the time when the review ends, or when the learner leaves it, if only for a while. */
  stop(): void {
    if (!this._stayStart) return;
    AppLogUtil.onEventV3('stay_page', {
      content: 'exercise_review',
      stay_time: String(clock.steady() - this._stayStart),
      exercise_num: String(this._answerCount),
      ...this._logParams,
    });
    this._report();
    this.cancel();
  }

  /** Ends the timing without a report. */
  cancel(): void {
    this._studyStart = this._stayStart = 0;
  }

  private readonly _stretchSoFar = () =>
    this._bookId ? stretchSince(this._studyStart, this._bookId, this._options) : null;

  /** The word book of the learner who began the review, also once they are signed out. */
  private get _bookId(): number {
    this._knownBookId ||= LearnData.instance.getDailyVocPackage()?.pack?.packageId ?? 0;
    return this._knownBookId;
  }

  private get _options(): ReportOptions {
    return { isReview: true, exerciseNum: this._questionCount };
  }

  private _report(): void {
    const bookId = this._bookId;
    if (!bookId) return;
    const [time, options] = [startAndEndSince(this._studyStart), this._options];
    this._studyStart = clock.steady();
    this._questionCount = 0;
    void ReportTimeManager.instance.reportDuration(...time, bookId, options);
  }
}
