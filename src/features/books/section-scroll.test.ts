import { expect, test } from 'vitest';
import { estimateSectionHeight, maxOffsetOf, offsetOf, sectionAt, sectionsNear } from './section-scroll';

// Three long sections, two short ones, and the cell at the foot.
const heights = [600, 500, 700, 200, 200, 150];
const viewport = 700;
const maxOffset = maxOffsetOf(heights, viewport);

test.each([
  [0, 0],
  [599, 0],
  [600, 1],
  [1099, 1],
])(
  'the section at the top of the list is the current one: after scrolling by %i pixels, section %i',
  (offset, section) => {
    expect(sectionAt(offset, heights, maxOffset)).toBe(section);
  },
);

test.each([
  [1100, 2],
  [1283, 2],
  [1284, 3],
  [1467, 4],
  [maxOffset, 4],
  [2300, 4],
])(
  'the last three sections become the current one in turn: after scrolling by %i pixels, section %i',
  (offset, section) => {
    expect(sectionAt(offset, heights, maxOffset)).toBe(section);
  },
);

test('a tab leads to the beginning of its section, or as near to it as the list goes', () => {
  expect([0, 1, 2, 4].map((section) => offsetOf(section, heights, maxOffset))).toEqual([0, 600, 1100, maxOffset]);
  expect(offsetOf(1, [100, 100], maxOffsetOf([100, 100], viewport))).toBe(0);
});

test('a section counts as near while less than half a screen lies between it and what can be seen', () => {
  expect(sectionsNear(0, heights, viewport)).toEqual([0, 1]);
  expect(sectionsNear(51, heights, viewport)).toEqual([0, 1, 2]);
  expect(sectionsNear(950, heights, viewport)).toEqual([1, 2, 3]);
});

test('a row of books is higher if one of its titles needs two lines', () => {
  const rowHeight = (82 * 4) / 3 + 18.7 + 16;
  expect(estimateSectionHeight([30, 40, 50, 90], 370)).toBeCloseTo(62 + 2 * rowHeight + 24 + 40);
});
