import { expect, test } from 'vitest';
import type { FillExercise } from '~/data/messages';
import { ExerciseType } from '~/features/session/exercise-type';
import { dictionary } from './dictionary';
import { questionsAbout } from './exercises';
import { Learner } from './learner/learner';

const ids = dictionary.all.map(({ id }) => id);

/** The questions of one kind, which nearly every word allows. */
function questionsOfKind(kind: bigint) {
  const questions = questionsAbout(ids, kind, new Learner(0)).filter(({ exerciseType }) => exerciseType === kind);
  expect(questions.length).toBeGreaterThan(ids.length * 0.85);
  return questions;
}

test('every word in a grid can be traced from letter to neighbouring letter', () => {
  const grids = questionsOfKind(64n).flatMap(({ gridSpell }) => (gridSpell as FillExercise | undefined) ?? []);
  expect(grids.length).toBeGreaterThan(ids.length * 0.95);
  for (const { options, answers } of grids) expect(canTrace(options, answers), answers.join('')).toBe(true);
});

function canTrace(letters: string[], word: string[], path: number[] = []): boolean {
  const size = Math.sqrt(letters.length);
  const isBeside = (a: number, b: number) =>
    Math.abs(a - b) === size || (Math.abs(a - b) === 1 && Math.floor(a / size) === Math.floor(b / size));
  const last = path.at(-1);
  return (
    path.length === word.length ||
    letters.some(
      (letter, cell) =>
        letter === word[path.length] &&
        !path.includes(cell) &&
        (last === undefined || isBeside(last, cell)) &&
        canTrace(letters, word, [...path, cell]),
    )
  );
}

test('a question has an answer for each gap, and all answers among its options', () => {
  for (const { completeSentence, assembleVocabulary, vocId } of [...questionsOfKind(8n), ...questionsOfKind(16n)]) {
    const { stems, answers, options } = (completeSentence ?? assembleVocabulary ?? {}) as Partial<FillExercise>;
    expect(stems?.filter((stem) => stem === '#').length, String(vocId)).toBe(answers?.length);
    expect(options ?? []).toEqual(expect.arrayContaining(answers ?? []));
  }
});

test('the letters of a spelling question complete its sentence, and no other word fits into the gap', () => {
  const questions = questionsOfKind(32n).flatMap(
    ({ completeSpell }) => (completeSpell as FillExercise | undefined) ?? [],
  );
  expect(questions.length).toBeGreaterThan(ids.length * 0.85);
  for (const { stems, answers, stemText } of questions) {
    const letters = answers.values();
    expect(stems.map((stem) => (stem === '#' ? letters.next().value : stem)).join('')).toBe(stemText);
  }
  const spelled = questions.map(({ rightVocMeta }) => rightVocMeta?.vocabulary);
  for (const word of ['luggage', 'baggage', 'liberty', 'option', 'aircraft', 'author', 'modest'])
    expect(spelled).not.toContain(word);
});

test('a word without an example sentence can still be asked in a spelling question', () => {
  const { id = 0n } = dictionary.lookUp('volcano') ?? {};
  expect(questionsAbout([id], 32n, new Learner(0))).toMatchObject([{ completeSpell: { answers: [...'volcano'] } }]);
});

test.each([
  [
    'if only matching questions are wanted, each word that is left over gets a choice of answers',
    128n,
    10,
    [1, 1, 128, 128],
  ],
  [
    'if all kinds of questions are wanted, only the last four words share a matching question',
    ExerciseType.all,
    6,
    [1, 4, 128],
  ],
  ['three words are too few for a matching question', ExerciseType.all, 3, [1, 4, 8]],
])('%s', (_, kinds, count, expected) => {
  const questions = questionsAbout(
    dictionary.withClip.slice(0, count).map(({ id }) => id),
    kinds,
    new Learner(0),
  );
  expect(questions.map(({ exerciseType }) => Number(exerciseType))).toEqual(expected);
});

test('in a choice of four answers, no wrong one shares a meaning with the right one', () => {
  const sensesOf = (lines: string[] = []) => lines.flatMap((line) => line.replace(/^\S+ /, '').split('；'));
  for (const { chooseExercise } of questionsOfKind(1n)) {
    const { options = [], rightOption = 0, rightVocMeta } = chooseExercise ?? {};
    const senses = sensesOf(rightVocMeta?.explains);
    const wrong = options
      .toSpliced(rightOption, 1)
      .map((option) => dictionary.lookUp(option)?.meta.explains ?? [option]);
    const right = wrong.filter((explains) => sensesOf(explains).some((sense) => senses.includes(sense)));
    expect(right, rightVocMeta?.vocabulary).toEqual([]);
    expect(new Set(options).size).toBe(4);
  }
});

test('no wrong word fits into the gap of a sentence: each is another part of speech than the missing one', () => {
  for (const { sentenceVocabulary, completeSentence } of [...questionsOfKind(4n), ...questionsOfKind(8n)]) {
    const { rightVocMeta, options = [] } = sentenceVocabulary ?? completeSentence ?? {};
    const answers = completeSentence?.answers ?? [options[sentenceVocabulary?.rightOption ?? 0]];
    const kinds = kindsOf(rightVocMeta?.explains);
    const fitting = options.filter(
      (option) =>
        !answers.includes(option) &&
        kindsOf(dictionary.lookUp(option)?.meta.explains).some((kind) => kinds.includes(kind)),
    );
    expect(fitting, rightVocMeta?.vocabulary).toEqual([]);
    expect(new Set(options).size).toBe(4);
  }
});

const kindsOf = (explains: string[] = []) => explains.flatMap((line) => line.match(/^\w+/) ?? []);
