import { Picture } from '~/kit/picture';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import styles from './repeat-tips-layer.module.css';

/** The tip that the focus sentence is played three times. The clip pauses until the tip is gone. */
export class RepeatTipsLayer extends StatefulWidget {
  private readonly _hideTimer = this.own(
    new Timer(1500, () => InheritedVideoStudyWidget.of(this)?.updateRepeatTipsLayerVisible(false)),
  );

  override didMount() {
    this._hideTimer.start();
  }

  override build() {
    return (
      <div className={styles.layer}>
        <Picture name="repeat_tips_icon" alt="重点句播放3遍" width={154} height={47} fit="contain" />
      </div>
    );
  }
}
