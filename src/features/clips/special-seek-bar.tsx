import type { VideoProgressColors } from '~/kit/video-progress-colors';
import { clamp } from '~/toolkit/animation/curves';
import { videoSliderShapes } from '~/toolkit/slider/video-slider-shapes';
import { ClipFollower } from '../video/clip-follower';
import { ClipSlider } from '../video/clip-slider';
import styles from './special-seek-bar.module.css';

export interface SpecialSeekBarProps {
  /** Whether the thumb is shown, and can be moved. */
  canSeek: boolean;
  colors: VideoProgressColors;
  /** The colour of the thumb; without it, that of the played part. */
  dotColor?: string;
}

const shapes = videoSliderShapes(6);

/** The thin line along the lower edge of a clip, which shows how much has been played and how much is loaded. */
export class SpecialSeekBar extends ClipFollower<SpecialSeekBarProps> {
  override build() {
    const { canSeek, colors, dotColor = colors.played } = this.props;
    const { duration = null, buffered = [] } = this.scope?.controller?.value ?? {};
    const bufferedEnd = Math.max(0, ...buffered.map((range) => range.end));
    const bufferedFraction = duration ? clamp(bufferedEnd / duration, 0, 1) : 0;
    const theme = {
      ...shapes,
      trackHeight: 2,
      overlayRadius: 0,
      activeTrackColor: colors.played,
      inactiveTrackColor: 'transparent',
      thumbColor: canSeek ? dotColor : 'transparent',
    };
    return (
      <div className={styles.bar} style={{ pointerEvents: canSeek ? 'auto' : 'none' }}>
        <div className={styles.line} style={{ background: colors.background }}>
          <div style={{ width: `${bufferedFraction * 100}%`, height: '100%', background: colors.buffered }} />
        </div>
        <div className={styles.slider}>
          <ClipSlider theme={theme} isEnabled={canSeek} />
        </div>
      </div>
    );
  }
}
