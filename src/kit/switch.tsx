import { createRef } from 'react';
import { Haptics } from '~/host/haptics';
import { AnimationController } from '~/toolkit/animation/controller';
import { Curves, lerp } from '~/toolkit/animation/curves';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './switch.module.css';

export interface KivoCupertinoSwitchProps {
  value: boolean;
  /**
   * Asked for another value; the switch shows it once its owner gives it. While the owner is still at it, a dragged thumb
   * stays where it was left. Without an owner it can't be switched.
   */
  onChanged?: ((value: boolean) => unknown) | undefined;
  activeColor: string;
  /** What a screen reader calls it. */
  'aria-label': string;
}

/** The way of the thumb. */
const travel = 20;

/** A switch to be tapped or dragged. Its colour grows inwards from the rim. */
export class KivoCupertinoSwitch extends StatefulWidget<KivoCupertinoSwitchProps> {
  private readonly _hole = createRef<HTMLDivElement>();
  private readonly _thumb = createRef<HTMLDivElement>();
  private readonly _position = this.own(
    new AnimationController({ owner: this, duration: 200, value: this.props.value ? 1 : 0 }),
  );
  /** How far it has answered the finger that rests on it. */
  private readonly _reaction = this.own(new AnimationController({ owner: this, duration: 300 }));
  private _answer: unknown;

  override initState() {
    this._position.addListener(() => this._paint());
    this._reaction.addListener(() => this._paint());
    this._position.addStatusListener((status) => {
      if (status === (this.props.value ? 'dismissed' : 'completed')) {
        this._answer = this.props.onChanged?.(!this.props.value);
      }
    });
  }

  override didMount() {
    this._paint();
  }

  override didUpdateWidget(old: KivoCupertinoSwitchProps) {
    if (old.value !== this.props.value) this._goToValue();
  }

  private _goToValue() {
    if (this.props.value) void this._position.animateTo(1, undefined, Curves.ease);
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
    this.props.onChanged?.(!this.props.value);
    Haptics.lightImpact();
  };

  private readonly _startDrag = () => {
    void this._reaction.forward();
    Haptics.lightImpact();
  };

  private readonly _endDrag = async () => {
    void this._reaction.reverse();
    const hasArrived = await (this._position.value >= 0.5 ? this._position.forward() : this._position.reverse());
    if (!hasArrived) return;
    await this._answer;
    // The owner may have refused the new value.
    if (this.mounted) this._goToValue();
  };

  override build() {
    const { value, onChanged, activeColor } = this.props;
    const gestures = onChanged && {
      onTapDown: this._press,
      onTapUp: this._release,
      onTapCancel: this._release,
      onTap: this._toggle,
      onHorizontalDragStart: this._startDrag,
      onHorizontalDragUpdate: ({ primaryDelta }: { primaryDelta: number }) => {
        this._position.value += primaryDelta / travel;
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
