import { AnimatedBox } from '~/toolkit/animation/animated-box';
import { AnimatedCanvas } from '~/toolkit/animation/animated-canvas';
import { AnimationController } from '~/toolkit/animation/controller';
import { Curves } from '~/toolkit/animation/curves';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './learn-progress.module.css';

const fullCircle = 2 * Math.PI;
const trackWidth = 25;
const arcWidth = 12;
/** Pixels from the ring's middle line to the edge of its canvas, so that the ring has room to swell. */
const margin = 18;
/** How much of the ring the arc fills for an untouched unit, and for an almost finished one; 1 is the whole ring. */
const emptyEnd = 0.038;
const fullEnd = 0.965;
/** The longest that the arc grows, in milliseconds. */
const PROGRESS_TIME = 1500;

export interface LearnProgressProps {
  /** The radius of the ring's middle line, in pixels. */
  radius: number;
  /** The unit that the caption names. Null for no caption. */
  unitId: number | null;
  toadyTotalLearnWord: number;
  /** Includes today's words. */
  currentUnitAlreadyLearnedWord: number;
  currentUnitTotalWord: number;
  /** Called once, when the animation has ended. */
  change?(): void;
}

/** Celebrates the unit's words of today: a bubble with their number rides along the ring of the unit's progress. */
export class LearnProgress extends StatefulWidget<LearnProgressProps> {
  private readonly _growth = this.own(new AnimationController({ owner: this }));
  private readonly _ringScale = this.own(new AnimationController({ owner: this, value: 1, upperBound: 2 }));
  private readonly _dotScale = this.own(new AnimationController({ owner: this, upperBound: 2 }));
  private readonly _dotOpacity = this.own(new AnimationController({ owner: this }));
  private readonly _start = this.own(new Timer(100, () => void this._celebrate()));
  private readonly _isUnitFinished = this.props.currentUnitAlreadyLearnedWord >= this.props.currentUnitTotalWord;
  /** The share of the ring that the arc reaches. */
  private readonly _end = this._isUnitFinished
    ? 1
    : emptyEnd + (this.props.currentUnitAlreadyLearnedWord / this.props.currentUnitTotalWord) * (fullEnd - emptyEnd);
  private readonly _todayWordsInUnit = Math.min(
    this.props.toadyTotalLearnWord,
    this.props.currentUnitAlreadyLearnedWord,
  );
  private _isRingClosed = false;

  override initState() {
    this._start.start();
  }

  private async _celebrate() {
    const { easeOut } = Curves;
    this._dotScale.value = 0.5;
    void this._dotOpacity.animateTo(1, 100, easeOut);
    const hasGrown =
      (await this._dotScale.animateTo(1.08, 150, easeOut)) &&
      (await this._dotScale.animateTo(1, 100, easeOut)) &&
      (await this._growth.animateTo(1, growthTime(this._end), easeOut)) &&
      (await this._ringScale.animateTo(1.05, 150, easeOut));
    if (!hasGrown) return;
    this._isRingClosed = this._isUnitFinished;
    this._dotScale.value = 1.05;
    void this._dotScale.animateTo(0, 150, easeOut);
    if (await this._ringScale.animateTo(1, 150, easeOut)) this.props.change?.();
  }

  private get _arcProgress(): number {
    return this._growth.value * this._end;
  }

  private get _shownLearnedCount(): number {
    return Math.floor(this.props.currentUnitAlreadyLearnedWord - this._todayWordsInUnit * (1 - this._growth.value));
  }

  private _paint(context: CanvasRenderingContext2D) {
    const { radius } = this.props;
    const strokeArc = (from: number, sweep: number) => {
      context.beginPath();
      context.arc(0, 0, radius * this._ringScale.value, from, from + sweep, sweep < 0);
      context.stroke();
    };
    context.translate(radius + margin, radius + margin);
    context.rotate(-fullCircle / 4);
    context.lineWidth = trackWidth;
    context.strokeStyle = '#5333e694';
    strokeArc(0, fullCircle);

    const start = this._isRingClosed ? 0 : Math.asin(arcWidth / (2 * radius - arcWidth));
    const gradient = context.createConicGradient(0, 0, 0);
    const fraction = start / fullCircle;
    gradient.addColorStop(fraction, '#ffcf00');
    gradient.addColorStop((fraction + 1) / 2, '#ffa100');
    gradient.addColorStop(1, '#ffcf00');
    context.lineWidth = arcWidth;
    context.strokeStyle = gradient;
    context.lineCap = this._isRingClosed ? 'butt' : 'round';
    strokeArc(start, this._isRingClosed ? fullCircle : this._arcProgress * fullCircle - start);
  }

  /** Moves the bubble to the end of the arc, also while the ring swells. */
  private readonly _moveDot = ({ style }: HTMLElement) => {
    const radius = this.props.radius * this._ringScale.value;
    const angle = this._arcProgress * fullCircle;
    const x = radius + radius * Math.sin(angle);
    const y = radius - radius * Math.cos(angle);
    style.transform = `translate(${x}px, ${y}px) scale(${this._dotScale.value})`;
    style.opacity = String(this._dotOpacity.value);
  };

  override build() {
    const { radius, unitId, currentUnitTotalWord } = this.props;
    const size = 2 * (radius + margin);
    return (
      <div className={styles.progress} style={{ width: 2 * radius, height: 2 * radius }}>
        <AnimatedCanvas
          className={styles.ring}
          animations={[this._growth, this._ringScale]}
          width={size}
          height={size}
          paint={(context) => this._paint(context)}
        />
        <div className={styles.counts}>
          <AnimatedBox
            className={styles.learned}
            animations={[this._growth]}
            animate={(box) => {
              const count = String(this._shownLearnedCount);
              if (box.textContent !== count) box.textContent = count;
            }}
          />
          <span className={styles.slash}>/</span>
          <span>{currentUnitTotalWord}</span>
        </div>
        {unitId !== null && <div className={styles.unit}>Unit {unitId}</div>}
        <AnimatedBox
          className={styles.dot}
          animations={[this._growth, this._ringScale, this._dotScale, this._dotOpacity]}
          animate={this._moveDot}
        >
          <span className={styles.plus}>+</span>
          <span style={countLook(this._todayWordsInUnit)}>{this._todayWordsInUnit}</span>
        </AnimatedBox>
      </div>
    );
  }
}

/** The place and size of the number in the bubble. Larger numbers have smaller digits, so that they fit in. */
function countLook(count: number) {
  if (count < 10) return { left: -4, fontSize: 18 };
  return count < 99 ? { left: -6, fontSize: 17 } : { left: -7, fontSize: 13 };
}

/** Milliseconds for which the arc grows: the farther, the longer. If no word is learned, it takes `PROGRESS_TIME`. */
function growthTime(end: number): number {
  return end > emptyEnd ? Math.floor(PROGRESS_TIME * (end - emptyEnd)) : PROGRESS_TIME;
}
