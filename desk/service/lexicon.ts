import { readFileSync } from 'node:fs';
import { createRequire } from 'node:module';

/** An open English-Chinese dictionary: a line for each word, phrase and inflected form, in alphabetical order. */
const file = readFileSync(createRequire(import.meta.url).resolve('ecdict/assets/ecdict.csv'));
const newline = 10;

export interface Row {
  /** The byte at which its line begins in the file. */
  offset: number;
  text: string;
  /** As the British say it, in signs of the dictionary's own. */
  phonetic: string;
  /** A line for each part of speech, such as "n. 食物；养料". */
  explains: string[];
  /** The word of which this is a form, such as "woman" for "women". */
  base: string | undefined;
  /** Whether schools teach it as a word of its own. */
  isTaught: boolean;
  /** Whether schools teach it, or 四级 or 六级 asks for it. */
  isExamined: boolean;
  /** Whether the word is in use. The dictionary also has misspellings, such as "begining". */
  isInUse: boolean;
  /** Whether its translation calls it a form, such as "clone的过去式". */
  isMereForm: boolean;
  /** The more often it is used, the lower. */
  rank: number;
}

export const lexicon = {
  find(text: string): Row | undefined {
    const offset = offsetOf(text);
    const isThere = offset < file.length && textAt(offset).toLowerCase() === text.toLowerCase();
    return isThere ? rowAt(offset) : undefined;
  },

  at: (offset: number): Row | undefined => (file[offset - 1] === newline ? rowAt(offset) : undefined),

  /** The words in use that schools teach, or that 四级 or 六级 asks for. */
  examinedWords(): Row[] {
    const offsets = new Set(['zk', 'gk', 'cet4', 'cet6'].flatMap(offsetsOf));
    return [...offsets].map(rowAt).filter(({ isExamined, isInUse }) => isExamined && isInUse);
  },
};

/** The senses of all parts of speech, without "n." or "v." before them. */
export const sensesIn = (explains: string[]): string[] =>
  explains.flatMap((line) => line.replace(/^[a-z]+\. /, '').split('；'));

/** The offsets of all lines in which a text stands. */
function offsetsOf(text: string): number[] {
  const offsets: number[] = [];
  for (let found = file.indexOf(text); found >= 0; found = file.indexOf(text, lineEnd(found))) {
    offsets.push(file.lastIndexOf(newline, found) + 1);
  }
  return offsets;
}

const lineEnd = (offset: number): number => {
  const end = file.indexOf(newline, offset);
  return end < 0 ? file.length : end;
};

/** Where the line of a text begins, or would begin. */
function offsetOf(text: string): number {
  const wanted = text.toLowerCase();
  let [low, high] = [lineEnd(0) + 1, file.length];
  while (low < high) {
    const offset = Math.max(low, file.lastIndexOf(newline, Math.floor((low + high) / 2) - 1) + 1);
    if (textAt(offset).toLowerCase() < wanted) low = lineEnd(offset) + 1;
    else high = offset;
  }
  return low;
}

/** The text of the cell that begins at an offset. It stands in quotes if it holds a comma. */
const textAt = (offset: number): string =>
  file[offset] === 34
    ? file.toString('utf8', offset + 1, file.indexOf('",', offset))
    : file.toString('utf8', offset, file.indexOf(',', offset));

const cellsAt = (offset: number): string[] =>
  [...file.toString('utf8', offset, lineEnd(offset)).matchAll(/(?:^|,)(?:"((?:[^"]|"")*)"|([^,]*))/g)].map(
    ([, quoted, bare]) => quoted?.replaceAll('""', '"') ?? bare ?? '',
  );

function rowAt(offset: number): Row {
  const [text = '', phonetic = '', , translation = '', , stars, isBasic, exams = '', older, frequency, forms = ''] =
    cellsAt(offset);
  const baseInTranslation = /([a-z-]+) ?的(?:过去|现在|复数|第三)/.exec(translation.replaceAll('\\n', ' '))?.[1];
  const base = baseInTranslation ?? /(?:^|\/)0:([^/]+)/.exec(forms)?.[1];
  const rank =
    Math.log((Number(frequency) || Number(older) || 100_000) + 100) - 0.3 * Number(stars) - 0.5 * Number(isBasic);
  return {
    offset,
    text,
    phonetic,
    explains: explainsFrom(translation),
    base: base === text ? undefined : base,
    isTaught: /zk|gk/.test(exams),
    isExamined: /zk|gk|cet/.test(exams),
    // 四级 and 六级 alone don't count: some of their words are misspelt, such as "reservior".
    isInUse: rank < 11 || /zk|gk|ky|toefl|ielts|gre/.test(exams),
    isMereForm: baseInTranslation !== undefined,
    rank,
  };
}

const usualKinds: Record<string, string> = {
  'a.': 'adj.',
  'ad.': 'adv.',
  'vt.': 'v.',
  'vi.': 'v.',
  'interj.': 'int.',
  'pl.': 'n.',
  'aux.': 'v.',
  'na.': '',
  'un.': '',
  'phr.': '',
};

/**
 * The everyday senses of a translation. A line with senses of a single trade, such as "[计] 总线", is cut off with all
 * that follows, unless it is the first. Remarks are removed, too, except for the one that marks a name: "坎斯（人名）".
 */
function explainsFrom(translation: string): string[] {
  const lines = new Map<string, string[]>();
  for (const line of translation.replace(/(?<=.)\\n\s*\[.*/, '').split('\\n')) {
    const [, kind = '', senses = ''] = /^\s*([a-z]+\.)?\s*(.*)$/.exec(line.replace('\\r', '')) ?? [];
    const senseList = senses
      .replace(/\[(?!人名).*?\]|<.*?>|\(.*?\)|（.*?）/g, '')
      .replace(/\.{3}|…+/g, '……')
      .split(/[,;，；、]/)
      .map((sense) => sense.replace(/\[人名\](.+)/, '$1（人名）').trim())
      .filter(Boolean);
    const key = usualKinds[kind] ?? kind;
    if (senseList.length) lines.set(key, [...new Set([...(lines.get(key) ?? []), ...senseList])]);
  }
  return [...lines].map(([kind, senses]) => `${kind} ${senses.join('；')}`.trim());
}
