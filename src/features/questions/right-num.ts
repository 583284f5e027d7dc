import { exerciseRightNum, reviewRightNum, saveExerciseRightNum, saveReviewRightNum } from '~/data/study-flags';
import { ExerciseScene } from './answer-result';

const counters = {
  [ExerciseScene.EXERCISE]: { read: exerciseRightNum, save: saveExerciseRightNum },
  [ExerciseScene.REVIEW]: { read: reviewRightNum, save: saveReviewRightNum },
};

/** Counts one more answer that was right, and gives how many were in a row today. */
export async function advanceRightNum(scene: ExerciseScene): Promise<number> {
  const { read, save } = counters[scene];
  const count = (await read()) + 1;
  void save(count);
  return count;
}

export function resetRightNum(scene: ExerciseScene): void {
  void counters[scene].save(0);
}
