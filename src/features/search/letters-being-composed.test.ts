import { expect, test } from 'vitest';
import { LettersBeingComposed } from './letters-being-composed';

test.each(['p', 'ping', "ping'g", 'pingguo', 'ping guo', 'nihao', 'xian', 'zhuang', 'nve', 'shuig'])(
  'of %s may become Chinese',
  (letters) => expect(new LettersBeingComposed().counts(letters)).toBe(false),
);

test.each(['app', 'appl', 'apple', 'stu', 'comp', 'wood', 'tree', 'night'])('of %s becomes nothing else', (letters) =>
  expect(new LettersBeingComposed().counts(letters)).toBe(true),
);

test('a keyboard that has left its letters as they were is believed, until it makes Chinese of some', () => {
  const composition = new LettersBeingComposed();
  composition.settle('banana');
  expect(composition.counts('p')).toBe(true);
  composition.settle('苹果');
  expect(composition.counts('p')).toBe(false);
});

test('long runs of letters are judged at once', () => {
  const start = performance.now();
  new LettersBeingComposed().counts(`${'an'.repeat(2000)}!`);
  expect(performance.now() - start).toBeLessThan(500);
});
