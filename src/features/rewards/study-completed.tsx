import type { PageBundle } from '~/kit/router/routes';
import { isBoolean } from '~/toolkit/router/smart-bundle';
import { LearnData } from '../session/learn-data';
import { ExerciseCompleted } from './exercise-completed';
import { ExerciseTarget } from './exercise-target';

declare module '~/kit/router/routes' {
  interface Routes {
    '//study_completed': { isNewUserLanding: boolean };
  }
}

/** The page that ends the day's study. It clocks the learner in, so no link may open it. */
export function studyCompleted(bundle: PageBundle<'//study_completed'>) {
  const Page = LearnData.instance.useTargetStyleABTest ? ExerciseTarget : ExerciseCompleted;
  return <Page isNewUser={bundle.require('isNewUserLanding', isBoolean)} />;
}
