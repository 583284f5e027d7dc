import { createRef, type ReactNode } from 'react';
import { playSimulation } from '~/toolkit/animation/play-simulation';
import { SpringSimulation } from '~/toolkit/animation/simulation';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { completedSEPlay } from '../sound/sound-effects';
import { Confetti } from './confetti';
import styles from './exercise-gold-completed.module.css';

const spring = { mass: 1, stiffness: 299.62, damping: 28.45 };
const startDelay = 300;

/** The card with the day's coins springs up from below the screen, and confetti falls once it has come to rest. */
export class ExerciseGoldCompleted extends StatefulWidget<{ children: ReactNode }> {
  private readonly _card = createRef<HTMLDivElement>();
  private readonly _soundTimer = this.own(new Timer(startDelay, () => completedSEPlay()));
  private _isCardSettled = false;
  private _isOutOfFocus = false;

  override didMount() {
    const card = this._card.current as HTMLDivElement;
    const distance = windowMetrics.value.height - card.offsetTop;
    const rise = new SpringSimulation(spring, distance, 0, 10);
    playSimulation(card, rise, (y) => ({ translate: `0 ${y}px` }), startDelay).onfinish = () =>
      this.setState(() => {
        this._isCardSettled = true;
      });
    this._soundTimer.start();
  }

  /** Blurs the page while something covers it. The confetti stands still, or each frame would have to be blurred. */
  async blurUntil(uncovering: Promise<void>) {
    this.setState(() => {
      this._isOutOfFocus = true;
    });
    await uncovering;
    this.setState(() => {
      this._isOutOfFocus = false;
    });
  }

  override build() {
    return (
      <div className={this._isOutOfFocus ? styles.outOfFocus : styles.stage}>
        <div ref={this._card} className={styles.card}>
          {this.props.children}
        </div>
        <Confetti isFalling={this._isCardSettled} isPaused={this._isOutOfFocus} />
      </div>
    );
  }
}
