import { createRef } from 'react';
import { clamp } from '../animation/curves';
import { GestureArenaTeam } from '../gestures/arena';
import { HorizontalDragGestureRecognizer } from '../gestures/drag';
import { bindGestures } from '../gestures/gesture-binding';
import type { Point } from '../gestures/pointer';
import { KivoTapGestureRecognizer } from '../gestures/tap';
import { targetPlatform } from '../platform';
import { run } from '../run';
import { StatefulWidget } from '../widget';
import styles from './slider.module.css';
import { defaultSliderTheme, type SliderTheme } from './slider-theme';

export interface KivoSliderProps {
  value: number;
  min?: number;
  max?: number;
  /** Has to change `value`, or the thumb stays where it is. Without `onChanged`, the slider can't be moved. */
  onChanged?: ((value: number) => void) | undefined;
  onChangeStart?: ((value: number) => void) | undefined;
  onChangeEnd?: ((value: number) => void) | undefined;
  theme?: Partial<SliderTheme>;
  'aria-label'?: string;
}

/** Ignores presses by a key or a screen reader, which don't point at any place on the slider. */
class SliderTapGestureRecognizer extends KivoTapGestureRecognizer {
  override press(): void {}
}

/** One step of the arrow keys, as a fraction of the range. */
const keyStep = () => (targetPlatform() === 'ios' ? 0.1 : 0.05);

/**
 * Sets a value along a line. Where something else may take the touch, such as a page that scrolls, the thumb moves only
 * once the finger lifts or drags sideways. Elsewhere, it comes to the finger at once.
 */
export class KivoSlider extends StatefulWidget<KivoSliderProps> {
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _tapRecognizer = new SliderTapGestureRecognizer();
  private readonly _dragRecognizer = new HorizontalDragGestureRecognizer();
  private readonly _cleanups: (() => void)[] = [];
  private _size = { width: 0, height: 0 };
  private _isActive = false;
  private _dragFraction = 0;
  private _tapPosition: Point | null = null;

  private get _min(): number {
    return this.props.min ?? 0;
  }

  private get _range(): number {
    return Math.max(0, (this.props.max ?? 1) - this._min);
  }

  private get _isEnabled(): boolean {
    return Boolean(this.props.onChanged) && this._range > 0;
  }

  private get _theme(): SliderTheme {
    return { ...defaultSliderTheme, ...this.props.theme };
  }

  private get _fraction(): number {
    return this._range ? clamp((this.props.value - this._min) / this._range, 0, 1) : 0;
  }

  override initState() {
    const team = new GestureArenaTeam();
    this._tapRecognizer.team = team;
    this._dragRecognizer.team = team;
    this._tapRecognizer.callbacks = {
      onTapUp: ({ globalPosition }) => {
        this._tapPosition = globalPosition;
      },
      onTap: () => {
        if (this._tapPosition) this._startAtPoint(this._tapPosition);
        this._end();
        this._tapPosition = null;
      },
      onTapCancel: () => {
        this._tapPosition = null;
      },
    };
    this._dragRecognizer.callbacks = {
      onStart: ({ globalPosition }) => this._startAtPoint(globalPosition),
      onUpdate: ({ primaryDelta }) => {
        if (!this._isEnabled) return;
        this._dragFraction += primaryDelta / this._trackRect.width;
        this._changeTo(this._dragFraction);
      },
      onEnd: () => this._end(),
      onCancel: () => this._end(),
    };
  }

  override didMount() {
    const box = this._box.current as HTMLDivElement;
    const measure = () => {
      this._size = { width: box.clientWidth, height: box.clientHeight };
      this.setState();
    };
    // No first call of `measure` is needed: the observer also reports the initial size, before the first frame is
    // drawn.
    const observer = new ResizeObserver(() => run('frame', measure));
    observer.observe(box);
    this._cleanups.push(
      () => observer.disconnect(),
      bindGestures(box, { recognizers: () => (this._isEnabled ? [this._dragRecognizer, this._tapRecognizer] : []) }),
    );
  }

  override dispose() {
    for (const cleanUp of this._cleanups) cleanUp();
    this._tapRecognizer.dispose();
    this._dragRecognizer.dispose();
  }

  private get _trackRect() {
    const theme = this._theme;
    return theme.trackRect(this._size.width, this._size.height, theme);
  }

  private _startAtPoint({ x }: Point) {
    const left = this._box.current?.getBoundingClientRect().left ?? 0;
    this._start((x - left - this._trackRect.left) / this._trackRect.width);
  }

  private _start(fraction: number) {
    if (!this._isEnabled || !this.mounted) return;
    this.setState(() => {
      this._isActive = true;
    });
    this.props.onChangeStart?.(this._min + this._fraction * this._range);
    this._dragFraction = fraction;
    this._changeTo(fraction);
  }

  private _changeTo(fraction: number) {
    const value = this._min + clamp(fraction, 0, 1) * this._range;
    if (value !== this.props.value) this.props.onChanged?.(value);
  }

  private _end() {
    if (!this._isActive || !this.mounted) return;
    this.props.onChangeEnd?.(this._min + clamp(this._dragFraction, 0, 1) * this._range);
    this.setState(() => {
      this._isActive = false;
    });
    this._dragFraction = 0;
  }

  private _onKey(event: React.KeyboardEvent) {
    const direction = { ArrowRight: 1, ArrowUp: 1, ArrowLeft: -1, ArrowDown: -1 }[event.key];
    if (!direction || !this._isEnabled) return;
    event.preventDefault();
    this._start(this._fraction + direction * keyStep());
    this._end();
  }

  override build() {
    const theme = this._theme;
    const rect = this._trackRect;
    const thumbX = rect.left + this._fraction * rect.width;
    const shape = { theme, thumbX, isEnabled: this._isEnabled };
    const { overlayRadius: radius, overlayColor } = theme;
    return (
      <div
        ref={this._box}
        className={styles.slider}
        role="slider"
        tabIndex={this._isEnabled ? 0 : -1}
        aria-label={this.props['aria-label']}
        aria-disabled={!this._isEnabled}
        aria-valuemin={this._min}
        aria-valuemax={this._min + this._range}
        aria-valuenow={this.props.value}
        aria-valuetext={`${Math.round(this._fraction * 100)}%`}
        onKeyDown={(event) => this._onKey(event)}
      >
        {theme.buildTrack({ ...shape, rect })}
        <div className={styles.thumb} style={{ left: thumbX, top: rect.top + rect.height / 2 }}>
          {radius > 0 && (
            <div
              className={styles.overlay}
              style={{ inset: -radius, background: overlayColor, transform: `scale(${this._isActive ? 1 : 0})` }}
            />
          )}
          {theme.buildThumb({ ...shape, value: this._fraction })}
        </div>
      </div>
    );
  }
}
