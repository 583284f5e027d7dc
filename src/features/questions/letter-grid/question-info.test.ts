import { expect, test } from 'vitest';
import { PointStatus, QuestionInfo } from './question-info';

// For each stroke, a finger comes down on its first letter in this grid, slides over the others, and lifts.
//
//     a b c
//     d e f
//     g h i
test.each([
  ['a stroke over neighbouring letters chooses them', { strokes: ['abe'], path: 'abe', lighted: 'dfh' }],
  ['letters can also be tapped one by one', { strokes: ['a', 'b', 'c'], path: 'abc', lighted: 'f' }],
  ['a stroke can’t go diagonally', { strokes: ['ae'], path: 'a', lighted: 'bd' }],
  [
    'the first letter of a row can’t follow the last one of the row above',
    { strokes: ['c', 'd'], path: 'd', lighted: 'aeg' },
  ],
  ['sliding back removes the last letter from the word', { strokes: ['abcb'], path: 'ab', lighted: 'ce' }],
  ['a stroke takes no letter twice', { strokes: ['abeda'], path: 'abed', lighted: '' }],
  ['a tap on a letter of the word removes the letters after it', { strokes: ['abe', 'b'], path: 'ab', lighted: 'ce' }],
  [
    "a tap on a letter that isn't beside the last one begins a new word",
    { strokes: ['abe', 'i'], path: 'i', lighted: 'fh' },
  ],
  ['a tap on the only letter of the word removes it', { strokes: ['a', 'a'], path: '', lighted: '' }],
  [
    'a stroke that begins on the only letter of the word adds letters to it',
    { strokes: ['a', 'ab'], path: 'ab', lighted: 'ce' },
  ],
  ['a complete word takes no further letter', { strokes: ['abcfi'], path: 'abcf', lighted: '' }],
])('in the letter grid, %s', (_, { strokes, path, lighted }) => {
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
