import { expect, test } from 'vitest';
import { piecesOf } from './marked-text';

const mark = (start: number, end: number) => ({ start, end });

test.each([
  ['a text without marks stays whole', 'abcdefgh', [], 'abcdefgh'],
  ['a text is cut at its marks', 'abcdefg', [mark(0, 2), mark(4, 6)], '[ab]cd[ef]g'],
  ['where two marks overlap, the second begins after the first', 'abcdefgh', [mark(0, 4), mark(2, 6)], '[abcd][ef]gh'],
  ['a mark that reaches beyond the text is cut off at its end', 'abc', [mark(1, 10)], 'a[bc]'],
  ['a mark that begins beyond the text marks nothing', 'abc', [mark(5, 6)], 'abc'],
])('%s', (_, text, marks, expected) => {
  const shown = piecesOf(text, marks).map((piece) => (piece.isMarked ? `[${piece.text}]` : piece.text));
  expect(shown.join('')).toBe(expected);
});
