/**
 * Records the words of the testers' sample sessions that the word book doesn't have, with ffmpeg and flite:
 * `npx tsx desk/media/make-test-words.ts`.
 */
import { sampleWords } from '~/features/debug/sample-units';
import { recordWord } from './speech/record';
import { wordBook } from './word-book';

for (const { vocabulary } of sampleWords) {
  if (!wordBook.some(({ text }) => text === vocabulary)) await recordWord(vocabulary);
}
