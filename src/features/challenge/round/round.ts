import type { MessageInitShape } from '@bufbuild/protobuf';
import type { Exercise, GameExerciseSchema, ReqOfReportGameResultSchema, SecureGame } from '~/data/messages';
import { type Letter, Outbox } from '~/data/outbox';
import { User } from '~/data/user';
import { clock, Timer } from '~/toolkit/clock';
import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';
import { type AnyQuestion, byKind, questionOf } from '../../session/exercise-type';
import { CountDown } from './count-down';

/** Milliseconds for a question of each kind. Null for kinds that the game doesn't have. */
const questionTimes = byKind({
  choose: 11_000,
  sentence2Vocabulary: 11_000,
  completeSentence: 11_000,
  assembleSpell: 11_000,
  completeSpell: null,
  gridSpell: null,
  matchVocabulary: 12_000,
});

/** Milliseconds from a right answer to the next question. */
const nextQuestionDelay = 1000;

export enum GameStatus {
  won = 1,
  lost = 2,
}

/** Whether the game can show this question. A round skips the others. */
export const canBeAsked = (exercise: Exercise) =>
  Boolean(questionTimes.get(exercise.exerciseType)) && questionOf(exercise) !== null;

/**
 * One round against an opponent: a question after the other, each with one answer and a time for it, until an answer is
 * wrong, no question is left, or the learner leaves. The moment the round ends, its answers are sent to the service.
 */
export class Round extends ChangeNotifier {
  /** One more than the number of rounds that the learner has won against this opponent. */
  readonly bossRound: number;
  /** Stops the clock while it is true. */
  readonly isPaused = new ValueNotifier(false);
  countDown!: CountDown;
  /** The index of the present question among those that the game can show. */
  questionIndex = -1;
  /** How the round ended; null until then. */
  status: GameStatus | null = null;
  report: Letter<'ReportGameResult'> | null = null;

  private readonly _playerId = User.instance.userId;
  private readonly _exercises: readonly Exercise[];
  private readonly _answers: MessageInitShape<typeof GameExerciseSchema>[] = [];
  private readonly _nextQuestionTimer = new Timer(nextQuestionDelay, () => this._askNextQuestion());

  /** `_onAnswer` is called with each answer, once it is counted. */
  constructor(
    { exerciseList, bossRound }: SecureGame,
    private readonly _onAnswer: (isRight: boolean) => void,
  ) {
    super();
    this.bossRound = bossRound;
    this._exercises = exerciseList.filter(canBeAsked);
    this.isPaused.addListener(() =>
      this.isPaused.value ? this.countDown.stop() : this.takesAnswer && this.countDown.start(),
    );
    this._askNextQuestion();
  }

  get exercise(): Exercise {
    return this._exercises[this.questionIndex] as Exercise;
  }

  get question(): AnyQuestion {
    return questionOf(this.exercise) as AnyQuestion;
  }

  get isLastQuestion(): boolean {
    return this.questionIndex === this._exercises.length - 1;
  }

  get takesAnswer(): boolean {
    return this.status === null && this._answers.length === this.questionIndex;
  }

  private _askNextQuestion(): void {
    const isFirst = this.questionIndex < 0;
    this.questionIndex++;
    this.countDown?.dispose();
    const countDown = new CountDown(questionTimes.get(this.exercise.exerciseType) as number);
    countDown.addListener(() => countDown.timeLeft || this.answer(false));
    this.countDown = countDown;
    if (!isFirst && !this.isPaused.value) countDown.start();
    this.notifyListeners();
  }

  /** Starts the clock of the first question, once the question is on the screen. */
  start(): void {
    if (this.takesAnswer && !this.isPaused.value) this.countDown.start();
  }

  /**
   * Takes the learner's answer to the present question; any later one is ignored. When the time runs out, that counts
   * as a wrong answer.
   */
  answer(isRight: boolean, option = ''): void {
    if (!this.takesAnswer) return;
    const { exerciseType } = this.exercise;
    this._answers.push({ vocIds: vocIdsOf(this.question), result: isRight ? 1 : 2, option, exerciseType });
    this.countDown.stop();
    if (!isRight || this.isLastQuestion) this._end(isRight ? GameStatus.won : GameStatus.lost);
    else this._nextQuestionTimer.start();
    this._onAnswer(isRight);
    this.notifyListeners();
  }

  /** Ends the round as lost, unless it has ended already. */
  leave(): void {
    if (this.status !== null) return;
    this.countDown.stop();
    this._nextQuestionTimer.cancel();
    this._end(GameStatus.lost);
  }

  private _end(status: GameStatus): void {
    this.status = status;
    // Sent for the learner who has played: the round also ends when another learner signs in.
    this.report = putReport({ gameStatus: status, gameExerciseList: this._answers }, this._playerId);
    void this.report.deliver();
  }

  override dispose(): void {
    this.leave();
    this.countDown.dispose();
    super.dispose();
  }
}

export const putReport = (
  result: MessageInitShape<typeof ReqOfReportGameResultSchema>,
  sender: bigint | null,
  endedAt = clock.now(),
) => Outbox.instance.put('ReportGameResult', result, { sender, note: endedAt });

const vocIdsOf = (question: AnyQuestion): bigint[] =>
  'rightVocMetas' in question ? question.vocIds : [question.rightVocMeta?.vocId ?? 0n];
