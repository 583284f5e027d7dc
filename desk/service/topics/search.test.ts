import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

test.each([
  ['explore', ['We are here to explore the deep sea.']],
  ['explored', ['We are here to explore the deep sea.']],
  ['freeze', ['The whole pond has frozen.']],
  ['apple', ['Gravity pulls the apple down.', 'Would you like an apple?']],
  ['leave the boat', []],
  ['Abandon the boat', ['We have to abandon the boat.']],
  ['放弃', ['We have to abandon the boat.']],
  ['secure', []],
  ['art', []],
])('"%s" brings the clips that say it, and no others', async (keyword, lines) => {
  const { cells } = await new TestPhone().ask('search', { keyword, count: 20 });
  const spoken = cells.map(({ itemCell }) => itemCell?.itemDetail?.subtitles.map(({ source }) => source));
  expect(spoken).toEqual(lines.map((line) => expect.arrayContaining([line])));
});

test('a Chinese text brings the senses it is part of, without remarks such as "（be 的过去式）"', async () => {
  const { explainVocs } = await new TestPhone().ask('SugVoc', { text: '是' });
  expect(explainVocs.slice(0, 3).map(({ explain }) => explain)).toEqual(['是', '但是', '总是']);
  expect(explainVocs[0]?.voc).toEqual(['be', 'yes']);
});

test.each([
  ['开心', ['happy']],
  ['加油', ['Come on']],
  ['犀牛', ['rhino']],
  ['红绿灯', ['traffic light', 'traffic lights', 'traffic signal']],
  ['没有这句话', ['']],
])(
  '%s is translated by what means just that: a word, a sentence, a rarer word or phrases',
  async (keyword, english) => {
    const { explainVocs, transalteResult } = await new TestPhone().ask('search', { keyword, count: 20 });
    expect(explainVocs?.vocMetas.map(({ vocabulary }) => vocabulary) ?? [transalteResult]).toEqual(english);
  },
);
