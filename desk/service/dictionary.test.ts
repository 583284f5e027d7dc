import { expect, test } from 'vitest';
import { sampleWords } from '~/features/debug/sample-units';
import { dictionary } from './dictionary';

test('every word that is spoken in a clip can be looked up, with its phonetics', () => {
  const lines = dictionary.withClip.flatMap(({ clip }) => clip?.subtitles ?? []);
  const words = new Set(lines.flatMap(({ source = '' }) => source.split(' ')));
  expect(words.size).toBeGreaterThan(300);
  expect([...words].filter((word) => !dictionary.lookUp(word)?.meta.pronounces?.length)).toEqual([]);
});

test('the words of the sample sessions of the testers can be looked up by their ids', () => {
  const found = sampleWords.map(({ vocId }) => dictionary.find(vocId)?.meta.vocabulary);
  expect(found).toEqual(sampleWords.map(({ vocabulary }) => vocabulary));
});

test.each([
  ['Saturn,', 'Saturn'],
  ['café.', 'café'],
  ['running', 'run'],
  ['stories', 'story'],
  ['letter', 'letter'],
  ['gave', 'give'],
  ['went', 'went'],
  ['leaves', 'leaf'],
  ['better', 'good'],
  ['easily', 'easy'],
  ['visitors', 'visitor'],
  ['travelled', 'travel'],
  ['it’s', 'it'],
  ['offer', undefined],
  ['evening', undefined],
  ['bed', undefined],
  ['thing', undefined],
  ['planes', undefined],
  ['founded', undefined],
])('%s is found as %s', (text, word) => {
  expect(dictionary.lookUp(text)?.meta.vocabulary).toBe(word);
});

test('each part of speech has its own meaning', () => {
  expect(dictionary.lookUp('advance')?.meta).toMatchObject({ explains: ['v. 前进', 'n. 进步'] });
});

test.each([
  ['the storm is getting stronger', '暴风雨越来越猛。'],
  ['暴风雨越来越猛', 'The storm is getting stronger.'],
  ['The film was adapted from a novel.', '这部电影改编自一部小说。'],
  ['The sea and a dog', '海 和 狗'],
  ['xyzzy plugh', ''],
  ['没有这句话', ''],
])('%s is translated as "%s"', (text, translation) => {
  expect(dictionary.translate(text)).toBe(translation);
});
