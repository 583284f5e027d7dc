import { clamp } from '~/toolkit/animation/curves';
import { FrictionSimulation, type Simulation } from '~/toolkit/animation/simulation';
import { BouncingScrollPhysics, type ScrollMetrics, ScrollPhysics, springTo } from '~/toolkit/scrolling/physics';

/** From this speed on a release folds or unfolds the calendar, however far it has come. */
const flingVelocity = 100;
const restVelocity = 20;
/** A glide that is to end at one place ends there without a jerk. */
const glideTolerance = { distance: 0.5, velocity: 1 };

/**
 * Let go half-way, the calendar folds or unfolds. What lies below it scrolls freely, and comes to rest no higher than
 * right below the folded calendar.
 */
export class VerticalScrollPhysics extends ScrollPhysics {
  /** Gives the offset at which the calendar has folded into one week. */
  constructor(private readonly _scrollBoundaryOffset: () => number) {
    super(new BouncingScrollPhysics());
  }

  /** Where a release comes to rest, but for a fling through what lies below the calendar. */
  getTargetPixels({ pixels, maxScrollExtent }: ScrollMetrics, velocity: number): number {
    const boundary = this._scrollBoundaryOffset();
    if (pixels > boundary) return Math.min(pixels, Math.max(boundary, maxScrollExtent));
    if (Math.abs(velocity) > flingVelocity) return velocity > 0 ? boundary : 0;
    return pixels > boundary / 2 ? boundary : 0;
  }

  override createBallisticSimulation(metrics: ScrollMetrics, velocity: number): Simulation | null {
    const { pixels, minScrollExtent, maxScrollExtent, activity } = metrics;
    // On its way back from beyond the top, a page that changes its size isn't flicked up.
    const isReturning = pixels < minScrollExtent && activity === 'ballistic';
    if (isReturning || (velocity <= 0 && pixels <= minScrollExtent)) {
      return super.createBallisticSimulation(metrics, velocity);
    }
    const target = this.getTargetPixels(metrics, velocity);
    if (target !== pixels) {
      // Only a finger's release folds it, not a change of what it shows.
      return activity === 'idle' ? null : springTo(metrics, target, velocity);
    }
    if (Math.abs(velocity) < restVelocity) return null;
    const boundary = this._scrollBoundaryOffset();
    const natural = new FrictionSimulation(0.135, pixels, velocity).finalX;
    const end = clamp(natural, boundary, Math.max(boundary, maxScrollExtent));
    if (Math.abs(end - pixels) < glideTolerance.distance) return null;
    const drag = Math.E ** (velocity / (pixels - end));
    return new FrictionSimulation(drag, pixels, velocity, glideTolerance, end);
  }
}
