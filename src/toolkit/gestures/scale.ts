import { distance, origin, type Point, type PointerInput, touchSlop } from './pointer';
import { GestureRecognizer } from './recognizer';

export interface ScaleStartDetails {
  focalPoint: Point;
}

export interface ScaleUpdateDetails extends ScaleStartDetails {
  /** The distance between the fingers, divided by their distance at the start. */
  scale: number;
  /** Radians that the first two fingers have turned since the start. */
  rotation: number;
  pointCount: number;
  pointerEvent: PointerInput;
}

/** Recognises fingers that pinch or move together, or one finger that moves. */
export class ScaleGestureRecognizer extends GestureRecognizer {
  onStart: ((details: ScaleStartDetails) => void) | undefined;
  onUpdate: ((details: ScaleUpdateDetails) => void) | undefined;

  private _state: 'ready' | 'possible' | 'accepted' | 'started' = 'ready';
  /** Where each finger is, in the order in which they came down. */
  private readonly _fingers = new Map<number, Point>();
  private _focalPoint = origin;
  private _meanDistance = 0;
  private _initialFocalPoint = origin;
  private _initialMeanDistance = 0;
  private _initialLine: { pointers: string; angle: number } | null = null;

  protected override isPointerAllowed(): boolean {
    return true;
  }

  protected override addAllowedPointer(event: PointerInput): void {
    this.startTrackingPointer(event.pointer);
    if (this._state !== 'ready') return;
    this._state = 'possible';
    this._fingers.clear();
    this._initialMeanDistance = 0;
    this._initialLine = null;
  }

  protected override handleEvent(event: PointerInput): void {
    if (event.type === 'down' || event.type === 'move') this._fingers.set(event.pointer, event.position);
    else this._fingers.delete(event.pointer);
    this._measureFingers();
    if (event.type === 'move' || !this._resetStart()) this._advanceGesture(event);
    this.stopTrackingIfPointerNoLongerDown(event);
  }

  private _measureFingers(): void {
    const points = [...this._fingers.values()];
    const mean = (coordinate: (point: Point) => number) =>
      points.length ? points.reduce((sum, point) => sum + coordinate(point), 0) / points.length : 0;
    this._focalPoint = { x: mean((point) => point.x), y: mean((point) => point.y) };
    this._meanDistance = mean((point) => distance(point, this._focalPoint));
  }

  /** Measures anew from here, since a finger has come or gone. Tells whether a gesture was under way. */
  private _resetStart(): boolean {
    this._initialFocalPoint = this._focalPoint;
    this._initialMeanDistance = this._meanDistance;
    this._initialLine = this._measureLine();
    if (this._state !== 'started') return false;
    this._state = 'accepted';
    return true;
  }

  private _measureLine(): { pointers: string; angle: number } | null {
    const [first, second] = [...this._fingers.entries()];
    if (!first || !second) return null;
    return {
      pointers: `${first[0]} ${second[0]}`,
      angle: Math.atan2(first[1].y - second[1].y, first[1].x - second[1].x),
    };
  }

  private _advanceGesture(event: PointerInput): void {
    if (this._state === 'possible') {
      const isScale =
        Math.abs(this._meanDistance - this._initialMeanDistance) > touchSlop ||
        distance(this._focalPoint, this._initialFocalPoint) > 2 * touchSlop;
      if (isScale) this.resolve('accepted');
    } else {
      this.resolve('accepted');
      if (this._state === 'accepted' && event.type !== 'up') this._startGesture();
    }
    if (this._state === 'started') this._update(event);
  }

  private _startGesture(): void {
    this._state = 'started';
    const { onStart } = this;
    const focalPoint = this._focalPoint;
    this.invoke(onStart && (() => onStart({ focalPoint })));
  }

  private _update(event: PointerInput): void {
    const { onUpdate } = this;
    const line = this._measureLine();
    const isSameLine = line !== null && line.pointers === this._initialLine?.pointers;
    const details: ScaleUpdateDetails = {
      focalPoint: this._focalPoint,
      scale: this._initialMeanDistance > 0 ? this._meanDistance / this._initialMeanDistance : 1,
      rotation: isSameLine ? line.angle - (this._initialLine?.angle ?? 0) : 0,
      pointCount: this._fingers.size,
      pointerEvent: event,
    };
    this.invoke(onUpdate && (() => onUpdate(details)));
  }

  override acceptGesture(): void {
    if (this._state !== 'possible') return;
    this.resolve('accepted');
    this._startGesture();
  }

  override rejectGesture(pointer: number): void {
    this.stopTrackingPointer(pointer);
  }

  protected override didStopTrackingLastPointer(): void {
    if (this._state === 'possible') this.resolve('rejected');
    this._state = 'ready';
  }
}
