import { expect, test } from 'vitest';
import { ExerciseDataWrapper } from '../questions/exercise-data-wrapper';
import { choice, exercise, sentence } from '../questions/questions.testing';
import { logEventParams } from './exercise-type';

const words = [
  { vocabulary: 'melt', vocId: 1n },
  { vocabulary: 'calm', vocId: 2n },
];
const match = { stems: ['melt', 'calm'], options: ['融化', '平静', '跳'], answerIndices: [0, 1], rightVocMetas: words };

test.each([
  ['a multiple-choice question', choice('apple', 7n), { vocabulary: 'apple', vocId: 7n, quizType: 'eng2chi' }],
  ['a sentence with gaps', sentence(8n), { vocabulary: 'sail', vocId: 8n, quizType: 'word4sentence' }],
  [
    'a question that matches words and meanings',
    exercise({ exerciseType: 128n, matchExercise: match }),
    { vocabulary: 'melt|calm', vocId: 0n, quizType: 'words_drops' },
  ],
])('%s is asked, and the analytics get its words and its kind', (_, asked, params) => {
  expect(ExerciseDataWrapper.ofAll([asked])).toHaveLength(1);
  expect(logEventParams(asked)).toEqual(params);
});

test.each([
  ['a question of an unknown kind', exercise({ exerciseType: 2n })],
  ['an exercise without its question', exercise({ exerciseType: 16n })],
  ['a multiple-choice question without its right option', choice('apple', 7n, { options: [] })],
  ['a multiple-choice question without its word', choice('apple', 7n, { rightVocMeta: undefined })],
  [
    'a matching question that lacks the meaning of a word',
    exercise({ exerciseType: 128n, matchExercise: { ...match, answerIndices: [0, 3] } }),
  ],
])('%s isn’t asked', (_, asked) => {
  expect(ExerciseDataWrapper.ofAll([asked])).toHaveLength(0);
  expect(logEventParams(asked)).toEqual({ vocabulary: '', vocId: null, quizType: '' });
});
