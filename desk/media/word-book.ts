import { fileURLToPath } from 'node:url';
import times from './clip-times.json' with { type: 'json' };
import entries from './word-book.json' with { type: 'json' };

/** The folder of the clips, pictures and sounds of words. A `Word` has the names of its files in this folder. */
export const mediaFolder = fileURLToPath(new URL('files', import.meta.url));

/** A stretch of a text, in UTF-16 units, the end not included. */
export interface Mark {
  start: number;
  end: number;
}

/** A text in which the studied word, its translation or a root stands out. */
export interface MarkedText {
  text: string;
  marks: Mark[];
}

export interface Sentence {
  english: MarkedText;
  chinese: MarkedText;
}

/** A line of a clip with the time in which it is shown, in milliseconds. */
export interface ClipLine extends Sentence {
  begin: number;
  end: number;
}

export interface Clip {
  title: string;
  /** WebM, 640 × 360. */
  file: string;
  /** In milliseconds. */
  length: number;
  /** In the order of time, with gaps between them. */
  lines: ClipLine[];
  /** The line in which the studied word occurs, one of `lines`. */
  focus: ClipLine;
}

/** Names of the American and the British recording. */
export interface Recordings {
  us: string;
  uk: string;
}

export interface Relative {
  /** A word with the same root, the root marked. */
  word: MarkedText;
  /** Such as "n. 事件". */
  meaning: string;
}

export interface Word {
  text: string;
  /** Without slashes around them. */
  phonetics: { us: string; uk: string };
  /** One entry a part of speech, such as "v. 放弃；抛弃". */
  meanings: string[];
  /** The first sense of each of the first two entries, such as "v. 放弃". */
  mainMeanings: string[];
  /** Such as "ad- 向 + vent 来 -> 将要来到的事 -> 冒险". */
  root?: { explanation: MarkedText; relatives: Relative[] };
  /** One or two. That of the clip comes first. */
  sentences: Sentence[];
  /** The word alone, and the first sentence, read aloud. WebM. */
  sounds: { word: Recordings; sentence: Recordings };
  /** WebP, 640 × 360. */
  picture: string;
  clip?: Clip;
}

/** How a word stands in word-book.json, where square brackets mark what stands out. */
export interface Entry {
  word: string;
  us: string;
  uk: string;
  meanings: string[];
  root?: { explanation: string; relatives?: string[] };
  clip?: { title: string; lines: string[][] };
  sentences: string[][];
}

/** The length of each clip, and when its lines come and go, in milliseconds. `make.ts` writes them. */
export type ClipTimes = Record<string, { length: number; lines: number[][] }>;

export function readMarks(marked: string): MarkedText {
  const marks: Mark[] = [];
  let text = '';
  for (const part of marked.split(/(\[[^\]]*\])/)) {
    if (part.startsWith('[')) marks.push({ start: text.length, end: text.length + part.length - 2 });
    text += part.replace(/[[\]]/g, '');
  }
  return { text, marks };
}

const readSentence = ([english = '', chinese = '']: string[]): Sentence => ({
  english: readMarks(english),
  chinese: readMarks(chinese),
});

function readRelative(relative: string): Relative {
  const space = relative.indexOf(' ');
  return { word: readMarks(relative.slice(0, space)), meaning: relative.slice(space + 1) };
}

function readWord({ word, us, uk, meanings, root, clip, sentences }: Entry): Word {
  const time = (times as ClipTimes)[word];
  const lines = (clip?.lines ?? []).map((line, index) => {
    const [begin = 0, end = 0] = time?.lines[index] ?? [];
    return { ...readSentence(line), begin, end };
  });
  const focus = lines.find(({ english }) => english.marks.length > 0);
  return {
    text: word,
    phonetics: { us, uk },
    meanings,
    mainMeanings: meanings.slice(0, 2).map((meaning) => meaning.split('；')[0] ?? meaning),
    root: root && {
      explanation: readMarks(root.explanation),
      relatives: (root.relatives ?? []).map(readRelative),
    },
    sentences: [...(focus ? [focus] : []), ...sentences.map(readSentence)],
    sounds: {
      word: { us: `${word}.us.webm`, uk: `${word}.uk.webm` },
      sentence: { us: `${word}.sentence.us.webm`, uk: `${word}.sentence.uk.webm` },
    },
    picture: `${word}.webp`,
    clip: clip && time && focus && { title: clip.title, file: `${word}.webm`, length: time.length, lines, focus },
  };
}

export const wordBook: Word[] = (entries as Entry[]).map(readWord);
