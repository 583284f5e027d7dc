import type { PackUnit } from '~/data/messages';
import { AnimatedBox } from '~/toolkit/animation/animated-box';
import { AnimationController } from '~/toolkit/animation/controller';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { LearnData } from '../session/learn-data';
import styles from './learn-unit-message.module.css';

const rowHeight = 25;
/** Milliseconds after which the next unit slides in even if `startAnimation` wasn't called. */
const watchDogDuration = 5000;

export interface LearnUnitMessageProps {
  packUnit: PackUnit;
  onVocDetailsClick(): void;
}

/**
 * The name of a book's unit, with the number of its words and of those learned. If the learner has gone on into the
 * next unit, the last one is shown as finished until `startAnimation` slides the next one in.
 */
export class LearnUnitMessage extends StatefulWidget<LearnUnitMessageProps> {
  private readonly _slideAnimation = this.own(new AnimationController({ owner: this, duration: 500 }));
  private readonly _watchDog = this.own(new Timer(watchDogDuration, () => this.startAnimation()));
  private _finishedUnit: PackUnit | null = null;

  override didUpdateWidget({ packUnit: old }: LearnUnitMessageProps) {
    if (old.id === this.props.packUnit.id) return;
    if (!LearnData.instance.isCrossUnitLearn) {
      this._finishedUnit = null;
      this._slideAnimation.value = 0;
    } else if (!this._finishedUnit && !this._slideAnimation.isAnimating) {
      this._finishedUnit = old;
      this._watchDog.start();
    }
  }

  startAnimation(): void {
    if (!this._finishedUnit) return;
    this._watchDog.cancel();
    this._finishedUnit = null;
    void this._slideAnimation.forward().then((isDone) => {
      if (!isDone) return;
      this._slideAnimation.value = 0;
      this.setState();
    });
    this.setState();
  }

  override build() {
    const { packUnit, onVocDetailsClick } = this.props;
    const finished = this._finishedUnit;
    return (
      <KivoGestureDetector className={styles.message} onTap={onVocDetailsClick}>
        <AnimatedBox
          animations={[this._slideAnimation]}
          animate={({ style }) => {
            style.transform = `translateY(${-rowHeight * this._slideAnimation.value}px)`;
          }}
        >
          <Row unit={finished ?? packUnit} learned={finished ? finished.vocCount : packUnit.learnedCount} />
          {this._slideAnimation.isAnimating && <Row unit={packUnit} learned={packUnit.learnedCount} />}
        </AnimatedBox>
      </KivoGestureDetector>
    );
  }
}

function Row({ unit, learned }: { unit: PackUnit; learned: number }) {
  return (
    <div className={styles.row} style={{ height: rowHeight }}>
      <span className={styles.name}>{unit.name.replace('.', ' ')}</span>
      {learned}/{unit.vocCount}词
    </div>
  );
}
