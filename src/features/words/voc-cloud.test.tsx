import { expect, test } from 'vitest';
import { cloudRows, layOutCloud } from './voc-cloud';

const many = (count: number, prefix = 'w') => Array.from({ length: count }, (_, index) => `${prefix}${index}`);

test.each([
  ['nothing', []],
  ['enough of both', [...many(20), ...many(4, '#t')]],
  ['a few words', many(10)],
])('a cloud of %s shows fifteen words and three tags, the longest word alone at the top', (_, texts) => {
  const rows = cloudRows(texts);
  const shown = rows.flat().filter(Boolean);
  const words = shown.filter((text) => !text.startsWith('#'));
  expect([words.length, shown.length - words.length]).toEqual([15, 3]);
  expect(rows[0]?.filter(Boolean)).toHaveLength(1);
  expect(rows[0]?.[1]?.length).toBe(Math.max(...words.map((word) => word.length)));
  if (texts.length > 20) expect(shown.every((text) => texts.includes(text))).toBe(true);
});

test('on a narrow phone, the words of a cloud stand apart and on the screen', () => {
  const labels = layOutCloud(cloudRows([]), 375).filter(({ text }) => text);
  for (const { x } of labels) expect(x).toBeGreaterThanOrEqual(0);
  expect(new Set(labels.map(({ y }) => Math.floor(y / 46))).size).toBe(7);
});
