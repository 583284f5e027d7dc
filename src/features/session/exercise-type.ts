import type { ChooseExercise, Exercise, FillExercise, MatchExercise } from '~/data/messages';

/**
 * The kinds of questions, each with its bit in the number that tells the service which kinds the client can ask. When a
 * kind is added, the compiler names the tables that lack it.
 */
const bits = {
  choose: 1n,
  sentence2Vocabulary: 4n,
  completeSentence: 8n,
  assembleSpell: 16n,
  completeSpell: 32n,
  gridSpell: 64n,
  matchVocabulary: 128n,
};

const all = Object.values(bits).reduce((set, bit) => set | bit);

/** The kinds that the service may send. Testers can choose fewer, which lasts until the client ends. */
let capableTypes = all;

export const ExerciseType = {
  ...bits,
  all,

  /** The kinds that the service may send, for `exerciseCapable` in requests. */
  getExerciseTypeCapable(): bigint {
    return capableTypes;
  },

  setExerciseTypeCapable(types: bigint): void {
    capableTypes = types;
  },
};

/** A map from an exercise's `exerciseType` to the entry of `table` for that kind of question. */
export const byKind = <T>(table: Record<keyof typeof bits, T>): ReadonlyMap<bigint, T> =>
  new Map(Object.entries(table).map(([name, value]) => [bits[name as keyof typeof bits], value]));

export type AnyQuestion = ChooseExercise | FillExercise | MatchExercise;

type QuestionField = {
  [Field in keyof Exercise]-?: Exercise[Field] extends AnyQuestion | undefined ? Field : never;
}[keyof Exercise];

/** Where an exercise holds the question of its kind, and what the analytics call it. */
const kinds = byKind<{ field: QuestionField; quizType?: string }>({
  choose: { field: 'chooseExercise' },
  sentence2Vocabulary: { field: 'sentenceVocabulary', quizType: 'word4space' },
  completeSentence: { field: 'completeSentence', quizType: 'word4sentence' },
  assembleSpell: { field: 'assembleVocabulary', quizType: 'spell_partially' },
  completeSpell: { field: 'completeSpell', quizType: 'spell_fully' },
  gridSpell: { field: 'gridSpell', quizType: 'words_sudoku' },
  matchVocabulary: { field: 'matchExercise', quizType: 'words_drops' },
});

const quizTypesOfChoices = ['', 'eng2chi', 'chi2eng', 'voc2chi'];

export const isGap = (piece: string) => piece.trim() === '#';

/** The question that an exercise holds. Null if it can't be asked: incomplete, or of an unknown kind. */
export function questionOf(exercise: Exercise): AnyQuestion | null {
  const kind = kinds.get(exercise.exerciseType);
  const question = kind && exercise[kind.field];
  return question && canBeAnswered(question) ? question : null;
}

function canBeAnswered(question: AnyQuestion): boolean {
  if ('rightVocMetas' in question) {
    const { stems, options, answerIndices, rightVocMetas } = question;
    return stems.length > 0 && stems.every((_, i) => rightVocMetas[i] && options[answerIndices[i] ?? -1] !== undefined);
  }
  if (!question.rightVocMeta) return false;
  if ('rightOption' in question) return question.options[question.rightOption] !== undefined;
  return question.stems.some(isGap) && question.answers.length > 0;
}

/** What the analytics want to know of a question. */
export interface LogEventParams {
  vocabulary: string;
  vocId: bigint | null;
  quizType: string;
}

export function logEventParams(exercise: Exercise | undefined): LogEventParams {
  const question = exercise && questionOf(exercise);
  if (!question) return { vocabulary: '', vocId: null, quizType: '' };
  const quizType = kinds.get(exercise.exerciseType)?.quizType;
  if ('rightVocMetas' in question) {
    const vocabulary = question.rightVocMetas.map((word) => word.vocabulary).join('|');
    return { vocabulary, vocId: 0n, quizType: quizType ?? '' };
  }
  const { vocabulary = '', vocId = null } = question.rightVocMeta ?? {};
  const choiceQuizType = 'qaType' in question ? quizTypesOfChoices[question.qaType] : undefined;
  return { vocabulary, vocId, quizType: quizType ?? choiceQuizType ?? '' };
}
