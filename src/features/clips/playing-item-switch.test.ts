import { expect, test } from 'vitest';
import { PlayingItemSwitch } from './playing-item-switch';

const [listHeight, videoHeight, height] = [600, 200, 264];

/** What a list is told while its playing clip moves from place to place. */
test.each<[string, number[], (string | null)[]]>([
  ['half of it has left', [0, -60, -99, -131], [null, null, null, 'next']],
  ['the learner has come back to what lies above', [0, 100, 250, 290], [null, null, null, 'atTop']],
  ['it is almost gone below', [0, 300, 470], [null, 'atTop', 'previous']],
  ['the learner turns round in time', [0, 290, 240], [null, 'atTop', null]],
  ['the list only trembles', [-90, -115, -95], [null, null, null]],
])('the next clip plays when %s', (_, places, answers) => {
  const playing = new PlayingItemSwitch();
  expect(places.map((top) => playing.follow({ top, height }, listHeight, videoHeight))).toEqual(answers);
});
