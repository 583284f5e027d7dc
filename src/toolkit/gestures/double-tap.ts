import { Timer } from '../clock';
import { gestureArena } from './arena';
import { distance, doubleTapSlop, doubleTapTimeout, type Point, type PointerInput, touchSlop } from './pointer';
import { GestureRecognizer } from './recognizer';

/** What `onDoubleTap` gets: the event with which the second tap ends. */
export interface DoubleDetails {
  pointerEvent: PointerInput;
}

interface Tap {
  pointer: number;
  start: Point;
}

/**
 * Recognises two taps close together. After the first, it holds the arena, so that no single tap is reported while a
 * second may still come.
 */
export class DoubleTapGestureRecognizer extends GestureRecognizer {
  onDoubleTap: ((details: DoubleDetails) => void) | undefined;
  private _first: Tap | null = null;
  private readonly _taps = new Map<number, Tap>();
  private readonly _timeout = new Timer(doubleTapTimeout, () => this._reset());

  protected override isPointerAllowed(event: PointerInput): boolean {
    return (
      super.isPointerAllowed(event) && (!this._first || distance(event.position, this._first.start) <= doubleTapSlop)
    );
  }

  protected override addAllowedPointer(event: PointerInput): void {
    this._timeout.cancel();
    this._taps.set(event.pointer, { pointer: event.pointer, start: event.position });
    this.startTrackingPointer(event.pointer);
  }

  protected override handleEvent(event: PointerInput): void {
    const tap = this._taps.get(event.pointer);
    if (!tap) return;
    if (event.type === 'up') {
      if (this._first) this._completeSecond(tap, event);
      else this._completeFirst(tap);
    } else if (event.type === 'cancel' || distance(event.position, tap.start) > touchSlop) {
      this._reject(tap);
    }
  }

  private _completeFirst(tap: Tap): void {
    this._timeout.start();
    gestureArena.hold(tap.pointer);
    this._taps.delete(tap.pointer);
    this.stopTrackingPointer(tap.pointer);
    for (const other of [...this._taps.values()]) this._reject(other);
    this._first = tap;
  }

  private _completeSecond(tap: Tap, event: PointerInput): void {
    const first = this._first as Tap;
    this.resolvePointer(first.pointer, 'accepted');
    this.resolvePointer(tap.pointer, 'accepted');
    this._taps.delete(tap.pointer);
    this.stopTrackingPointer(tap.pointer);
    const { onDoubleTap } = this;
    this.invoke(onDoubleTap && (() => onDoubleTap({ pointerEvent: event })));
    this._reset();
  }

  private _reject(tap: Tap): void {
    this._taps.delete(tap.pointer);
    this.resolvePointer(tap.pointer, 'rejected');
    this.stopTrackingPointer(tap.pointer);
    if (this._first && (tap === this._first || !this._taps.size)) this._reset();
  }

  private _reset(): void {
    this._timeout.cancel();
    const first = this._first;
    this._first = null;
    if (first) {
      this.resolvePointer(first.pointer, 'rejected');
      gestureArena.release(first.pointer);
    }
    for (const tap of [...this._taps.values()]) this._reject(tap);
  }

  override rejectGesture(pointer: number): void {
    const tap = this._taps.get(pointer) ?? (this._first?.pointer === pointer ? this._first : null);
    if (tap) this._reject(tap);
  }

  protected override didStopTrackingLastPointer(): void {}

  override dispose(): void {
    this._reset();
    super.dispose();
  }
}
