import { KivoRouter } from '~/kit/router/kivo-router';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { type BookOrUnit, confirmRelearn } from './confirm-relearn';
import { jumpToVideoStudyPage, type StudyOptions } from './jump-to-video-study-page';
import { LearnData } from './learn-data';

interface StudyWordsOptions extends StudyOptions {
  bookOrUnit: BookOrUnit;
  /** The name of the page, for the analytics of the sign-in. */
  logName: string;
  enterFrom: string;
}

/**
 * Opens a study session in place of a page that lists words. A guest signs in first. With `isRelearn`, the learner is
 * then asked whether to begin again from the start.
 */
export async function studyWords(
  page: BuildContext,
  { bookOrUnit, logName, enterFrom, ...options }: StudyWordsOptions,
) {
  const route = routeOf(page);
  if (!(await KivoRouter.checkLogin(page, logName)) || !route?.isActive) return;
  if (options.isRelearn && !(await confirmRelearn(page, bookOrUnit))) return;
  // Loads the study data of a learner who has just signed in, since they have a book and progress of their own.
  await LearnData.instance.getDailyVocPackageAndLoadingIfEmpty();
  await jumpToVideoStudyPage(page, true, enterFrom, options);
}
