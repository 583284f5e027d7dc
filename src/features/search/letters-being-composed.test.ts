import { expect, test } from 'vitest';
import { setTargetPlatform } from '~/toolkit/platform';
import { LettersBeingComposed } from './letters-being-composed';

function compositionAfterChinese() {
  const composition = new LettersBeingComposed();
  composition.settle('苹果');
  return composition;
}

test.each(['p', 'ping', "ping'g", 'pingguo', 'ping guo', 'nihao', 'xian', 'zhuang', 'nve', 'shuig'])(
  "after a Chinese word, the letters “%s” may be pinyin, and don't count as typed yet",
  (letters) => expect(compositionAfterChinese().countsAsTyped(letters)).toBe(false),
);

test.each(['app', 'appl', 'apple', 'stu', 'comp', 'wood', 'tree', 'night'])(
  "after a Chinese word, the letters “%s” can't be pinyin, and count as typed",
  (letters) => expect(compositionAfterChinese().countsAsTyped(letters)).toBe(true),
);

test('letters that could be pinyin are taken for English, unless the last word became Chinese', () => {
  const composition = new LettersBeingComposed();
  expect(composition.countsAsTyped('banana')).toBe(true);
  composition.settle('香蕉');
  expect(composition.countsAsTyped('banana')).toBe(false);
  composition.settle('banana');
  expect(composition.countsAsTyped('banana')).toBe(true);
});

test('on an iPhone, letters that are being composed never count as typed', () => {
  setTargetPlatform('ios');
  expect(new LettersBeingComposed().countsAsTyped('pg')).toBe(false);
  setTargetPlatform('other');
});

test('a text of 4000 letters is checked for pinyin within half a second', () => {
  const start = performance.now();
  compositionAfterChinese().countsAsTyped(`${'an'.repeat(2000)}!`);
  expect(performance.now() - start).toBeLessThan(500);
});
