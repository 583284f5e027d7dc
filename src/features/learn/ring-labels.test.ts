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
  ['labels 40 pixels apart in height each have a line to the ring', atHeights(90, 50), [1, 1]],
  ['labels 30 pixels apart in height share a line to the ring', atHeights(90, 60), [2]],
  ['a label close below a stack of labels shares their line to the ring', atHeights(100, 95, 90, 40), [4]],
  ['a label far below a stack of labels has its own line to the ring', atHeights(100, 95, 90, 20), [3, 1]],
  ['an arc all round the ring has one line to its label', [arc(0, 2 * Math.PI)], [1]],
  ['a ring without arcs has no lines to labels', [], []],
])('%s', (_, arcs, sizes) => {
  expect(tryMergeCollisionItem(arcs, 100).map((group) => group.length)).toEqual(sizes);
});

test('labels right of the ring come first, then those left of it, each side from the top down', () => {
  const [right, left] = tryMergeCollisionItem([arc(1, 2), arc(3.5, 4), arc(4, 5)], 65);
  expect(right?.map(({ label }) => label)).toEqual(['1']);
  expect(left?.map(({ label }) => label)).toEqual(['4', '3.5']);
  expect(left && angleOf(left)).toBe(4);
});

test.each([
  [
    'if three labels share a line to the ring’s top right, the first is level with the line and the others below it',
    0.5,
    3,
    [0, 28, 56],
  ],
  [
    'if two labels share a line to the ring’s top left, the first is level with the line and the second below it',
    6,
    2,
    [0, 28],
  ],
  [
    'if three labels share a line to the ring’s bottom right, the first is level with the line and the others above it',
    3,
    3,
    [0, -28, -56],
  ],
  [
    'if two labels share a line to the ring’s bottom left, the first is level with the line and the second above it',
    3.5,
    2,
    [0, -28],
  ],
  [
    'if two labels beside the ring share a line to it, the first is level with the line and the second below it',
    1.5,
    2,
    [0, 28],
  ],
  ['if three labels beside the ring share a line to it, the middle one is level with the line', 4.5, 3, [-28, 0, 28]],
])('%s', (_, angle, size, expected) => {
  expect(Array.from({ length: size }, (_, index) => labelDy(index, angle, size) + 0)).toEqual(expected);
});
