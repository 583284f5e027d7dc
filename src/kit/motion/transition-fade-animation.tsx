import type { ReactNode } from 'react';
import { AnimatedBox } from '~/toolkit/animation/animated-box';
import { AnimationController } from '~/toolkit/animation/controller';
import { type Curve, cubic } from '~/toolkit/animation/curves';
import { Movement } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './transition-fade-animation.module.css';

export interface TransitionFadeAnimationProps {
  outWidget: ReactNode;
  inWidget: ReactNode;
  /** Milliseconds. */
  duration?: number;
  curve?: Curve;
  /** Whether the fade starts by itself; else it waits for `startAnimation`. */
  startAnimationWhenInit?: boolean;
}

const defaultCurve = cubic(0.32, 0.94, 0.6, 1);

/** Shows `outWidget`, and then fades to `inWidget`. Only what can be seen is built. */
export class TransitionFadeAnimation extends StatefulWidget<TransitionFadeAnimationProps> {
  private readonly _fade = this.own(new AnimationController({ owner: this, duration: this.props.duration ?? 167 }));
  private readonly _movement = new Movement(0.1);
  private _showsOutWidget = true;
  private _showsInWidget = false;

  override initState() {
    if (this.props.startAnimationWhenInit) void this.startAnimation();
  }

  /** Fades from `outWidget` to `inWidget`, also if that has happened before. */
  async startAnimation(): Promise<void> {
    this.setState(() => {
      this._showsOutWidget = true;
      this._showsInWidget = true;
    });
    const isOver = await this._fade.forward(0);
    if (!isOver) return;
    this.setState(() => {
      this._showsOutWidget = false;
    });
  }

  private _buildLayer(child: ReactNode, opacity: (progress: number) => number) {
    const { curve = defaultCurve } = this.props;
    return (
      <AnimatedBox
        className={styles.layer}
        animations={[this._fade]}
        animate={(element) => {
          const progress = curve(this._fade.value);
          this._movement.to(progress, element.parentElement?.children);
          element.style.opacity = String(opacity(progress));
        }}
      >
        {child}
      </AnimatedBox>
    );
  }

  override build() {
    const { inWidget, outWidget } = this.props;
    return (
      <div className={styles.layers}>
        {this._showsInWidget && this._buildLayer(inWidget, (progress) => progress)}
        {this._showsOutWidget && this._buildLayer(outWidget, (progress) => 1 - progress)}
      </div>
    );
  }
}
