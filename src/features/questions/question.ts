import { delay, drawingTime, Timer } from '~/toolkit/clock';
import { ChangeNotifier } from '~/toolkit/notifier';
import { qaSEPlay } from '../sound/sound-effects';
import { AnswerResult, type ExerciseScene } from './answer-result';
import type { Asker } from './asker';
import type { ExerciseDataWrapper } from './exercise-data-wrapper';
import type { Pauses, QuestionForm } from './scenes';

/** The rules for questions of one kind, which are the same in every session. */
export interface QuestionRules {
  form: QuestionForm;
  /** After which answers a session may go on without the answer sheet. */
  mayLeadOnAfter: 'all' | 'right' | 'none';
  /** Whether the question shows its answers itself, without an answer sheet. */
  hasOwnAnswers?: boolean;
  /** Whether the answer sheet shows the word without its example. */
  hasNoExample?: boolean;
  /** The session whose questions of this kind come without the service's tip. */
  hasNoTipIn?: ExerciseScene;
}

/** How a try at a question has ended. */
export interface Verdict {
  /** Whether the question is decided, so that the learner can go on. */
  canContinue: boolean;
  result: 'correct' | 'wrong' | 'not_sure';
  /** The number of the try. */
  times: number;
}

/** Milliseconds that the next question may take to slide in. */
const slideTime = 400;

/** Milliseconds from a verdict to its praise. Together, they would take a slow phone too long to draw. */
const pauseBeforePraise = 20;

/** Opens the answer sheet. The promise resolves once the sheet closes. */
type ShowAnswer = (verdict: Verdict) => Promise<unknown>;

/**
 * A question while it is on the screen. It takes one answer a try. If that doesn't decide the question, another try
 * begins once the answer sheet has closed.
 */
export class Question extends ChangeNotifier {
  /** The number of tries before this one, since the question was last opened. */
  tryCount = 0;
  /** The right answers in a row, with this one; null unless the learner has just answered right. */
  rightNum: number | null = null;
  hintCount = 0;

  private _phase: 'open' | 'locked' | 'finished';
  private _pause: Timer | null = null;
  private _isLeaving = false;
  private _isDisposed = false;

  constructor(
    readonly record: ExerciseDataWrapper,
    readonly asker: Asker,
    readonly rules: QuestionRules,
    private readonly _showAnswer: ShowAnswer,
  ) {
    super();
    this._phase = record.result === null ? 'open' : 'finished';
    if (this.isOpen) record.answer = null;
  }

  /** Whether the question takes an answer. */
  get isOpen(): boolean {
    return this._phase === 'open';
  }

  /** Whether the question is decided, and its answer sheet has closed or was left out. */
  get isFinished(): boolean {
    return this._phase === 'finished';
  }

  /** The service's tip about the word's progress; empty if this session shows none for this kind of question. */
  get tip(): string {
    return this.rules.hasNoTipIn === this.asker.scene ? '' : this.record.exercise.tips;
  }

  /** Ends the try, once the learner's answer is complete. */
  judge(isRight: boolean): void {
    if (!this.isOpen) return;
    const { record, asker, rules } = this;
    if (!rules.hasOwnAnswers) qaSEPlay(isRight);
    if (isRight) void this._advanceRightNum();
    else {
      record.wrongTimes++;
      asker.streak.reset();
    }
    const canContinue = isRight || record.wrongTimes > asker.redoTimes;
    if (canContinue) asker.settleQuestion(record, isRight ? successAfter(record.wrongTimes) : AnswerResult.fail);
    const pause = isRight ? 'right' : canContinue ? 'final' : 'retry';
    this._lock(pause, {
      canContinue,
      result: isRight ? 'correct' : 'wrong',
      times: record.wrongTimes + Number(isRight),
    });
  }

  giveUp(): void {
    if (!this.isOpen) return;
    this.asker.streak.reset();
    this.asker.settleQuestion(this.record, AnswerResult.unknown);
    this._lock('unknown', { canContinue: true, result: 'not_sure', times: this.record.wrongTimes + 1 });
  }

  /** The learner finds the word too easy, and doesn't want to be asked about it again. */
  markTooEasy(): void {
    if (!this.isOpen) return;
    this.asker.settleQuestion(this.record, AnswerResult.easy);
    this.leadOn();
    this._finish();
  }

  private async _advanceRightNum() {
    const [rightNum] = await Promise.all([this.asker.streak.advance(), delay(pauseBeforePraise)]);
    this.rightNum = rightNum;
    this.notifyListeners();
  }

  private _lock(pause: keyof Pauses, verdict: Verdict) {
    this._phase = 'locked';
    this._after(pause, () => void this._endTry(verdict));
    this.notifyListeners();
  }

  private async _endTry(verdict: Verdict) {
    const { canContinue, result } = verdict;
    const { mayLeadOnAfter, hasOwnAnswers } = this.rules;
    const maySkipSheet = mayLeadOnAfter === 'all' || (mayLeadOnAfter === 'right' && result === 'correct');
    if (canContinue && maySkipSheet && this.asker.shouldNext()) {
      this.leadOn();
      this._finish();
      return;
    }
    if (!hasOwnAnswers) await this._showAnswer(verdict);
    if (canContinue) this._finish();
    else this._after('cleared', () => this._tryAgain());
  }

  /** Goes on to the next question, or to whatever follows the last one. */
  leadOn(): void {
    this._isLeaving = true;
    this.asker.next(this.record);
  }

  private _finish() {
    this._phase = 'finished';
    // While the page slides away, it isn't built again: that would disturb the movement.
    if (this._isLeaving) this._pause = Timer.run(slideTime, () => this.notifyListeners());
    else this.notifyListeners();
  }

  private _tryAgain() {
    this.record.answer = null;
    this.tryCount++;
    this._phase = 'open';
    this.notifyListeners();
  }

  private _after(pause: keyof Pauses, then: () => void) {
    if (this._isDisposed) return;
    const milliseconds = this.asker.pauses[this.rules.form][pause];
    this._pause = Timer.run(Math.max(drawingTime, milliseconds), then);
  }

  /** Also cancels the step that was to follow, such as another try. */
  override dispose(): void {
    this._isDisposed = true;
    this._pause?.cancel();
    super.dispose();
  }
}

const successAfter = (wrongTimes: number) => (wrongTimes ? AnswerResult.sec_success : AnswerResult.success);
