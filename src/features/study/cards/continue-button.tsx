import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import { leadOn } from '../lead-on';
import styles from './word-card.module.css';

/** The button of a word card with which the learner goes on, mostly to the next word. */
export class ContinueButton extends StatefulWidget {
  override build() {
    const wordPage = InheritedVideoStudyWidget.of(this);
    const text = wordPage?.pager.occasion.cardButtonText(wordPage.data);
    if (!text) return null;
    return (
      <KivoGestureDetector className={styles.next} onTap={() => leadOn(this, 'words_video_detail')}>
        {text}
      </KivoGestureDetector>
    );
  }
}
