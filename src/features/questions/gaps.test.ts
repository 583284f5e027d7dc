import { expect, test } from 'vitest';
import { Gaps, LetterGroups } from './gaps';

const stems = ['The', '#', '#', 'of', ' # '];

test.each([
  { Kind: Gaps, taps: [3, 0, 3, 1], filled: 'ba na ', isRight: false },
  { Kind: Gaps, taps: [1, 2, 0, 3], filled: 'ba na na', isRight: true },
  { Kind: Gaps, taps: [2, 1, 0, 0], filled: 'na ba ', isRight: false },
  // A second tap takes a word out of its own gap, but a group of letters out of the first gap with the same letters.
  { Kind: Gaps, taps: [0, 2, 2], filled: 'na  ', isRight: false },
  { Kind: LetterGroups, taps: [0, 2, 2], filled: ' na ', isRight: false },
  { Kind: LetterGroups, taps: [0, 2, 2, 1, 2], filled: 'ba na na', isRight: true },
])('in $Kind.name, taps on the options $taps fill in $filled', ({ Kind, taps, filled, isRight }) => {
  const gaps = new Kind({ stems, options: ['na', 'ba', 'na', 'nas', ''], answers: ['ba', 'na', 'na'] });
  for (const option of taps) gaps.select(option);
  expect(gaps.filled.map((_, gap) => gaps.textIn(gap)).join(' ')).toBe(filled);
  expect(gaps.isComplete && gaps.isRight).toBe(isRight);
});
