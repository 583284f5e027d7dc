import type { Exercise } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { BuildContext } from '~/toolkit/widget';

/** The word or question in which the learner has found something wrong. */
export type WrongContent = WrongWord | WrongQuestion;

export interface WrongWord {
  entryFrom: 'word';
  vocId: bigint;
  vocText: string;
  /** The id of the word's clip; 0 if there is none. */
  itemId: bigint;
  haveVideo: boolean;
  haveMorpheme: boolean;
}

export interface WrongQuestion {
  entryFrom: 'question';
  exercise: Exercise;
}

/** The analytics' names for the pages on which wrong content can be reported. */
export const pageLogNames = { word: 'words_video_detail', question: 'exercise_review' };

/** Opens the page on which the learner says what is wrong. */
export function reportWrongContent(context: BuildContext, content: WrongContent): void {
  AppLogUtil.onEventV3('click_button', { button_type: 'report_error', content: pageLogNames[content.entryFrom] });
  void KivoRouter.navigatorPushBySchema(context, '//wrong_content_feedback', { params: { content } });
}
