import { createRef, type ReactNode } from 'react';
import { clamp } from '../animation/curves';
import type { DoubleDetails } from '../gestures/double-tap';
import { origin, type Point } from '../gestures/pointer';
import type { ScaleUpdateDetails } from '../gestures/scale';
import { StatefulWidget } from '../widget';
import { GestureDetector } from './gesture-detector';

export interface TouchableContainerProps {
  children: ReactNode;
  /** Each double tap zooms in further, instead of in and out in turn. */
  doubleTapStillScale?: boolean;
  /** Called while a finger drags the unzoomed child up or down, and when that drag ends. */
  scaleCallBack(distance: number, isEnded: boolean): void;
}

/** A box whose child can be zoomed by two fingers or a double tap, and moved by one finger. */
export class TouchableContainer extends StatefulWidget<TouchableContainerProps> {
  private readonly _box = createRef<HTMLDivElement>();
  private _offset = origin;
  private _scale = 1;
  private _previousScale = 1;
  /** The point of the unzoomed child that stays under the fingers. */
  private _anchor = origin;
  private _startY = 0;
  private _endY = 0;

  private _toChildPoint(point: Point): Point {
    return { x: (point.x - this._offset.x) / this._scale, y: (point.y - this._offset.y) / this._scale };
  }

  /** Zooms the child and moves its anchor to a point, as far as the child still covers the whole box. */
  private _moveTo(point: Point, scale: number) {
    const { clientWidth = 0, clientHeight = 0 } = this._box.current ?? {};
    this.setState(() => {
      this._scale = scale;
      this._offset = {
        x: clamp(point.x - this._anchor.x * scale, clientWidth * (1 - scale), 0),
        y: clamp(point.y - this._anchor.y * scale, clientHeight * (1 - scale), 0),
      };
    });
  }

  private readonly _onScaleStart = ({ focalPoint }: { focalPoint: Point }) => {
    this._previousScale = this._scale;
    this._anchor = this._toChildPoint(focalPoint);
  };

  private readonly _onScaleUpdate = ({ focalPoint, scale, pointCount }: ScaleUpdateDetails) => {
    this._moveTo(focalPoint, pointCount > 1 ? Math.max(1, this._previousScale * scale) : this._scale);
  };

  private readonly _onDoubleTap = ({ pointerEvent: { position } }: DoubleDetails) => {
    const { doubleTapStillScale } = this.props;
    this._anchor = this._toChildPoint(position);
    if (doubleTapStillScale) this._moveTo(position, this._scale * 1.2);
    else this._moveTo(position, this._scale === 1 ? 2 : 1);
  };

  private readonly _verticalDrag = {
    onStart: ({ globalPosition }: { globalPosition: Point }) => {
      this._startY = this._endY = globalPosition.y;
    },
    onUpdate: ({ globalPosition }: { globalPosition: Point }) => {
      this._endY = globalPosition.y;
      this.props.scaleCallBack(this._endY - this._startY, false);
    },
    onEnd: () => this.props.scaleCallBack(this._endY - this._startY, true),
  };

  override build() {
    const { x, y } = this._offset;
    return (
      <GestureDetector
        style={{ width: '100%', height: '100%' }}
        onDoubleTap={this._onDoubleTap}
        onScaleStart={this._onScaleStart}
        onScaleUpdate={this._onScaleUpdate}
        verticalDrag={this._scale === 1 ? this._verticalDrag : undefined}
      >
        <div
          ref={this._box}
          style={{
            width: '100%',
            height: '100%',
            transformOrigin: '0 0',
            transform: `translate(${x}px, ${y}px) scale(${this._scale})`,
          }}
        >
          {this.props.children}
        </div>
      </GestureDetector>
    );
  }
}

/** A touchable container whose child never shows outside of it. */
export function DragScaleContainer(props: TouchableContainerProps) {
  return (
    <div style={{ width: '100%', height: '100%', overflow: 'clip' }}>
      <TouchableContainer {...props} />
    </div>
  );
}
