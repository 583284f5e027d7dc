import type { VocPackage } from '~/data/messages';
import { operations } from '~/data/operations';
import { User } from '~/data/user';
import { KivoRouter } from '~/kit/router/kivo-router';
import { PageOrTab } from '~/toolkit/navigation/page-or-tab';
import type { BuildContext } from '~/toolkit/widget';
import { LandingChecker } from './landing-checker';
import { LearnData } from './learn-data';
import { videoPagerRoute } from './open-study-unit';

const videoStudyRoute = '//video_study';

export interface StudyOptions {
  disableCheckLogin?: boolean;
  forceToLearnUnitId?: number;
  /** The new value of `isCrossUnitLearn` in `LearnData`. */
  isCrossUnitLearn?: boolean;
  isForceRefreshData?: boolean;
  isNewUserLanding?: boolean;
  /** Starts the book again from its beginning, or only its unit `relearnUnitId`. */
  isRelearn?: boolean;
  relearnUnitId?: number;
  /** The word book, unless it is the learner's current one. */
  vocPackage?: VocPackage;
}

/** Loads the code for the start of a study session, and for its first page, which mostly shows a word. */
export function prepareStudy(): void {
  void operations.NextStudyUnit.load();
  KivoRouter.prepare(videoStudyRoute);
  KivoRouter.prepare(videoPagerRoute);
}

/**
 * Opens a study session, and resolves once its loading page is closed or replaced. With `popCurrent`, the session takes
 * the place of the current page.
 */
export async function jumpToVideoStudyPage(
  context: BuildContext,
  popCurrent: boolean,
  enterFrom: string,
  options: StudyOptions = {},
): Promise<unknown> {
  prepareStudy();
  const mayStudyAsGuest = await LandingChecker.shouldSkipLoginCheck();
  // `page` outlives the widget that called this: a sign-in on the way builds the page's content anew.
  const page = PageOrTab.of(context);
  const isSameLearner = User.instance.watchLearner();
  if (!options.disableCheckLogin && !mayStudyAsGuest && !(await KivoRouter.checkLogin(page, enterFrom)))
    return undefined;
  if (isSameLearner()) return openStudy(page, popCurrent, enterFrom, options, mayStudyAsGuest);
  // The options were for the book and the progress of another learner, so they are dropped.
  await LearnData.instance.getDailyVocPackageAndLoadingIfEmpty();
  return openStudy(page, popCurrent, enterFrom, {}, mayStudyAsGuest);
}

async function openStudy(
  page: BuildContext,
  popCurrent: boolean,
  enterFrom: string,
  options: StudyOptions,
  mayStudyAsGuest: boolean,
): Promise<unknown> {
  const data = LearnData.instance;
  const book = data.getPackInfo(options.vocPackage);
  data.isCrossUnitLearn = options.isCrossUnitLearn ?? false;
  return KivoRouter.navigatorFadePushBySchema(page, videoStudyRoute, {
    navigatorType: popCurrent ? 'pushReplacement' : 'push',
    params: {
      book_title: book?.title ?? '',
      book_id: book?.packageId ?? 0,
      force_to_learn_unit_id: options.forceToLearnUnitId ?? 0,
      relearn_unit_id: options.relearnUnitId ?? 0,
      clock_in_count: data.getDailyVocPackage()?.clockInCount ?? 0,
      is_new_user_landing: options.isNewUserLanding || (mayStudyAsGuest && !User.instance.isLoggedIn),
      is_continue_study_from_complete: options.isForceRefreshData ?? false,
      is_relearn: options.isRelearn ?? false,
      log_enter_from: enterFrom,
    },
  });
}
