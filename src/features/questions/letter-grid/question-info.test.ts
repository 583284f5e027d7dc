import { expect, test } from 'vitest';
import { PointStatus, QuestionInfo } from './question-info';

/**
 * For each stroke, a finger comes down on its first letter in this grid, slides over the others, and lifts.
 *
 *     a b c
 *     d e f
 *     g h i
 */
test.each([
  { strokes: ['abe'], path: 'abe', lighted: 'dfh' },
  { strokes: ['a', 'b', 'c'], path: 'abc', lighted: 'f' },
  // Neither the corner across nor the start of the next row is a neighbour.
  { strokes: ['ae'], path: 'a', lighted: 'bd' },
  { strokes: ['c', 'd'], path: 'd', lighted: 'aeg' },
  { strokes: ['abcb'], path: 'ab', lighted: 'ce' },
  { strokes: ['abeda'], path: 'abed', lighted: '' },
  { strokes: ['abe', 'b'], path: 'ab', lighted: 'ce' },
  { strokes: ['abe', 'i'], path: 'i', lighted: 'fh' },
  { strokes: ['a', 'a'], path: '', lighted: '' },
  { strokes: ['a', 'ab'], path: 'ab', lighted: 'ce' },
  { strokes: ['abcfi'], path: 'abcf', lighted: '' },
])('the strokes $strokes choose $path', ({ strokes, path, lighted }) => {
  const letters = [...'abcdefghi'];
  const info = new QuestionInfo(letters, 4);
  for (const [first = '', ...others] of strokes) {
    info.press(letters.indexOf(first));
    for (const letter of others) info.slide(letters.indexOf(letter));
    info.release();
  }
  expect(info.getSelectInfo().join('')).toBe(path);
  expect(letters.filter((_, point) => info.statusOf(point) === PointStatus.Lighted).join('')).toBe(lighted);
});
