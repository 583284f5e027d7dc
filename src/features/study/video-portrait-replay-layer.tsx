import { AppLogUtil } from '~/host/app-log';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { InheritedVideoStudyWidget } from './inherited-video-study-widget';
import styles from './video-portrait-replay-layer.module.css';

/** Plays a clip again that has ended. */
export class VideoPortraitReplayLayer extends StatefulWidget {
  private readonly _replay = () => {
    AppLogUtil.onEventV3('click_button', { button_type: 'replay' });
    LoadingBar.of(this)?.showLoading();
    InheritedVideoStudyWidget.of(this)?.updateVideoCompleteLayerVisible(false, { isReplay: true });
  };

  override build() {
    return (
      <div className={styles.layer}>
        <KivoGestureDetector aria-label="重播" onTap={this._replay}>
          <Picture name="video_replay" width={48} height={48} />
        </KivoGestureDetector>
      </div>
    );
  }
}
