import { AppLogUtil } from '~/host/app-log';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './word-card.module.css';

/** Leads on from a word card. */
export class ContinueButton extends StatefulWidget {
  private get _text(): string {
    const { pager, data } = InheritedVideoStudyWidget.of(this) as InheritedVideoStudyWidget;
    if (pager.enterFrom === 'words_detail_dialog') return '继续学习';
    if (pager.enterFrom === 'words_detail_lock_screen') return '学习更多单词';
    if (!pager.isLoadingFromVocId) return '记住了，学下一个';
    return data.nextVocId !== null && data.nextVocId < 0n ? '完成学习' : '下一个单词';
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
    return (
      <KivoGestureDetector className={styles.next} onTap={this._goOn}>
        {this._text}
      </KivoGestureDetector>
    );
  }
}
