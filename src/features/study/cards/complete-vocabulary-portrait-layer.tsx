import { FadeAnimation, FadeType } from '~/kit/motion/fade-animation';
import type { Point } from '~/toolkit/gestures/pointer';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import type { ScrollPosition } from '~/toolkit/scrolling/position';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import { ContinueButton } from './continue-button';
import { KeySentence } from './key-sentence';
import { ReplayPoster } from './replay-poster';
import styles from './word-card.module.css';
import { WordPronounces } from './word-pronounces';
import { WordRoots } from './word-roots';
import { WordTitle } from './word-title';

const physics = new ClampingScrollPhysics();

/** The card that explains a word, in portrait. */
export class CompleteVocabularyPortraitLayer extends StatefulWidget {
  override build() {
    const wordPage = InheritedVideoStudyWidget.of(this, { listen: true });
    if (!wordPage?.videoModel.videoCompleteLayerVisible) return null;
    const explains = wordPage.vocMeta?.explains.slice(0, 5).filter((text) => text) ?? [];
    return (
      <div className={styles.card}>
        <FadeAnimation fadeType={FadeType.FADE_IN} duration={500} className={styles.portrait}>
          <KivoSingleChildScrollView physics={physics} rejectGestureConfig={leaveEdgeDragsToPager}>
            <div className={styles.content}>
              <WordTitle wordPage={wordPage} />
              <WordPronounces />
              <p className={styles.explains}>{explains.join('\n')}</p>
              <KeySentence />
              <ReplayPoster />
              <WordRoots morpheme={wordPage.vocMeta?.morpheme} />
            </div>
          </KivoSingleChildScrollView>
          <ContinueButton />
        </FadeAnimation>
      </div>
    );
  }
}

/** A drag beyond the top or the foot of the card moves the pager, to another word. */
function leaveEdgeDragsToPager({ pixels, minScrollExtent, maxScrollExtent }: ScrollPosition, { y }: Point) {
  return { reject: y > 0 ? pixels <= minScrollExtent : pixels >= maxScrollExtent, noFling: false };
}
