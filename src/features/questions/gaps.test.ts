import { expect, test } from 'vitest';
import { Gaps, LetterGroups } from './gaps';

const stems = ['The', '#', '#', 'of', ' # '];

test.each([
  ['a word goes into the first empty gap', { Kind: Gaps, taps: [3, 0, 3, 1], filled: 'ba na ', isRight: false }],
  [
    'once all gaps are full, no other word goes in',
    { Kind: Gaps, taps: [1, 2, 0, 3], filled: 'ba na na', isRight: true },
  ],
  ['a second tap on a word takes it out', { Kind: Gaps, taps: [2, 1, 0, 0], filled: 'na ba ', isRight: false }],
  [
    'a second tap on a word empties its own gap, not the first gap with the same text',
    { Kind: Gaps, taps: [0, 2, 2], filled: 'na  ', isRight: false },
  ],
  [
    'a second tap on a letter group empties the first gap with the same letters',
    { Kind: LetterGroups, taps: [0, 2, 2], filled: ' na ', isRight: false },
  ],
  [
    'a letter group that was taken out can be put in again',
    { Kind: LetterGroups, taps: [0, 2, 2, 1, 2], filled: 'ba na na', isRight: true },
  ],
])('%s', (_, { Kind, taps, filled, isRight }) => {
  const gaps = new Kind({ stems, options: ['na', 'ba', 'na', 'nas', ''], answers: ['ba', 'na', 'na'] });
  for (const option of taps) gaps.select(option);
  expect(gaps.placedOptions.map((_, gap) => gaps.textIn(gap)).join(' ')).toBe(filled);
  expect(gaps.isComplete && gaps.isRight).toBe(isRight);
});
