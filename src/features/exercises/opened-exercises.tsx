import type { RespOfNextStudyUnit } from '~/data/messages';
import type { PageBundle } from '~/kit/router/routes';
import type { StudySessionParams } from '../session/open-study-unit';
import { ExerciseIntro } from './exercise-intro';
import { ExerciseMain, type ExerciseMainProps } from './exercise-main';

declare module '~/kit/router/routes' {
  interface Routes {
    '//exercise_main': StudySessionParams & { response: RespOfNextStudyUnit };
    '//exercise_intro': StudySessionParams & { response: RespOfNextStudyUnit };
  }
}

const isResponse = (value: unknown): value is RespOfNextStudyUnit =>
  typeof value === 'object' && value !== null && 'exerciseUnit' in value;

/** The questions of a study unit. A link can't open them: its parameters are all texts, and `response` is an object. */
export const exerciseMain = (bundle: PageBundle<'//exercise_main'>) => <ExerciseMain {...readProps(bundle)} />;

/** The questions of a study unit, after a countdown. */
export const exerciseIntro = (bundle: PageBundle<'//exercise_intro'>) => <ExerciseIntro {...readProps(bundle)} />;

function readProps(bundle: PageBundle<'//exercise_main'>): ExerciseMainProps {
  return {
    response: bundle.require('response', isResponse),
    sessionParams: {
      isNewUserLanding: bundle.getBoolean('isNewUserLanding'),
      log_enter_from: bundle.getString('log_enter_from'),
      bookTitle: bundle.getString('bookTitle'),
      bookId: bundle.getInt('bookId'),
    },
  };
}
