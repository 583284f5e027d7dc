import type { SmartBundle } from '~/toolkit/router/smart-bundle';
import { LearnData } from '../session/learn-data';
import { ExerciseCompleted } from './exercise-completed';
import { ExerciseTarget } from './exercise-target';

/** The page that ends the day's study, in the learner's style of study. */
export function studyCompleted(bundle: SmartBundle) {
  const Page = LearnData.instance.useTargetStyleABTest ? ExerciseTarget : ExerciseCompleted;
  return <Page isNewUser={bundle.getBoolean('isNewUserLanding')} />;
}
