import { choice, grid, groups, keyboard, match, sentence, wordForSentence } from '../question-kinds';

/** What a phone has reported of the learner. A report that came twice stands in the record twice. */
export type Report =
  | { what: 'verdict'; word: string; verdict: string }
  | { what: 'answer'; word: string; result: string; question: string; session: string }
  | { what: 'study time'; seconds: number; session: string }
  | { what: 'clock-in'; coins: number }
  /** A free chance, where it cost no coins. Rounds after one that was won cost neither. */
  | { what: 'challenge'; boss: string; coins: number }
  | { what: 'round'; boss: string; result: 'won' | 'lost'; answers: number };

/** By the numbers that the messages have for them. */
export const verdicts = ['', 'known', 'unknown', 'uncertain', 'too simple'];
export const results = ['not known', 'right', 'wrong', 'right at last', 'too easy'];
export const questions = new Map([
  [choice, 'choice'],
  [wordForSentence, 'word for a sentence'],
  [sentence, 'sentence'],
  [groups, 'letter groups'],
  [keyboard, 'keyboard'],
  [grid, 'letter grid'],
  [match, 'match'],
]);
export const sessions: Record<number, string> = { 0: 'study', 2: 'review', 4: 'new words' };
