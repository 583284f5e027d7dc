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
  private _firstTap: Tap | null = null;
  private readonly _pendingTaps = new Map<number, Tap>();
  private readonly _secondTapTimer = new Timer(doubleTapTimeout, () => this._reset());

  protected override isPointerAllowed(event: PointerInput): boolean {
    return (
      super.isPointerAllowed(event) &&
      (!this._firstTap || distance(event.position, this._firstTap.start) <= doubleTapSlop)
    );
  }

  protected override addAllowedPointer(event: PointerInput): void {
    this._secondTapTimer.cancel();
    this._pendingTaps.set(event.pointer, { pointer: event.pointer, start: event.position });
    this.startTrackingPointer(event.pointer);
  }

  protected override handleEvent(event: PointerInput): void {
    const tap = this._pendingTaps.get(event.pointer);
    if (!tap) return;
    if (event.type === 'up') {
      if (this._firstTap) this._completeSecond(tap, event);
      else this._completeFirst(tap);
    } else if (event.type === 'cancel' || distance(event.position, tap.start) > touchSlop) {
      this._rejectTap(tap);
    }
  }

  private _completeFirst(tap: Tap): void {
    this._secondTapTimer.start();
    gestureArena.hold(tap.pointer);
    this._pendingTaps.delete(tap.pointer);
    this.stopTrackingPointer(tap.pointer);
    for (const other of [...this._pendingTaps.values()]) this._rejectTap(other);
    this._firstTap = tap;
  }

  private _completeSecond(tap: Tap, event: PointerInput): void {
    const firstTap = this._firstTap as Tap;
    this.resolvePointer(firstTap.pointer, 'accepted');
    this.resolvePointer(tap.pointer, 'accepted');
    this._pendingTaps.delete(tap.pointer);
    this.stopTrackingPointer(tap.pointer);
    const { onDoubleTap } = this;
    this.invoke(onDoubleTap && (() => onDoubleTap({ pointerEvent: event })));
    this._reset();
  }

  private _rejectTap(tap: Tap): void {
    this._pendingTaps.delete(tap.pointer);
    this.resolvePointer(tap.pointer, 'rejected');
    this.stopTrackingPointer(tap.pointer);
    if (this._firstTap && (tap === this._firstTap || !this._pendingTaps.size)) this._reset();
  }

  private _reset(): void {
    this._secondTapTimer.cancel();
    const firstTap = this._firstTap;
    this._firstTap = null;
    if (firstTap) {
      this.resolvePointer(firstTap.pointer, 'rejected');
      gestureArena.release(firstTap.pointer);
    }
    for (const tap of [...this._pendingTaps.values()]) this._rejectTap(tap);
  }

  override rejectGesture(pointer: number): void {
    const tap = this._pendingTaps.get(pointer) ?? (this._firstTap?.pointer === pointer ? this._firstTap : null);
    if (tap) this._rejectTap(tap);
  }

  protected override didStopTrackingLastPointer(): void {}

  override dispose(): void {
    this._reset();
    super.dispose();
  }
}
