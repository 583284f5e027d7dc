/** Records the words of the testers' sample sessions, `npx tsx desk/media/make-test-words.ts`. It needs ffmpeg and flite. */
import { sampleWords } from '~/features/debug/sample-units';
import { recordWord } from './speech/record';
import { wordBook } from './word-book';

for (const { vocabulary } of sampleWords) {
  if (!wordBook.some(({ text }) => text === vocabulary)) await recordWord(vocabulary);
}
