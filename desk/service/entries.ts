import type { ItemDetailSchema, SubtitleSchema, VocMetaSchema } from '~/data/messages';
import { type MarkedText, readMarks, type Sentence, type Word } from '../media/word-book';
import { pictureUrl } from './addresses';
import type { MessageInit } from './answers';
import { readPhonetics, type Sounds } from './phonetics';

type Meta = MessageInit<typeof VocMetaSchema>;

export interface Entry {
  id: bigint;
  meta: Meta & { vocabulary: string; explains: string[]; primaryExplains: string[] };
  examples: Example[];
  clip: MessageInit<typeof ItemDetailSchema> | null;
}

/** A sentence in which a word occurs. */
export interface Example {
  source: string;
  target: string;
  /** The word in the form that it has in this sentence. */
  word: string;
  /** The sentence in pieces, with "#" in place of the word. */
  pieces: string[];
  sourceHighlight: { start: number; end: number };
  targetHighlight: { start: number; end: number };
  /** The names of the American and the British recording. Many sentences have only one, which stands for both. */
  usVid?: string;
  ukVid?: string;
}

/** A word's id: its letters, read as digits, so that a word always has the same one. Cut to 62 bits for long words. */
export function idOf(word: string): bigint {
  const digits = [...word].reduce((id, letter) => id * 27n + BigInt(letter.charCodeAt(0) % 32), 0n);
  return BigInt.asUintN(62, digits);
}

/** Reads a line such as "advance ədˈvaːns v. 前进；n. 进步", in which the phonetics may be missing. */
export function readEntry(line: string, ownId?: bigint): Entry {
  const [, vocabulary = '', phonetics, meaning = ''] = /^(\S+) (?:(\S+) )?([a-z]+\. .+)$/.exec(line) ?? [];
  const id = ownId ?? idOf(vocabulary);
  return bareEntry(id, vocabulary, phonetics ? readPhonetics(phonetics) : undefined, meaning.split(/；(?=[a-z]+\. )/));
}

/** A word that has neither a sentence nor a clip. */
export function bareEntry(id: bigint, vocabulary: string, sounds: Sounds | undefined, explains: string[]): Entry {
  const pronounces = sounds
    ? [
        { type: 'UK', phonetic: sounds.uk },
        { type: 'US', phonetic: sounds.us },
      ]
    : [];
  const primaryExplains = explains.map((text) => text.split('；')[0] ?? text);
  return { id, meta: { vocId: id, vocabulary, pronounces, explains, primaryExplains }, examples: [], clip: null };
}

/** Reads a line with a sentence, such as "advance ədˈvaːns v. 前进 | The soldiers [advance]. | 士兵们[前进]。" */
export function readEntryWithSentence(line: string): Entry {
  const [word = '', english = '', chinese = ''] = line.split(' | ');
  const { id, meta } = readEntry(word);
  const sound = `${meta.vocabulary}.sentence.webm`;
  const pronounces = meta.pronounces?.map((pronounce) => ({
    ...pronounce,
    audioId: `${meta.vocabulary}.${pronounce.type?.toLowerCase()}.webm`,
  }));
  const example = exampleOf({ english: readMarks(english), chinese: readMarks(chinese) });
  return { id, meta: { ...meta, pronounces }, examples: [{ ...example, usVid: sound, ukVid: sound }], clip: null };
}

export function entryOf(word: Word, index: number): Entry {
  const id = idOf(word.text);
  const { phonetics, sounds } = word;
  const pronounces = (['uk', 'us'] as const)
    .map((type) => ({ type: type.toUpperCase(), phonetic: phonetics[type], audioId: sounds.word[type] }))
    .filter(({ phonetic }) => phonetic);
  const [first, ...others] = word.sentences.map(exampleOf);
  const examples = first ? [{ ...first, usVid: sounds.sentence.us, ukVid: sounds.sentence.uk }, ...others] : [];
  return {
    id,
    meta: {
      vocId: id,
      vocabulary: word.text,
      pronounces,
      explains: word.meanings,
      primaryExplains: word.mainMeanings,
      morpheme: morphemeOf(word),
    },
    examples,
    clip: clipOf(word, index),
  };
}

export function exampleOf({ english, chinese }: Sentence): Example {
  const [sourceHighlight = { start: 0, end: 0 }] = english.marks;
  const [targetHighlight = { start: 0, end: 0 }] = chinese.marks;
  const { start, end } = sourceHighlight;
  return {
    source: english.text,
    target: chinese.text,
    word: english.text.slice(start, end),
    pieces: [english.text.slice(0, start), '#', english.text.slice(end)].filter(Boolean),
    sourceHighlight,
    targetHighlight,
  };
}

function morphemeOf({ root }: Word): Meta['morpheme'] {
  if (!root) return undefined;
  return {
    explanation: root.explanation.text,
    explaHighlight: rootsIn(root.explanation),
    associationWords: root.relatives.map(({ word, meaning }) => ({
      vocabulary: word.text,
      vocId: idOf(word.text),
      primaryExplains: [meaning],
      vocHighlight: rootsIn(word),
    })),
  };
}

const rootsIn = ({ text, marks }: MarkedText) =>
  marks.map(({ start, end }) => ({ morpheme: text.slice(start, end), startIdx: start, endIdx: end }));

/** A sentence as a line of a clip. The focus is the line with the studied word. */
export function subtitleOf(example: Example, isFocus: boolean): MessageInit<typeof SubtitleSchema> {
  const { source, target, word, sourceHighlight, targetHighlight, usVid } = example;
  const highlight = {
    text: word,
    startIndex: sourceHighlight.start,
    endIndex: sourceHighlight.end,
    trans: target.slice(targetHighlight.start, targetHighlight.end),
    transStartIndex: targetHighlight.start,
    transEndIndex: targetHighlight.end,
  };
  return { source, target, isFocus: Number(isFocus), vocabularys: isFocus && word ? [highlight] : [], vid: usVid };
}

function clipOf({ clip, picture, sounds }: Word, index: number): Entry['clip'] {
  if (!clip) return null;
  const subtitles = clip.lines.map((line) => {
    const isFocus = line === clip.focus;
    const spoken = { ...exampleOf(line), usVid: isFocus ? sounds.sentence.us : '' };
    return { ...subtitleOf(spoken, isFocus), beginTime: line.begin, endTime: line.end };
  });
  return {
    itemMeta: {
      groupId: String(7_000_000_000_000_000_000n + BigInt(index)),
      title: clip.title,
      levelId: 1,
      levelName: '入门',
      duration: clip.length,
      posterImgUrl: pictureUrl(picture),
      vid: clip.file,
      focusSentence: subtitles.find(({ isFocus }) => isFocus),
      playOnce: Number(index % 4 === 1),
    },
    subtitles,
  };
}
