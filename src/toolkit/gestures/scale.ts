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
  private _span = 0;
  private _initialFocalPoint = origin;
  private _initialSpan = 0;
  private _initialLine: { pointers: string; angle: number } | null = null;

  protected override isPointerAllowed(): boolean {
    return true;
  }

  protected override addAllowedPointer(event: PointerInput): void {
    this.startTrackingPointer(event.pointer);
    if (this._state !== 'ready') return;
    this._state = 'possible';
    this._fingers.clear();
    this._initialSpan = 0;
    this._initialLine = null;
  }

  protected override handleEvent(event: PointerInput): void {
    if (event.type === 'down' || event.type === 'move') this._fingers.set(event.pointer, event.position);
    else this._fingers.delete(event.pointer);
    this._measure();
    if (event.type === 'move' || !this._beginAnew()) this._advance(event);
    this.stopTrackingIfPointerNoLongerDown(event);
  }

  private _measure(): void {
    const points = [...this._fingers.values()];
    const mean = (coordinate: (point: Point) => number) =>
      points.length ? points.reduce((sum, point) => sum + coordinate(point), 0) / points.length : 0;
    this._focalPoint = { x: mean((point) => point.x), y: mean((point) => point.y) };
    this._span = mean((point) => distance(point, this._focalPoint));
  }

  /** Measures anew from here, since a finger has come or gone. Tells whether a gesture was under way. */
  private _beginAnew(): boolean {
    this._initialFocalPoint = this._focalPoint;
    this._initialSpan = this._span;
    this._initialLine = this._line();
    if (this._state !== 'started') return false;
    this._state = 'accepted';
    return true;
  }

  private _line(): { pointers: string; angle: number } | null {
    const [first, second] = [...this._fingers.entries()];
    if (!first || !second) return null;
    return {
      pointers: `${first[0]} ${second[0]}`,
      angle: Math.atan2(first[1].y - second[1].y, first[1].x - second[1].x),
    };
  }

  private _advance(event: PointerInput): void {
    if (this._state === 'possible') {
      const isScale =
        Math.abs(this._span - this._initialSpan) > touchSlop ||
        distance(this._focalPoint, this._initialFocalPoint) > 2 * touchSlop;
      if (isScale) this.resolve('accepted');
    } else {
      this.resolve('accepted');
      if (this._state === 'accepted' && event.type !== 'up') this._begin();
    }
    if (this._state === 'started') this._update(event);
  }

  private _begin(): void {
    this._state = 'started';
    const { onStart } = this;
    const focalPoint = this._focalPoint;
    this.invoke(onStart && (() => onStart({ focalPoint })));
  }

  private _update(event: PointerInput): void {
    const { onUpdate } = this;
    const line = this._line();
    const isSameLine = line !== null && line.pointers === this._initialLine?.pointers;
    const details: ScaleUpdateDetails = {
      focalPoint: this._focalPoint,
      scale: this._initialSpan > 0 ? this._span / this._initialSpan : 1,
      rotation: isSameLine ? line.angle - (this._initialLine?.angle ?? 0) : 0,
      pointCount: this._fingers.size,
      pointerEvent: event,
    };
    this.invoke(onUpdate && (() => onUpdate(details)));
  }

  override acceptGesture(): void {
    if (this._state !== 'possible') return;
    this.resolve('accepted');
    this._begin();
  }

  override rejectGesture(pointer: number): void {
    this.stopTrackingPointer(pointer);
  }

  protected override didStopTrackingLastPointer(): void {
    if (this._state === 'possible') this.resolve('rejected');
    this._state = 'ready';
  }
}
