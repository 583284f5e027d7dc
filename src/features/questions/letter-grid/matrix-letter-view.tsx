import { type CSSProperties, createRef } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { GesturePosition } from '~/toolkit/gestures/recognizer';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './matrix-letter-view.module.css';
import { PointStatus, type QuestionInfo } from './question-info';

export interface MatrixLetterViewProps {
  info: QuestionInfo;
  /** The finger comes down on a letter, of which `point` is the place in the grid. */
  onPress(point: number): void;
  /** The finger slides onto a letter. */
  onSlide(point: number): void;
  /** The finger lifts, on a letter or beside it. */
  onRelease(): void;
}

/** The most pixels that a finger moves before the letter under it is looked up again. */
const stride = 8;

/** A square grid of letters that a finger may trace. */
export class MatrixLetterView extends StatefulWidget<MatrixLetterViewProps> {
  private readonly _grid = createRef<HTMLDivElement>();
  private _cells: DOMRect[] = [];
  private _fingerPosition = { x: 0, y: 0 };
  private _lastPoint = -1;

  private readonly _onDown = ({ globalPosition }: GesturePosition) => {
    this._cells = Array.from(this._grid.current?.children ?? [], (cell) => cell.getBoundingClientRect());
    this._fingerPosition = globalPosition;
    this._lastPoint = this._pointAt(globalPosition);
    if (this._lastPoint >= 0) this.props.onPress(this._lastPoint);
  };

  /** A fast finger may be reported only on every other letter. The letters in between count as touched, too. */
  private readonly _onUpdate = ({ globalPosition: { x, y } }: GesturePosition) => {
    const from = this._fingerPosition;
    const steps = Math.ceil(Math.hypot(x - from.x, y - from.y) / stride);
    for (let step = 1; step <= steps; step++) {
      const fraction = step / steps;
      const point = this._pointAt({ x: from.x + (x - from.x) * fraction, y: from.y + (y - from.y) * fraction });
      if (point < 0 || point === this._lastPoint) continue;
      this._lastPoint = point;
      this.props.onSlide(point);
    }
    this._fingerPosition = { x, y };
  };

  private _pointAt({ x, y }: { x: number; y: number }): number {
    return this._cells.findIndex(({ left, right, top, bottom }) => left < x && x < right && top < y && y < bottom);
  }

  /** A keyboard or a screen reader presses a letter. */
  private _pressAndRelease(point: number) {
    this.props.onPress(point);
    this.props.onRelease();
  }

  override build() {
    const { info, onRelease } = this.props;
    const style = { '--columns': info.columns } as CSSProperties;
    return (
      <KivoGestureDetector isTraced onPanDown={this._onDown} onPanUpdate={this._onUpdate} onPanEnd={onRelease}>
        <div ref={this._grid} className={styles.grid} style={style}>
          {info.letters.map((letter, point) => {
            const status = info.statusOf(point);
            return (
              <KivoGestureDetector
                // biome-ignore lint/suspicious/noArrayIndexKey: a letter is known by its place
                key={point}
                className={styles.cell}
                aria-pressed={status === PointStatus.Selected}
                onTap={() => this._pressAndRelease(point)}
              >
                {this._buildBand(point)}
                <span className={`${styles.letter} ${styles[status]}`}>{letter}</span>
              </KivoGestureDetector>
            );
          })}
        </div>
      </KivoGestureDetector>
    );
  }

  /** The band that joins a letter to the next one on the finger's way. */
  private _buildBand(point: number) {
    const { selectPoints, columns } = this.props.info;
    const next = selectPoints[selectPoints.indexOf(point) + 1];
    if (next === undefined || !selectPoints.includes(point)) return null;
    const rotate = { 1: '0deg', [columns]: '90deg', [-1]: '180deg', [-columns]: '270deg' }[next - point];
    return <div className={styles.band} style={{ rotate }} />;
  }
}
