import type { Exercise } from '~/data/messages';
import { Setting } from '~/data/setting';
import { ExerciseType } from '../session/exercise-type';
import type { ExerciseScene } from './answer-result';
import type { ExerciseDataWrapper } from './exercise-data-wrapper';

/** The session in which an answer is given, as the service numbers them. */
export enum AnswerSource {
  exercise = 0,
  review = 2,
  newWordBookReview = 4,
}

/** What questions need of the session that asks them. */
export interface Asker {
  scene: ExerciseScene;
  source: AnswerSource;
  /** How many wrong answers are followed by another try. */
  redoTimes: number;
  /** Whether a word is in the new-words book, for each word of the session. Any number but 0 says so. */
  inUnknownListMap: Map<bigint, number>;
  /** Leads on from a question. It may be asked for again and again, and leads on once. */
  next(question: ExerciseDataWrapper): void;
  /** Whether a question that is decided leads on by itself, without its answer sheet. */
  shouldNext(): boolean;
  /** What the button says that leads on. */
  nextText(): string;
  /** Told whenever a word is decided. */
  answerResult(): void;
}

type Session = Pick<Asker, 'scene' | 'source' | 'next'> & Partial<Asker>;

export function createAsker(session: Session): Asker {
  const asker: Asker = {
    redoTimes: 3,
    inUnknownListMap: new Map(),
    shouldNext: () => false,
    nextText: () => '继续学习',
    answerResult() {},
    ...session,
  };
  Setting.instance.getQuestionRedoTimes().then(
    (times) => {
      asker.redoTimes = times;
    },
    () => {},
  );
  return asker;
}

/** Notes which of the words are in the new-words book. */
export function fillData({ inUnknownListMap }: Asker, exercises: readonly Exercise[]): void {
  for (const { exerciseType, matchExercise, vocId, inUnknownList } of exercises) {
    if (exerciseType !== ExerciseType.matchVocabulary) inUnknownListMap.set(vocId, inUnknownList);
    else {
      matchExercise?.inUnknownList.forEach((isIn, index) => {
        const word = matchExercise.rightVocMetas[index];
        if (word) inUnknownListMap.set(word.vocId, isIn);
      });
    }
  }
}
