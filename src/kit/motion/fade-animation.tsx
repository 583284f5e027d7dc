import type { ReactNode } from 'react';
import { AnimatedBox } from '~/toolkit/animation/animated-box';
import { AnimationController } from '~/toolkit/animation/controller';
import { Movement } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';

export enum FadeType {
  FADE_IN = 'FADE_IN',
  FADE_OUT = 'FADE_OUT',
}

export interface FadeAnimationProps {
  children: ReactNode;
  fadeType: FadeType;
  /** Milliseconds. */
  duration: number;
  /** Whether the content fades again each time that the owner is rebuilt. */
  enableAnimationWhenUpdate?: boolean;
  className?: string | undefined;
}

/** Fades its content in or out as soon as it is on the screen. */
export class FadeAnimation extends StatefulWidget<FadeAnimationProps> {
  private readonly _fade = this.own(new AnimationController({ owner: this, duration: this.props.duration }));
  private readonly _movement = new Movement(0.1);
  private _hasFadedOut = false;

  override initState() {
    void this._startFade();
  }

  override didUpdateWidget() {
    if (this.props.enableAnimationWhenUpdate) void this._startFade();
  }

  private async _startFade() {
    this._hasFadedOut = false;
    const isOver = await this._fade.forward(0);
    if (!isOver || this.props.fadeType === FadeType.FADE_IN) return;
    this.setState(() => {
      this._hasFadedOut = true;
    });
  }

  override build() {
    const { children, fadeType, className } = this.props;
    if (this._hasFadedOut) return null;
    return (
      <AnimatedBox
        className={className}
        animations={[this._fade]}
        animate={(element) => {
          this._movement.to(this._fade.value, [element]);
          element.style.opacity = String(fadeType === FadeType.FADE_IN ? this._fade.value : 1 - this._fade.value);
        }}
      >
        {children}
      </AnimatedBox>
    );
  }
}
