import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { NavigatorType } from '~/toolkit/router/smart-router';
import type { BuildContext } from '~/toolkit/widget';

/** Where a review, or a look at the words, is started from. */
export const ENTRY_FROM_STUDY = 'study';
export const ENTRY_FROM_SUMMARY = 'review_summary';
export const ENTRY_FROM_TARGET_FINISH = 'target_finish_show_to_review';
export const ENTRY_FROM_CONTINUE_CLOCK = 'continue_clock_in_to_review';
// These review the new-words book.
export const ENTRY_FROM_BOOK_SUMMARY = 'book_review_summary';
export const ENTRY_FROM_UNIT = 'book_unit_new_words_book_tab';
export const ENTRY_FROM_BOOK = 'book_all_new_words_book_tab';
export const ENTRY_FROM_LEARN_MASTER = 'learn_master';
export const ENTRY_FROM_LEARN_ICON = 'icon_new_words_book_tab';
export const ENTRY_FROM_MINE = 'new_words_book_page';

/** All kinds of questions, one bit each. */
const allExerciseTypes = '253';

/** Opens the review with the kinds of questions that the learner chose. */
export async function gotoReview(
  context: BuildContext,
  logEnterFrom: string,
  { navigatorType = 'pushReplacement' }: { navigatorType?: NavigatorType } = {},
): Promise<void> {
  const preferences = await SpUtil.getInstance();
  await KivoRouter.navigatorPushBySchema(context, '//exercise_review', {
    navigatorType,
    params: {
      exercise_review_type: preferences.getString(SpKeys.reviewSetting) ?? allExerciseTypes,
      log_enter_from: logEnterFrom,
    },
  });
}

export function logReviewClickButton(content: string, status: string): void {
  AppLogUtil.onEventV3('click_button', { content, button_type: 'strengthen_review', status });
}
