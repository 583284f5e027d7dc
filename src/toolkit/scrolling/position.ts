import { type Curve, Curves, clamp, lerp } from '../animation/curves';
import type { Simulation } from '../animation/simulation';
import { Ticker } from '../animation/ticker';
import type { DragEndDetails, DragUpdateDetails } from '../gestures/drag';
import { touchSlop } from '../gestures/pointer';
import { ChangeNotifier, ValueNotifier } from '../notifier';
import { afterBuild, isBuildDue } from '../run';
import type { StatefulWidget } from '../widget';
import {
  OverscrollNotification,
  ScrollEndNotification,
  type ScrollNotification,
  ScrollStartNotification,
  ScrollUpdateNotification,
} from './notifications';
import type { Axis, ScrollActivity, ScrollMetrics, ScrollPhysics } from './physics';

export interface ScrollPositionOptions {
  axis: Axis;
  owner: StatefulWidget<object>;
  physics: ScrollPhysics;
  initialPixels?: number;
  measure(): void;
}

const onePixel = () => 1;

/** How far a scrolling area is scrolled, and what moves it: a finger, its own speed or an animation. */
export class ScrollPosition extends ChangeNotifier implements ScrollMetrics {
  readonly axis: Axis;
  physics: ScrollPhysics;
  readonly isScrolling = new ValueNotifier(false);
  private _pixels: number;
  private _minScrollExtent = 0;
  private _maxScrollExtent = 0;
  private _viewportDimension = 0;
  private _activity: ScrollActivity = 'idle';
  private _movement: Simulation | null = null;
  /** Seconds that the ticker had run when the present movement began. */
  private _startTime = 0;
  /** Seconds since the present movement began. */
  private _movementTime = 0;
  private _resolveMovement: ((finished: boolean) => void) | null = null;
  /** Pixels by which `correctTo` has shifted the present movement. */
  private _shift = 0;
  /** The speed left of a glide that a finger has stopped. A `fling` in the same direction may add it to its own. */
  private _carriedSpeed = 0;
  private readonly _owner: StatefulWidget<object>;
  private readonly _measure: () => void;
  private readonly _ticker: Ticker;

  constructor({ axis, owner, physics, initialPixels = 0, measure }: ScrollPositionOptions) {
    super();
    this.axis = axis;
    this.physics = physics;
    this._pixels = initialPixels;
    this._owner = owner;
    this._measure = measure;
    this._ticker = new Ticker((elapsed) => this._onTick(elapsed / 1000), owner);
  }

  get pixels(): number {
    return this._pixels;
  }
  get minScrollExtent(): number {
    return this._minScrollExtent;
  }
  get maxScrollExtent(): number {
    return this._maxScrollExtent;
  }
  get viewportDimension(): number {
    return this._viewportDimension;
  }
  get activity(): ScrollActivity {
    return this._activity;
  }
  /** Whether the content visibly moves by itself. A touch is then not meant for what lies under the finger. */
  get isCoasting(): boolean {
    return this._speed > 60;
  }
  /** Whether the content moves so fast that much of what is in sight will have left when it comes to rest. */
  get isRushing(): boolean {
    return this._speed > 500;
  }
  private get _speed(): number {
    return Math.abs(this._velocity);
  }
  private get _velocity(): number {
    return this._movement?.velocity(this._movementTime) ?? 0;
  }
  get isAtStart(): boolean {
    return this._pixels <= this._minScrollExtent;
  }
  get isAtEnd(): boolean {
    return this._pixels >= this._maxScrollExtent;
  }
  get acceptsUserOffset(): boolean {
    return this.physics.shouldAcceptUserOffset(this);
  }

  /**
   * Sets the sizes that were measured. A movement goes on within the new ends. Content at rest beyond them returns, if
   * the physics say so.
   */
  applyDimensions(viewportDimension: number, minScrollExtent: number, maxScrollExtent: number): void {
    const isFirst = this._viewportDimension === 0;
    this._viewportDimension = viewportDimension;
    if (minScrollExtent === this._minScrollExtent && maxScrollExtent === this._maxScrollExtent && !isFirst) return;
    this._minScrollExtent = minScrollExtent;
    this._maxScrollExtent = Math.max(minScrollExtent, maxScrollExtent);
    if (isFirst) this.correctTo(clamp(this._pixels, this._minScrollExtent, this._maxScrollExtent));
    else if (this._activity === 'driven') this._onTick(this._startTime + this._movementTime);
    else if (this._activity === 'ballistic') this._continueFling();
    else if (this._activity === 'idle') this.goBallistic(0);
    this.notifyListeners();
  }

  /**
   * Changes the offset without ending a movement, which goes on from the new offset. Used, for example, when rows above
   * the visible ones have changed their height.
   */
  correctTo(pixels: number): void {
    if (pixels === this._pixels) return;
    this._shift += pixels - this._pixels;
    this._pixels = pixels;
    this.notifyListeners();
  }

  /** The nearest position that can be scrolled to. */
  private _clampToExtents(pixels: number): number {
    return this._viewportDimension ? clamp(pixels, this._minScrollExtent, this._maxScrollExtent) : pixels;
  }

  /** Whether a position lies beyond the ends now, but the build that is due may still make room for it. */
  private _awaitsRoom(pixels: number): boolean {
    if (this._clampToExtents(pixels) === pixels) return false;
    if (isBuildDue()) return true;
    this._measure();
    return false;
  }

  jumpTo(target: number): void {
    if (this._awaitsRoom(target)) {
      afterBuild(() => this.jumpTo(target));
      return;
    }
    const pixels = this._clampToExtents(target);
    this._setActivity('idle');
    if (pixels !== this._pixels) {
      this._sendNotification(new ScrollStartNotification(this));
      this._setPixels(pixels, null, false);
      this._sendNotification(new ScrollEndNotification(this));
    }
    this.goBallistic(0);
  }

  /**
   * Animates the position to `target`, and tells whether it arrived. `target` is a number of units, such as pages, and
   * `unit` gives the pixels of one, which may change on the way.
   */
  async animateTo(target: number, milliseconds: number, curve: Curve = Curves.ease, unit = onePixel): Promise<boolean> {
    if (this._awaitsRoom(target * unit())) await new Promise<void>((resolve) => afterBuild(resolve));
    const end = () => this._clampToExtents(target * unit());
    const begin = this._pixels / unit();
    const seconds = milliseconds / 1000;
    if (seconds <= 0 || Math.abs(end() - this._pixels) < 0.01) {
      this.jumpTo(end());
    } else {
      this._setActivity('driven');
      const isUndisturbed = await this._startMovement({
        x: (time) => lerp(begin * unit(), end(), curve(Math.min(1, time / seconds))),
        velocity: () => (end() - begin * unit()) / seconds,
        isDone: (time) => time >= seconds,
      });
      if (!isUndisturbed) return false;
    }
    return Math.abs(target * unit() - end()) < 1;
  }

  /** Stops the content while a finger rests on it. An animation by the client goes on. */
  hold(): { cancel(): void } {
    if (this._activity === 'driven') return { cancel() {} };
    this._carriedSpeed = this.physics.carriedMomentum(this._velocity);
    this._setActivity('hold');
    return {
      cancel: () => {
        if (this._activity === 'hold') this.goBallistic(0);
      },
    };
  }

  /** Lets a finger drag the content. An animation by the client goes on until the drag is longer than `touchSlop`. */
  drag(): ScrollDrag {
    const isDriven = this._activity === 'driven';
    if (!isDriven) this.beginDrag();
    return new ScrollDrag(this, !isDriven);
  }

  beginDrag(): void {
    this._setActivity('drag');
  }

  applyUserOffset(details: DragUpdateDetails, delta: number): void {
    if (this._activity !== 'drag' || !delta) return;
    this._setPixels(this._pixels - this.physics.applyPhysicsToUserOffset(this, delta), details, true);
  }

  /**
   * Lets the content glide on when a finger has let go. If the same finger had stopped a glide in this direction, the
   * physics may add speed.
   */
  fling(velocity: number): void {
    const continuesGlide = velocity * this._carriedSpeed > 0 && Math.abs(velocity) > Math.abs(this._carriedSpeed) / 2;
    this.goBallistic(continuesGlide ? velocity + this._carriedSpeed : velocity);
  }

  /** Lets the content glide, or return from beyond an end, as the physics say. Before the first layout, it rests. */
  goBallistic(velocity: number): void {
    const simulation = this._viewportDimension ? this.physics.createBallisticSimulation(this, velocity) : null;
    if (!simulation) {
      this._setActivity('idle');
      return;
    }
    this._setActivity('ballistic');
    void this._startMovement(simulation);
  }

  /** Continues a glide when the ends have changed. */
  private _continueFling(): void {
    const movement = this.physics.createBallisticSimulation(this, this._velocity);
    if (!movement) {
      this._setActivity('idle');
      return;
    }
    this._movement = movement;
    this._startTime += this._movementTime;
    this._movementTime = 0;
    this._shift = 0;
  }

  override dispose(): void {
    this._stop();
    super.dispose();
  }

  private _stop(): void {
    this._ticker.stop();
    this._movement = null;
    const resolveMovement = this._resolveMovement;
    this._resolveMovement = null;
    resolveMovement?.(false);
  }

  private _setActivity(activity: ScrollActivity): void {
    this._stop();
    const wasMoving = isMoving(this._activity);
    this._activity = activity;
    const isMovingNow = isMoving(activity);
    if (!wasMoving && isMovingNow) this._sendNotification(new ScrollStartNotification(this));
    if (wasMoving && !isMovingNow) this._sendNotification(new ScrollEndNotification(this));
    this.isScrolling.value = isMovingNow;
  }

  private _startMovement(movement: Simulation): Promise<boolean> {
    this._movement = movement;
    this._startTime = 0;
    this._movementTime = 0;
    this._shift = 0;
    this._ticker.start();
    return new Promise((resolve) => {
      this._resolveMovement = resolve;
    });
  }

  private _onTick(elapsed: number): void {
    const movement = this._movement;
    if (!movement) return;
    const time = elapsed - this._startTime;
    this._movementTime = time;
    const isDone = movement.isDone(time);
    const pixels = isDone ? (movement.end ?? movement.x(time)) : movement.x(time);
    const hasRoom = this._setPixels(pixels + this._shift, null, this._activity === 'ballistic');
    if (this._movement !== movement || (hasRoom && !isDone)) return;
    const resolveMovement = this._resolveMovement;
    this._resolveMovement = null;
    const wasDriven = this._activity === 'driven';
    this._setActivity('idle');
    resolveMovement?.(true);
    if (wasDriven) this.goBallistic(0);
  }

  /** Moves the position, with `isBounded` only as far as the physics allow, and tells whether it went the whole way. */
  private _setPixels(pixels: number, details: DragUpdateDetails | null, isBounded: boolean): boolean {
    const overscroll = isBounded ? this.physics.applyBoundaryConditions(this, pixels) : 0;
    const next = pixels - overscroll;
    if (next !== this._pixels) {
      this._pixels = next;
      this.notifyListeners();
      this._sendNotification(new ScrollUpdateNotification(this, details));
    }
    if (Math.abs(overscroll) < 0.001) return true;
    this._sendNotification(new OverscrollNotification(this, overscroll, details));
    return false;
  }

  private _sendNotification(notification: ScrollNotification): void {
    this._owner.notify(notification);
  }
}

function isMoving(activity: ScrollActivity): boolean {
  return activity === 'drag' || activity === 'ballistic' || activity === 'driven';
}

/** A drag of a position by a finger. Once begun, it ends when `jumpTo` or `animateTo` moves the position. */
export class ScrollDrag {
  constructor(
    private readonly _position: ScrollPosition,
    /** Whether the finger already moves the content. If not, it will once the drag is longer than `touchSlop`. */
    private _hasBegun: boolean,
  ) {}
  private _distance = 0;

  update(details: DragUpdateDetails, delta = details.primaryDelta): void {
    this._distance += delta;
    if (!this._hasBegun && Math.abs(this._distance) > touchSlop) {
      this._position.beginDrag();
      this._hasBegun = true;
    }
    this._position.applyUserOffset(details, delta);
  }

  end({ primaryVelocity }: DragEndDetails, velocity = -primaryVelocity): void {
    if (this._position.activity === 'drag') this._position.fling(velocity);
  }

  cancel(): void {
    if (this._position.activity === 'drag') this._position.goBallistic(0);
  }
}
