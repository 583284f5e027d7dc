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
  ['US', ['UK1', 'US2'], 'a2', '/p2/'],
  ['US', ['UK1'], 'a1', '/p1/'],
  ['US', ['US1', 'US2'], 'a2', '/p1/'],
  ['UK', [], '', ''],
  ['UK', undefined, '', ''],
])('accent %s: a word with %j has the sound "%s" and the phonetics "%s"', (type, recordings, audioId, phonetic) => {
  const word = recordings && wordWith(...recordings);
  expect(WordPronounceUtils.getAudioId(type, word)).toBe(audioId);
  expect(WordPronounceUtils.getPhonetic(type, word)).toBe(phonetic);
});
