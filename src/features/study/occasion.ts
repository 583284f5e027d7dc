import { S } from '~/kit/texts';
import type { WordClipsOptions } from '../session/open-word-clips';
import type { VideoStudyDataWrapper } from './video-study-data-wrapper';

/** What the pages of words show and do. That depends on why the learner looks at the words. */
export interface Occasion {
  /** The text above the word. In a study session, the count of its words stands there instead. */
  title: string;
  /** The picture on the button that leaves the page. */
  backPicture: 'back_arr' | 'back_close';
  /** What the buttons to the next word say, on the word card and with the clip. Null where there is no such button. */
  cardButton(record: VideoStudyDataWrapper): string | null;
  clipButton(record: VideoStudyDataWrapper): string | null;
  /** What the analytics call the page when a button to the next word is tapped. */
  content: 'word_page' | 'words_video_detail';
  /** How often the word card says its word by itself. */
  spokenCount: number;
  /** Whether the pager measures the study time itself, since no session or review does. */
  isTimed: boolean;
  /** Whether landscape shows the buttons for speed and subtitles all through the clip, not only among its tools. */
  keepsChoices: boolean;
  /** Whether landscape has a button that turns the page back to portrait. */
  canTurn: boolean;
  /** Whether the button to the next word closes the page, and the page below goes on. */
  closesWithNext: boolean;
}

const isLast = ({ nextVocId }: VideoStudyDataWrapper) => nextVocId === 'end';
const announcedText = ({ nextUnitTips }: VideoStudyDataWrapper) => nextUnitTips || '下个单词';

const run: Occasion = {
  title: '',
  backPicture: 'back_close',
  cardButton: () => '记住了，学下一个',
  clipButton: announcedText,
  content: 'word_page',
  spokenCount: 3,
  isTimed: false,
  keepsChoices: false,
  canTurn: true,
  closesWithNext: false,
};

const list: Occasion = {
  ...run,
  title: S.study.wordMeaning,
  backPicture: 'back_arr',
  cardButton: (record) => (isLast(record) ? '完成学习' : '下一个单词'),
  clipButton: (record) => (isLast(record) ? '完成学习' : '下个单词'),
  content: 'words_video_detail',
  isTimed: true,
};

const answerSheet: Occasion = {
  ...list,
  title: '',
  backPicture: 'back_close',
  cardButton: () => '继续学习',
  clipButton: announcedText,
  spokenCount: 1,
  isTimed: false,
  canTurn: false,
  closesWithNext: true,
};

const search: Occasion = { ...list, cardButton: () => null, clipButton: () => null };

const lockScreen: Occasion = { ...search, cardButton: () => '学习更多单词', content: 'word_page', keepsChoices: true };

/** `run` is a study session, whose words get a verdict and questions. On other occasions, words are only looked at. */
export type OccasionName = 'run' | 'lockScreen' | WordClipsOptions['occasion'];

export const occasions: Record<OccasionName, Occasion> = { run, list, answerSheet, search, lockScreen };
