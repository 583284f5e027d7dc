import { S } from '~/kit/texts';
import type { WordClipsOptions } from '../session/open-word-clips';
import type { VideoStudyDataWrapper } from './video-study-data-wrapper';

/** What the pages of words show and do. That depends on why the learner looks at the words. */
export interface Occasion {
  /** The text above the word. In a study session, the count of its words stands there instead. */
  title: string;
  /** The picture on the button that leaves the page. */
  portraitBackPicture: 'back_arr' | 'back_close';
  landscapeBackPicture: 'back_arr' | 'back_close';
  /** What the buttons to the next word say, on the word card and with the clip. Null where there is no such button. */
  cardButtonText(record: VideoStudyDataWrapper): string | null;
  clipButtonText(record: VideoStudyDataWrapper): string | null;
  /** What the analytics call the page when a button to the next word is tapped. */
  content: 'word_page' | 'words_video_detail';
  /** How often the word card says its word by itself. */
  autoPlayCount: number;
  /** Whether `VideoPager` measures the study time itself, if no session or review does. */
  measuresStudyTime: boolean;
  /** Whether landscape shows the buttons for speed and subtitles all through the clip, not only among its tools. */
  alwaysShowsClipSettings: boolean;
  /** Whether landscape has a button that turns the page back to portrait. */
  hasPortraitButton: boolean;
  /** Whether the button to the next word closes the page, and the page below goes on. */
  nextClosesPage: boolean;
}

const isLast = ({ nextVocId }: VideoStudyDataWrapper) => nextVocId === 'end';
const announcedText = ({ nextUnitTips }: VideoStudyDataWrapper) => nextUnitTips || '下个单词';

const studySession: Occasion = {
  title: '',
  portraitBackPicture: 'back_close',
  landscapeBackPicture: 'back_close',
  cardButtonText: () => '记住了，学下一个',
  clipButtonText: announcedText,
  content: 'word_page',
  autoPlayCount: 3,
  measuresStudyTime: false,
  alwaysShowsClipSettings: false,
  hasPortraitButton: true,
  nextClosesPage: false,
};

const list: Occasion = {
  ...studySession,
  title: S.study.wordMeaning,
  portraitBackPicture: 'back_arr',
  landscapeBackPicture: 'back_arr',
  cardButtonText: (record) => (isLast(record) ? '完成学习' : '下一个单词'),
  clipButtonText: (record) => (isLast(record) ? '完成学习' : '下个单词'),
  content: 'words_video_detail',
  measuresStudyTime: true,
};

const answerSheet: Occasion = {
  ...list,
  title: '',
  portraitBackPicture: 'back_close',
  cardButtonText: () => '继续学习',
  clipButtonText: announcedText,
  autoPlayCount: 1,
  measuresStudyTime: false,
  hasPortraitButton: false,
  nextClosesPage: true,
};

const search: Occasion = { ...list, cardButtonText: () => null, clipButtonText: () => null };

const lockScreen: Occasion = {
  ...search,
  cardButtonText: () => '学习更多单词',
  content: 'word_page',
  alwaysShowsClipSettings: true,
};

/** In a study session, words get a verdict and questions. On other occasions, they are only looked at. */
export type OccasionName = 'studySession' | 'lockScreen' | WordClipsOptions['occasion'];

export const occasions: Record<OccasionName, Occasion> = { studySession, list, answerSheet, search, lockScreen };
