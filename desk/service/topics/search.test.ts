import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

test.each([
  ['explore', ['We are here to explore the deep sea.']],
  ['explored', ['We are here to explore the deep sea.']],
  ['freeze', ['The whole pond has frozen.']],
  ['apple', ['Gravity pulls the apple down.', 'Would you like an apple?']],
  ['Abandon the boat', ['We have to abandon the boat.']],
  ['放弃', ['We have to abandon the boat.']],
])('a search for "%s" finds only the clips with it, in any form, in their subtitles', async (keyword, lines) => {
  const { cells } = await new TestPhone().ask('search', { keyword, count: 20 });
  const spoken = cells.map(({ itemCell }) => itemCell?.itemDetail?.subtitles.map(({ source }) => source));
  expect(spoken).toEqual(lines.map((line) => expect.arrayContaining([line])));
});

test.each(['leave the boat', 'secure', 'art'])('a search for "%s" finds no clip, as none says it', async (keyword) => {
  expect((await new TestPhone().ask('search', { keyword, count: 20 })).cells).toEqual([]);
});

test('suggestions for a Chinese text show senses that contain it, without remarks such as "（be 的过去式）"', async () => {
  const { explainVocs } = await new TestPhone().ask('SugVoc', { text: '是' });
  expect(explainVocs.slice(0, 3).map(({ explain }) => explain)).toEqual(['是', '但是', '总是']);
  expect(explainVocs[0]?.voc).toEqual(['be', 'yes']);
});

/** The words that a search finds for a Chinese text, or else its translation. */
async function englishFor(keyword: string): Promise<(string | undefined)[]> {
  const { explainVocs, transalteResult } = await new TestPhone().ask('search', { keyword, count: 20 });
  return explainVocs?.vocMetas.map(({ vocabulary }) => vocabulary) ?? [transalteResult];
}

test.each([
  ['鱼', 'fish'],
  ['懂', 'understand, comprehend'],
  ['生气', 'angry'],
  ['行李箱', 'suitcase'],
  ['睡', 'sleep'],
  ['没', 'not, no'],
  ['黑人', 'Black person'],
  ['拖鞋', 'slippers'],
])('a search for %s finds "%s" first', async (keyword, english) => {
  const words = english.split(', ');
  expect((await englishFor(keyword)).slice(0, words.length)).toEqual(words);
});

test.each([
  ['吗', 'a word that turns a sentence into a question'],
  ['我爱你', 'I love you'],
  ['手机壳', 'cell phone case'],
  ['寺', 'Buddhist temple; mosque'],
  ['一丝一毫', 'one thread, one hair; a tiny bit; iota'],
])('a search for %s finds the translation "%s"', async (keyword, translation) => {
  expect((await englishFor(keyword))[0]).toBe(translation);
});

test('a search for a Chinese sentence that has no translation finds nothing', async () => {
  expect((await englishFor('没有这句话'))[0]).toBe('');
});

test.each([
  ['烟花', 'fireworks'],
  ['乌龟', 'tortoise'],
  ['缝隙', 'small crack'],
])('%s is translated only as "%s", without rare or rude words', async (keyword, english) => {
  expect(await englishFor(keyword)).toEqual([english]);
});

test.each([
  ['明星', 'star', 'n. 明星；星星'],
  ['解雇', 'fire', 'v. 解雇；开火'],
  ['发达', 'advanced', 'adj. 先进的；高级的'],
  ['微小', 'minute', 'adj. 微小的（重音在后）'],
  // Written with a small letter in the lexicon.
  ['悉尼', 'Sydney', 'n. 悉尼'],
])('a search for %s finds "%s" and shows "%s" as its first meaning', async (keyword, word, sense) => {
  const phone = new TestPhone();
  const { explainVocs } = await phone.ask('search', { keyword, count: 20 });
  const found = explainVocs?.vocMetas.find(({ vocabulary }) => vocabulary === word);
  expect(found?.explains[0]).toBe(sense);
  const { hit } = await phone.ask('search', { keyword: word, count: 20 });
  expect(hit?.vocMeta?.vocabulary).toBe(word);
  const sensesOf = (explains: string[] = []) => explains.map((line) => line.split(/[ ；]/).sort()).sort();
  expect(sensesOf(hit?.vocMeta?.explains)).toEqual(sensesOf(found?.explains));
});
