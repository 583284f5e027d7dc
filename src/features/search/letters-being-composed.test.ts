import { expect, test } from 'vitest';
import { setTargetPlatform } from '~/toolkit/platform';
import { LettersBeingComposed } from './letters-being-composed';

function afterChinese() {
  const composition = new LettersBeingComposed();
  composition.settle('苹果');
  return composition;
}

test.each(['p', 'ping', "ping'g", 'pingguo', 'ping guo', 'nihao', 'xian', 'zhuang', 'nve', 'shuig'])(
  'of %s may become Chinese',
  (letters) => expect(afterChinese().counts(letters)).toBe(false),
);

test.each(['app', 'appl', 'apple', 'stu', 'comp', 'wood', 'tree', 'night'])('of %s becomes nothing else', (letters) =>
  expect(afterChinese().counts(letters)).toBe(true),
);

test('a keyboard is taken for an English one, but for as long as it makes Chinese', () => {
  const composition = new LettersBeingComposed();
  expect(composition.counts('banana')).toBe(true);
  composition.settle('香蕉');
  expect(composition.counts('banana')).toBe(false);
  composition.settle('banana');
  expect(composition.counts('banana')).toBe(true);
});

test('an iPhone composes Chinese alone', () => {
  setTargetPlatform('ios');
  expect(new LettersBeingComposed().counts('pg')).toBe(false);
  setTargetPlatform('other');
});

test('long runs of letters are judged at once', () => {
  const start = performance.now();
  afterChinese().counts(`${'an'.repeat(2000)}!`);
  expect(performance.now() - start).toBeLessThan(500);
});
