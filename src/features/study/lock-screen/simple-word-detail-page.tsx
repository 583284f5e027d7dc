import type { PageBundle } from '~/kit/router/routes';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { ValueNotifier } from '~/toolkit/notifier';
import { LearnData } from '../../session/learn-data';
import { OrientationState } from '../../session/orientation-state';
import { ScriptLanguage } from '../../video/script-language';
import { SearchWordPopup } from '../../video/search-word-popup';
import { scriptLanguage } from '../../video/video-script-language-notifier';
import { VideoPagerProxy } from '../video-pager-proxy';
import { VideoPagerState } from '../video-pager-state';
import { VideoPortraitTitleBar } from '../video-portrait-title-bar';
import { VideoStudyDataType, VideoStudyDataWrapper } from '../video-study-data-wrapper';
import { LockScreenWord } from './lock-screen-word';

declare module '~/kit/router/routes' {
  interface Routes {
    '//word_detail_page': { voc_id: bigint; pack_id: number; word_detail_entry_from: string };
  }
}

/** The word that the learner has tapped on the lock screen, by itself. */
export class SimpleWordDeatilPage extends OrientationState<{ bundle: PageBundle<'//word_detail_page'> }> {
  private readonly _pager = createPager(this.props.bundle);

  private readonly _leave = () => {
    if (!SearchWordPopup.dismiss()) OrientationState.onBack(this, { backToHome: false });
    return false;
  };

  protected override buildContent() {
    return (
      <WillPopScope onWillPop={this._leave}>
        <VideoPagerProxy state={this._pager}>
          <LockScreenWord pager={this._pager} record={this._pager.currentRecord} />
          <VideoPortraitTitleBar pager={this._pager} onBack={this._leave} />
        </VideoPagerProxy>
      </WillPopScope>
    );
  }
}

function createPager(bundle: PageBundle<'//word_detail_page'>): VideoPagerState {
  const vocIdFromVocabularyBook = bundle.getBigInt('voc_id');
  return new VideoPagerState({
    initialData: new VideoStudyDataWrapper(VideoStudyDataType.LOADING_VOC_ID_ACTION, { vocIdFromVocabularyBook }),
    occasion: 'lockScreen',
    bookTitle: LearnData.instance.getPackInfo()?.title,
    bookId: bundle.getInt('pack_id'),
    enterFrom: bundle.getString('word_detail_entry_from'),
    scriptNotifier: subtitlesInBothLanguages(),
  });
}

/** The languages of the subtitles: both at first, whatever was chosen before. A choice made here is kept for study. */
function subtitlesInBothLanguages(): ValueNotifier<ScriptLanguage> {
  const subtitles = new ValueNotifier(ScriptLanguage.ZH_EN);
  subtitles.addListener(() => {
    scriptLanguage.value = subtitles.value;
  });
  return subtitles;
}
