import { Timer } from '~/toolkit/clock';
import { KivoSlider } from '~/toolkit/slider/slider';
import type { SliderTheme } from '~/toolkit/slider/slider-theme';
import { ClipFollower } from './clip-follower';
import { clipProgress } from './clip-progress';

export interface ClipSliderProps {
  theme: Partial<SliderTheme>;
  isEnabled?: boolean;
}

/** A slider that shows how far a clip has played. When its thumb is let go, the `ClipScope` decides what happens. */
export class ClipSlider extends ClipFollower<ClipSliderProps> {
  /**
   * Where the finger holds the thumb, from 0 to 1. The thumb stays there for half a second after the finger has left,
   * while the clip jumps to that place. Null while the thumb follows the clip.
   */
  private _heldValue: number | null = null;
  private readonly _releaseTimer = this.own(new Timer(500, () => this._setHeldValue(null)));

  private _setHeldValue(value: number | null) {
    this.setState(() => {
      this._heldValue = value;
    });
  }

  private readonly _onChanged = (value: number) => {
    this._releaseTimer.cancel();
    this._setHeldValue(value);
  };

  private readonly _onChangeEnd = (value: number) => {
    this._releaseTimer.start();
    this.scope?.onClipSought(value);
  };

  override build() {
    if (!this.scope) return null;
    const { theme, isEnabled = true } = this.props;
    return (
      <KivoSlider
        aria-label="播放进度"
        value={this._heldValue ?? clipProgress(this.scope).played}
        onChanged={isEnabled ? this._onChanged : undefined}
        onChangeEnd={this._onChangeEnd}
        theme={theme}
      />
    );
  }
}
