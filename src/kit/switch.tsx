import { createRef } from 'react';
import { Haptics } from '~/host/haptics';
import { AnimationController } from '~/toolkit/animation/controller';
import { Curves, lerp } from '~/toolkit/animation/curves';
import { reportError } from '~/toolkit/errors';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './switch.module.css';

export interface KivoCupertinoSwitchProps {
  value: boolean;
  /**
   * Gets the value that the learner wants. The switch shows it once the owner passes it as `value`. While a promise
   * that this returns is pending, a dragged thumb waits at its new place. Without `onChanged`, the switch is disabled.
   */
  onChanged?: ((value: boolean) => unknown) | undefined;
  activeColor: string;
  /** The switch's name for screen readers. */
  'aria-label': string;
}

/** Pixels that the thumb moves from off to on. */
const thumbTravel = 20;

/** A switch to be tapped or dragged. As it turns on, its colour grows inwards from the rim. */
export class KivoCupertinoSwitch extends StatefulWidget<KivoCupertinoSwitchProps> {
  private readonly _hole = createRef<HTMLDivElement>();
  private readonly _thumb = createRef<HTMLDivElement>();
  private readonly _position = this.own(
    new AnimationController({ owner: this, duration: 200, value: this.props.value ? 1 : 0 }),
  );
  /** The reaction to a finger that rests on the switch, from 0 to 1: the thumb gets longer. */
  private readonly _reaction = this.own(new AnimationController({ owner: this, duration: 300 }));
  /**
   * The change that the owner was asked for and hasn't answered yet. Until then a dragged thumb stays at its new
   * place, and a tapped one doesn't move.
   */
  private _pendingChange: { isOn: boolean; isDragged: boolean; answer: unknown } | null = null;

  /** Whether the thumb belongs at the right, where it means "on". */
  private get _isOn(): boolean {
    return this._pendingChange?.isDragged ? this._pendingChange.isOn : this.props.value;
  }

  override initState() {
    this._position.addListener(() => this._paint());
    this._reaction.addListener(() => this._paint());
    this._position.addStatusListener((status) => {
      if (status === (this._isOn ? 'dismissed' : 'completed')) this._requestChange(!this._isOn, true);
    });
  }

  private _requestChange(isOn: boolean, isDragged: boolean) {
    this._pendingChange = { isOn, isDragged, answer: this.props.onChanged?.(isOn) };
  }

  override didMount() {
    this._paint();
  }

  override didUpdateWidget(old: KivoCupertinoSwitchProps) {
    const { value } = this.props;
    if (old.value === value) return;
    if (this._pendingChange?.isOn === value) this._pendingChange = null;
    this._settleThumb();
  }

  private _settleThumb() {
    if (this._isOn) void this._position.animateTo(1, undefined, Curves.ease);
    else void this._position.animateBack(0, undefined, Curves.ease);
  }

  private _paint() {
    const hole = this._hole.current;
    const thumb = this._thumb.current;
    if (!hole || !thumb) return;
    const position = this._position.value;
    const reaction = Curves.ease(this._reaction.value);
    const rim = 1.5 + 14 * Math.max(reaction, position);
    const left = lerp(1.5, 21.5 - 7 * reaction, position);
    const right = lerp(29.5 + 7 * reaction, 49.5, position);
    hole.style.inset = `${rim}px ${rim}px ${rim}px ${Math.max(rim, left)}px`;
    thumb.style.left = `${left}px`;
    thumb.style.width = `${right - left}px`;
  }

  private readonly _press = () => void this._reaction.forward();
  private readonly _release = () => void this._reaction.reverse();

  private readonly _toggle = () => {
    const { isOn, isDragged } = this._pendingChange ?? { isOn: this.props.value, isDragged: false };
    this._requestChange(!isOn, isDragged);
    if (isDragged) this._settleThumb();
    void this._settleAfterAnswer();
    Haptics.lightImpact();
  };

  private readonly _startDrag = () => {
    void this._reaction.forward();
    Haptics.lightImpact();
  };

  private readonly _endDrag = async () => {
    void this._reaction.reverse();
    const hasArrived = await (this._position.value >= 0.5 ? this._position.forward() : this._position.reverse());
    if (hasArrived) await this._settleAfterAnswer();
  };

  /** Waits for the owner's answer, and moves the thumb to the place of `value`: back, if the change was refused. */
  private async _settleAfterAnswer() {
    const pendingChange = this._pendingChange;
    try {
      await pendingChange?.answer;
    } catch (error) {
      reportError(error, 'uncaught');
    }
    if (pendingChange !== this._pendingChange || !this.mounted) return;
    this._pendingChange = null;
    this._settleThumb();
  }

  override build() {
    const { value, onChanged, activeColor } = this.props;
    const gestures = onChanged && {
      onTapDown: this._press,
      onTapUp: this._release,
      onTapCancel: this._release,
      onTap: this._toggle,
      onHorizontalDragStart: this._startDrag,
      onHorizontalDragUpdate: ({ primaryDelta }: { primaryDelta: number }) => {
        this._position.value += primaryDelta / thumbTravel;
      },
      onHorizontalDragEnd: this._endDrag,
    };
    return (
      <KivoGestureDetector
        className={styles.switch}
        role="switch"
        aria-checked={value}
        aria-disabled={!onChanged}
        aria-label={this.props['aria-label']}
        {...gestures}
      >
        <div className={styles.track} style={{ backgroundColor: value ? activeColor : undefined }}>
          <div ref={this._hole} className={styles.hole} />
          <div ref={this._thumb} className={styles.thumb} />
        </div>
      </KivoGestureDetector>
    );
  }
}
