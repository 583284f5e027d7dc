import type { ReactNode } from 'react';
import { Picture } from '~/kit/picture';
import { VectorAnimation } from '~/kit/vector-animation';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { completedSEPlay } from '../sound/sound-effects';
import { Confetti } from './confetti';
import styles from './exercise-completed-internal.module.css';

/** Brings a card in from below, lets a halo grow behind it, and ends in a burst of light and confetti. */
export class ExerciseCompletedInternal extends StatefulWidget<{ card: ReactNode }> {
  private _isLightOn = false;

  override didMount() {
    // The sound also plays if the learner has left by then: the day is done.
    Timer.run(200, () => completedSEPlay());
  }

  private readonly _turnLightOn = () =>
    this.setState(() => {
      this._isLightOn = true;
    });

  override build() {
    return (
      <div className={styles.frame}>
        <div className={styles.halo} onAnimationEnd={this._turnLightOn}>
          <Picture name="exercises/complete_light_halo" width={430} height={430} />
          {this._isLightOn ? (
            <VectorAnimation className={styles.light} file="light" animation="light" />
          ) : (
            <Picture className={styles.stillLight} name="exercises/complete_light" />
          )}
        </div>
        <Picture className={styles.hills} name="completed_bg_1" />
        <div className={styles.card}>{this.props.card}</div>
        <Picture className={styles.ground} name="completed_bg_2" />
        <Confetti isFalling={this._isLightOn} />
      </div>
    );
  }
}
