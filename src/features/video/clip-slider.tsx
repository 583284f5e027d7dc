import { Timer } from '~/toolkit/clock';
import { KivoSlider } from '~/toolkit/slider/slider';
import type { SliderTheme } from '~/toolkit/slider/slider-theme';
import { ClipFollower } from './clip-follower';
import { clipProgress } from './clip-progress';

export interface ClipSliderProps {
  theme: Partial<SliderTheme>;
  isEnabled?: boolean;
}

/** How far a clip has played. What happens where the thumb is let go is up to the clip's host. */
export class ClipSlider extends ClipFollower<ClipSliderProps> {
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
    const { theme, isEnabled = true } = this.props;
    return (
      <KivoSlider
        aria-label="播放进度"
        value={this._held ?? clipProgress(this.host).played}
        onChanged={isEnabled ? this._onChanged : undefined}
        onChangeEnd={this._onChangeEnd}
        theme={theme}
      />
    );
  }
}
