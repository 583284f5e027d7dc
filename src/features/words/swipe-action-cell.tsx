import { createRef, type ReactNode } from 'react';
import { AnimationController } from '~/toolkit/animation/controller';
import type { DragEndDetails, DragUpdateDetails } from '~/toolkit/gestures/drag';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './swipe-action-cell.module.css';

export interface SwipeActionCellProps {
  children: ReactNode;
  /** What the row uncovers at its right edge. */
  action: ReactNode;
  actionWidth: number;
  disableSwipe?: boolean;
  /** Whether the row has to be closed: only one row of a list is open at a time. */
  isClosed?: boolean;
  dragStartCallback?(): void;
}

/** Pixels per second. A row that is flicked aside faster, but not far enough to stay open, closes without animation. */
const flickVelocity = 1500;

/** A row that can be swiped aside to uncover an action, such as a button that deletes the row. */
export class SwipeActionCell extends StatefulWidget<SwipeActionCellProps> {
  private readonly _row = createRef<HTMLDivElement>();
  private readonly _action = createRef<HTMLDivElement>();
  /** How far the row is open: 0 is closed, 1 open. Pulled further than 1, it moves only half as far as the finger. */
  private readonly _progress = this.own(new AnimationController({ owner: this, duration: 200, upperBound: 2 }));
  private _offset = 0;
  /** The action is built at the first swipe, since few rows of a long list are ever swiped. */
  private _isActionBuilt = false;

  override initState() {
    this._progress.addListener(() => this._paint());
  }

  override didUpdateWidget() {
    const { disableSwipe, isClosed } = this.props;
    if ((disableSwipe || isClosed) && this._progress.value) this._close();
  }

  private _close() {
    this._offset = 0;
    this._progress.value = 0;
  }

  private _paint() {
    const row = this._row.current;
    const action = this._action.current;
    if (!row || !action) return;
    const offset = this._progress.value * this.props.actionWidth;
    row.style.transform = offset ? `translateX(${-offset}px)` : '';
    action.style.width = `${Math.max(offset, this.props.actionWidth)}px`;
    action.style.visibility = offset ? '' : 'hidden';
  }

  override didBuild() {
    this._paint();
  }

  private readonly _onStart = () => {
    this.setState(() => {
      this._isActionBuilt = true;
    });
    this.props.dragStartCallback?.();
  };

  private readonly _onUpdate = ({ primaryDelta }: DragUpdateDetails) => {
    const { actionWidth } = this.props;
    this._offset = Math.max(0, this._offset - (this._offset > actionWidth ? primaryDelta / 2 : primaryDelta));
    this._progress.value = this._offset / actionWidth;
  };

  private readonly _onEnd = ({ primaryVelocity }: DragEndDetails) => {
    const { actionWidth } = this.props;
    const isOpen = this._offset >= (actionWidth * 2) / 3;
    this._offset = isOpen ? actionWidth : 0;
    if (!isOpen && primaryVelocity < -flickVelocity) this._progress.value = 0;
    else void this._progress.animateTo(Number(isOpen));
  };

  override build() {
    const { children, action, disableSwipe } = this.props;
    const drag = disableSwipe
      ? {}
      : {
          onHorizontalDragStart: this._onStart,
          onHorizontalDragUpdate: this._onUpdate,
          onHorizontalDragEnd: this._onEnd,
        };
    return (
      <KivoGestureDetector className={styles.cell} excludeFromSemantics {...drag}>
        {this._isActionBuilt && (
          <div ref={this._action} className={styles.action}>
            {action}
          </div>
        )}
        <div ref={this._row} className={styles.row}>
          {children}
        </div>
      </KivoGestureDetector>
    );
  }
}
