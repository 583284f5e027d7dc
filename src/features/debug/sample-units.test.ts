import { expect, test } from 'vitest';
import { ExerciseDataWrapper } from '../questions/exercise-data-wrapper';
import { unitOfChoices, unitOfEveryKind } from './sample-units';

test.each([
  ['unitOfEveryKind', unitOfEveryKind],
  ['unitOfChoices', unitOfChoices],
])('all questions of %s can be answered', (_, unit) => {
  const exercises = unit().exerciseUnit?.exerciseList ?? [];
  expect(exercises).not.toEqual([]);
  expect(ExerciseDataWrapper.ofAll(exercises)).toHaveLength(exercises.length);
  for (const { completeSentence, assembleVocabulary, gridSpell } of exercises) {
    const { answers = [], options = [] } = completeSentence ?? assembleVocabulary ?? gridSpell ?? {};
    expect(options).toEqual(expect.arrayContaining(answers));
  }
});
