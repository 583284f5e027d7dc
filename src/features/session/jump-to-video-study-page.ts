import type { VocPackage } from '~/data/messages';
import { User } from '~/data/user';
import { KivoRouter } from '~/kit/router/kivo-router';
import { LoginInterceptModel } from '~/kit/router/login-intercept-model';
import type { BuildContext } from '~/toolkit/widget';
import { LandingChecker } from './landing-checker';
import { LearnData } from './learn-data';

export const videoStudyRoute = '//video_study';

export interface StudyOptions {
  disableCheckLogin?: boolean;
  forceToLearnUnitId?: number;
  /** Goes on into the next unit of the book. */
  isCrossUnitLearn?: boolean;
  isForceRefreshData?: boolean;
  isNewUserLanding?: boolean;
  /** Starts a finished book again. */
  isRelearn?: boolean;
  relearnUnitId?: number;
  /** The word book, unless it is the learner's current one. */
  vocPackage?: VocPackage;
}

/** Opens a study session, and gives what its page is closed with. `popCurrent` puts it in the place of the page that asks. */
export async function jumpToVideoStudyPage(
  context: BuildContext,
  popCurrent: boolean,
  enterFrom: string,
  options: StudyOptions = {},
): Promise<unknown> {
  const clockInCount = LearnData.instance.getDailyVocPackage()?.clockInCount ?? 0;
  const book = LearnData.instance.getPackInfo(options.vocPackage);
  LearnData.instance.isCrossUnitLearn = options.isCrossUnitLearn ?? false;

  const isLoginSkipped = await LandingChecker.shouldSkipLoginCheck();
  const isLogin = await User.instance.isLogin();
  return KivoRouter.navigatorFadePushBySchema(context, videoStudyRoute, {
    settings: { name: videoStudyRoute },
    navigatorType: popCurrent ? 'pushReplacement' : 'push',
    loginInterceptModel: new LoginInterceptModel(!options.disableCheckLogin && !isLoginSkipped, enterFrom),
    params: {
      book_title: book?.title ?? '',
      book_id: book?.packageId ?? 0,
      force_to_learn_unit_id: options.forceToLearnUnitId ?? 0,
      relearn_unit_id: options.relearnUnitId ?? 0,
      clock_in_count: clockInCount,
      is_new_user_landing: options.isNewUserLanding || (isLoginSkipped && !isLogin),
      is_continue_study_from_complete: options.isForceRefreshData ?? false,
      is_relearn: options.isRelearn ?? false,
      log_enter_from: enterFrom,
    },
  });
}
