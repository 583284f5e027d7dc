import { expect, test } from 'vitest';
import { placeChips } from './chip-places';

test.each([
  ['without chips, the rows take no room', 0, [], 0, 0],
  ['a single chip lies in the first row', 1, [[16]], 136, 44],
  [
    'with 7 chips, the first row has one more than the others, and the last row is shifted to the right',
    7,
    [
      [16, 136, 256],
      [16, 136],
      [76, 196],
    ],
    376,
    164,
  ],
  [
    'with 8 chips, the last row has one less than the others, and is shifted to the right',
    8,
    [
      [16, 136, 256],
      [16, 136, 256],
      [76, 196],
    ],
    376,
    164,
  ],
  [
    'with 9 chips, the three rows are the same, and none is shifted',
    9,
    [
      [16, 136, 256],
      [16, 136, 256],
      [16, 136, 256],
    ],
    376,
    164,
  ],
  [
    'with 10 chips, the first row has one more than the others, and none is shifted',
    10,
    [
      [16, 136, 256, 376],
      [16, 136, 256],
      [16, 136, 256],
    ],
    496,
    164,
  ],
])('%s', (_, count, rows, width, height) => {
  const places = rows.flatMap((row, index) => row.map((x) => ({ x, y: index * 60 })));
  expect(placeChips(count)).toEqual({ places, width, height });
});
