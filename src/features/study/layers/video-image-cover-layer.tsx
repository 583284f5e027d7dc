import { AdvancedImage } from '~/kit/advanced-image';
import { Picture } from '~/kit/picture';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { posterAddress } from '../cards/poster-address';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './video-image-cover-layer.module.css';

/** The clip's poster, until the clip plays. Touches go to the player below it. */
export class VideoImageCoverLayer extends StatefulWidget {
  override build() {
    const wordPage = InheritedVideoStudyWidget.of(this, { listen: true });
    const awaitsStart = wordPage?.videoModel.isVideoPause && !wordPage.videoModel.playingToolLayerVisible;
    return (
      <div className={styles.cover}>
        <AdvancedImage
          url={posterAddress(wordPage?.imageUrl ?? null)}
          width="100%"
          height="100%"
          fit="cover"
          colorDecoration="#3b3c4f"
          error={<span className={styles.error}>ERROR</span>}
        />
        {awaitsStart && !isLandscape() && (
          <Picture name="video_play" alt="播放" width={48} height={48} className={styles.sign} />
        )}
      </div>
    );
  }
}
