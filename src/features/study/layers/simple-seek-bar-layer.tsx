import { ClipFollower } from '../../video/clip-follower';
import { clipProgress } from '../../video/clip-progress';
import { FocusProgressPointBar } from '../../video/focus-progress-point-bar';
import styles from './simple-seek-bar-layer.module.css';

/** A thin line along the foot of a clip that shows how far it has played. */
export class SimpleSeekBarLayer extends ClipFollower {
  override build() {
    if (!this.scope) return null;
    const { played, focusPoint } = clipProgress(this.scope);
    return (
      <div className={styles.bar}>
        <div className={styles.mark}>
          <FocusProgressPointBar focusPointValue={focusPoint} trackHeight={2} />
        </div>
        <div className={styles.played} style={{ scale: `${played} 1` }} />
      </div>
    );
  }
}
