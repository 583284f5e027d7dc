import { Picture } from '~/kit/picture';
import { DateUtils } from '~/toolkit/date-utils';
import { VideoItemUtil } from '../video-item-util';
import styles from './layers.module.css';

/** Lies over a clip that hasn't begun, or that `endTurn` has paused: the play sign, number of views and length. */
export function VideoPauseLayer({ playCount, duration }: { playCount: number; duration: number }) {
  return (
    <div className={styles.layer}>
      <Picture name="video_play" width={48} height={48} />
      <p className={styles.views}>
        <span className={styles.digits}>{VideoItemUtil.playCountDigits(playCount)}</span>
        {VideoItemUtil.getPlayCountSuffix(playCount)}
      </p>
      <span className={styles.duration}>{DateUtils.formatVideoDuration(duration)}</span>
    </div>
  );
}
