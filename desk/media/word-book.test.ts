import { readdirSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import { sampleWords } from '~/features/debug/sample-units';
import { plainWords } from '../service/sample/plain-words';
import { type MarkedText, mediaFolder, readMarks, type Word, wordBook } from './word-book';

const clips = wordBook.flatMap(({ text, clip }) => (clip ? [{ text, clip }] : []));
const marked = ({ text, marks }: MarkedText) => marks.map(({ start, end }) => text.slice(start, end));

const filesOf = ({ sounds, picture, clip }: Word) => [
  picture,
  ...Object.values(sounds.word),
  ...Object.values(sounds.sentence),
  ...(clip ? [clip.file] : []),
];

describe('marks', () => {
  test.each([
    ['The lake is [calm] today.', 'The lake is calm today.', ['calm']],
    ['[art] 技艺 + [fic] 做', 'art 技艺 + fic 做', ['art', 'fic']],
    ['雪人[融化]了。', '雪人融化了。', ['融化']],
    ['No mark.', 'No mark.', []],
  ])('readMarks() finds what is marked in “%s”', (source, text, stretches) => {
    const read = readMarks(source);
    expect(read.text).toBe(text);
    expect(marked(read)).toEqual(stretches);
  });
});

test('the media folder holds exactly the files that the words and the testers’ sample sessions name', () => {
  const plain = plainWords.flatMap((line) => {
    const [word] = line.split(' ');
    return ['us', 'uk', 'sentence'].map((sound) => `${word}.${sound}.webm`);
  });
  const sounds = sampleWords.flatMap(({ pronounces }) => pronounces.flatMap(({ audioId }) => audioId ?? []));
  expect(readdirSync(mediaFolder).sort()).toEqual(
    [...new Set([...wordBook.flatMap(filesOf), ...plain, ...sounds])].sort(),
  );
});

test('each example sentence marks its word exactly once, and so does its translation', () => {
  const ofPlainWords = plainWords.map((line) => {
    const [, english = '', chinese = ''] = line.split(' | ');
    return { english: readMarks(english), chinese: readMarks(chinese) };
  });
  const wrong = [...ofPlainWords, ...wordBook.flatMap(({ sentences }) => sentences)].filter(
    ({ english, chinese }) => english.marks.length !== 1 || chinese.marks.length !== 1,
  );
  expect(wrong).toEqual([]);
});

test.each(clips)('the subtitles of the clip for $text don’t overlap, and exactly one marks the word', ({ clip }) => {
  const moments = clip.lines.flatMap(({ begin, end }) => [begin, end]);
  expect(moments).toEqual([...new Set(moments)].sort((a, b) => a - b));
  expect(moments.at(-1)).toBeLessThanOrEqual(clip.length);
  expect(clip.lines.filter(({ english }) => english.marks.length > 0)).toEqual([clip.focus]);
});
