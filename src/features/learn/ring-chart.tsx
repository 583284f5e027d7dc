import { AnimatedCanvas } from '~/toolkit/animation/animated-canvas';
import { AnimationController } from '~/toolkit/animation/controller';
import { Curves } from '~/toolkit/animation/curves';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { textWidth } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import type { ArcConfig } from './arc-config';
import styles from './ring-chart.module.css';
import { angleOf, type LabelGroup, labelDy, tryMergeCollisionItem } from './ring-labels';

const fullCircle = 2 * Math.PI;
const ringWidth = 7;
/** Pixels by which the chart is higher than the ring, for the ring's shadow and the labels. */
const margin = 40;
/** Pixels from the ring to where the line to a label begins, and to where it bends. */
const leaderStart = 8;
const leaderLineLength = 15;
const labelFontSize = 12;

export interface RingChartProps {
  radius: number;
  /** The arcs, one after the other and without gaps. */
  arcItems: ArcConfig[];
  shadowColor?: string;
  ringColor?: string;
}

/** Shares of a whole as arcs of a ring, which grow once and are then labelled. */
export class RingChart extends StatefulWidget<RingChartProps> {
  private readonly _progress = this.own(new AnimationController({ owner: this, duration: 200 }));
  private readonly _start = this.own(new Timer(100, () => this._grow()));

  override initState() {
    this._start.start();
  }

  private async _grow() {
    if (await this._progress.forward()) this.setState();
  }

  private _paint(context: CanvasRenderingContext2D) {
    const { radius, arcItems, ringColor = '#947bff' } = this.props;
    const stroke = (from: number, to: number, style: string | CanvasGradient) => {
      context.beginPath();
      context.arc(0, 0, radius, from, to);
      context.strokeStyle = style;
      context.stroke();
    };
    context.translate(radius + margin / 2, radius + margin / 2);
    context.rotate(-fullCircle / 4);
    context.lineWidth = ringWidth;
    stroke(0, fullCircle, ringColor);
    const drawnAngle = fullCircle * Curves.decelerate(this._progress.value);
    for (const { fromAngle, endAngle, arcColors } of arcItems) {
      const end = Math.min(endAngle, drawnAngle);
      if (fromAngle >= end) continue;
      const gradient = context.createConicGradient(fromAngle, 0, 0);
      const fractionPerColor = (end - fromAngle) / fullCircle / Math.max(1, arcColors.length - 1);
      arcColors.forEach((color, index) => {
        gradient.addColorStop(index * fractionPerColor, color);
      });
      stroke(fromAngle, end, gradient);
    }
  }

  override build() {
    const { radius, arcItems, shadowColor = 'rgb(var(--accent-dark-rgb) / 23.5%)' } = this.props;
    const size = 2 * radius + margin;
    return (
      <div className={styles.chart} style={{ height: size }}>
        <div className={styles.ring} style={{ filter: `drop-shadow(0 3px 4px ${shadowColor})` }}>
          <AnimatedCanvas
            animations={[this._progress]}
            width={size}
            height={size}
            paint={(context) => this._paint(context)}
          />
        </div>
        {this._progress.status === 'completed' &&
          tryMergeCollisionItem(arcItems, radius + leaderLineLength).map((group) => (
            <Labels key={group[0].position} group={group} radius={radius} />
          ))}
      </div>
    );
  }
}

const textOf = ({ label, count }: ArcConfig) => `${label} ${count} `;

function Labels({ group, radius }: { group: LabelGroup; radius: number }) {
  const angle = angleOf(group);
  const isRight = angle < Math.PI;
  const x = (distance: number) => distance * Math.abs(Math.sin(angle));
  const y = (distance: number) => -distance * Math.cos(angle);
  const [start, bend] = [radius + leaderStart, radius + leaderLineLength];
  const leftEnd = 58 + textWidth(textOf(group[0]), { fontSize: labelFontSize });
  return (
    <>
      {/* The line from the ring to the labels. On the left side it is mirrored. */}
      <svg
        className={isRight ? styles.rightLine : styles.leftLine}
        style={{ width: isRight ? 'calc(50% - 100px)' : `max(${x(bend)}px, 50% - ${leftEnd}px)` }}
        aria-hidden
      >
        <line x1={x(start)} y1={y(start)} x2={x(bend)} y2={y(bend)} />
        <line x1={x(bend)} y1={y(bend)} x2="100%" y2={y(bend)} />
      </svg>
      {group.map((arc, index) => (
        <KivoGestureDetector
          key={arc.position}
          className={styles.label}
          style={{
            left: isRight ? 'calc(100% - 110px)' : 20,
            top: `calc(50% + ${y(bend) + labelDy(index, angle, group.length) - 14}px)`,
          }}
          onTap={() => arc.onTab?.(arc.position)}
        >
          <span className={styles.dot} style={{ background: arc.arcColors.at(-1) }} />
          {textOf(arc)}
          <span className={styles.arrow} />
        </KivoGestureDetector>
      ))}
    </>
  );
}
