import { byKind } from '~/features/session/exercise-type';

/** What a phone has reported of the learner. Except for a `challenge`, a report that came twice is recorded twice. */
export type Report =
  | { what: 'verdict'; word: string; verdict: string }
  | { what: 'answer'; word: string; result: string; question: string; session: string }
  | { what: 'study time'; seconds: number; session: string }
  | { what: 'clock-in'; coins: number }
  /**
   * The start of a challenge, and what it cost. After a win, the next round against the same boss belongs to the same
   * challenge, unless a new day has begun.
   */
  | { what: 'challenge'; boss: string; coins: number }
  | { what: 'round'; boss: string; result: 'won' | 'lost'; answers: number };

/** The names that the record has for values that are numbers in the messages. */
export const verdictNames = ['', 'known', 'unknown', 'uncertain', 'too simple'];
export const resultNames = ['not known', 'right', 'wrong', 'right at last', 'too easy'];
export const questionNames = byKind({
  choose: 'choice',
  sentence2Vocabulary: 'word for a sentence',
  completeSentence: 'sentence',
  assembleSpell: 'letter groups',
  completeSpell: 'keyboard',
  gridSpell: 'letter grid',
  matchVocabulary: 'match',
});
export const sessionNames: Record<number, string> = { 0: 'study', 2: 'review', 4: 'new words' };
