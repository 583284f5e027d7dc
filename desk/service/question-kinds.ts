import { ExerciseType } from '~/features/session/exercise-type';

/** The kinds of questions under the names that the desk has for them. */
export const {
  choose: choice,
  sentence2Vocabulary: wordForSentence,
  completeSentence: sentence,
  assembleSpell: groups,
  completeSpell: keyboard,
  gridSpell: grid,
  matchVocabulary: match,
} = ExerciseType;
