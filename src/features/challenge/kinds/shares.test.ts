import { expect, test } from 'vitest';
import { sharesOf } from './shares';

test.each([
  [[3, 5, 1], 2, [30, 50, 20]],
  [[0, 0, 0], 0, [100, 0, 0]],
  [[1, 1, 0], 2, [33, 33, 34]],
  // The first two shares are both rounded up, to 101 together.
  [[1, 6, 0], 1, [13, 87, 0]],
  [[3, 4, 0], 1, [38, 62, 0]],
])('counts of %j, with one more for option %i, give the shares %j', (counts, chosen, shares) => {
  expect(sharesOf(counts, chosen)).toEqual(shares);
});
