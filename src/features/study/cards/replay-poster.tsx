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
    const hub = InheritedVideoStudyWidget.of(this, { listen: true });
    if (!hub?.controller) return null;
    const isUnplayed = hub.pager.isLoadingFromVocId && !hub.controller?.value.duration;
    return (
      <KivoGestureDetector className={styles.poster} aria-label="重播" onTap={() => replay(this)}>
        <AdvancedImage
          url={posterAddress(hub.imageUrl)}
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
