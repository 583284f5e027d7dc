import { KivoRouter } from '~/kit/router/kivo-router';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { confirmRelearn, type Relearned } from './confirm-relearn';
import { jumpToVideoStudyPage, type StudyOptions } from './jump-to-video-study-page';
import { LearnData } from './learn-data';

interface WordsStudy extends StudyOptions {
  what: Relearned;
  /** The name of the page, for the analytics of the sign-in. */
  logName: string;
  enterFrom: string;
}

/**
 * Opens a study session in place of a page that lists words. A guest signs in first. With `isRelearn`, the learner is
 * then asked whether to begin again from the start.
 */
export async function studyWords(page: BuildContext, { what, logName, enterFrom, ...options }: WordsStudy) {
  const route = routeOf(page);
  if (!(await KivoRouter.checkLogin(page, logName)) || !route?.isActive) return;
  if (options.isRelearn && !(await confirmRelearn(page, what))) return;
  // Loads the study data of a learner who has just signed in, since they have a book and progress of their own.
  await LearnData.instance.getDailyVocPackageAndLoadingIfEmpty();
  await jumpToVideoStudyPage(page, true, enterFrom, options);
}
