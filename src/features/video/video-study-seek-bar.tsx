import type { SliderTheme } from '~/toolkit/slider/slider-theme';
import { videoSliderShapes } from '~/toolkit/slider/video-slider-shapes';
import { ClipFollower } from './clip-follower';
import { clipProgress } from './clip-progress';
import { ClipSlider } from './clip-slider';
import { FocusProgressPointBar } from './focus-progress-point-bar';
import styles from './video-study-seek-bar.module.css';

const thumbRadius = 8;

const theme = {
  ...videoSliderShapes(thumbRadius),
  activeTrackColor: '#ffffff80',
  inactiveTrackColor: 'transparent',
  overlayRadius: 0,
  trackRect: (width, height, { trackHeight }) => ({
    left: thumbRadius,
    top: (height - trackHeight) / 2,
    width: width - 2 * thumbRadius,
    height: trackHeight,
  }),
} satisfies Partial<SliderTheme>;

/** The seek bar of a clip, with a mark where its focus sentence begins. */
export class VideoStudySeekBar extends ClipFollower<{ trackHeight: number }> {
  override build() {
    if (!this.scope) return null;
    const { trackHeight } = this.props;
    return (
      <div className={styles.bar}>
        <div className={styles.track} style={{ height: trackHeight }}>
          <FocusProgressPointBar focusPointValue={clipProgress(this.scope).focusPoint} trackHeight={trackHeight} />
        </div>
        <ClipSlider theme={{ ...theme, trackHeight }} />
      </div>
    );
  }
}
