import countSlips from 'damerau-levenshtein';
import { wordBook } from '../media/word-book';
import { bareEntry, type Entry, entryOf, entryWithSentence, idOf, plainEntry } from './entries';
import { isRude, nameFor } from './glosses';
import { lexicon, type Row, sensesIn } from './lexicon';
import { readBritish } from './phonetics';
import { everydayPhrases } from './sample/everyday-phrases';
import { everydayWords } from './sample/everyday-words';
import { oddWords } from './sample/odd-words';
import { phrasesFrom } from './sample/phrases';
import { plainWords } from './sample/plain-words';

/** New words needn't be English, nor begin with a small letter. */
const strangeWords = ['3d adj. 三维的', 'Apple n. 阿普尔（人名）', '打卡 v. to clock in'];

const withExamples = wordBook.map((word, index) => entryOf({ ...word, ...oddWords[word.text]?.(word) }, index));
const plain = plainWords.map(entryWithSentence);
const relatives = wordBook.flatMap(({ root }) => root?.relatives ?? []);
const strange = strangeWords.map((line, index) => plainEntry(line, 9_100_000_000_000_000_000n + BigInt(index)));
const others = [...relatives.map(({ word, meaning }) => `${word.text} ${meaning}`), ...everydayWords].map(toldEntry);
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
const phraseMeanings = new Map(everydayPhrases.map(({ source = '', target = '' }) => [bare(source), target]));
const sentences = [
  ...everydayPhrases,
  ...all.flatMap(({ clip, examples }) => [...(clip?.subtitles ?? []), ...examples]),
];

/** A word without phonetics has those of the lexicon. */
function toldEntry(line: string): Entry {
  const entry = plainEntry(line);
  const { vocabulary, pronounces, explains } = entry.meta;
  const phonetic = pronounces?.length ? undefined : lexicon.find(vocabulary)?.phonetic;
  return phonetic ? bareEntry(entry.id, vocabulary, readBritish(phonetic, vocabulary), explains) : entry;
}

/** The parts of speech that a word can be, such as "n." and "v." */
function kindsOf({ meta }: Entry): string[] {
  return meta.explains.flatMap((line) => line.match(/^[a-z]+\./) ?? []);
}

/** The ids of words from the lexicon tell their places there. */
const lexiconIds = 8_000_000_000_000_000_000n;

/** Some rows have no sense, such as forms that are told only as such. They are no words to show. */
function entryFrom(row: Row | undefined): Entry | undefined {
  if (!row?.explains.length) return undefined;
  const { place, phonetic, explains, isExamined } = row;
  // Many names are written small there, but hardly any that exams ask for.
  const text = (!isExamined && nameFor(withoutRemarks(sensesIn(explains)[0] ?? ''), row.text)) || row.text;
  const sounds = phonetic ? readBritish(phonetic, text) : undefined;
  return bareEntry(lexiconIds + BigInt(place), text, sounds, explains.map(brief));
}

/** The first senses of a part of speech, of which the lexicon may have a dozen. */
const brief = (line: string): string => line.split('；').slice(0, 3).join('；');

/** Words that the lexicon writes in another way, such as "café", count as rare. */
const rankOf = ({ meta }: Entry): number => lexicon.find(meta.vocabulary)?.rank ?? 11;

const isTold = ({ meta }: Entry): boolean => byText.has(meta.vocabulary.toLowerCase());

const untold = lexicon.examined().filter(({ text }) => !byText.has(text.toLowerCase()));
/** The words that a learner may write, the most used first: those told here, and all others that exams ask for. */
const written = [...byText.values(), ...untold.flatMap((row) => entryFrom(row) ?? [])]
  .filter(({ meta }) => !meta.explains[0]?.endsWith('（人名）') && !isRude(meta.vocabulary))
  .map((entry) => ({ entry, senses: sensesOf(entry), rank: rankOf(entry) }))
  .sort((a, b) => a.rank - b.rank);
/** Those among them that are told here or learned at school. */
const common = written.filter(({ entry }) => isTold(entry) || lexicon.find(entry.meta.vocabulary)?.isTaught);

/** The sample word book as the service's messages have it. Behind it stands a dictionary of the whole language. */
export const dictionary = {
  all,
  withClip,
  /** The words with clips again and again, as words of their own. They fill a run that is longer than there are clips. */
  takes,
  withoutClip: all.filter(({ clip }) => !clip),
  strange,
  /** Fills up a book of 5,000 words. They can't be looked up. */
  phrases,

  find(id: bigint): Entry | undefined {
    return byId.get(id) ?? entryFrom(lexicon.at(Number(id - lexiconIds)));
  },

  /** A word that is known to be there. */
  get(id: bigint): Entry {
    const entry = dictionary.find(id);
    if (!entry) throw new RangeError(`There is no word with the id ${id}`);
    return entry;
  },

  /** Finds a word as it stands in a text, in any of its forms. */
  lookUp: (text: string): Entry | undefined =>
    byText.get(bare(text)) ?? byText.get(stemOf(text)) ?? wordFrom(lexicon.find(stemOf(text))),

  /** Whether a text is spoken in a sentence, whatever forms its words have there. */
  isIn: (text: string, sentence: string): boolean => wordsOf(sentence).includes(wordsOf(text)),

  /** The parts of speech that a word in a text can be. */
  kindsOf(text: string): string[] {
    const entry = dictionary.lookUp(wordOf(text));
    return entry ? kindsOf(entry) : [];
  },

  /** The words that begin with some letters, the most used first, and before all others the one that is whole. */
  beginningWith(text: string): Entry['meta'][] {
    const start = text.toLowerCase();
    const found = written
      .map(({ entry }) => entry.meta)
      .filter(({ vocabulary }) => vocabulary.toLowerCase().startsWith(start));
    const isWhole = ({ vocabulary }: Entry['meta']) => Number(vocabulary.toLowerCase() === start);
    return found.sort((a, b) => isWhole(b) - isWhole(a));
  },

  /** What else somebody may mean who types a text. If that isn't written right, the words that are meant come first. */
  like(text: string): Entry['meta'][] {
    const entry = dictionary.lookUp(text);
    const meant = entry && isRight(text, entry) ? [] : nearlyWritten(text);
    const found = new Set([...meant, ...dictionary.beginningWith(text.slice(0, 4))]);
    return [...found].filter(({ vocId }) => vocId !== entry?.id);
  },

  /**
   * The words that a Chinese text translates. The less else stands in the sense, the earlier that stands among the senses,
   * and the more used the word is, the earlier it comes: "好的" before "好斗的".
   */
  meaning(text: string): Entry[] {
    const found = common.flatMap(({ entry, senses, rank }) => {
      const distances = senses.flatMap((sense, index) =>
        sense.includes(text) ? 4 * lettersBeside(sense, text) + index : [],
      );
      return distances.length ? [{ entry, distance: rank + Math.min(...distances) }] : [];
    });
    return found.sort((a, b) => a.distance - b.distance).map(({ entry }) => entry);
  },

  /** The words that are written so, and mean a Chinese text. Those that aren't known are left out. */
  named: (texts: string[], meaning: string): Entry[] => texts.flatMap((text) => wordNamed(text, meaning) ?? []),

  /**
   * The words for a Chinese text with these glosses. Those that have it as a sense come first, be they glosses or only told
   * here. The earlier a word stands among the glosses, and the text among its senses, and the more it is used, the earlier.
   */
  meaningJust(text: string, glosses: string[]): Entry[] {
    const told = dictionary.meaning(text).filter(isTold);
    const named = glosses.map((gloss) => wordNamed(gloss.replace(/^(an?|the) (?=.)/, ''), text));
    const exact = [...named.entries(), ...told.map((entry) => [3, entry] as const)]
      .flatMap(([index, entry]) => {
        const place = entry ? placeIn(entry, text) : -1;
        return entry && place >= 0 ? [{ entry, distance: index + place + rankOf(entry) }] : [];
      })
      .sort((a, b) => a.distance - b.distance)
      .map(({ entry }) => entry);
    // A later gloss alone would mislead: "寺" is a Buddhist temple before it is a mosque.
    if (!exact.length && !named[0]) return [];
    const found = [...exact, ...named.slice(0, 3).flatMap((entry) => entry ?? [])];
    return found.filter(({ id }, index) => found.findIndex((entry) => entry.id === id) === index);
  },

  /** A word with that of its senses first for which somebody has looked. */
  showing({ meta }: Entry, text: string): Entry['meta'] {
    const isWanted = (sense: string) => isJust(withoutRemarks(sense), text);
    const line = meta.explains.find((own) => sensesIn([own]).some(isWanted));
    if (!line) return meta;
    const [kind = ''] = /^[a-z]+\. /.exec(line) ?? [];
    const senses = sensesIn([line]).sort((a, b) => Number(isWanted(b)) - Number(isWanted(a)));
    const explains = [kind + senses.join('；'), ...meta.explains.filter((own) => own !== line)];
    // "May" has a capital as 五月（May）.
    const [, vocabulary = meta.vocabulary] = /（([A-Z][a-z]+)）/.exec(senses[0] ?? '') ?? [];
    return { ...meta, vocabulary, explains };
  },

  /** The translation of a known phrase or sentence, either way. */
  translate(text: string): string {
    const [first = '', ...others] = bare(text).split(/\s+/);
    // "Gave up" is found as "give up".
    const phrase = [wordOf(first), ...others].join(' ');
    return toldTranslation(text) || translationOf(text) || toldTranslation(phrase) || translationOf(phrase);
  },

  /** Whether another common word has as many letters and means the same, as "liberty" and "freedom" do. */
  hasTwin(entry: Entry): boolean {
    const own = sensesOf(entry);
    const { length } = entry.meta.vocabulary;
    return common.some(
      ({ entry: { meta }, senses }) =>
        meta.vocId !== entry.id && meta.vocabulary.length === length && senses.some((sense) => own.includes(sense)),
    );
  },

  /** Other words that can stand beside one among the answers to choose from: each means something else. */
  othersThan(entry: Entry, count: number): Entry[] {
    const chosen = [entry];
    const taken = new Set(sensesOf(entry));
    for (let place = Number(entry.id % BigInt(all.length)); chosen.length <= count; place += 13) {
      const other = all[place % all.length] as Entry;
      const senses = sensesOf(other);
      if (senses.some((sense) => taken.has(sense))) continue;
      chosen.push(other);
      for (const sense of senses) taken.add(sense);
    }
    return chosen.slice(1);
  },
};

/** What a row tells of, or the word of which that is only a form. */
function wordFrom(row: Row | undefined): Entry | undefined {
  const own = entryFrom(row);
  const base = row?.base ? (byText.get(row.base.toLowerCase()) ?? entryFrom(lexicon.find(row.base))) : undefined;
  return row && own && (!base || isWord(row, base)) ? own : base;
}

/** Whether a form is a word of its own. */
function isWord({ text, explains, isTaught, isMereForm, rank }: Row, base: Entry): boolean {
  // "Thames" is no form of "thame".
  const isBaseRarer = rankOf(base) > rank + 1;
  // "Shipping" has a sense of its own, and "ship", as a noun, doesn't explain it.
  const isExplained = isMereForm || !/(ing|ed)$/.test(text) || kindsOf(base).includes('v.');
  return isTaught || (/^[a-z]+\./.test(explains[0] ?? '') && (isBaseRarer || !isExplained));
}

function toldTranslation(text: string): string {
  const letters = lettersOf(text);
  for (const { source = '', target = '' } of sentences) {
    if (lettersOf(source) === letters) return target;
    if (target.split('；').some((translation) => lettersOf(translation) === letters)) return source;
  }
  return '';
}

const translationOf = (phrase: string): string =>
  sensesIn((lexicon.find(bare(phrase))?.explains ?? []).map(brief)).join('；');

/** Each meaning by itself, without remarks. What a word means as a form of another one, such as "是（be 的过去式）", is none. */
function sensesOf({ meta }: Entry): string[] {
  return sensesIn(meta.explains)
    .filter((sense) => !/（\w+ 的/.test(sense))
    .map(withoutRemarks);
}

function withoutRemarks(sense: string): string {
  return sense.replace(/（.*?）/g, '');
}

/** Whether a word may well be written so. "Ravens" only adds to "raven", but "thier" is hardly meant as a form of "thy". */
function isRight(text: string, entry: Entry): boolean {
  const typed = bare(text);
  if (isTold(entry) || lexicon.find(typed)?.isInUse) return true;
  const word = lexicon.find(entry.meta.vocabulary);
  return word?.isInUse === true && (word.isExamined || typed.startsWith(word.text.toLowerCase()));
}

/** The words that are written nearly like a text, the nearest first. Hardly anybody mistakes the first letter. */
function nearlyWritten(text: string): Entry['meta'][] {
  const typed = lettersOf(text);
  const mostSlips = Math.min(2, Math.floor(typed.length / 3));
  return written
    .map(({ entry: { meta } }) => ({ meta, word: lettersOf(meta.vocabulary) }))
    .filter(({ word }) => Math.abs(word.length - typed.length) <= mostSlips)
    .map(({ meta, word }) => ({ meta, slips: countSlips(typed, word).steps, isOther: Number(word[0] !== typed[0]) }))
    .filter(({ slips }) => slips <= mostSlips)
    .sort((a, b) => a.slips + a.isOther - b.slips - b.isOther)
    .map(({ meta }) => meta);
}

/** The word or phrase that is written so. "US" isn't "us", and "women" only a form of "woman". */
function wordNamed(text: string, meaning: string): Entry | undefined {
  if (/\s/.test(text)) return phraseNamed(text);
  const entry = dictionary.lookUp(text);
  if (!entry || entry.meta.vocabulary === text) return entry;
  // One says "slippers" for 拖鞋. The sound that is there says only "slipper".
  const isSaid = text.endsWith('s') && sensesOf(entry).includes(meaning);
  return isSaid ? { ...entry, meta: { ...entry.meta, vocabulary: text, pronounces: [] } } : undefined;
}

function phraseNamed(text: string): Entry | undefined {
  const meaning = phraseMeanings.get(bare(text));
  const row = lexicon.find(text);
  return meaning ? bareEntry(idOf(text), text, undefined, [meaning]) : row && entryFrom({ ...row, text });
}

/** Whether a sense says just what a Chinese text does, and not more, as "开心果" does of "开心". */
const isJust = (sense: string, text: string): boolean => sense.includes(text) && !lettersBeside(sense, text);

/** The place of a Chinese text among a word's senses, or -1. Those that the lexicon alone has come last. */
function placeIn(entry: Entry, text: string): number {
  const place = sensesOf(entry).findIndex((sense) => isJust(sense, text));
  const others = place < 0 ? sensesIn(lexicon.find(entry.meta.vocabulary)?.explains ?? []) : [];
  return others.some((sense) => isJust(sense, text)) ? 3 : place;
}

/** How many letters a sense has beside a text, not counting endings, as in "好的", and what a preposition encloses. */
const lettersBeside = (sense: string, text: string): number =>
  sense.replace(/^在?……|……|的$/g, '').length - text.replace(/的$/, '').length;

/** A word as the dictionary has it, without the punctuation around it. */
function bare(text: string): string {
  const word = text.replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, '');
  return word.replace('’', "'").toLowerCase();
}

/** A word without another one, or a sign, that is written with it, as in "it's" and "children's". */
const stemOf = (text: string): string => bare(text).replace(/'(s|m|re|ve|ll|d)$/, '');

/** The word of which another one is a form, also where that can be looked up itself, such as "went". */
const wordOf = (text: string): string => lexicon.find(stemOf(text))?.base ?? stemOf(text);

const wordsOf = (text: string): string => ` ${text.split(/\s+/).map(wordOf).join(' ')} `;

const lettersOf = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
