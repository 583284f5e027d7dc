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
])('%s is found as %s', (text, word) => {
  expect(dictionary.lookUp(text)?.meta.vocabulary).toBe(word);
});

test('each part of speech has its own meaning', () => {
  expect(dictionary.lookUp('advance')?.meta).toMatchObject({ explains: ['v. 前进', 'n. 进步'] });
});
