import { expect, test } from 'vitest';
import { dashesOf } from './ebbinghaus-memory-line';
import { totalStudyHours } from './study-time-widget';
import { columnOf, placeColumnTip } from './study-words-column-chart';
import { placeTimeTip } from './time-tip';

test.each([
  ['on the busiest day, learned words and reviews share the full height', [3, 1], 4, [39, 125, 193]],
  ['without reviews, learned words fill the column', [5, 0], 5, [0, 164, 193]],
  ['without learned words, reviews fill the column', [0, 5], 5, [164, 0, 193]],
  ['the column of a day with few words is still high enough to be seen', [1, 0], 20, [0, 18.04, 47.04]],
  ['a few reviews among many words still get four pixels', [99, 1], 100, [4, 160, 193]],
  ['the tooltip of a day without words points to a short grey column', [0, 0], 20, [0, 0, 45.4]],
])('%s', (_, [vocCount = 0, reviewCount = 0], most, expected) => {
  const { reviewed, learned, top } = columnOf({ vocCount, reviewCount }, most);
  expect([reviewed, learned, top].map((size) => Number(size.toFixed(2)))).toEqual(expected);
});

test.each([
  ['at the right end', 15.5, { right: 1.5, trianglePointerInsets: { right: 14 } }],
  ['in the middle', 160, { right: 120, trianglePointerInsets: { right: 40 } }],
  ['near the left end', 250, { right: 236, trianglePointerInsets: { right: 14 } }],
  ['at the left end', 306.5, { right: 242, trianglePointerInsets: { right: 64.5 } }],
])('the tooltip of a column %s stays in the card', (_, x, expected) => {
  expect(placeColumnTip(x, 100, 322)).toMatchObject({ ...expected, bottom: 100, axisDirection: 'down' });
  expect(placeColumnTip(x, 190, 322)).toMatchObject({ ...expected, bottom: 100, axisDirection: 'up' });
});

const zeroY = 120;
test.each([
  ['above the point', 100, { left: 100, right: 100 }, 'down', { x: -42, y: 38.5 }, { left: 42 }],
  ['below the point if there is no room above', 50, { left: 100, right: 100 }, 'up', { x: -42, y: 55.5 }, { left: 42 }],
  [
    'above the point, even if it then touches the left edge',
    100,
    { left: 42, right: 200 },
    'down',
    { x: -42, y: 38.5 },
    { left: 42 },
  ],
  [
    'above the point, moved to the left if the right edge is near',
    100,
    { left: 200, right: 15.5 },
    'down',
    { x: -68.5, y: 38.5 },
    { left: 68.5 },
  ],
  [
    'right of the point if the left edge is near',
    100,
    { left: 14, right: 200 },
    'left',
    { x: 5.5, y: 64 },
    { bottom: 14 },
  ],
  [
    'right of the point, but never below the zero line',
    110,
    { left: 0, right: 200 },
    'left',
    { x: 5.5, y: 70 },
    { bottom: 14 },
  ],
  [
    'left of the point, but never above the chart',
    10,
    { left: 200, right: 14 },
    'right',
    { x: -95.5, y: 0 },
    { top: 14 },
  ],
])('a point’s tooltip lies %s', (_, y, room, axisDirection, canvasOffset, trianglePointerInsets) => {
  expect(placeTimeTip({ x: 0, y }, { ...room, zeroY })).toEqual({ axisDirection, canvasOffset, trianglePointerInsets });
});

test('a dashed line ends with a dash', () => {
  const [dash, gap] = dashesOf(65.041);
  expect(16 * dash + 15 * gap).toBeCloseTo(65.041);
  expect(dashesOf(5)).toEqual([2, 5]);
});

test.each([
  [540, '0.1'],
  [3600, '1'],
  [5400, '1.5'],
  [0, '0'],
  [35999, '10'],
])('%i seconds of study are shown as %s hours', (seconds, hours) => {
  expect(totalStudyHours(seconds)).toBe(hours);
});
