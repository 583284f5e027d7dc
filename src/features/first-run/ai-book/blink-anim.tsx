import { VectorAnimation } from '~/kit/vector-animation';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { AnimationLayerController, type BlinkStage } from './animation-layer-controller';
import styles from './blink-anim.module.css';

/** Milliseconds that the mascot rests after each animation, at least, unless `changeState` ends the rest. */
const leastRestTime = 1500;

/** The mascot at the top of a page: eyes in the dark, over a rim of flowing colours. */
export class BlinkAnim extends StatefulWidget {
  private readonly _layers = new AnimationLayerController();
  private readonly _nextAnimationTimer = this.own(
    new Timer(leastRestTime, () => this.setState(() => this._layers.next())),
  );

  /** Shows stars or hearts in place of the eyes for a moment. */
  changeState(stage: BlinkStage): void {
    if (!this._layers.changeStage(stage)) return;
    this._nextAnimationTimer.cancel();
    this.setState();
  }

  private readonly _onCompleted = () => this._nextAnimationTimer.start(leastRestTime + this._layers.animationTime);

  override build() {
    const { current, previous, animationName } = this._layers;
    // The previous layer still plays its `disappear` animation. Then it stays in the page, invisible, and needn't be
    // loaded again.
    const shownLayers = previous && previous !== current ? [previous, current] : [current];
    return (
      <div className={styles.mascot} aria-hidden>
        <div className={styles.sky}>
          <div className={styles.bottom} />
          <div className={styles.middle} />
          <div className={styles.top} />
        </div>
        {shownLayers.map((layer) => (
          <VectorAnimation
            key={layer.file}
            className={styles.eyes}
            file={layer.file}
            animation={layer === current ? animationName : layer.disappear}
            {...(layer === current && { onCompleted: this._onCompleted })}
          />
        ))}
      </div>
    );
  }
}
