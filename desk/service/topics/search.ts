import type { Answers } from '../answers';
import { dictionary } from '../dictionary';
import type { Entry } from '../entries';
import { glossesOf } from '../glosses';
import type { Learner } from '../learner/learner';
import { chineseWords } from '../sample/chinese-words';
import { clipCell } from './discovery';

const isChinese = (text: string): boolean => /\p{Script=Han}/u.test(text);

export const search = {
  /** Finds an English word, words for a Chinese one, or the translation of a sentence, and the clips that say it. */
  search: (learner, { keyword, offset, count }) => {
    const text = keyword.trim();
    const cells = clipsFor(text).map((clip) => clipCell(learner, clip));
    return {
      ...lookUp(learner, text),
      cells: cells.slice(offset, offset + count),
      nextOffset: Math.min(cells.length, offset + count),
      hasMore: Number(offset + count < cells.length),
    };
  },

  SugVoc: (_, request) => {
    const text = request.text.trim();
    if (!isChinese(text)) return { vocList: dictionary.wordsBeginningWith(text).slice(0, 10) };
    const explains = new Map<string, string[]>();
    for (const { meta } of dictionary.wordsMeaning(text)) {
      const explain = meta.explains
        .flatMap((line) => line.replace(/（.*?）/g, '').split(/[ ；]/))
        .find((part) => part.includes(text));
      if (explain) explains.set(explain, [...(explains.get(explain) ?? []), meta.vocabulary]);
    }
    return { mark: 1, explainVocs: [...explains].slice(0, 10).map(([explain, voc]) => ({ explain, voc })) };
  },

  GuessSearch: ({ vocabulary }) => ({
    texts: [...vocabulary.words.keys()]
      .slice(-20)
      .reverse()
      .map((id) => dictionary.get(id).meta.vocabulary),
  }),

  QueryText: ({ newWords }, { text }) => {
    const entry = dictionary.lookUp(text);
    return { vocInfo: entry && { vocMeta: entry.meta, isUnknown: Number(newWords.has(entry.id)) } };
  },
} satisfies Partial<Answers>;

function lookUp({ newWords }: Learner, text: string) {
  // If nothing is found for "昂贵的", looks for "昂贵", which means the same.
  if (isChinese(text)) return fromChinese(text) ?? fromChinese(text.replace(/(?<=.)[的地]$/, '')) ?? { mark: 2 };
  if (/\s/.test(text)) return { mark: 2, transalteResult: dictionary.translate(text) };
  const entry = dictionary.lookUp(text);
  const hit = entry && { vocMeta: entry.meta, isUnknown: Number(newWords.has(entry.id)) };
  return { mark: 1, hit, miss: dictionary.wordsLike(text).slice(0, 6) };
}

/** The English for a Chinese text: words for it, a translation, or else words with the text in one of their senses. */
function fromChinese(text: string) {
  const translations = chineseWords.get(text);
  if (translations) {
    const words = dictionary.wordsNamed(translations, text);
    // The first is the usual English, such as "years old" for 岁. If the dictionary lacks that, the other words alone
    // would mislead, so the learner gets all translations as a text.
    const hasUsualWord = words[0]?.meta.vocabulary === translations[0];
    return hasUsualWord ? wordsFor(text, words) : { mark: 2, transalteResult: translations.join('; ') };
  }
  const glosses = glossesOf(text);
  const words = dictionary.wordsMeaningJust(text, glosses);
  if (words.length) return wordsFor(text, words);
  const transalteResult = dictionary.translate(text) || glosses.slice(0, 3).join('; ');
  return transalteResult ? { mark: 2, transalteResult } : wordsFor(text, dictionary.wordsMeaning(text));
}

const wordsFor = (explain: string, entries: Entry[]) =>
  entries.length
    ? {
        mark: 0,
        explainVocs: {
          explain,
          vocMetas: entries.slice(0, 5).map((entry) => dictionary.withSenseFirst(entry, explain)),
        },
      }
    : undefined;

/** The clips in which a text is spoken. For "the" the same clips come again under other titles, to make a long list. */
function clipsFor(text: string) {
  const isSpoken = ({ clip }: Entry) =>
    clip?.subtitles?.some(({ source = '', target = '' }) =>
      isChinese(text) ? target.includes(text) : dictionary.occursIn(text, source),
    );
  const entries = dictionary.withClip.filter(isSpoken);
  const titleIndexes = text === 'the' ? [0, 1, 2] : [0];
  return titleIndexes.flatMap((titleIndex) => entries.map((entry) => ({ entry, titleIndex }))).slice(0, 120);
}
