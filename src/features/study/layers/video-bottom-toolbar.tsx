import { DateUtils } from '~/toolkit/date-utils';
import { isLandscape } from '~/toolkit/window';
import { ClipFollower } from './clip-follower';
import { clipProgress } from './clip-progress';
import styles from './video-bottom-toolbar.module.css';
import { VideoStudySeekBar } from './video-study-seek-bar';

/** Tells how far a clip has played, and lets it go elsewhere. */
export class VideoBottomToolbar extends ClipFollower {
  override build() {
    if (!this.hub) return null;
    const { position, duration } = clipProgress(this.hub);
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
