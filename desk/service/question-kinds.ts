import { ExerciseType } from '~/features/session/exercise-type';

/** The kinds of questions. Each is a bit, so that one number can stand for several kinds. */
export const {
  choose: choice,
  sentence2Vocabulary: wordForSentence,
  completeSentence: sentence,
  assembleSpell: groups,
  completeSpell: keyboard,
  gridSpell: grid,
  matchVocabulary: match,
} = ExerciseType;
