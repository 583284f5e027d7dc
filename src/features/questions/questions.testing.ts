import { create, type MessageInitShape } from '@bufbuild/protobuf';
import { type ChooseExerciseSchema, type Exercise, ExerciseSchema } from '~/data/messages';

type Init = MessageInitShape<typeof ExerciseSchema>;
type ChoiceInit = MessageInitShape<typeof ChooseExerciseSchema>;

const wordOf = (vocabulary: string, vocId: bigint) => ({
  vocabulary,
  vocId,
  pronounces: [
    { type: 'US', phonetic: 'ˈæpl', audioId: `${vocabulary}.us` },
    { type: 'UK', phonetic: 'ˈæpəl', audioId: `${vocabulary}.uk` },
  ],
  explains: [`${vocabulary}的意思`],
});

const forecast = { predictResultList: [0, 1, 2, 3, 4].map((result) => ({ result, tips: `结果${result}` })) };

export const exercise = (init: Init): Exercise => create(ExerciseSchema, init);

/** Asks for the meaning of a word. The right option is the word itself with 的意思, the others are 甲, 乙 and 丙. */
export function choice(vocabulary: string, vocId: bigint, init: ChoiceInit = {}): Exercise {
  const chooseExercise: ChoiceInit = {
    qaType: 1,
    val: [vocabulary],
    options: [`${vocabulary}的意思`, '甲', '乙', '丙'],
    rightOption: 0,
    rightVocMeta: wordOf(vocabulary, vocId),
    vocExercise: forecast,
    stemText: `This is ${vocabulary}.`,
    stemTran: '例句',
  };
  return exercise({ exerciseType: 1n, vocId, chooseExercise: { ...chooseExercise, ...init } as ChoiceInit });
}

/** Asks for "sail" and "stars" in the gaps of "We # by the #." */
export function sentence(vocId: bigint): Exercise {
  return exercise({
    exerciseType: 8n,
    vocId,
    completeSentence: {
      stemDesc: '我们靠星星航行。',
      stems: ['We', '#', 'by the', '#', '.'],
      options: ['stars', 'sail', 'stars', 'boats'],
      answers: ['sail', 'stars'],
      rightVocMeta: wordOf('sail', vocId),
      vocExercise: forecast,
    },
  });
}

/** Asks for "banana", to be put together from "na", "ba", "na" and "nas". */
export function letterGroups(vocId: bigint): Exercise {
  return exercise({
    exerciseType: 16n,
    vocId,
    assembleVocabulary: {
      stemDesc: '香蕉',
      stems: ['#', '#', '#'],
      options: ['na', 'ba', 'na', 'nas', ''],
      answers: ['ba', 'na', 'na'],
      rightVocMeta: wordOf('banana', vocId),
      vocExercise: forecast,
    },
  });
}

/** Asks to pair words with their meanings. The words have the ids 1, 2 and so on. The meaning 甲 belongs to none. */
export function match(...words: string[]): Exercise {
  const rightVocMetas = words.map((word, index) => wordOf(word, BigInt(index + 1)));
  return exercise({
    exerciseType: 128n,
    matchExercise: {
      stems: words,
      options: ['甲', ...words.map((word) => `${word}的意思`)],
      answerIndices: words.map((_, index) => index + 1),
      rightVocMetas,
      vocExerciseList: words.map(() => forecast),
    },
  });
}

const spellingOf = (word: string, vocId: bigint) => ({
  stemDesc: `${word}的意思`,
  stems: [...word].map(() => '#'),
  answers: [...word],
  rightVocMeta: wordOf(word, vocId),
  vocExercise: forecast,
});

/** Asks for all letters of a word, to be typed. */
export const keyboardSpelling = (word: string, vocId: bigint): Exercise =>
  exercise({ exerciseType: 32n, vocId, completeSpell: spellingOf(word, vocId) });

/** Asks for a word in a square grid, whose letters are given row by row. */
export const gridSpelling = (word: string, letters: string, vocId: bigint): Exercise =>
  exercise({ exerciseType: 64n, vocId, gridSpell: { ...spellingOf(word, vocId), options: [...letters] } });
