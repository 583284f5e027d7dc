import { expect, test } from 'vitest';
import { percentagesOf } from './shares';

test.each([
  ['the percentages of learners who chose each option include this learner’s own choice', [3, 5, 1], 2, [30, 50, 20]],
  ['if nobody has chosen before, the option that this learner chooses gets 100 %', [0, 0, 0], 0, [100, 0, 0]],
  ['three equal shares are rounded to 33 %, 33 % and 34 %', [1, 1, 0], 2, [33, 33, 34]],
  ['12.5 % and 87.5 % are rounded to 13 % and 87 %, which make 100 %', [1, 6, 0], 1, [13, 87, 0]],
  ['37.5 % and 62.5 % are rounded to 38 % and 62 %, which make 100 %', [3, 4, 0], 1, [38, 62, 0]],
])('%s', (_, counts, chosen, shares) => {
  expect(percentagesOf(counts, chosen)).toEqual(shares);
});
