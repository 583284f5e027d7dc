import type { RespOfNextStudyUnit } from '~/data/messages';
import type { SmartBundle } from '~/toolkit/router/smart-bundle';
import { ExerciseIntro } from './exercise-intro';
import { ExerciseMain, type ExerciseMainProps } from './exercise-main';

const isResponse = (value: unknown): value is RespOfNextStudyUnit =>
  typeof value === 'object' && value !== null && 'exerciseUnit' in value;

/** The questions of a study unit. No link opens them: its parameters would all be texts. */
export const exerciseMain = (bundle: SmartBundle) => <ExerciseMain {...read(bundle)} />;

/** The same after a count-down. */
export const exerciseIntro = (bundle: SmartBundle) => <ExerciseIntro {...read(bundle)} />;

function read(bundle: SmartBundle): ExerciseMainProps {
  return {
    response: bundle.require('response', isResponse),
    run: {
      isNewUserLanding: bundle.getBoolean('isNewUserLanding'),
      enterFrom: bundle.getString('enterFrom'),
      bookTitle: bundle.getString('bookTitle'),
      bookId: bundle.getInt('bookId'),
    },
  };
}
