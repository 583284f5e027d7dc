import countSlips from 'damerau-levenshtein';
import { wordBook } from '../media/word-book';
import { bareEntry, type Entry, entryOf, idOf, readEntry, readEntryWithSentence } from './entries';
import { isRude, nameFor } from './glosses';
import { lexicon, type Row, sensesIn } from './lexicon';
import { readBritish } from './phonetics';
import { everydayPhrases } from './sample/everyday-phrases';
import { everydayWords } from './sample/everyday-words';
import { oddWords } from './sample/odd-words';
import { phrasesFrom } from './sample/phrases';
import { plainWords } from './sample/plain-words';

/** Words that are hard to sort: they begin with a digit, a capital or a Chinese character. */
const hardToSortWords = ['3d adj. 三维的', 'Apple n. 阿普尔（人名）', '打卡 v. to clock in'];

const withExamples = wordBook.map((word, index) => entryOf({ ...word, ...oddWords[word.text]?.(word) }, index));
const withSentence = plainWords.map(readEntryWithSentence);
const relatives = wordBook.flatMap(({ root }) => root?.relatives ?? []);
const hardToSort = hardToSortWords.map((line, index) => readEntry(line, 9_100_000_000_000_000_000n + BigInt(index)));
const withoutExamples = [...relatives.map(({ word, meaning }) => `${word.text} ${meaning}`), ...everydayWords].map(
  entryWithPhonetics,
);
const all = [...withExamples, ...withSentence];
const phrases = phrasesFrom(all, 5000 - all.length);
const withClip = withExamples.filter(({ clip }) => clip);
const withRepeatedClip = Array.from({ length: 200 }, (_, index): Entry => {
  const entry = withClip[index % withClip.length] as Entry;
  const id = 9_150_000_000_000_000_000n + BigInt(index);
  return { ...entry, id, meta: { ...entry.meta, vocId: id } };
});
const entriesById = new Map(
  [...withRepeatedClip, ...phrases, ...hardToSort, ...withoutExamples, ...all].map((entry) => [entry.id, entry]),
);
const entriesByText = new Map(
  [...withoutExamples, ...all].map((entry) => [entry.meta.vocabulary.toLowerCase(), entry]),
);
const phraseMeanings = new Map(everydayPhrases.map(({ source = '', target = '' }) => [normalize(source), target]));
const sentences = [
  ...everydayPhrases,
  ...all.flatMap(({ clip, examples }) => [...(clip?.subtitles ?? []), ...examples]),
];

/** Makes the entry of a word from its line, such as "able ˈeɪbl adj. 能够的". Missing phonetics come from the lexicon. */
function entryWithPhonetics(line: string): Entry {
  const entry = readEntry(line);
  const { vocabulary, pronounces, explains } = entry.meta;
  const phonetic = pronounces?.length ? undefined : lexicon.find(vocabulary)?.phonetic;
  return phonetic ? bareEntry(entry.id, vocabulary, readBritish(phonetic, vocabulary), explains) : entry;
}

/** The parts of speech in the meanings of a word, such as "n." and "v." */
function kindsOf({ meta }: Entry): string[] {
  return meta.explains.flatMap((line) => line.match(/^[a-z]+\./) ?? []);
}

/** The id of a word from the lexicon is this number plus the offset of the word's line. */
const firstLexiconId = 8_000_000_000_000_000_000n;

/** Makes the entry of a word from its row in the lexicon. Undefined if the row has no meaning. */
function entryFrom(row: Row | undefined): Entry | undefined {
  if (!row?.explains.length) return undefined;
  const { offset, phonetic, explains, isExamined } = row;
  // Gives a name its capital, since the lexicon writes many names with a small letter. Words that exams ask for are
  // hardly ever names.
  const text = (!isExamined && nameFor(withoutRemarks(sensesIn(explains)[0] ?? ''), row.text)) || row.text;
  const sounds = phonetic ? readBritish(phonetic, text) : undefined;
  return bareEntry(firstLexiconId + BigInt(offset), text, sounds, explains.map(firstSenses));
}

/** The first three senses of a part of speech. The lexicon may have a dozen. */
const firstSenses = (line: string): string => line.split('；').slice(0, 3).join('；');

/** How rare a word is. Words that the lexicon spells in another way, such as "café", count as rare. */
const rankOf = ({ meta }: Entry): number => lexicon.find(meta.vocabulary)?.rank ?? 11;

const isInSample = ({ meta }: Entry): boolean => entriesByText.has(meta.vocabulary.toLowerCase());

const examinedBeyondSample = lexicon.examinedWords().filter(({ text }) => !entriesByText.has(text.toLowerCase()));
/** The words that a search can suggest, the most used first: the desk's own, and others that exams ask for. */
const searchableWords = [...entriesByText.values(), ...examinedBeyondSample.flatMap((row) => entryFrom(row) ?? [])]
  .filter(({ meta }) => !meta.explains[0]?.endsWith('（人名）') && !isRude(meta.vocabulary))
  .map((entry) => ({ entry, senses: sensesOf(entry), rank: rankOf(entry) }))
  .sort((a, b) => a.rank - b.rank);
/** The words in `searchableWords` that are the desk's own or taught at school. */
const commonWords = searchableWords.filter(
  ({ entry }) => isInSample(entry) || lexicon.find(entry.meta.vocabulary)?.isTaught,
);

/**
 * The sample words as the service's messages have them. Words that aren't among them come from the lexicon, a
 * dictionary of the whole language.
 */
export const dictionary = {
  all,
  withClip,
  /** 200 words, more than there are clips. Each clip comes several times, with another word id each time. */
  withRepeatedClip,
  withoutClip: all.filter(({ clip }) => !clip),
  hardToSort,
  /** Made-up phrases that fill up a book of 5,000 words. */
  phrases,

  find(id: bigint): Entry | undefined {
    return entriesById.get(id) ?? entryFrom(lexicon.at(Number(id - firstLexiconId)));
  },

  get(id: bigint): Entry {
    const entry = dictionary.find(id);
    if (!entry) throw new RangeError(`There is no word with the id ${id}`);
    return entry;
  },

  /** Finds a word as it stands in a text, in any of its forms. */
  lookUp: (text: string): Entry | undefined =>
    entriesByText.get(normalize(text)) ?? entriesByText.get(stemOf(text)) ?? entryOrItsBase(lexicon.find(stemOf(text))),

  /** Whether a sentence contains a word or phrase, whatever forms the words have there. */
  occursIn: (text: string, sentence: string): boolean => baseWordsOf(sentence).includes(baseWordsOf(text)),

  /** The parts of speech in the meanings of a word from a text. For a form such as "went", those of its base word. */
  kindsOf(text: string): string[] {
    const entry = dictionary.lookUp(baseWordOf(text));
    return entry ? kindsOf(entry) : [];
  },

  /** The words that begin with a text, the most used first. The word that is just this text comes before them. */
  wordsBeginningWith(text: string): Entry['meta'][] {
    const start = text.toLowerCase();
    const found = searchableWords
      .map(({ entry }) => entry.meta)
      .filter(({ vocabulary }) => vocabulary.toLowerCase().startsWith(start));
    const isWhole = ({ vocabulary }: Entry['meta']) => Number(vocabulary.toLowerCase() === start);
    return found.sort((a, b) => isWhole(b) - isWhole(a));
  },

  /**
   * Other words to suggest beside the one that a text finds: those that begin with the same four letters. If the text
   * looks misspelt, words with a similar spelling come before them.
   */
  wordsLike(text: string): Entry['meta'][] {
    const entry = dictionary.lookUp(text);
    const corrections = entry && isRight(text, entry) ? [] : spelledLike(text);
    const found = new Set([...corrections, ...dictionary.wordsBeginningWith(text.slice(0, 4))]);
    return [...found].filter(({ vocId }) => vocId !== entry?.id);
  },

  /**
   * The common English words with a Chinese text in one of their senses. A word comes earlier the less the sense adds
   * to the text ("好的" before "好斗的"), the earlier it stands among the word's senses, and the more the word is used.
   */
  wordsMeaning(text: string): Entry[] {
    const found = commonWords.flatMap(({ entry, senses, rank }) => {
      const distances = senses.flatMap((sense, index) =>
        sense.includes(text) ? 4 * extraLength(sense, text) + index : [],
      );
      return distances.length ? [{ entry, distance: rank + Math.min(...distances) }] : [];
    });
    return found.sort((a, b) => a.distance - b.distance).map(({ entry }) => entry);
  },

  /** The entries of English words that translate a Chinese text. Unknown words are left out. */
  wordsNamed: (texts: string[], meaning: string): Entry[] => texts.flatMap((text) => wordNamed(text, meaning) ?? []),

  /**
   * The English words for a Chinese text, from its `glosses` in the Chinese-English dictionary and from the sample
   * words. First come those that have just this text as a sense, then the first three glosses.
   */
  wordsMeaningJust(text: string, glosses: string[]): Entry[] {
    const sampleEntries = dictionary.wordsMeaning(text).filter(isInSample);
    const named = glosses.map((gloss) => wordNamed(gloss.replace(/^(an?|the) (?=.)/, ''), text));
    const exact = [...named.entries(), ...sampleEntries.map((entry) => [3, entry] as const)]
      .flatMap(([index, entry]) => {
        const senseIndex = entry ? senseIndexOf(entry, text) : -1;
        return entry && senseIndex >= 0 ? [{ entry, distance: index + senseIndex + rankOf(entry) }] : [];
      })
      .sort((a, b) => a.distance - b.distance)
      .map(({ entry }) => entry);
    // If there is no entry for the first gloss, the others would mislead: "寺" would lead to "mosque", but not to
    // "Buddhist temple".
    if (!exact.length && !named[0]) return [];
    const found = [...exact, ...named.slice(0, 3).flatMap((entry) => entry ?? [])];
    return found.filter(({ id }, index) => found.findIndex((entry) => entry.id === id) === index);
  },

  /** A word as the result of a search for a Chinese text: the sense that is this text comes first. */
  withSenseFirst({ meta }: Entry, text: string): Entry['meta'] {
    const isWanted = (sense: string) => isJust(withoutRemarks(sense), text);
    const line = meta.explains.find((candidate) => sensesIn([candidate]).some(isWanted));
    if (!line) return meta;
    const [kind = ''] = /^[a-z]+\. /.exec(line) ?? [];
    const senses = sensesIn([line]).sort((a, b) => Number(isWanted(b)) - Number(isWanted(a)));
    const explains = [kind + senses.join('；'), ...meta.explains.filter((other) => other !== line)];
    // The sense may say that the word has a capital: "五月（May）".
    const [, vocabulary = meta.vocabulary] = /（([A-Z][a-z]+)）/.exec(senses[0] ?? '') ?? [];
    return { ...meta, vocabulary, explains };
  },

  /** The translation of a known phrase or sentence, from English or Chinese. */
  translate(text: string): string {
    const [first = '', ...others] = normalize(text).split(/\s+/);
    // "Gave up" is found as "give up".
    const phrase = [baseWordOf(first), ...others].join(' ');
    return (
      sampleTranslation(text) || lexiconTranslation(text) || sampleTranslation(phrase) || lexiconTranslation(phrase)
    );
  },

  /** Whether another common word has as many letters and means the same, as "liberty" and "freedom" do. */
  hasTwin(entry: Entry): boolean {
    const ownSenses = sensesOf(entry);
    const { length } = entry.meta.vocabulary;
    return commonWords.some(
      ({ entry: { meta }, senses }) =>
        meta.vocId !== entry.id &&
        meta.vocabulary.length === length &&
        senses.some((sense) => ownSenses.includes(sense)),
    );
  },

  /** Words from which to make wrong options beside a word. They share no meaning with it, nor with each other. */
  wordsUnrelatedTo(entry: Entry, count: number): Entry[] {
    const chosen = [entry];
    const taken = new Set(sensesOf(entry));
    for (let index = Number(entry.id % BigInt(all.length)); chosen.length <= count; index += 13) {
      const other = all[index % all.length] as Entry;
      const senses = sensesOf(other);
      if (senses.some((sense) => taken.has(sense))) continue;
      chosen.push(other);
      for (const sense of senses) taken.add(sense);
    }
    return chosen.slice(1);
  },
};

/** The word in a row of the lexicon. If that is only a form, as "women" is of "woman", the base word. */
function entryOrItsBase(row: Row | undefined): Entry | undefined {
  const ownEntry = entryFrom(row);
  const base = row?.base ? (entriesByText.get(row.base.toLowerCase()) ?? entryFrom(lexicon.find(row.base))) : undefined;
  return row && ownEntry && (!base || isOwnWord(row, base)) ? ownEntry : base;
}

/** Whether a form is looked up as an entry of its own, and not as its base word. */
function isOwnWord({ text, explains, isTaught, isMereForm, rank }: Row, base: Entry): boolean {
  // A form is hardly ever much more common than its base word. So "Thames" is no form of "thame".
  const isBaseRarer = rankOf(base) > rank + 1;
  // The meaning of a verb also explains its forms in -ing and -ed, that of a noun doesn't. The sample word "farm" is
  // only a noun, so "farming" needs its own entry.
  const isExplained = isMereForm || !/(ing|ed)$/.test(text) || kindsOf(base).includes('v.');
  return isTaught || (/^[a-z]+\./.test(explains[0] ?? '') && (isBaseRarer || !isExplained));
}

function sampleTranslation(text: string): string {
  const letters = lettersOf(text);
  for (const { source = '', target = '' } of sentences) {
    if (lettersOf(source) === letters) return target;
    if (target.split('；').some((translation) => lettersOf(translation) === letters)) return source;
  }
  return '';
}

const lexiconTranslation = (phrase: string): string =>
  sensesIn((lexicon.find(normalize(phrase))?.explains ?? []).map(firstSenses)).join('；');

/** Each sense of a word, without remarks. Senses that it has only as a form of another word are left out. */
function sensesOf({ meta }: Entry): string[] {
  return sensesIn(meta.explains)
    .filter((sense) => !/（\w+ 的/.test(sense))
    .map(withoutRemarks);
}

function withoutRemarks(sense: string): string {
  return sense.replace(/（.*?）/g, '');
}

/**
 * Whether a text is probably spelled right, by the word that a search found for it. "Ravens" is, since it begins with
 * that word, "raven". "Thier" isn't, though the lexicon has it as a form of "thy".
 */
function isRight(text: string, entry: Entry): boolean {
  const typed = normalize(text);
  if (isInSample(entry) || lexicon.find(typed)?.isInUse) return true;
  const word = lexicon.find(entry.meta.vocabulary);
  return word?.isInUse === true && (word.isExamined || typed.startsWith(word.text.toLowerCase()));
}

/**
 * The words spelled nearly like a text, the nearest first. In this order, a different first letter counts as one more
 * slip, since hardly anybody gets it wrong.
 */
function spelledLike(text: string): Entry['meta'][] {
  const typed = lettersOf(text);
  const mostSlips = Math.min(2, Math.floor(typed.length / 3));
  return searchableWords
    .map(({ entry: { meta } }) => ({ meta, word: lettersOf(meta.vocabulary) }))
    .filter(({ word }) => Math.abs(word.length - typed.length) <= mostSlips)
    .map(({ meta, word }) => ({
      meta,
      slips: countSlips(typed, word).steps,
      firstLetterSlip: Number(word[0] !== typed[0]),
    }))
    .filter(({ slips }) => slips <= mostSlips)
    .sort((a, b) => a.slips + a.firstLetterSlip - b.slips - b.firstLetterSlip)
    .map(({ meta }) => meta);
}

/** The word or phrase in exactly this spelling: "US" doesn't find "us", nor "women" its base word "woman". */
function wordNamed(text: string, meaning: string): Entry | undefined {
  if (/\s/.test(text)) return phraseNamed(text);
  const entry = dictionary.lookUp(text);
  if (!entry || entry.meta.vocabulary === text) return entry;
  // A plural counts if it is what one says, such as "slippers" for 拖鞋. The entry has the phonetics of "slipper", so
  // they are left out.
  const isUsualPlural = text.endsWith('s') && sensesOf(entry).includes(meaning);
  return isUsualPlural ? { ...entry, meta: { ...entry.meta, vocabulary: text, pronounces: [] } } : undefined;
}

function phraseNamed(text: string): Entry | undefined {
  const meaning = phraseMeanings.get(normalize(text));
  const row = lexicon.find(text);
  return meaning ? bareEntry(idOf(text), text, undefined, [meaning]) : row && entryFrom({ ...row, text });
}

/** Whether a sense is just this Chinese text, and not a longer word that contains it, as "开心果" contains "开心". */
const isJust = (sense: string, text: string): boolean => sense.includes(text) && !extraLength(sense, text);

/** The index of the sense that is just this Chinese text, or -1. A sense that only the lexicon has counts as 3. */
function senseIndexOf(entry: Entry, text: string): number {
  const index = sensesOf(entry).findIndex((sense) => isJust(sense, text));
  const others = index < 0 ? sensesIn(lexicon.find(entry.meta.vocabulary)?.explains ?? []) : [];
  return others.some((sense) => isJust(sense, text)) ? 3 : index;
}

/** How many characters a sense has more than a text, not counting the 的 of "好的" or the "在……" of a preposition. */
const extraLength = (sense: string, text: string): number =>
  sense.replace(/^在?……|……|的$/g, '').length - text.replace(/的$/, '').length;

/** A text in small letters, without the punctuation around it. */
function normalize(text: string): string {
  const word = text.replace(/^[^\p{L}\p{N}]+|[^\p{L}\p{N}]+$/gu, '');
  return word.replace('’', "'").toLowerCase();
}

/** A word without an ending after an apostrophe, such as those of "it's" and "children's". */
const stemOf = (text: string): string => normalize(text).replace(/'(s|m|re|ve|ll|d)$/, '');

/** The base word of a form, such as "go" for "went", even if the form has an entry of its own. */
const baseWordOf = (text: string): string => lexicon.find(stemOf(text))?.base ?? stemOf(text);

const baseWordsOf = (text: string): string => ` ${text.split(/\s+/).map(baseWordOf).join(' ')} `;

const lettersOf = (text: string) => text.toLowerCase().replace(/[^\p{L}\p{N}]/gu, '');
