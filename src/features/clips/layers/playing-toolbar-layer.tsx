import { Picture } from '~/kit/picture';
import { DateUtils } from '~/toolkit/date-utils';
import { ClipFollower } from '../../video/clip-follower';
import { clipProgress } from '../../video/clip-progress';
import styles from './layers.module.css';

/** Lies over a clip that is paused or, in the pager, hasn't begun: the play sign, and its position and length. */
export class PlayingToolbarLayer extends ClipFollower {
  override build() {
    if (!this.scope) return null;
    const { position, duration } = clipProgress(this.scope);
    return (
      <div className={styles.layer}>
        <Picture name="video_play" width={48} height={48} />
        <div className={styles.toolbar}>
          {DateUtils.formatVideoDuration(position)}/
          {DateUtils.formatVideoDuration(duration || (this.scope.duration ?? 0))}
        </div>
      </div>
    );
  }
}
