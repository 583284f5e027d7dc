import { exerciseRightNum, reviewRightNum, saveExerciseRightNum, saveReviewRightNum } from '~/data/study-flags';
import { ExerciseScene } from './answer-result';

/** Milliseconds from an answer until the answer sheet opens or the next question comes. */
export interface Pauses {
  right: number;
  /** After a wrong answer that another try follows. */
  retry: number;
  /** After the last wrong answer. */
  final: number;
  unknown: number;
  /** From the end of the answer sheet until the question is cleared for another try. */
  cleared: number;
}

export type QuestionForm = 'choice' | 'sentence' | 'keyboard' | 'grid' | 'groups' | 'match';

/** Counts today's right answers in a row. */
export class Streak {
  constructor(
    private readonly _read: () => Promise<number>,
    private readonly _save: (count: number) => Promise<unknown>,
  ) {}

  async advance(): Promise<number> {
    const count = (await this._read()) + 1;
    void this._save(count);
    return count;
  }

  reset(): void {
    void this._save(0);
  }
}

/** Rules for questions that aren't the same in a study unit as in a review. */
export interface SceneRules {
  /** The analytics' name of the session. */
  content: 'exercise_quiz' | 'exercise_review';
  pauses: Record<QuestionForm, Pauses>;
  streak: Streak;
}

const pauses = (right: number, retry: number, final: number, unknown: number, cleared: number): Pauses => ({
  right,
  retry,
  final,
  unknown,
  cleared,
});

export const scenes: Record<ExerciseScene, SceneRules> = {
  [ExerciseScene.EXERCISE]: {
    content: 'exercise_quiz',
    pauses: {
      choice: pauses(666, 240, 240, 240, 240),
      sentence: pauses(240, 240, 240, 0, 240),
      keyboard: pauses(966, 1000, 400, 0, 0),
      grid: pauses(1000, 1000, 1000, 0, 200),
      groups: pauses(1000, 1000, 1000, 0, 0),
      match: pauses(1300, 0, 0, 0, 0),
    },
    streak: new Streak(exerciseRightNum, saveExerciseRightNum),
  },
  [ExerciseScene.REVIEW]: {
    content: 'exercise_review',
    pauses: {
      choice: pauses(666, 240, 240, 240, 240),
      sentence: pauses(240, 240, 240, 0, 240),
      keyboard: pauses(966, 240, 240, 0, 0),
      grid: pauses(240, 240, 240, 0, 240),
      groups: pauses(240, 240, 240, 0, 0),
      match: pauses(1300, 0, 0, 0, 0),
    },
    streak: new Streak(reviewRightNum, saveReviewRightNum),
  },
};
