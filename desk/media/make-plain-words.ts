/**
 * Records the words of `service/sample/plain-words.ts` and their sentences: `npx tsx desk/media/make-plain-words.ts`
 * for all of them, or with some of the words after it for these alone. It needs ffmpeg and flite. Since the words are
 * many, their files are smaller than those of the word book.
 */
import { join } from 'node:path';
import { plainWords } from '../service/sample/plain-words';
import { recordWord, writeSound } from './speech/record';
import { speak } from './speech/speech';
import { mediaFolder, readMarks } from './word-book';

const quality = ['-application', 'voip', '-b:a', '10k'];
const wanted = process.argv.slice(2);
const queue = plainWords.filter((line) => wanted.length === 0 || wanted.includes(line.split(' ')[0] ?? ''));

async function work() {
  for (let line = queue.shift(); line; line = queue.shift()) {
    const [word = ''] = line.split(' ');
    const [, sentence = ''] = line.split(' | ');
    await recordWord(word, quality);
    const spoken = await speak(readMarks(sentence).text, 'man', 1.05);
    await writeSound(join(mediaFolder, `${word}.sentence.webm`), spoken, quality);
  }
}

await Promise.all(Array.from({ length: 6 }, work));
