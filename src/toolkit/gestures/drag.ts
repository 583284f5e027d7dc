import { clamp } from '../animation/curves';
import { maxFlingVelocity, minFlingVelocity, origin, type Point, type PointerInput, touchSlop } from './pointer';
import { type GesturePosition, GestureRecognizer } from './recognizer';
import { type VelocityEstimate, VelocityTracker } from './velocity-tracker';

export interface DragUpdateDetails extends GesturePosition {
  /** How far the finger has moved since the last update: only along the axis, if the drag has one. */
  delta: Point;
  primaryDelta: number;
}

export interface DragEndDetails {
  /** Pixels per second; 0 if the drag ended without a fling. */
  velocity: Point;
  primaryVelocity: number;
  /**
   * Whether the touch was cancelled, as by a call or a gesture of the phone's. The learner may not have let go then.
   */
  isCancelled: boolean;
}

export interface DragCallbacks {
  onDown?: ((details: GesturePosition) => void) | undefined;
  onStart?: ((details: GesturePosition) => void) | undefined;
  onUpdate?: ((details: DragUpdateDetails) => void) | undefined;
  onEnd?: ((details: DragEndDetails) => void) | undefined;
  onCancel?: (() => void) | undefined;
}

/** Where a drag begins: where the finger came down (`down`), or where it is when the drag wins the touch (`start`). */
export type DragStartBehavior = 'start' | 'down';

type DragState = 'ready' | 'possible' | 'accepted';

/** Recognises a drag, and reports its steps until it ends. */
export abstract class DragGestureRecognizer extends GestureRecognizer {
  callbacks: DragCallbacks = {};
  dragStartBehavior: DragStartBehavior = 'start';
  minFlingDistance = touchSlop;
  minFlingVelocity = minFlingVelocity;
  maxFlingVelocity = maxFlingVelocity;

  protected dragState: DragState = 'ready';
  /** How far the finger has moved along the axis, counted until the drag wins the touch. */
  protected distanceMoved = 0;
  private _start: Point = origin;
  private _pendingOffset: Point = origin;
  private _buttonsAtStart = 0;
  private _stopTime = 0;
  private _isCancelled = false;
  private readonly _velocityTrackers = new Map<number, VelocityTracker>();

  /** The part of a movement that goes along the recogniser's axis. A pan has no axis, so all of it counts. */
  protected abstract alongAxis(offset: Point): Point;
  protected abstract primaryValue(offset: Point): number;

  /** The length of a movement along the axis, below 0 if it goes to the left or up. For a pan, it is never below 0. */
  protected signedLength(offset: Point): number {
    return this.primaryValue(offset);
  }

  protected hasMovedFarEnough(): boolean {
    return Math.abs(this.distanceMoved) > touchSlop;
  }

  protected shouldRejectGesture(_event: PointerInput): boolean {
    return false;
  }

  protected isFlingGesture({ velocity, offset }: VelocityEstimate): boolean {
    return (
      Math.abs(this.signedLength(velocity)) > this.minFlingVelocity &&
      Math.abs(this.signedLength(offset)) > this.minFlingDistance
    );
  }

  protected override isPointerAllowed(event: PointerInput): boolean {
    if (this.dragState !== 'ready') return event.buttons === this._buttonsAtStart;
    return super.isPointerAllowed(event) && Object.values(this.callbacks).some(Boolean);
  }

  protected override addAllowedPointer(event: PointerInput): void {
    this.startTrackingPointer(event.pointer);
    this._velocityTrackers.set(event.pointer, new VelocityTracker());
    if (this.dragState === 'ready') {
      this.dragState = 'possible';
      this._start = event.position;
      this._pendingOffset = origin;
      this._buttonsAtStart = event.buttons;
      this.distanceMoved = 0;
      const { onDown } = this.callbacks;
      this.invoke(onDown && (() => onDown({ globalPosition: event.position })));
    } else if (this.dragState === 'accepted') {
      this.resolve('accepted');
    }
  }

  protected override handleEvent(event: PointerInput): void {
    if (event.type === 'down' || event.type === 'move') {
      const tracker = this._velocityTrackers.get(event.pointer);
      for (const { time, position } of event.trail) tracker?.addPosition(time, position);
    }
    if (this.shouldRejectGesture(event) || (event.type === 'move' && event.buttons !== this._buttonsAtStart)) {
      this._stopFollowing(event, true);
    } else if (event.type === 'move') {
      this._onMove(event);
    } else if (event.type !== 'down') {
      this._stopFollowing(event, event.type === 'cancel' || this.dragState === 'possible');
    }
  }

  private _onMove(event: PointerInput): void {
    if (this.dragState === 'accepted') {
      this._update(event.position, event.delta);
      return;
    }
    this._pendingOffset = { x: this._pendingOffset.x + event.delta.x, y: this._pendingOffset.y + event.delta.y };
    this.distanceMoved += this.signedLength(event.delta);
    if (this.hasMovedFarEnough()) this.resolve('accepted');
  }

  private _update(position: Point, offset: Point): void {
    const { onUpdate } = this.callbacks;
    if (!onUpdate) return;
    const delta = this.alongAxis(offset);
    const primaryDelta = this.primaryValue(offset);
    this.invoke(() => onUpdate({ globalPosition: position, delta, primaryDelta }));
  }

  override acceptGesture(): void {
    if (this.dragState === 'accepted') return;
    this.dragState = 'accepted';
    const pendingOffset = this._pendingOffset;
    this._pendingOffset = origin;
    if (this.dragStartBehavior === 'start') {
      this._start = { x: this._start.x + pendingOffset.x, y: this._start.y + pendingOffset.y };
    }
    const start = this._start;
    const { onStart } = this.callbacks;
    this.invoke(onStart && (() => onStart({ globalPosition: start })));
    if (this.dragStartBehavior === 'down' && this.signedLength(pendingOffset) !== 0) {
      this._update({ x: start.x + pendingOffset.x, y: start.y + pendingOffset.y }, pendingOffset);
    }
  }

  override rejectGesture(pointer: number): void {
    this._stopTracking(pointer, true, 0);
  }

  private _stopFollowing(event: PointerInput, reject: boolean): void {
    this._isCancelled = event.type === 'cancel';
    this._stopTracking(event.pointer, reject, event.time);
  }

  private _stopTracking(pointer: number, reject: boolean, time: number): void {
    this._stopTime = time;
    this.stopTrackingPointer(pointer);
    if (reject && this._velocityTrackers.delete(pointer)) this.resolvePointer(pointer, 'rejected');
  }

  protected override didStopTrackingLastPointer(pointer: number): void {
    const state = this.dragState;
    this.dragState = 'ready';
    const tracker = this._velocityTrackers.get(pointer);
    this._velocityTrackers.clear();
    this._buttonsAtStart = 0;
    if (state === 'possible') {
      this.resolve('rejected');
      this.invoke(this.callbacks.onCancel);
    } else if (state === 'accepted') {
      this._end(tracker?.estimate(this._stopTime) ?? null);
    }
  }

  private _end(estimate: VelocityEstimate | null): void {
    const { onEnd } = this.callbacks;
    if (!onEnd) return;
    const isCancelled = this._isCancelled;
    const isFling = estimate && !isCancelled && this.isFlingGesture(estimate);
    const velocity = isFling ? this.flingVelocity(estimate.velocity) : origin;
    const primaryVelocity = this.primaryValue(velocity);
    this.invoke(() => onEnd({ velocity: this.alongAxis(velocity), primaryVelocity, isCancelled }));
  }

  /** The velocity of a fling, kept between the limits without a change of its direction. */
  protected flingVelocity(velocity: Point): Point {
    const speed = Math.hypot(velocity.x, velocity.y);
    const factor = clamp(speed, this.minFlingVelocity, this.maxFlingVelocity) / speed;
    return { x: velocity.x * factor, y: velocity.y * factor };
  }
}

export class VerticalDragGestureRecognizer extends DragGestureRecognizer {
  protected override alongAxis(offset: Point): Point {
    return { x: 0, y: offset.y };
  }
  protected override primaryValue(offset: Point): number {
    return offset.y;
  }
}

export class HorizontalDragGestureRecognizer extends DragGestureRecognizer {
  protected override alongAxis(offset: Point): Point {
    return { x: offset.x, y: 0 };
  }
  protected override primaryValue(offset: Point): number {
    return offset.x;
  }
}

/** A drag in any direction. It needs twice the distance of the other drags, so that those are recognised first. */
export class PanGestureRecognizer extends DragGestureRecognizer {
  protected override alongAxis(offset: Point): Point {
    return offset;
  }
  protected override primaryValue(): number {
    return 0;
  }
  protected override signedLength(offset: Point): number {
    return Math.hypot(offset.x, offset.y);
  }
  protected override hasMovedFarEnough(): boolean {
    return this.distanceMoved > 2 * touchSlop;
  }
}
