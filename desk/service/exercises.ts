import type { ExerciseSchema, VocExerciseSchema } from '~/data/messages';
import { byKind } from '~/features/session/exercise-type';
import type { MessageInit } from './answers';
import { dictionary } from './dictionary';
import type { Entry } from './entries';
import type { Learner } from './learner/learner';
import { choice, grid, groups, keyboard, match, sentence, wordForSentence } from './question-kinds';
import { littleWords, wordsOfOneKind } from './sample/words-of-one-kind';
import { shuffle } from './shuffle';

export type Question = MessageInit<typeof ExerciseSchema>;

/** Makes the question of one kind about a word; null where the word doesn't allow it. */
type Maker = (entry: Entry, params: QuestionParams) => Question | null;

interface QuestionParams {
  /** Which variant of the question to make, such as word to meaning or meaning to word. They take turns. */
  form: number;
  optionCount: number;
  vocExercise?: MessageInit<typeof VocExerciseSchema>;
}

export const wordsInMatch = 4;

const makers = byKind<Maker | null>({
  choose,
  sentence2Vocabulary: chooseForSentence,
  completeSentence,
  assembleSpell: assemble,
  completeSpell: spell,
  gridSpell: findInGrid,
  // A match takes several words: see `matchWords`.
  matchVocabulary: null,
});

/**
 * Questions about all these words. `kinds` is a set of bits; if it is empty, there are none. A match takes the last
 * four words, if there are so many, and the other kinds take turns for the rest. If only matches are wanted, there are
 * as many as the words are enough for. A word that is left over, or that none of the kinds suits, gets a choice of
 * answers.
 */
export function questionsAbout(ids: readonly bigint[], kinds: bigint, learner: Learner, optionCount = 4): Question[] {
  if (!kinds) return [];
  const otherKinds = [...makers.keys()].filter((kind) => kinds & kind & ~match);
  const matchCount = kinds & match ? Math.floor(ids.length / wordsInMatch) : 0;
  const matchedIds = ids.slice(ids.length - wordsInMatch * Math.min(matchCount, otherKinds.length ? 1 : matchCount));
  const questions = ids.slice(0, ids.length - matchedIds.length).map((id) => {
    const turn = learner.questionCount++;
    const nextKind = turn % (otherKinds.length || 1);
    const kindsInTurn = [...otherKinds.slice(nextKind), ...otherKinds.slice(0, nextKind)];
    return makeQuestion(learner, id, kindsInTurn, Math.floor(turn / (otherKinds.length || 1)), optionCount);
  });
  for (let start = 0; start < matchedIds.length; start += wordsInMatch) {
    questions.push(matchWords(matchedIds.slice(start, start + wordsInMatch), learner, optionCount));
  }
  return questions;
}

/** A question about a word, of the first of these kinds that it allows, or else a choice of answers. */
export function makeQuestion(learner: Learner, id: bigint, kinds: bigint[], form: number, optionCount = 4): Question {
  const entry = dictionary.get(id);
  const params = { form, optionCount, vocExercise: forecastReviews(learner, id) };
  const question = [...kinds, choice].map((kind) => makers.get(kind)?.(entry, params)).find(Boolean);
  return { ...question, ...wordFields(learner, id) };
}

function wordFields(learner: Learner, id: bigint): Question {
  const { mastery = 0 } = learner.vocabulary.words.get(id) ?? {};
  return { vocId: id, inUnknownList: Number(learner.newWords.has(id)), tips: mastery ? `第${mastery}个记忆周期` : '' };
}

/** When the word would come up for review again, for each result that the learner may have. */
function forecastReviews({ vocabulary }: Learner, id: bigint): MessageInit<typeof VocExerciseSchema> {
  return {
    conseSuccessCount: vocabulary.words.get(id)?.streak,
    predictResultList: [0, 1, 2, 3, 4].map((result) => {
      const days = vocabulary.reviewIntervalAfter(id, result);
      return { result, tips: result === 4 ? '#finish#已掌握，不再安排复习' : `根据遗忘曲线，${days}天后复习` };
    }),
  };
}

/** Asks for the meaning of a word, the word with a meaning, or the meaning of a recording, in turns. */
function choose(entry: Entry, { form, optionCount, vocExercise }: QuestionParams): Question {
  const { vocabulary, pronounces } = entry.meta;
  const sound = pronounces?.at(-1)?.audioId;
  const qaType = (form % (sound ? 3 : 2)) + 1;
  const answerOf = ({ meta }: Entry) => (qaType === 2 ? meta.vocabulary : (meta.primaryExplains[0] ?? ''));
  const wrong = dictionary.wordsUnrelatedTo(entry, optionCount - 1).map(answerOf);
  const val = [[vocabulary], entry.meta.explains, [sound ?? '']][qaType - 1];
  return {
    exerciseType: choice,
    chooseExercise: {
      qaType,
      val,
      ...optionFields(entry, answerOf(entry), wrong),
      ...exampleFields(entry),
      vocExercise,
    },
  };
}

function chooseForSentence(entry: Entry, { optionCount, vocExercise }: QuestionParams): Question | null {
  const [example] = entry.examples;
  if (!example) return null;
  const { word, pieces } = example;
  return {
    exerciseType: wordForSentence,
    sentenceVocabulary: {
      qaType: 4,
      val: pieces,
      ...optionFields(entry, word, wrongWordsFor([word], optionCount - 1)),
      ...exampleFields(entry),
      vocExercise,
    },
  };
}

function optionFields(entry: Entry, right: string, wrong: string[]) {
  const options = shuffle([right, ...wrong], entry.meta.vocabulary);
  return {
    rightVocMeta: entry.meta,
    options,
    rightOption: options.indexOf(right),
    optionsCount: options.map((option) => (option === right ? 61 : 12 + (option.length % 5))),
  };
}

/** Wrong words for the gaps of a sentence. They fit into none, as they are other parts of speech than the answers. */
function wrongWordsFor(missing: readonly string[], count: number): string[] {
  const kinds = missing.flatMap(dictionary.kindsOf);
  // An adjective can take the place of an -ing form: "the train is approaching", or "late". A noun can take that of an
  // adjective: "casual clothes", or "wedding clothes".
  if (missing.some((word) => word.endsWith('ing'))) kinds.push('adj.');
  if (kinds.includes('adj.')) kinds.push('n.');
  const unfitWords = wordsOfOneKind.filter((word) => !dictionary.kindsOf(word).some((kind) => kinds.includes(kind)));
  const words = [...shuffle(unfitWords, missing.join()), ...littleWords].slice(0, count);
  const areFirst = missing.every((word) => /^[A-Z]/.test(word));
  return areFirst ? words.map((word) => word.replace(/^./, (letter) => letter.toUpperCase())) : words;
}

/** A sentence with a gap for the word, and sometimes with a second gap, for another word. */
function completeSentence(entry: Entry, { form, vocExercise }: QuestionParams): Question | null {
  const [example] = entry.examples;
  if (!example) return null;
  const { stems, answers } =
    form % 3 === 1 ? withSecondGap(example) : { stems: example.pieces, answers: [example.word] };
  const options = shuffle([...answers, ...wrongWordsFor(answers, 4 - answers.length)], entry.meta.vocabulary);
  return {
    exerciseType: sentence,
    completeSentence: { stemDesc: example.target, stems, options, answers, ...gapFields(entry), vocExercise },
  };
}

function withSecondGap({ pieces, word }: Entry['examples'][number]): { stems: string[]; answers: string[] } {
  const stems: string[] = [];
  const answers: string[] = [];
  for (const piece of pieces) {
    const words = piece.match(/[A-Za-z]{4,}/g) ?? [];
    const [other] = words.sort((a, b) => b.length - a.length);
    if (piece === '#') {
      stems.push(piece);
      answers.push(word);
    } else if (other && !answers.some((answer) => answer !== word)) {
      const start = piece.indexOf(other);
      stems.push(...[piece.slice(0, start), '#', piece.slice(start + other.length)].filter(Boolean));
      answers.push(other);
    } else stems.push(piece);
  }
  return { stems, answers };
}

function assemble(entry: Entry, { vocExercise }: QuestionParams): Question | null {
  const word = entry.meta.vocabulary;
  const answers = splitInThree(word);
  if (answers.length < 3) return null;
  const [other] = dictionary.wordsUnrelatedTo(entry, 1);
  const options = shuffle([...answers, ...splitInThree(other?.meta.vocabulary ?? '').slice(0, 2)], word);
  return {
    exerciseType: groups,
    assembleVocabulary: { ...spellingFields(entry), stems: answers.map(() => '#'), options, answers, vocExercise },
  };
}

const splitInThree = (word: string): string[] =>
  word.match(new RegExp(`.{1,${Math.ceil(word.length / 3)}}`, 'g')) ?? [];

/**
 * Asks for the letters of a word, in its sentence if it has one. There is no such question if another word of the same
 * length and meaning would fit, too.
 */
function spell(entry: Entry, { vocExercise }: QuestionParams): Question | null {
  const [{ word, pieces } = { word: entry.meta.vocabulary, pieces: ['#'] }] = entry.examples;
  const answers = [...word];
  if (answers.length > 14 || !/^[a-z]+$/i.test(word) || dictionary.hasTwin(entry)) return null;
  const stems = pieces.flatMap((piece) => (piece === '#' ? answers.map(() => piece) : piece));
  return { exerciseType: keyboard, completeSpell: { ...spellingFields(entry), stems, answers, vocExercise } };
}

function findInGrid(entry: Entry, { vocExercise }: QuestionParams): Question | null {
  const answers = [...entry.meta.vocabulary];
  const size = answers.length <= 7 ? 3 : 4;
  if (answers.length > size * size) return null;
  const path = pathThrough(size, answers.length, entry.meta.vocabulary);
  const fillers = shuffle([...'etaoinshrdlucmpf'], entry.meta.vocabulary);
  const options = fillers.slice(0, size * size).map((filler, cell) => answers[path.indexOf(cell)] ?? filler);
  return {
    exerciseType: grid,
    gridSpell: { ...spellingFields(entry), stems: answers.map(() => '#'), options, answers, vocExercise },
  };
}

/**
 * A path through a square grid, drawn by lot from the seed: its cells, each beside the one before it, none used twice.
 */
function pathThrough(size: number, length: number, seed: string): number[] {
  const cells = Array.from({ length: size * size }, (_, cell) => cell);
  const neighbours = (cell: number) => [
    ...(cell % size > 0 ? [cell - 1] : []),
    ...(cell % size < size - 1 ? [cell + 1] : []),
    ...(cell >= size ? [cell - size] : []),
    ...(cell < size * (size - 1) ? [cell + size] : []),
  ];
  const extendPath = (path: number[]): number[] | null => {
    if (path.length === length) return path;
    const last = path.at(-1);
    const freeCells = last === undefined ? cells : neighbours(last).filter((cell) => !path.includes(cell));
    for (const cell of shuffle(freeCells, seed + path.length)) {
      const fullPath = extendPath([...path, cell]);
      if (fullPath) return fullPath;
    }
    return null;
  };
  return extendPath([]) as number[];
}

export function matchWords(ids: readonly bigint[], learner: Learner, optionCount = 4): Question {
  const entries = ids.map((id) => dictionary.get(id));
  const [first] = entries as [Entry];
  const meaningOf = ({ meta }: Entry) => meta.primaryExplains[0] ?? '';
  const meanings = entries.map(meaningOf);
  const others = dictionary
    .wordsUnrelatedTo(first, wordsInMatch)
    .filter((other) => !meanings.includes(meaningOf(other)));
  // One option is wrong, except in the challenge game, which shows fewer options.
  const wrongEntries = others.slice(0, optionCount > 3 ? 1 : 0);
  const options = shuffle([...entries, ...wrongEntries], first.meta.vocabulary);
  return {
    exerciseType: match,
    vocId: ids[0],
    matchExercise: {
      vocIds: [...ids],
      stems: entries.map(({ meta }) => meta.vocabulary),
      options: options.map(meaningOf),
      answerIndices: entries.map((entry) => options.indexOf(entry)),
      rightVocMetas: entries.map(({ meta }) => meta),
      inUnknownList: ids.map((id) => Number(learner.newWords.has(id))),
      vocExerciseList: ids.map((id) => forecastReviews(learner, id)),
    },
  };
}

const spellingFields = (entry: Entry) => ({ stemDesc: entry.meta.explains.join('\n'), ...gapFields(entry) });

const gapFields = (entry: Entry) => ({ rightVocMeta: entry.meta, ...exampleFields(entry) });

function exampleFields({ examples: [example] }: Entry) {
  return example && { stemText: example.source, stemTran: example.target, usVid: example.usVid, ukVid: example.ukVid };
}
