import { KivoRouter } from '~/kit/router/kivo-router';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { confirmRelearn, type Relearned } from './confirm-relearn';
import { jumpToVideoStudyPage, type StudyOptions } from './jump-to-video-study-page';
import { LearnData } from './learn-data';

interface WordsStudy extends StudyOptions {
  what: Relearned;
  /** The page, as the sign-in notes it. */
  place: string;
  enterFrom: string;
}

/**
 * Puts the study of its words in the place of a page that lists them. A guest signs in first, and whoever begins anew is
 * asked after that.
 */
export async function studyWords(page: BuildContext, { what, place, enterFrom, ...options }: WordsStudy) {
  const route = routeOf(page);
  if (!(await KivoRouter.checkLogin(page, place)) || !route?.isActive) return;
  if (options.isRelearn && !(await confirmRelearn(page, what))) return;
  // Who has just signed in has a book and progress of their own.
  await LearnData.instance.getDailyVocPackageAndLoadingIfEmpty();
  await jumpToVideoStudyPage(page, true, enterFrom, options);
}
