import type { RespOfNextStudyUnit } from '~/data/messages';
import type { PageBundle } from '~/kit/router/routes';
import { isBoolean } from '~/toolkit/router/smart-bundle';
import { LearnData } from '../session/learn-data';
import type { StudySessionParams } from '../session/open-study-unit';
import type { WordClipsOptions } from '../session/open-word-clips';
import type { VocabularyListBaseLogic } from '../session/vocabulary-list-base-logic';
import { VideoPager } from './video-pager';
import { VideoStudyDataType, VideoStudyDataWrapper } from './video-study-data-wrapper';

const { LOADING_NET_ACTION, LOADING_VOC_ID_ACTION, STUDY_UNIT_DATA } = VideoStudyDataType;

declare module '~/kit/router/routes' {
  interface Routes {
    '//video_pager': StudySessionParams & { response?: RespOfNextStudyUnit; nextTaskType?: number };
    '//word_clips': {
      vocId: bigint;
      occasion: WordClipsOptions['occasion'];
      nextText?: string;
      continueLearn?: () => void;
      list?: VocabularyListBaseLogic;
      onWordSeen?: (vocId: bigint) => void;
      videoSource: string;
      log_enter_from: string;
    };
  }
}

const isId = (value: unknown) => typeof value === 'bigint';

/**
 * The pager of a study session. It begins with the unit in `response`, or else with the next one from the service. A
 * link can't open it, since all parameters of a link are texts.
 */
export function studyPager(bundle: PageBundle<'//video_pager'>) {
  const response = bundle.get('response') as RespOfNextStudyUnit | undefined;
  const initialData = response
    ? new VideoStudyDataWrapper(STUDY_UNIT_DATA).takeUnit(response)
    : new VideoStudyDataWrapper(LOADING_NET_ACTION, { nextTaskType: bundle.getInt('nextTaskType') });
  return (
    <VideoPager
      initialData={initialData}
      bookTitle={bundle.getString('bookTitle')}
      bookId={bundle.getInt('bookId')}
      enterFrom={bundle.getString('log_enter_from')}
      isNewUserLanding={bundle.require('isNewUserLanding', isBoolean)}
    />
  );
}

/** The pager of one word, and of those that follow it in its list. */
export function wordPager(bundle: PageBundle<'//word_clips'>) {
  const vocIdFromVocabularyBook = bundle.require('vocId', isId);
  const nextUnitTips = bundle.getString('nextText');
  const book = LearnData.instance.getPackInfo();
  return (
    <VideoPager
      initialData={new VideoStudyDataWrapper(LOADING_VOC_ID_ACTION, { vocIdFromVocabularyBook, nextUnitTips })}
      occasion={bundle.get('occasion') as WordClipsOptions['occasion']}
      bookTitle={book?.title}
      bookId={book?.packageId}
      enterFrom={bundle.getString('log_enter_from')}
      videoSource={bundle.getString('videoSource')}
      list={bundle.get('list') as VocabularyListBaseLogic | undefined}
      onWordSeen={bundle.get('onWordSeen') as ((vocId: bigint) => void) | undefined}
      continueLearn={bundle.get('continueLearn') as (() => void) | undefined}
    />
  );
}
