import { expect, test } from 'vitest';
import { Position } from '~/data/messages';
import type { ArcConfig } from './arc-config';
import { angleOf, labelDy, tryMergeCollisionItem } from './ring-labels';

const arc = (fromAngle: number, endAngle: number): ArcConfig => ({
  fromAngle,
  endAngle,
  arcColors: ['#fff'],
  label: `${fromAngle}`,
  count: 1,
  position: Position.Know,
});

/** Arcs right of the ring's middle. Their labels, 100 pixels from the middle, stand at the given heights above it. */
const atHeights = (...heights: number[]) =>
  heights.map((height) => arc(Math.acos(height / 100), Math.acos(height / 100)));

test.each([
  ['40 apart', atHeights(90, 50), [1, 1]],
  ['30 apart', atHeights(90, 60), [2]],
  ['far from the last label, but not from the whole stack', atHeights(100, 95, 90, 40), [4]],
  ['far from the whole stack', atHeights(100, 95, 90, 20), [3, 1]],
  ['one arc all round', [arc(0, 2 * Math.PI)], [1]],
  ['no arcs', [], []],
])('labels share a line when they would collide: %s', (_, arcs, sizes) => {
  expect(tryMergeCollisionItem(arcs, 100).map((group) => group.length)).toEqual(sizes);
});

test('labels left of the ring are gathered from the top down, after those right of it', () => {
  const [right, left] = tryMergeCollisionItem([arc(1, 2), arc(3.5, 4), arc(4, 5)], 65);
  expect(right?.map(({ label }) => label)).toEqual(['1']);
  expect(left?.map(({ label }) => label)).toEqual(['4', '3.5']);
  expect(left && angleOf(left)).toBe(4);
});

test.each([
  ['top', 0.5, 3, [0, 28, 56]],
  ['top on the left', 6, 2, [0, 28]],
  ['bottom', 3, 3, [0, -28, -56]],
  ['bottom on the left', 3.5, 2, [0, -28]],
  ['side with two', 1.5, 2, [0, 28]],
  ['side with three', 4.5, 3, [-28, 0, 28]],
])('the labels of a group stack away from the top and bottom of the ring: %s', (_, angle, size, expected) => {
  expect(Array.from({ length: size }, (_, index) => labelDy(index, angle, size) + 0)).toEqual(expected);
});
