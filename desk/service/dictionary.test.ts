import { expect, test } from 'vitest';
import { sampleWords } from '~/features/debug/sample-units';
import { dictionary } from './dictionary';

test('every word of the clips and sentences can be looked up, with its phonetics', () => {
  const lines = dictionary.all.flatMap(({ clip, examples }) => [...(clip?.subtitles ?? []), ...examples]);
  const words = new Set(lines.flatMap(({ source = '' }) => source.split(' ')));
  expect(words.size).toBeGreaterThan(1500);
  // "fragrant" is the sample of a word without phonetics.
  words.delete('fragrant');
  expect([...words].filter((word) => !dictionary.lookUp(word)?.meta.pronounces?.length)).toEqual([]);
});

test("the words of the testers' sample sessions can be looked up by their ids", () => {
  const found = sampleWords.map(({ vocId }) => dictionary.find(vocId)?.meta.vocabulary);
  expect(found).toEqual(sampleWords.map(({ vocabulary }) => vocabulary));
});

test.each([
  ['Saturn,', 'Saturn'],
  ['café.', 'café'],
  ['didn’t', "didn't"],
  ['children’s', 'children'],
  ['I’m', 'I'],
  ['it’s', 'it'],
])('in a text, "%s" is found as the word "%s"', (text, word) => {
  expect(dictionary.lookUp(text)?.meta.vocabulary).toBe(word);
});

test.each([
  ['women', 'woman'],
  ['drank', 'drink'],
  ['stories', 'story'],
  ['gave', 'give'],
  ['thieves', 'thief'],
  ['lying', 'lie'],
  ['fastest', 'fast'],
  ['visitors', 'visitor'],
  ['travelled', 'travel'],
  ['planes', 'plane'],
  ['founded', 'found'],
])('the form "%s" is found as its base word "%s"', (form, word) => {
  expect(dictionary.lookUp(form)?.meta.vocabulary).toBe(word);
});

test.each([
  'running',
  'homework',
  'letter',
  'went',
  'leaves',
  'left',
  'thought',
  'experienced',
  'mining',
  'sled',
  'better',
  'easily',
  'offer',
  'evening',
  'bed',
  'thing',
])('"%s" is found as a word of its own, not as a form of another', (word) => {
  expect(dictionary.lookUp(word)?.meta.vocabulary).toBe(word);
});

test('nothing is found for a text that is no word', () => {
  expect(dictionary.lookUp('xyzzy')?.meta.vocabulary).toBe(undefined);
});

test.each([
  ['recieve', 'receive'],
  ['freind', 'friend'],
  ['thier', 'their'],
  ['begining', 'beginning'],
  ['maintainance', 'maintenance'],
  ['reservior', 'reservoir'],
])('the first suggestion for the misspelt "%s" is "%s"', (text, word) => {
  expect(dictionary.wordsLike(text)[0]?.vocabulary).toBe(word);
});

test('for a word that is spelled right, the first suggestion is another word that begins like it', () => {
  expect(dictionary.wordsLike('apple')[0]?.vocabulary).toBe('apply');
});

test.each(['width', 'ukuleles'])('for "%s", no other word is suggested, as none begins like it', (text) => {
  expect(dictionary.wordsLike(text)[0]?.vocabulary).toBe(undefined);
});

test('every word has an id of its own, which fits into 64 bits', () => {
  const ids = dictionary.wordsBeginningWith('').map(({ vocId = 0n }) => BigInt(vocId));
  expect(ids.length).toBeGreaterThan(5000);
  expect(ids.filter((id) => id !== BigInt.asIntN(64, id))).toEqual([]);
  expect(new Set(ids).size).toBe(ids.length);
});

test('names of people can be looked up, but are never suggested', () => {
  expect(dictionary.lookUp('Tom')?.meta).toMatchObject({ vocabulary: 'Tom', explains: ['n. 汤姆（人名）'] });
  expect(dictionary.wordsBeginningWith('tom').map(({ vocabulary }) => vocabulary)).toEqual([
    'tomorrow',
    'tomato',
    'tomb',
  ]);
  // The lexicon marks the name "cance" as a word for exams, but it isn't suggested, either.
  expect(dictionary.lookUp('cance')?.meta).toMatchObject({ explains: ['坎斯（人名）'] });
  expect(dictionary.wordsBeginningWith('canc').map(({ vocabulary }) => vocabulary)).toEqual(['cancer', 'cancel']);
  expect(dictionary.wordsMeaning('汤姆')).toEqual([]);
});

test('a word that is both a verb and a noun has a meaning for each', () => {
  expect(dictionary.lookUp('advance')?.meta).toMatchObject({ explains: ['v. 前进', 'n. 进步'] });
});

test.each([
  ['好', ['good', 'well']],
  ['小', ['small', 'little']],
  ['渴', ['thirsty']],
  ['怎么', ['how']],
  ['牛', ['cow']],
])('a search for %s finds the words with just this meaning first', (text, words) => {
  const found = dictionary.wordsMeaning(text).map(({ meta }) => meta.vocabulary);
  expect(found.slice(0, words.length)).toEqual(words);
});

test.each([
  ['the storm is getting stronger', '暴风雨越来越猛。'],
  ['暴风雨越来越猛', 'The storm is getting stronger.'],
  ['The film was adapted from a novel.', '这部电影改编自一部小说。'],
  ['gave up', '放弃'],
  ['How much?', '多少钱？'],
  ['thank you', '谢谢'],
  ['你好吗', 'How are you?'],
  ['New York', '纽约'],
])('"%s" is translated as "%s"', (text, translation) => {
  expect(dictionary.translate(text)).toBe(translation);
});

test.each(['The sea and a dog', 'xyzzy plugh', '没有这句话'])('the unknown phrase "%s" gets no translation', (text) => {
  expect(dictionary.translate(text)).toBe('');
});
