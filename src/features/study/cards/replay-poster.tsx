import { AdvancedImage } from '~/kit/advanced-image';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import { replay } from '../lead-on';
import { posterAddress } from './poster-address';
import styles from './word-card.module.css';

/** A small picture of the clip. A tap on it plays the clip. */
export class ReplayPoster extends StatefulWidget {
  override build() {
    const wordPage = InheritedVideoStudyWidget.of(this, { listen: true });
    if (!wordPage?.controller) return null;
    const isUnplayed = wordPage.pager.isLoadingFromVocId && !wordPage.controller?.value.duration;
    return (
      <KivoGestureDetector className={styles.poster} aria-label="重播" onTap={() => replay(this)}>
        <AdvancedImage
          url={posterAddress(wordPage.imageUrl)}
          width="100%"
          height="100%"
          fit="cover"
          colorDecoration="#e4e8ed"
          error={<span className={styles.noImage}>NO IMAGE</span>}
        />
        <Picture name={isUnplayed ? 'video_play' : 'video_replay'} width={48} height={48} />
      </KivoGestureDetector>
    );
  }
}
