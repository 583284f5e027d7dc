import { createRef, type ReactNode } from 'react';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './circular-percent-indicator.module.css';

export interface CircularPercentIndicatorProps {
  /** From 0 to 1. */
  percent?: number;
  /** The ring's outer diameter, in spite of the name. */
  radius: number;
  lineWidth?: number;
  backgroundColor?: string;
  progressColor?: string;
  /** The background of the whole box. */
  fillColor?: string;
  /** In degrees, clockwise from the top. */
  startAngle?: number;
  /** Whether the arc runs anticlockwise. */
  reverse?: boolean;
  /** The shape of the arc's ends; square by default. */
  circularStrokeCap?: 'butt' | 'round';
  center?: ReactNode;
  /** Whether the arc grows to its length. Later changes of this have no effect. */
  animation?: boolean;
  /** Milliseconds. */
  animationDuration?: number;
  /** Whether the arc grows from its last length when `percent` changes, and not from nothing. */
  animateFromLastPercent?: boolean;
}

/** A ring with an arc on it that shows a share. */
export class CircularPercentIndicator extends StatefulWidget<CircularPercentIndicatorProps> {
  private readonly _arc = createRef<SVGCircleElement>();
  private readonly _isAnimated = this.props.animation ?? false;

  override didMount() {
    this._animateArcFrom(0);
  }

  override didUpdateWidget({ percent = 0, startAngle }: CircularPercentIndicatorProps) {
    if (percent === (this.props.percent ?? 0) && startAngle === this.props.startAngle) return;
    this._animateArcFrom(this.props.animateFromLastPercent ? percent : 0);
  }

  private _animateArcFrom(percent: number) {
    if (!this._isAnimated) return;
    const { percent: end = 0, animationDuration = 500 } = this.props;
    this._arc.current?.animate({ strokeDasharray: [dashArray(percent), dashArray(end)] }, animationDuration);
  }

  override build() {
    const {
      percent = 0,
      radius: size,
      lineWidth = 5,
      backgroundColor = '#b8c7cb',
      progressColor = '#f44336',
      fillColor,
      startAngle = 0,
      reverse,
      circularStrokeCap = 'square',
      center,
    } = this.props;
    if (!(percent >= 0 && percent <= 1)) throw new Error('Percent value must be a double between 0.0 and 1.0');
    const middle = size / 2;
    const ring = { cx: middle, cy: middle, r: middle - lineWidth / 2, fill: 'none', strokeWidth: lineWidth };
    return (
      <div className={styles.box} style={{ width: size, height: size + lineWidth, background: fillColor }}>
        <svg width={size} height={size} aria-hidden="true">
          <circle {...ring} stroke={backgroundColor} />
          <circle
            {...ring}
            ref={this._arc}
            stroke={progressColor}
            // An arc of no length has 'butt' ends, since all others would draw it as a dot.
            strokeLinecap={percent ? circularStrokeCap : 'butt'}
            pathLength={1}
            strokeDasharray={dashArray(percent)}
            style={{ rotate: `${startAngle - 90}deg`, scale: reverse ? '1 -1' : undefined }}
          />
        </svg>
        <div>{center}</div>
      </div>
    );
  }
}

const dashArray = (percent: number) => `${percent} 1`;
