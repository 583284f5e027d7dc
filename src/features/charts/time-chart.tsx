import { createRef } from 'react';
import type { DurationDailyRecord } from '~/data/messages';
import { DashLine } from '~/kit/display/dash-line';
import { TrianglePointerWidget } from '~/kit/display/triangle-pointer-widget';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { GesturePosition } from '~/toolkit/gestures/recognizer';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { textWidth } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { getCardWidth } from './card-width';
import { DayStrip, daysInSight, dayWidth, dayX } from './day-strip';
import { shortDayText, studyDayText } from './study-day-text';
import styles from './time-chart.module.css';
import { placeTimeTip, tipHeight, tipWidth } from './time-tip';

const minuteLabels = [80, 60, 40, 20, 0];
const mostMinutes = 84;
const topY = 10;
const zeroY = 120;
const pointRadius = 3.5;
const tapRadius = 18;

interface Point {
  x: number;
  y: number;
  minutes: number;
  date: string;
}

/** The minutes of study of each day as a line. A tap on a point tells of its day. */
export class TimeChart extends StatefulWidget<{ studyDurationList: readonly DurationDailyRecord[] }> {
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _scrollController = this.own(new ScrollController());
  private readonly _labelWidth = textWidth('80', { fontSize: 10, fontWeight: 500 });
  /** The day that a tip tells of, counted from the latest one, and how far the strip was scrolled when it opened. */
  private _selectedDay: number | null = 0;
  private _tipOffset = 0;

  private get _dayDistance(): number {
    return (getCardWidth() - this._labelWidth / 2 - dayWidth) / (daysInSight - 1);
  }

  private _pointOf(day: number): Point {
    const { date = '', duration = 0 } = this.props.studyDurationList.at(-1 - day) ?? {};
    const minutes = Math.floor(duration / 60);
    const y = zeroY - (Math.min(minutes, mostMinutes) * (zeroY - topY)) / 80;
    return { x: dayX(day, this._dayDistance), y, minutes, date: studyDayText(date) };
  }

  private readonly _onTapUp = ({ globalPosition }: GesturePosition) => {
    const box = this._box.current?.getBoundingClientRect();
    if (!box) return;
    const x = globalPosition.x - box.right - this._scrollController.offset;
    const y = globalPosition.y - box.top;
    const isNear = (point: Point) => Math.hypot(point.x - x, point.y - y) <= tapRadius;
    const nearestDay = Math.round(-(x + dayWidth / 2) / this._dayDistance);
    const isHit =
      nearestDay >= 0 && nearestDay < this.props.studyDurationList.length && isNear(this._pointOf(nearestDay));
    this.setState(() => {
      this._selectedDay = isHit && nearestDay !== this._selectedDay ? nearestDay : null;
      this._tipOffset = this._scrollController.offset;
    });
  };

  private _buildLine(points: Point[]) {
    const line = points.map(({ x, y }) => `L${x} ${y}`).join('');
    const [first, last] = [points[0], points.at(-1)];
    return (
      <svg className={styles.drawing} aria-hidden>
        <path className={styles.days} d={points.map(({ x }) => `M${x} 0V130`).join('')} />
        <path className={styles.line} d={line.replace('L', 'M')} />
        <path className={styles.area} d={`M${first?.x} ${zeroY}${line}L${last?.x} ${zeroY}`} />
      </svg>
    );
  }

  private _buildPoints(first: number, end: number) {
    const days = Array.from({ length: end - first }, (_, index) => first + index);
    const points = days.map((day) => this._pointOf(day));
    return (
      <>
        {this._buildLine(points)}
        <ul>
          {points.map(({ x, y, date, minutes }, index) => (
            <li key={days[index]} className={styles.day} style={{ left: x }} aria-label={`${date} 学习${minutes}分钟`}>
              <i
                className={days[index] === this._selectedDay ? styles.selected : styles.point}
                style={{ top: y - pointRadius - 1 }}
              />
              {shortDayText(date)}
            </li>
          ))}
        </ul>
        {this._buildTip()}
      </>
    );
  }

  private _buildTip() {
    if (this._selectedDay === null) return null;
    const point = this._pointOf(this._selectedDay);
    const right = -point.x - this._tipOffset;
    const left = getCardWidth() - right - this._labelWidth / 2 - dayWidth / 2;
    return (
      <div className={styles.tip}>
        <TrianglePointerWidget {...placeTimeTip(point, { left, right, zeroY })} shadowColor="rgb(50 55 78 / 16%)">
          <div className={styles.tipText} style={{ width: tipWidth, height: tipHeight }}>
            <p>{point.date}</p>
            <b>{`学习${point.minutes}分钟`}</b>
          </div>
        </TrianglePointerWidget>
      </div>
    );
  }

  override build() {
    this.follow(windowMetrics);
    const labels = minuteLabels.map((value) => (
      <span key={value} style={{ width: this._labelWidth }}>
        {value}
      </span>
    ));
    return (
      <div ref={this._box} className={styles.chart}>
        <div className={styles.grid} aria-hidden>
          {labels.map((label) => (
            <div key={label.key} className={styles.row}>
              {label}
              <DashLine />
            </div>
          ))}
        </div>
        <KivoGestureDetector className={styles.strip} excludeFromSemantics onTapUp={this._onTapUp}>
          <DayStrip
            width={getCardWidth()}
            dayDistance={this._dayDistance}
            leadingSpace={this._labelWidth / 2}
            dayCount={this.props.studyDurationList.length}
            controller={this._scrollController}
          >
            {(first, end) => this._buildPoints(first, end)}
          </DayStrip>
        </KivoGestureDetector>
        <div className={styles.mask} aria-hidden>
          {labels}
        </div>
      </div>
    );
  }
}
