import { ClipFollower } from '../../video/clip-follower';
import styles from './layers.module.css';

const countDownTime = 3500;

/** Counts the last seconds down before a clip plays once more. */
export class VideoItemLayerCountDown extends ClipFollower {
  override build() {
    const { duration = null, position = 0 } = this.scope?.controller?.value ?? {};
    const remaining = (duration ?? Number.POSITIVE_INFINITY) - position;
    const seconds = Math.trunc(remaining / 1000);
    if (remaining >= countDownTime || seconds < 1) return null;
    return (
      <div className={styles.countDown}>
        {seconds}
        s后重播
      </div>
    );
  }
}
