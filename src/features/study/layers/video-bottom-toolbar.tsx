import { DateUtils } from '~/toolkit/date-utils';
import { isLandscape } from '~/toolkit/window';
import { ClipFollower } from '../../video/clip-follower';
import { clipProgress } from '../../video/clip-progress';
import { VideoStudySeekBar } from '../../video/video-study-seek-bar';
import styles from './video-bottom-toolbar.module.css';

/** Shows how far a clip has played, with a seek bar to go to another place in it. */
export class VideoBottomToolbar extends ClipFollower {
  override build() {
    if (!this.scope) return null;
    const { position, duration } = clipProgress(this.scope);
    const [played, whole] = [position, duration].map((time) => DateUtils.formatVideoDuration(time));
    if (isLandscape()) {
      return (
        <div className={styles.wide}>
          <span>{played}</span>
          <VideoStudySeekBar trackHeight={4} />
          <span>{whole}</span>
        </div>
      );
    }
    return (
      <div className={styles.narrow}>
        <p>{`${played}/${whole}`}</p>
        <VideoStudySeekBar trackHeight={2} />
      </div>
    );
  }
}
