import type { ReactNode } from 'react';
import { type DoubleDetails, DoubleTapGestureRecognizer } from '../gestures/double-tap';
import { type DragCallbacks, VerticalDragGestureRecognizer } from '../gestures/drag';
import { type BoxAttributes, type GestureFactory, gestureFactory, RawGestureDetector } from '../gestures/raw-detector';
import { ScaleGestureRecognizer, type ScaleStartDetails, type ScaleUpdateDetails } from '../gestures/scale';

export interface ZoomGestureProps extends BoxAttributes {
  children: ReactNode;
  onDoubleTap: (details: DoubleDetails) => void;
  onScaleStart: (details: ScaleStartDetails) => void;
  onScaleUpdate: (details: ScaleUpdateDetails) => void;
  /** Without it, a finger that moves up or down moves the picture. */
  verticalDrag?: DragCallbacks | undefined;
}

/** The gestures of a picture: double tap, pinch and pan, and a pull up or down. */
export function GestureDetector(props: ZoomGestureProps) {
  const { onDoubleTap, onScaleStart, onScaleUpdate, verticalDrag, ...box } = props;
  const gestures: GestureFactory[] = [
    gestureFactory(DoubleTapGestureRecognizer, (recognizer) => {
      recognizer.onDoubleTap = onDoubleTap;
    }),
    gestureFactory(ScaleGestureRecognizer, (recognizer) => {
      recognizer.onStart = onScaleStart;
      recognizer.onUpdate = onScaleUpdate;
    }),
  ];
  if (verticalDrag) {
    const verticalDragGesture = gestureFactory(VerticalDragGestureRecognizer, (recognizer) => {
      recognizer.callbacks = verticalDrag;
    });
    gestures.splice(1, 0, verticalDragGesture);
  }
  return <RawGestureDetector {...box} gestures={gestures} />;
}
