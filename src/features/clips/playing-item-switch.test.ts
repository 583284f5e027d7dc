import { expect, test } from 'vitest';
import { PlayingItemSwitch } from './playing-item-switch';

const [listHeight, videoHeight, height] = [600, 200, 264];

/** Where the playing clip's upper edge lies, step by step, and which clip is to take over at each step. */
test.each<[string, number[], (string | null)[]]>([
  [
    'the next clip takes over once half of the playing one has left at the top',
    [0, -60, -99, -131],
    [null, null, null, 'next'],
  ],
  [
    'the clip at the top of the list takes over once the learner has scrolled back to it',
    [0, 100, 250, 290],
    [null, null, null, 'atTop'],
  ],
  [
    'the previous clip takes over once half of the playing one has left at the bottom',
    [0, 300, 470],
    [null, 'atTop', 'previous'],
  ],
  ['a clip plays on if the learner scrolls back before another one takes over', [0, 290, 240], [null, 'atTop', null]],
  ['a clip plays on while the list hardly moves', [-90, -115, -95], [null, null, null]],
])('%s', (_, places, answers) => {
  const itemSwitch = new PlayingItemSwitch();
  expect(places.map((top) => itemSwitch.cellToPlay({ top, height }, listHeight, videoHeight))).toEqual(answers);
});
