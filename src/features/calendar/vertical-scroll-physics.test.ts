import { expect, test } from 'vitest';
import type { ScrollMetrics } from '~/toolkit/scrolling/physics';
import { VerticalScrollPhysics } from './vertical-scroll-physics';

const boundary = 300;
const physics = new VerticalScrollPhysics(() => boundary);
const metrics: ScrollMetrics = {
  axis: 'vertical',
  pixels: 0,
  minScrollExtent: 0,
  maxScrollExtent: 2000,
  viewportDimension: 700,
  activity: 'drag',
};

/** The offset at which the page comes to rest if it has the offset `pixels` and moves at `velocity`. */
function restingOffset(pixels: number, velocity: number, change: Partial<ScrollMetrics> = {}): number {
  const movement = physics.createBallisticSimulation({ ...metrics, pixels, ...change }, velocity);
  return movement ? Math.round(movement.end ?? movement.x(20)) : pixels;
}

test.each([
  ['a calendar that is less than half folded unfolds after a slow release', 120, 50, 0],
  ['a calendar that is more than half folded folds completely after a slow release', 180, 50, boundary],
  ['a calendar that is exactly half folded unfolds when it is let go', 150, 0, 0],
  ['a flick up folds the calendar', 90, 150, boundary],
  ['a flick down unfolds the calendar', 270, -150, 0],
  ['a movement too slow for a flick doesn’t fold a calendar that is less than half folded', 90, 100, 0],
  ['a page pulled down past its top comes back', -80, 0, 0],
  ['if the page is let go slowly at the words below the calendar, it stays there', 700, 10, 700],
  ['a fling through the words below the calendar glides on', 700, 1000, 1199],
  ['a fling through the words ends at the last one', 1900, 3000, 2000],
  ['a fling back up to the calendar leaves it folded', 700, -5000, boundary],
  ['a page pulled up past its end comes back', 2100, 0, 2000],
  ['a fling at the end of the page doesn’t move it', 2000, 500, 2000],
])('%s', (_, pixels, velocity, expected) => {
  expect(restingOffset(pixels, velocity)).toBe(expected);
});

test('the calendar stays folded above words that don’t fill the screen', () => {
  expect(restingOffset(320, 0, { maxScrollExtent: 100 })).toBe(boundary);
});

test('while the page springs back from beyond its top, resizing it doesn’t fold the calendar', () => {
  expect(restingOffset(-20, 300)).toBe(boundary);
  expect(restingOffset(-20, 300, { activity: 'ballistic' })).toBe(0);
});

test('resizing the page leaves a partly folded calendar as it is', () => {
  expect(restingOffset(100, 0, { activity: 'idle' })).toBe(100);
});
