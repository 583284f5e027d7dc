import { FadeAnimation, FadeType } from '~/kit/motion/fade-animation';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import { OrientationInherited } from '../../session/orientation-inherited';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import { ContinueButton } from './continue-button';
import { KeySentence } from './key-sentence';
import { ReplayPoster } from './replay-poster';
import styles from './word-card.module.css';
import { WordPronounces } from './word-pronounces';
import { WordTitle } from './word-title';

/** The card that explains a word, in landscape. */
export class CompleteVocabularyLandscapeLayer extends StatefulWidget {
  private readonly _leave = () => void Navigator.of(this)?.maybePop();
  private readonly _switchOrientation = () => this.find(OrientationInherited)?.switchOrientation();

  override build() {
    const wordPage = InheritedVideoStudyWidget.of(this, { listen: true });
    if (!wordPage?.videoModel.videoCompleteLayerVisible) return null;
    const explains = wordPage.vocMeta?.explains.slice(0, 5).filter((text) => text) ?? [];
    return (
      <div className={styles.card}>
        <FadeAnimation fadeType={FadeType.FADE_IN} duration={500} className={styles.landscape}>
          <KivoGestureDetector className={styles.back} aria-label="返回" onTap={this._leave}>
            <Picture name={wordPage.pager.occasion.landscapeBackPicture} width={28} height={28} />
          </KivoGestureDetector>
          {wordPage.pager.occasion.hasPortraitButton && (
            <KivoGestureDetector className={styles.turn} onTap={this._switchOrientation}>
              {S.study.portraitMode}
            </KivoGestureDetector>
          )}
          <div className={styles.left}>
            <KivoSingleChildScrollView>
              <WordTitle wordPage={wordPage} />
              <WordPronounces />
              <p className={styles.explains}>{explains.join('\n')}</p>
              <KeySentence />
            </KivoSingleChildScrollView>
          </div>
          <div className={styles.right}>
            <ReplayPoster />
            <ContinueButton />
          </div>
        </FadeAnimation>
      </div>
    );
  }
}
