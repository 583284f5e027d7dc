import { AppLogUtil } from '~/host/app-log';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { NavigatorType } from '~/toolkit/router/smart-router';
import type { BuildContext } from '~/toolkit/widget';
import { readReviewSetting } from './review-setting';

/** Where a review or a list of words is opened from, in the analytics' words. */
export const ENTRY_FROM_STUDY = 'study';
export const ENTRY_FROM_SUMMARY = 'review_summary';
export const ENTRY_FROM_TARGET_FINISH = 'target_finish_show_to_review';
export const ENTRY_FROM_CONTINUE_CLOCK = 'continue_clock_in_to_review';
export const ENTRY_FROM_CALENDAR = 'study_calendar';
// These review the new-words book.
export const ENTRY_FROM_BOOK_SUMMARY = 'book_review_summary';
export const ENTRY_FROM_UNIT = 'book_unit_new_words_book_tab';
export const ENTRY_FROM_BOOK = 'book_all_new_words_book_tab';
export const ENTRY_FROM_LEARN_MASTER = 'learn_master';
export const ENTRY_FROM_LEARN_ICON = 'icon_new_words_book_tab';
export const ENTRY_FROM_MINE = 'new_words_book_page';

const newWordBookEntries = [
  ENTRY_FROM_BOOK_SUMMARY,
  ENTRY_FROM_UNIT,
  ENTRY_FROM_BOOK,
  ENTRY_FROM_LEARN_MASTER,
  ENTRY_FROM_LEARN_ICON,
  ENTRY_FROM_MINE,
];

export const isNewWordBookReview = (entry: string) => newWordBookEntries.includes(entry);

/** Opens the review with the kinds of questions that the learner chose. */
export async function gotoReview(
  context: BuildContext,
  logEnterFrom: string,
  { navigatorType = 'pushReplacement' }: { navigatorType?: NavigatorType } = {},
): Promise<void> {
  const { exerciseTypes } = await readReviewSetting(isNewWordBookReview(logEnterFrom));
  await KivoRouter.navigatorPushBySchema(context, '//exercise_review', {
    navigatorType,
    params: {
      exercise_review_type: String(exerciseTypes),
      log_enter_from: logEnterFrom,
    },
  });
}

export function logReviewClickButton(content: string, status: string): void {
  AppLogUtil.onEventV3('click_button', { content, button_type: 'strengthen_review', status });
}
