import { expect, test } from 'vitest';
import { textWidth } from '~/toolkit/text/measure';
import { cloudRows, layOutCloud } from './voc-cloud';

const makeTexts = (count: number, prefix = 'w') => Array.from({ length: count }, (_, index) => `${prefix}${index}`);

test.each([
  ['nothing', []],
  ['enough words and tags', [...makeTexts(20), ...makeTexts(4, '#t')]],
  ['a few words', makeTexts(10)],
])('with %s from the service, a cloud shows 15 words and 3 tags, the longest word alone at the top', (_, texts) => {
  const rows = cloudRows(texts);
  const shown = rows.flat().filter(Boolean);
  const words = shown.filter((text) => !text.startsWith('#'));
  expect([words.length, shown.length - words.length]).toEqual([15, 3]);
  expect(rows[0]?.filter(Boolean)).toHaveLength(1);
  expect(rows[0]?.[1]?.length).toBe(Math.max(...words.map((word) => word.length)));
  if (texts.length > 20) expect(shown.every((text) => texts.includes(text))).toBe(true);
});

test.each([320, 375])('on a screen %i pixels wide, the drifting words of a cloud stay apart and in sight', (width) => {
  const rows = cloudRows(makeTexts(20, 'longword'));
  const labels = layOutCloud(rows, width);
  for (const row of rows.keys()) {
    let end = -10;
    for (const { text, x, fontSize } of labels.slice(row * 3, row * 3 + 3)) {
      if (!text) continue;
      expect(x).toBeGreaterThanOrEqual(end + 10);
      end = x + textWidth(text, { fontSize, fontWeight: 600 });
    }
    expect(end).toBeLessThanOrEqual(width);
  }
  expect(new Set(labels.filter(({ text }) => text).map(({ y }) => Math.floor(y / 46))).size).toBe(7);
});
