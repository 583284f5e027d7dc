import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { type Exercise, RespOfGetAdvancedExercisesSchema } from '~/data/messages';
import { choice, exercise } from '../questions/questions.testing';
import { ReviewRun } from './review-run';

const batch = (index: number, count: number, exerciseList: Exercise[]) =>
  create(RespOfGetAdvancedExercisesSchema, { title: '复习', index, count, exerciseList });

const fourPairs = exercise({
  exerciseType: 128n,
  matchExercise: {
    stems: ['a', 'b', 'c', 'd'],
    options: ['甲', '乙', '丙', '丁'],
    answerIndices: [0, 1, 2, 3],
    rightVocMetas: [{ vocId: 1n }, { vocId: 2n }, { vocId: 3n }, { vocId: 4n }],
  },
});

test.each([
  ['the planned number of words is reached', 18, 20, ['复习19/20', '复习20/20']],
  ['no question is left', 0, 20, ['复习1/20', '复习2/20', '复习6/20', '复习7/20']],
  ['a question about four words goes past the planned number', 0, 5, ['复习1/5', '复习2/5', '复习5/5']],
])('a review ends when %s', (_, index, count, headings) => {
  const run = new ReviewRun();
  run.takeQuestions(batch(index, count, [choice('a', 11n), choice('b', 12n), fourPairs, choice('c', 13n)]));
  const seen: string[] = [];
  while (run.next()) seen.push(run.title + run.position);
  expect(seen).toEqual(headings);
  expect(run.isAtEnd).toBe(true);
});

test('a review skips questions that can’t be shown', () => {
  const run = new ReviewRun();
  const unknown = [exercise({ exerciseType: 2n }), exercise({ exerciseType: 1n })];
  expect(run.takeQuestions(batch(0, 3, unknown))).toBe(false);
  expect(run.takeQuestions(batch(0, 3, [...unknown, choice('a', 1n)]))).toBe(true);
  expect(run.next()?.exercise.vocId).toBe(1n);
  expect(run.title + run.position).toBe('复习1/3');
  expect(run.isAtEnd).toBe(true);
});
