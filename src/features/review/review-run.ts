import type { RespOfGetAdvancedExercises } from '~/data/messages';
import { ExerciseDataWrapper } from '../questions/exercise-data-wrapper';

/** The questions of a review, one after the other, up to its quota. */
export class ReviewRun {
  /** The last of them is being asked. */
  readonly shownQuestions: ExerciseDataWrapper[] = [];
  title = '';
  private _pendingQuestions: ExerciseDataWrapper[] = [];
  /** The words asked for so far, and how many there are in all. A question that matches words asks for several. */
  private _progress = 0;
  private _total = 0;

  get current(): ExerciseDataWrapper | undefined {
    return this.shownQuestions.at(-1);
  }

  get position(): string {
    return `${Math.min(this._progress, this._total)}/${this._total}`;
  }

  /** Whether no question comes after the one that is being asked. */
  get isAtEnd(): boolean {
    return this._progress >= this._total || this._pendingQuestions.length === 0;
  }

  /** Replaces the questions that are still to come. False if there are no new ones; then nothing changes. */
  takeQuestions({ title, index, count, exerciseList }: RespOfGetAdvancedExercises): boolean {
    const questions = ExerciseDataWrapper.ofAll(exerciseList);
    if (!questions.length) return false;
    this._pendingQuestions = questions;
    this.title = title;
    this._progress = index;
    this._total = count;
    return true;
  }

  next(): ExerciseDataWrapper | undefined {
    const question = this.isAtEnd ? undefined : this._pendingQuestions.shift();
    if (!question) return undefined;
    this._progress += question.words.length;
    this.shownQuestions.push(question);
    return question;
  }
}
