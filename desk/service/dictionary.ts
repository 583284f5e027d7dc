import { wordBook } from '../media/word-book';
import { type Entry, entryOf, entryWithSentence, plainEntry } from './entries';
import { everydayPhrases } from './sample/everyday-phrases';
import { everydayWords } from './sample/everyday-words';
import { oddWords } from './sample/odd-words';
import { phrasesFrom } from './sample/phrases';
import { plainWords } from './sample/plain-words';
import { formsOf } from './word-forms';

/** New words needn't be English, nor begin with a small letter. */
const strangeWords = ['3d adj. 三维的', 'Apple n. 阿普尔（人名）', '打卡 v. to clock in'];

const withExamples = wordBook.map((word, index) => entryOf({ ...word, ...oddWords[word.text]?.(word) }, index));
const plain = plainWords.map(entryWithSentence);
const relatives = wordBook.flatMap(({ root }) => root?.relatives ?? []);
const strange = strangeWords.map((line, index) => plainEntry(line, 9_100_000_000_000_000_000n + BigInt(index)));
const others = [...relatives.map(({ word, meaning }) => `${word.text} ${meaning}`), ...everydayWords].map((line) =>
  plainEntry(line),
);
const all = [...withExamples, ...plain];
const phrases = phrasesFrom(all, 5000 - all.length);
const withClip = withExamples.filter(({ clip }) => clip);
const takes = Array.from({ length: 200 }, (_, index): Entry => {
  const entry = withClip[index % withClip.length] as Entry;
  const id = 9_150_000_000_000_000_000n + BigInt(index);
  return { ...entry, id, meta: { ...entry.meta, vocId: id } };
});
const byId = new Map([...takes, ...phrases, ...strange, ...others, ...all].map((entry) => [entry.id, entry]));
const byText = new Map([...others, ...all].map((entry) => [entry.meta.vocabulary.toLowerCase(), entry]));
const known = [...byText.values()].sort((a, b) => a.meta.vocabulary.localeCompare(b.meta.vocabulary, 'en'));
const byForm = new Map(
  [...byText].flatMap(([word, entry]) => formsOf(word, kindsOf(entry)).map((form) => [form, entry])),
);
const taught = all.flatMap(({ clip, examples }) => [...(clip?.subtitles ?? []), ...examples]);
const sentences = [...everydayPhrases, ...taught];

/** The parts of speech that a word can be, such as "n." and "v." */
function kindsOf({ meta }: Entry): string[] {
  return meta.explains.flatMap((line) => line.match(/^[a-z]+\./) ?? []);
}

/** Chinese has none. */
const articles = new Set(['a', 'an', 'the']);

/** The sample word book as the service's messages have it. */
export const dictionary = {
  all,
  withClip,
  /** The words with clips again and again, as words of their own. They fill a run that is longer than there are clips. */
  takes,
  withoutClip: all.filter(({ clip }) => !clip),
  strange,
  /** Fills up a book of 5,000 words. They can't be looked up. */
  phrases,

  find: (id: bigint): Entry | undefined => byId.get(id),

  /** A word that is known to be there. */
  get(id: bigint): Entry {
    const entry = byId.get(id);
    if (!entry) throw new RangeError(`There is no word with the id ${id}`);
    return entry;
  },

  /** Finds a word as it stands in a text, in any of its forms. */
  lookUp: (text: string): Entry | undefined => byText.get(bare(text)) ?? byForm.get(bare(text)),

  /** Whether a text is spoken in a sentence, whatever forms its words have there. */
  isIn: (text: string, sentence: string): boolean => wordsOf(sentence).includes(wordsOf(text)),

  /** The parts of speech that a word in a text can be. */
  kindsOf(text: string): string[] {
    const entry = wordOf(text);
    return entry ? kindsOf(entry) : [];
  },

  beginningWith(text: string): Entry['meta'][] {
    const start = text.toLowerCase();
    return start ? known.map(({ meta }) => meta).filter((meta) => meta.vocabulary.toLowerCase().startsWith(start)) : [];
  },

  /** The words that a Chinese text translates. The less else stands in the sense, the earlier: "好的" before "好斗的". */
  meaning(text: string): Entry[] {
    const found = known.flatMap((entry) => {
      const senses = entry.meta.explains.flatMap((line) => line.replace(/^\S+ |（.*?）/g, '').split('；'));
      const lengths = senses.filter((sense) => sense.includes(text)).map((sense) => sense.replace(/的$/, '').length);
      return lengths.length ? [{ entry, length: Math.min(...lengths) }] : [];
    });
    return found.sort((a, b) => a.length - b.length).map(({ entry }) => entry);
  },

  /** The translation of a known phrase or sentence, either way. Of another English one, its words', if all are known. */
  translate(text: string): string {
    for (const { source = '', target = '' } of sentences) {
      if (lettersOf(source) === lettersOf(text)) return target;
      if (lettersOf(target) === lettersOf(text)) return source;
    }
    const words = text.split(/\s+/).filter((word) => !articles.has(word.toLowerCase()));
    return words.every(dictionary.lookUp) ? words.map(senseOf).join(' ') : '';
  },

  /** Whether another word has as many letters and means the same, as "luggage" and "baggage" do. */
  hasTwin: ({ meta }: Entry): boolean =>
    all.some(
      ({ meta: other }) =>
        other !== meta &&
        other.vocabulary.length === meta.vocabulary.length &&
        other.primaryExplains[0] === meta.primaryExplains[0],
    ),

  /** Other words that can stand beside one among the answers to choose from: each means something else. */
  othersThan(entry: Entry, count: number): Entry[] {
    const others = new Map([[entry.meta.primaryExplains[0], entry]]);
    for (let place = all.indexOf(entry) + 7; others.size <= count; place += 13) {
      const other = all[place % all.length] as Entry;
      if (!others.has(other.meta.primaryExplains[0])) others.set(other.meta.primaryExplains[0], other);
    }
    return [...others.values()].slice(1);
  },
};

/** A word as the dictionary has it, without the punctuation around it. */
function bare(text: string): string {
  const word = text.replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, '');
  return word.replace('’', "'").toLowerCase();
}

/** The word of which another one is a form, also where that can be looked up itself, such as "went". */
const wordOf = (text: string): Entry | undefined => byForm.get(bare(text)) ?? byText.get(bare(text));

function wordsOf(text: string): string {
  const words = text.split(/\s+/).map((word) => wordOf(word)?.meta.vocabulary ?? bare(word));
  return ` ${words.join(' ')} `;
}

const lettersOf = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');

/** The first one, without the part of speech and what is around it: "on" of "prep. 在……上；关于" is "在上". */
function senseOf(word: string): string | undefined {
  const [line] = dictionary.lookUp(word)?.meta.primaryExplains ?? [];
  return line?.replace(/^\S+ |；.*|（.*?）|…/g, '');
}
