import { AppLogUtil } from '~/host/app-log';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { noNextVocId } from '../../words/vocabulary-list-video-notifier';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './word-card.module.css';

/** Leads on from a word card. */
export class ContinueButton extends StatefulWidget {
  private get _text(): string {
    const { pager, data } = InheritedVideoStudyWidget.of(this) as InheritedVideoStudyWidget;
    if (pager.enterFrom === 'words_detail_dialog') return '继续学习';
    if (pager.enterFrom === 'words_detail_lock_screen') return '学习更多单词';
    if (!pager.isLoadingFromVocId) return S.study.rememberedNext;
    return data.nextVocId === noNextVocId ? S.study.finish : S.study.nextWord;
  }

  private readonly _goOn = () => {
    const { pager } = InheritedVideoStudyWidget.of(this) as InheritedVideoStudyWidget;
    if (pager.enterFrom === 'words_detail_dialog') {
      routeOf(this)?.close();
      pager.continueLearn();
    } else {
      pager.nextPageNotifier.notifyListeners();
    }
    AppLogUtil.onEventV3('click_button', {
      content: pager.isLoadingFromVocId ? 'words_video_detail' : 'word_page',
      button_type: 'next',
      position: 'words_video_detail',
      enter_from: pager.enterFrom,
    });
  };

  override build() {
    // A word that was searched for leads to no other.
    if (InheritedVideoStudyWidget.of(this)?.pager.enterFrom === 'words_detail_search') return null;
    return (
      <KivoGestureDetector className={styles.next} onTap={this._goOn}>
        {this._text}
      </KivoGestureDetector>
    );
  }
}
