import { expect, test } from 'vitest';
import { placeChips } from './chip-places';

test.each([
  [0, [], 0, 0],
  [1, [[16]], 136, 44],
  [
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
    10,
    [
      [16, 136, 256, 376],
      [16, 136, 256],
      [16, 136, 256],
    ],
    496,
    164,
  ],
])('placeChips(%d) spreads the chips over three rows', (count, rows, width, height) => {
  const places = rows.flatMap((row, index) => row.map((x) => ({ x, y: index * 60 })));
  expect(placeChips(count)).toEqual({ places, width, height });
});
