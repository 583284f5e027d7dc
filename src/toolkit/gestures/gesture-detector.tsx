import type { ReactNode } from 'react';
import { type DoubleDetails, DoubleTapGestureRecognizer } from './double-tap';
import {
  type DragCallbacks,
  type DragEndDetails,
  type DragUpdateDetails,
  HorizontalDragGestureRecognizer,
  PanGestureRecognizer,
  VerticalDragGestureRecognizer,
} from './drag';
import { type LongPressCallbacks, LongPressGestureRecognizer } from './long-press';
import { type BoxAttributes, type GestureFactory, gestureFactory, RawGestureDetector } from './raw-detector';
import type { GesturePosition } from './recognizer';
import { KivoTapGestureRecognizer, type TapCallbacks } from './tap';
import { TraceGestureRecognizer } from './trace';

type Callback<T> = ((details: T) => void) | undefined;

export interface KivoGestureDetectorProps extends BoxAttributes, TapCallbacks, LongPressCallbacks {
  children?: ReactNode;
  excludeFromSemantics?: boolean | undefined;
  onHorizontalDragDown?: Callback<GesturePosition>;
  onHorizontalDragStart?: Callback<GesturePosition>;
  onHorizontalDragUpdate?: Callback<DragUpdateDetails>;
  onHorizontalDragEnd?: Callback<DragEndDetails>;
  onHorizontalDragCancel?: (() => void) | undefined;
  onVerticalDragDown?: Callback<GesturePosition>;
  onVerticalDragStart?: Callback<GesturePosition>;
  onVerticalDragUpdate?: Callback<DragUpdateDetails>;
  onVerticalDragEnd?: Callback<DragEndDetails>;
  onVerticalDragCancel?: (() => void) | undefined;
  onPanDown?: Callback<GesturePosition>;
  onPanStart?: Callback<GesturePosition>;
  onPanUpdate?: Callback<DragUpdateDetails>;
  onPanEnd?: Callback<DragEndDetails>;
  onPanCancel?: (() => void) | undefined;
  /**
   * Whether a pan begins as soon as the finger comes down, so that no pager or page around the box moves with it. The
   * box then gets no taps.
   */
  isTraced?: boolean | undefined;
  onDoubleTap?: Callback<DoubleDetails>;
}

/**
 * A box that reacts to taps, long presses and drags. If it reacts to another gesture, too, it ignores a drag that has
 * only a `…Down` or `…Cancel` callback, a pan with neither `onPanUpdate` nor `onPanEnd`, and a long press with neither
 * `onLongPress` nor `onLongPressUp`.
 */
export function KivoGestureDetector(props: KivoGestureDetectorProps) {
  const { tap, longPress, horizontal, vertical, pan, isTraced, onDoubleTap, box } = splitProps(props);
  const Pan = isTraced ? TraceGestureRecognizer : PanGestureRecognizer;
  const gestures = [
    hasAnyCallback(tap) && gestureFactory(KivoTapGestureRecognizer, (r) => setCallbacks(r, tap)),
    (longPress.onLongPress || longPress.onLongPressUp) &&
      gestureFactory(LongPressGestureRecognizer, (r) => setCallbacks(r, longPress)),
    reactsToDrag(horizontal) && gestureFactory(HorizontalDragGestureRecognizer, (r) => setCallbacks(r, horizontal)),
    onDoubleTap &&
      gestureFactory(DoubleTapGestureRecognizer, (r) => {
        r.onDoubleTap = onDoubleTap;
      }),
    reactsToDrag(vertical) && gestureFactory(VerticalDragGestureRecognizer, (r) => setCallbacks(r, vertical)),
    (pan.onUpdate || pan.onEnd) && gestureFactory(Pan, (r) => setCallbacks(r, pan)),
  ].filter(isFactory);
  const fallbackGestures = [
    hasAnyCallback(longPress) && gestureFactory(LongPressGestureRecognizer, (r) => setCallbacks(r, longPress)),
    hasAnyCallback(vertical) && gestureFactory(VerticalDragGestureRecognizer, (r) => setCallbacks(r, vertical)),
    hasAnyCallback(horizontal) && gestureFactory(HorizontalDragGestureRecognizer, (r) => setCallbacks(r, horizontal)),
    hasAnyCallback(pan) && gestureFactory(PanGestureRecognizer, (r) => setCallbacks(r, pan)),
  ].filter(isFactory);
  return <RawGestureDetector {...box} gestures={gestures.length ? gestures : fallbackGestures} />;
}

function splitProps(props: KivoGestureDetectorProps) {
  const { onTapDown, onTapUp, onTap, onTapCancel, onDoubleTap, ...rest } = props;
  const {
    onLongPress,
    onLongPressStart,
    onLongPressMoveUpdate,
    onLongPressUp,
    onLongPressEnd,
    onLongPressCancel,
    ...drags
  } = rest;
  const {
    onHorizontalDragDown,
    onHorizontalDragStart,
    onHorizontalDragUpdate,
    onHorizontalDragEnd,
    onHorizontalDragCancel,
    onVerticalDragDown,
    onVerticalDragStart,
    onVerticalDragUpdate,
    onVerticalDragEnd,
    onVerticalDragCancel,
    onPanDown,
    onPanStart,
    onPanUpdate,
    onPanEnd,
    onPanCancel,
    isTraced,
    ...box
  } = drags;
  return {
    tap: { onTapDown, onTapUp, onTap, onTapCancel },
    longPress: {
      onLongPress,
      onLongPressStart,
      onLongPressMoveUpdate,
      onLongPressUp,
      onLongPressEnd,
      onLongPressCancel,
    },
    horizontal: {
      onDown: onHorizontalDragDown,
      onStart: onHorizontalDragStart,
      onUpdate: onHorizontalDragUpdate,
      onEnd: onHorizontalDragEnd,
      onCancel: onHorizontalDragCancel,
    },
    vertical: {
      onDown: onVerticalDragDown,
      onStart: onVerticalDragStart,
      onUpdate: onVerticalDragUpdate,
      onEnd: onVerticalDragEnd,
      onCancel: onVerticalDragCancel,
    },
    pan: { onDown: onPanDown, onStart: onPanStart, onUpdate: onPanUpdate, onEnd: onPanEnd, onCancel: onPanCancel },
    isTraced,
    onDoubleTap,
    box,
  };
}

function hasAnyCallback(callbacks: object): boolean {
  return Object.values(callbacks).some(Boolean);
}

function reactsToDrag(drag: DragCallbacks): boolean {
  return Boolean(drag.onStart || drag.onUpdate || drag.onEnd);
}

function setCallbacks<T>(recognizer: { callbacks: T }, callbacks: T): void {
  recognizer.callbacks = callbacks;
}

function isFactory(factory: GestureFactory | false | undefined | (() => void)): factory is GestureFactory {
  return typeof factory === 'object';
}
