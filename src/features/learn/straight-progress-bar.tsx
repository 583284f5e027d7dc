import type { PackUnit } from '~/data/messages';
import { VectorAnimation } from '~/kit/vector-animation';
import { AnimatedCanvas } from '~/toolkit/animation/animated-canvas';
import { AnimationController } from '~/toolkit/animation/controller';
import { Curves, lerp } from '~/toolkit/animation/curves';
import { delay, Timer } from '~/toolkit/clock';
import { Signal } from '~/toolkit/signal';
import { StatefulWidget } from '~/toolkit/widget';
import { LearnData } from '../session/learn-data';
import styles from './straight-progress-bar.module.css';

/** Milliseconds in which the bar grows by a whole unit. */
const fullUnitDuration = 1500;
/** Milliseconds that the bar waits before it grows. Its first growth takes at least as long. */
const minAnimationDuration = 500;
/** Milliseconds after which an animation that hasn't ended is cut short. */
const watchDogDuration = 5000;
const strokeWidth = 4;

export interface StraightProgressBarProps {
  packUnit: PackUnit;
  progressBarWidth: number;
  /** Called once the bar has grown for the words of the next unit. */
  crossUnitProgressAnimationComplete(): void;
}

/** The growth of the bar from one fraction of a unit to another. */
interface Growth {
  from: number;
  to: number;
  duration: number;
  /** Whether it fills the unit. A star then lights up. */
  isFinishing: boolean;
}

/**
 * How much of a book's unit is learned. New words make the bar grow. If the learner has gone on into the next unit, it
 * fills up first and then begins anew.
 */
export class StraightProgressBar extends StatefulWidget<StraightProgressBarProps> {
  private readonly _progress = this.own(new AnimationController({ owner: this }));
  private readonly _watchDog = this.own(new Timer(watchDogDuration, () => this._settle()));
  private _from = learnedFraction(this.props.packUnit);
  private _to = this._from;
  private _isGrowing = false;
  /** Completes when the star's animation has ended; null while there is no star. */
  private _star: Signal | null = null;
  private _isStarLit = false;
  /** The animation that is running; null while the bar rests. */
  private _currentRun: object | null = null;

  override dispose() {
    this._currentRun = null;
  }

  /** Data that comes during an animation shows at its end. */
  override didUpdateWidget({ packUnit: old }: StraightProgressBarProps) {
    const { packUnit } = this.props;
    if (packUnit === old || this._currentRun) return;
    this._from = this._to = learnedFraction(packUnit);
    if (packUnit.id === old.id) {
      const isFinishing = packUnit.learnedCount === packUnit.vocCount;
      void this._animate([{ ...growth(learnedFraction(old), learnedFraction(packUnit)), isFinishing }]);
    } else if (LearnData.instance.isCrossUnitLearn) {
      const fraction = learnedFraction(packUnit);
      void this._animate([
        { ...growth(learnedFraction(old), 1), isFinishing: true },
        { from: 0, to: fraction, duration: fraction * fullUnitDuration, isFinishing: false },
      ]);
    }
  }

  private async _animate(growths: [Growth, ...Growth[]]) {
    if (!growths.some(({ from, to }) => to > from)) return;
    const run = {};
    const isOver = () => run !== this._currentRun;
    this._currentRun = run;
    this._watchDog.start();
    this._from = this._to = growths[0].from;
    // Builds the star now, so that it can load during the wait.
    if (growths[0].isFinishing) this._star = new Signal();
    await delay(minAnimationDuration);
    for (const { from, to, duration, isFinishing } of growths) {
      if (isOver()) return;
      this._progress.value = 0;
      this.setState(() => {
        this._from = from;
        this._to = to;
        this._isGrowing = true;
      });
      // No word of the next unit is learned yet, so the bar stays empty. `crossUnitProgressAnimationComplete` isn't
      // called, so `LearnUnitMessage` shows the finished unit until its own timer ends.
      if (to === from && !isFinishing) return;
      const hasGrown = this._progress.animateTo(1, duration, Curves.easeOut);
      if (isFinishing) {
        await delay(duration - minAnimationDuration);
        if (!isOver()) await this._lightStar();
        await delay(250);
      } else {
        await hasGrown;
        await delay(200);
      }
    }
    if (isOver()) return;
    if (growths.length > 1) this.props.crossUnitProgressAnimationComplete();
    this._settle();
  }

  private async _lightStar() {
    this.setState(() => {
      this._isStarLit = true;
    });
    await this._star?.reached;
    this._putStarOut();
  }

  private _putStarOut() {
    this.setState(() => {
      this._star = null;
      this._isStarLit = false;
    });
  }

  private _settle() {
    this._currentRun = null;
    this._watchDog.cancel();
    this._putStarOut();
    this.setState(() => {
      this._from = this._to = learnedFraction(this.props.packUnit);
      this._isGrowing = false;
    });
  }

  private _paint(context: CanvasRenderingContext2D) {
    const { progressBarWidth: width } = this.props;
    const stroke = (fraction: number, color: string) => {
      context.strokeStyle = color;
      context.beginPath();
      context.moveTo(strokeWidth / 2, strokeWidth / 2);
      context.lineTo(strokeWidth / 2 + fraction * width, strokeWidth / 2);
      context.stroke();
    };
    context.lineWidth = strokeWidth;
    context.lineCap = 'round';
    stroke(1, '#f1f3f61a');
    const fraction = lerp(this._from, this._to, this._progress.value);
    if (fraction > 0) stroke(fraction, this._isGrowing ? '#ffd732' : '#fff');
  }

  override build() {
    return (
      <div className={styles.box}>
        {/* Wider than the bar, since the round ends of its lines reach beyond their length. */}
        <AnimatedCanvas
          className={styles.bar}
          animations={[this._progress]}
          width={this.props.progressBarWidth + strokeWidth}
          height={strokeWidth}
          paint={(context) => this._paint(context)}
        />
        {this._star && (
          <VectorAnimation
            className={styles.star}
            file="complete-progress"
            animation="complete-progress"
            isPaused={!this._isStarLit}
            onCompleted={this._star.complete}
          />
        )}
      </div>
    );
  }
}

const learnedFraction = ({ learnedCount, vocCount }: PackUnit) => Math.min(1, learnedCount / vocCount);

function growth(from: number, to: number) {
  const duration = (to - from) * fullUnitDuration;
  return { from, to, duration: duration > 0 ? Math.max(minAnimationDuration, duration) : 0 };
}
