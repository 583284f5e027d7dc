import { expect, test } from 'vitest';
import { runsOf } from './marked-text';

const mark = (start: number, end: number) => ({ start, end });

test.each([
  ['abcdefgh', [], 'abcdefgh'],
  ['abcdefg', [mark(0, 2), mark(4, 6)], '[ab]cd[ef]g'],
  ['abcdefgh', [mark(0, 4), mark(2, 6)], '[abcd][ef]gh'],
  ['abc', [mark(1, 10)], 'a[bc]'],
  ['abc', [mark(5, 6)], 'abc'],
])('a text is cut at its marks, which stand in brackets here: $2', (text, marks, expected) => {
  const shown = runsOf(text, marks).map((run) => (run.isMarked ? `[${run.text}]` : run.text));
  expect(shown.join('')).toBe(expected);
});
