import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { VocMetaSchema } from '~/data/messages';
import { WordPronounceUtils } from './word-pronounce-utils';

/** "UK1" is a British recording with the phonetics p1 and the sound a1. */
const wordWith = (...recordings: string[]) =>
  create(VocMetaSchema, {
    pronounces: recordings.map((recording) => {
      const [type, number] = [recording.slice(0, 2), recording.slice(2)];
      return { type, phonetic: `p${number}`, audioId: `a${number}` };
    }),
  });

test.each([
  ['the recording in the accent asked for is taken', 'US', ['UK1', 'US2'], 'a2', '/p2/'],
  ['another accent is taken if the one asked for is missing', 'US', ['UK1'], 'a1', '/p1/'],
  [
    'of two recordings in one accent, the last gives the sound, the first the phonetics',
    'US',
    ['US1', 'US2'],
    'a2',
    '/p1/',
  ],
  ['a word without recordings has neither sound nor phonetics', 'UK', [], '', ''],
  ['a missing word has neither sound nor phonetics', 'UK', undefined, '', ''],
])('%s', (_, type, recordings, audioId, phonetic) => {
  const word = recordings && wordWith(...recordings);
  expect(WordPronounceUtils.getAudioId(type, word)).toBe(audioId);
  expect(WordPronounceUtils.getPhonetic(type, word)).toBe(phonetic);
});
