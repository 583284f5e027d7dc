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
  { name: 'a choice', asked: choice('apple', 7n), params: { vocabulary: 'apple', vocId: 7n, quizType: 'eng2chi' } },
  { name: 'a sentence', asked: sentence(8n), params: { vocabulary: 'sail', vocId: 8n, quizType: 'word4sentence' } },
  {
    name: 'a match',
    asked: exercise({ exerciseType: 128n, matchExercise: match }),
    params: { vocabulary: 'melt|calm', vocId: 0n, quizType: 'words_drops' },
  },
  { name: 'an unknown kind', asked: exercise({ exerciseType: 2n }), params: null },
  { name: 'a kind without its question', asked: exercise({ exerciseType: 16n }), params: null },
  { name: 'a choice whose right option is missing', asked: choice('apple', 7n, { options: [] }), params: null },
  { name: 'a choice about no word', asked: choice('apple', 7n, { rightVocMeta: undefined }), params: null },
  {
    name: 'a match whose meaning is missing',
    asked: exercise({ exerciseType: 128n, matchExercise: { ...match, answerIndices: [0, 3] } }),
    params: null,
  },
])('only questions that can be answered are asked: $name', ({ asked, params }) => {
  expect(ExerciseDataWrapper.ofAll([asked])).toHaveLength(params ? 1 : 0);
  expect(logEventParams(asked)).toEqual(params ?? { vocabulary: '', vocId: null, quizType: '' });
});
