import type { Exercise, VocExercise, VocMeta } from '~/data/messages';
import { type AnyQuestion, questionOf } from '../session/exercise-type';
import type { AnswerResult } from './answer-result';

/** One question of a session, and how the learner has answered it so far. */
export class ExerciseDataWrapper {
  /** How the question went; null until it is decided. */
  result: AnswerResult | null = null;
  /** The results that the question's words have so far, by `vocId`. */
  readonly results = new Map<bigint, AnswerResult>();
  wrongTimes = 0;
  /** The learner's answer to the present try. Its type depends on the kind of question. */
  answer: unknown = null;

  private constructor(
    readonly exercise: Exercise,
    readonly content: AnyQuestion,
  ) {}

  /** Makes questions from exercises. An exercise that can't be asked is left out. */
  static ofAll(exercises: readonly Exercise[]): ExerciseDataWrapper[] {
    return exercises.flatMap((exercise) => {
      const question = questionOf(exercise);
      return question ? new ExerciseDataWrapper(exercise, question) : [];
    });
  }

  /** Whether the question asks for several words, each of which gets a result of its own. */
  get isMatch(): boolean {
    return 'rightVocMetas' in this.content;
  }

  get words(): AskedWord[] {
    const { content, exercise } = this;
    if (!('rightVocMetas' in content)) {
      const { rightVocMeta, vocExercise } = content;
      return [{ word: rightVocMeta as VocMeta, inUnknownList: exercise.inUnknownList, forecast: vocExercise }];
    }
    return content.rightVocMetas.map((word, index) => ({
      word,
      inUnknownList: content.inUnknownList[index] ?? 0,
      forecast: content.vocExerciseList[index],
    }));
  }

  /** The service's note on a word after the learner's answer, such as "review in 2 days". Empty if there is none. */
  tipsOf({ word, forecast }: AskedWord): string {
    const result = this.results.get(word.vocId);
    return forecast?.predictResultList.findLast((predicted) => predicted.result === result)?.tips ?? '';
  }
}

export interface AskedWord {
  word: VocMeta;
  /** The service's mark: any number but 0 says that the word is in the new-words book. */
  inUnknownList: number;
  /** The service's notes on the word, one for each result that it may get. */
  forecast: VocExercise | undefined;
}
