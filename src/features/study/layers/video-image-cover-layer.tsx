import { AdvancedImage } from '~/kit/advanced-image';
import { StatefulWidget } from '~/toolkit/widget';
import { posterAddress } from '../cards/poster-address';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './video-image-cover-layer.module.css';

/** The clip's poster, until the clip plays. Touches go to the player below it. */
export class VideoImageCoverLayer extends StatefulWidget {
  override build() {
    const hub = InheritedVideoStudyWidget.of(this);
    return (
      <div className={styles.cover}>
        <AdvancedImage
          url={posterAddress(hub?.imageUrl ?? null)}
          width="100%"
          height="100%"
          fit="cover"
          colorDecoration="#3b3c4f"
          error={<span className={styles.error}>ERROR</span>}
        />
      </div>
    );
  }
}
