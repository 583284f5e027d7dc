import type { RespOfNextStudyUnit } from '~/data/messages';
import type { PageBundle } from '~/kit/router/routes';
import type { StudyRun } from '../session/open-study-unit';
import { ExerciseIntro } from './exercise-intro';
import { ExerciseMain, type ExerciseMainProps } from './exercise-main';

declare module '~/kit/router/routes' {
  interface Routes {
    '//exercise_main': StudyRun & { response: RespOfNextStudyUnit };
    '//exercise_intro': StudyRun & { response: RespOfNextStudyUnit };
  }
}

const isResponse = (value: unknown): value is RespOfNextStudyUnit =>
  typeof value === 'object' && value !== null && 'exerciseUnit' in value;

/** The questions of a study unit. A link can't open them: its parameters are all texts, and `response` is an object. */
export const exerciseMain = (bundle: PageBundle<'//exercise_main'>) => <ExerciseMain {...read(bundle)} />;

/** The questions of a study unit, after a countdown. */
export const exerciseIntro = (bundle: PageBundle<'//exercise_intro'>) => <ExerciseIntro {...read(bundle)} />;

function read(bundle: PageBundle<'//exercise_main'>): ExerciseMainProps {
  return {
    response: bundle.require('response', isResponse),
    run: {
      isNewUserLanding: bundle.getBoolean('isNewUserLanding'),
      log_enter_from: bundle.getString('log_enter_from'),
      bookTitle: bundle.getString('bookTitle'),
      bookId: bundle.getInt('bookId'),
    },
  };
}
