import { clamp } from '../animation/curves';
import { FrictionSimulation, type Simulation, SpringSimulation, springWithRatio } from '../animation/simulation';

export type Axis = 'horizontal' | 'vertical';

/** What moves or holds a scrolling area: nothing, a resting finger, a dragging one, its own speed, or the client. */
export type ScrollActivity = 'idle' | 'hold' | 'drag' | 'ballistic' | 'driven';

export interface ScrollMetrics {
  readonly axis: Axis;
  readonly pixels: number;
  readonly minScrollExtent: number;
  readonly maxScrollExtent: number;
  readonly viewportDimension: number;
  readonly activity: ScrollActivity;
}

const spring = springWithRatio(1, 300);
const tolerance = { distance: 0.5, velocity: 20 };
/** The share of its speed that a fling keeps after a second. */
const flingDrag = 0.135;

/**
 * How a scrolling area follows a finger, and how it moves on once the finger lets go. A subclass changes a part of that
 * and leaves the rest to its `parent`. With this class alone, the area stops at both ends without a bounce.
 */
export class ScrollPhysics {
  constructor(protected readonly parent: ScrollPhysics | null = null) {}

  shouldAcceptUserOffset(metrics: ScrollMetrics): boolean {
    return this.parent?.shouldAcceptUserOffset(metrics) ?? metrics.maxScrollExtent > metrics.minScrollExtent;
  }

  /** How far the content follows a finger that has moved by `offset`. */
  applyPhysicsToUserOffset(metrics: ScrollMetrics, offset: number): number {
    return this.parent?.applyPhysicsToUserOffset(metrics, offset) ?? offset;
  }

  /** By how many pixels a new position lies too far beyond an end; 0 if the content may move there. */
  applyBoundaryConditions(metrics: ScrollMetrics, pixels: number): number {
    if (this.parent) return this.parent.applyBoundaryConditions(metrics, pixels);
    // Content that is beyond an end already may come back, but not go further.
    const low = Math.min(metrics.minScrollExtent, metrics.pixels);
    const high = Math.max(metrics.maxScrollExtent, metrics.pixels);
    return pixels - clamp(pixels, low, high);
  }

  /** The speed that a fling gains if its finger has just stopped a glide. `velocity` is the speed of that glide. */
  carriedMomentum(velocity: number): number {
    return this.parent?.carriedMomentum(velocity) ?? 0;
  }

  /** The movement of content that glides on, or returns from beyond an end; null if it stays where it is. */
  createBallisticSimulation(metrics: ScrollMetrics, velocity: number): Simulation | null {
    if (this.parent) return this.parent.createBallisticSimulation(metrics, velocity);
    const { pixels, minScrollExtent, maxScrollExtent } = metrics;
    if (pixels < minScrollExtent || pixels > maxScrollExtent) {
      return returnToRange(metrics, Math.sign(velocity) === Math.sign(minScrollExtent - pixels) ? velocity : 0);
    }
    if (Math.abs(velocity) < tolerance.velocity) return null;
    if ((velocity < 0 && pixels <= minScrollExtent) || (velocity > 0 && pixels >= maxScrollExtent)) return null;
    return new FrictionSimulation(flingDrag, pixels, velocity, tolerance);
  }
}

function returnToRange(metrics: ScrollMetrics, velocity: number): Simulation {
  return springTo(metrics, clamp(metrics.pixels, metrics.minScrollExtent, metrics.maxScrollExtent), velocity);
}

export function springTo({ pixels }: ScrollMetrics, end: number, velocity: number): Simulation {
  return new SpringSimulation(spring, pixels, end, velocity, tolerance);
}

export class ClampingScrollPhysics extends ScrollPhysics {}

/** Lets a finger pull the content past its ends, against a growing resistance. It then springs back. */
export class BouncingScrollPhysics extends ScrollPhysics {
  override applyPhysicsToUserOffset(metrics: ScrollMetrics, offset: number): number {
    const overscroll = Math.max(metrics.minScrollExtent - metrics.pixels, metrics.pixels - metrics.maxScrollExtent, 0);
    if (overscroll === 0) return offset;
    const isReturning = metrics.pixels < metrics.minScrollExtent ? offset < 0 : offset > 0;
    if (isReturning) return offset;
    return offset * 0.52 * (1 - Math.min(1, overscroll / metrics.viewportDimension)) ** 2;
  }

  override applyBoundaryConditions(): number {
    return 0;
  }

  override createBallisticSimulation(metrics: ScrollMetrics, velocity: number): Simulation | null {
    const { pixels, minScrollExtent, maxScrollExtent } = metrics;
    if (pixels < minScrollExtent || pixels > maxScrollExtent) return returnToRange(metrics, velocity);
    if (Math.abs(velocity) < tolerance.velocity) return null;
    return new BouncingSimulation(metrics, velocity);
  }
}

/** The glide after a fling. If the content reaches an end, it swings past that and springs back. */
class BouncingSimulation implements Simulation {
  private readonly _glide: FrictionSimulation;
  private readonly _timeAtEnd: number;
  private readonly _springBack: SpringSimulation | null = null;

  constructor(metrics: ScrollMetrics, velocity: number) {
    this._glide = new FrictionSimulation(flingDrag, metrics.pixels, velocity, tolerance);
    const end = velocity < 0 ? metrics.minScrollExtent : metrics.maxScrollExtent;
    this._timeAtEnd = this._glide.timeAtX(end);
    if (Number.isFinite(this._timeAtEnd)) {
      const speed = clamp(this._glide.velocity(this._timeAtEnd), -2500, 2500);
      this._springBack = new SpringSimulation(spring, end, end, speed, tolerance);
    }
  }

  x(time: number): number {
    return this._springBack && time > this._timeAtEnd
      ? this._springBack.x(time - this._timeAtEnd)
      : this._glide.x(time);
  }

  velocity(time: number): number {
    return this._springBack && time > this._timeAtEnd
      ? this._springBack.velocity(time - this._timeAtEnd)
      : this._glide.velocity(time);
  }

  get end(): number | undefined {
    return this._springBack?.end;
  }

  isDone(time: number): boolean {
    return this._springBack
      ? time > this._timeAtEnd && this._springBack.isDone(time - this._timeAtEnd)
      : this._glide.isDone(time);
  }
}

export class NeverScrollableScrollPhysics extends ScrollPhysics {
  override shouldAcceptUserOffset(): boolean {
    return false;
  }
}

/** Takes drags even if all the content is in sight, so that a short list can still be pulled to refresh it. */
export class AlwaysScrollableScrollPhysics extends ScrollPhysics {
  override shouldAcceptUserOffset(): boolean {
    return true;
  }
}

/** Comes to rest on whole pages: the next one in the direction of a fling, else the nearest. */
export class PageScrollPhysics extends ScrollPhysics {
  constructor(
    parent: ScrollPhysics | null,
    private readonly _pageExtent: () => number,
  ) {
    super(parent);
  }

  override createBallisticSimulation(metrics: ScrollMetrics, velocity: number): Simulation | null {
    const { pixels, minScrollExtent, maxScrollExtent } = metrics;
    const isOutside = pixels < minScrollExtent || pixels > maxScrollExtent;
    const isLeaving = (velocity <= 0 && pixels <= minScrollExtent) || (velocity >= 0 && pixels >= maxScrollExtent);
    if (isOutside || isLeaving) return super.createBallisticSimulation(metrics, velocity);
    const extent = this._pageExtent();
    const page = pixels / extent;
    let target = Math.round(page);
    if (velocity > tolerance.velocity) target = Math.round(page + 0.5);
    else if (velocity < -tolerance.velocity) target = Math.round(page - 0.5);
    const end = clamp(target * extent, minScrollExtent, maxScrollExtent);
    if (Math.abs(end - pixels) < 0.01) return null;
    // Limits the speed: any faster, the spring would swing past the page and show the one behind it.
    const maxSpeed = Math.sqrt(spring.stiffness / spring.mass) * Math.abs(end - pixels);
    return new SpringSimulation(spring, pixels, end, clamp(velocity, -maxSpeed, maxSpeed), tolerance);
  }
}

/** Comes to rest on whole items: the one nearest to where a fling would have ended. */
export class FixedExtentScrollPhysics extends ScrollPhysics {
  constructor(
    parent: ScrollPhysics | null,
    private readonly _itemExtent: number,
  ) {
    super(parent);
  }

  override createBallisticSimulation(metrics: ScrollMetrics, velocity: number): Simulation | null {
    const { pixels, minScrollExtent, maxScrollExtent } = metrics;
    const speed = Math.abs(velocity) < tolerance.velocity ? 0 : velocity;
    const naturalEnd = new FrictionSimulation(flingDrag, pixels, speed).finalX;
    if (naturalEnd < minScrollExtent || naturalEnd > maxScrollExtent)
      return super.createBallisticSimulation(metrics, speed);
    const item = Math.round(naturalEnd / this._itemExtent);
    const end = item * this._itemExtent;
    if (Math.abs(end - pixels) < 0.01) return null;
    if (item === Math.round(pixels / this._itemExtent)) {
      return new SpringSimulation(spring, pixels, end, speed, tolerance);
    }
    return FrictionSimulation.through(pixels, end, speed, Math.sign(speed) * tolerance.velocity);
  }
}

let ambientPhysics: ScrollPhysics = new ClampingScrollPhysics();

/** Sets the physics of all scrolling areas that aren't given their own. Android and iOS differ in them. */
export function setAmbientScrollPhysics(physics: ScrollPhysics): void {
  ambientPhysics = physics;
}

export function ambientScrollPhysics(): ScrollPhysics {
  return ambientPhysics;
}
