import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { replay } from './lead-on';
import styles from './video-portrait-replay-layer.module.css';

/** The button that replays a clip which has ended. */
export class VideoPortraitReplayLayer extends StatefulWidget {
  override build() {
    return (
      <div className={styles.layer}>
        <KivoGestureDetector aria-label="重播" onTap={() => replay(this)}>
          <Picture name="video_replay" width={48} height={48} />
        </KivoGestureDetector>
      </div>
    );
  }
}
