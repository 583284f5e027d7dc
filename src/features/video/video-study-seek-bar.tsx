import { Timer } from '~/toolkit/clock';
import { KivoSlider } from '~/toolkit/slider/slider';
import { roundThumb, type SliderTheme } from '~/toolkit/slider/slider-theme';
import { ClipFollower } from './clip-follower';
import { clipProgress } from './clip-progress';
import { FocusProgressPointBar } from './focus-progress-point-bar';
import styles from './video-study-seek-bar.module.css';

const thumbRadius = 8;

const theme = {
  activeTrackColor: '#ffffff80',
  inactiveTrackColor: '#00000080',
  overlayRadius: 0,
  trackRect: (width, height, { trackHeight }) => ({
    left: thumbRadius,
    top: (height - trackHeight) / 2,
    width: width - 2 * thumbRadius,
    height: trackHeight,
  }),
  thumb: roundThumb(thumbRadius),
} satisfies Partial<SliderTheme>;

/**
 * The seek bar of a clip, with a mark where its focus sentence begins. What happens where the thumb is let go is up to
 * the clip's host.
 */
export class VideoStudySeekBar extends ClipFollower<{ trackHeight: number }> {
  /** Where the finger holds the thumb, or has left it until the clip has got there. */
  private _held: number | null = null;
  private readonly _following = this.own(new Timer(500, () => this._hold(null)));

  private _hold(value: number | null) {
    this.setState(() => {
      this._held = value;
    });
  }

  private readonly _onChanged = (value: number) => {
    this._following.cancel();
    this._hold(value);
  };

  private readonly _onChangeEnd = (value: number) => {
    this._following.start();
    this.host?.onClipSought(value);
  };

  override build() {
    if (!this.host) return null;
    const { played, focusPoint } = clipProgress(this.host);
    const { trackHeight } = this.props;
    return (
      <div className={styles.bar}>
        <KivoSlider
          aria-label="播放进度"
          value={this._held ?? played}
          onChanged={this._onChanged}
          onChangeEnd={this._onChangeEnd}
          theme={{ ...theme, trackHeight }}
        />
        <div className={styles.mark}>
          <FocusProgressPointBar focusPointValue={focusPoint} trackHeight={trackHeight} />
        </div>
      </div>
    );
  }
}
