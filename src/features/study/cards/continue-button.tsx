import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { noNextVocId } from '../../words/vocabulary-list-video-notifier';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import { leadOn } from '../lead-on';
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

  override build() {
    // A word that was searched for leads to no other.
    if (InheritedVideoStudyWidget.of(this)?.pager.enterFrom === 'words_detail_search') return null;
    return (
      <KivoGestureDetector className={styles.next} onTap={() => leadOn(this, 'words_video_detail')}>
        {this._text}
      </KivoGestureDetector>
    );
  }
}
