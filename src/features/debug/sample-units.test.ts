import { expect, test } from 'vitest';
import { ExerciseDataWrapper } from '../questions/exercise-data-wrapper';
import { unitOfChoices, unitOfEveryKind } from './sample-units';

test.each([
  ['every kind', unitOfEveryKind, [1n, 4n, 8n, 16n, 32n, 64n, 128n]],
  ['choices', unitOfChoices, Array(8).fill(1n)],
])('the sample session of %s can be answered throughout', (_, unit, kinds) => {
  const exercises = unit().exerciseUnit?.exerciseList ?? [];
  expect(ExerciseDataWrapper.ofAll(exercises).map(({ exercise }) => exercise.exerciseType)).toEqual(kinds);
  for (const { completeSentence, assembleVocabulary, gridSpell } of exercises) {
    const { answers = [], options = [] } = completeSentence ?? assembleVocabulary ?? gridSpell ?? {};
    expect(options).toEqual(expect.arrayContaining(answers));
  }
});
