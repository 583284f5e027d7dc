import { AppLogUtil } from '~/host/app-log';
import { clock } from '~/toolkit/clock';
import { LearnData } from '../session/learn-data';
import { ReportTimeManager } from '../session/report-time-manager';

const questionsInReport = 10;

/** Tells how long the learner reviewed. Each stretch is told once, however the review ends. */
export class ReviewTime {
  /** In milliseconds since the epoch; 0 while nothing is timed. */
  private _studyStart = 0;
  private _stayStart = 0;
  private _questionCount = 0;
  private _answerCount = 0;

  constructor(private readonly _logParams: { enter_from: string; review_type: string }) {
    this.start();
  }

  /** Changes nothing while it runs. */
  start(): void {
    if (this._stayStart) return;
    this._studyStart = this._stayStart = clock.now();
    this._questionCount = this._answerCount = 0;
  }

  countAnswer(): void {
    this._answerCount++;
  }

  /** The learner goes on to the next question. Long reviews are told bit by bit. */
  goOn(): void {
    if (this._questionCount < questionsInReport) this._questionCount++;
    else this._report();
  }

  /** The learner leaves, for good or for a while. */
  stop(): void {
    if (!this._stayStart) return;
    AppLogUtil.onEventV3('stay_page', {
      content: 'exercise_review',
      stay_time: String(clock.now() - this._stayStart),
      exercise_num: String(this._answerCount),
      ...this._logParams,
    });
    this._report();
    this._studyStart = this._stayStart = 0;
  }

  private _report(): void {
    const bookId = LearnData.instance.getDailyVocPackage()?.pack?.packageId ?? 0;
    if (!bookId) return;
    const now = clock.now();
    void ReportTimeManager.instance.reportDuration(toSeconds(this._studyStart), toSeconds(now), bookId, {
      isReview: true,
      exerciseNum: this._questionCount,
    });
    this._studyStart = now;
    this._questionCount = 0;
  }
}

const toSeconds = (milliseconds: number) => Math.trunc(milliseconds / 1000);
