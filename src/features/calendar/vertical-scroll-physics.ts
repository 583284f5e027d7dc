import { clamp } from '~/toolkit/animation/curves';
import { FrictionSimulation, type Simulation } from '~/toolkit/animation/simulation';
import { BouncingScrollPhysics, type ScrollMetrics, ScrollPhysics, springTo } from '~/toolkit/scrolling/physics';

/** Pixels per second. A faster release folds or unfolds the calendar, even if that is less than half done. */
const flingVelocity = 100;
const restVelocity = 20;
/**
 * In pixels and pixels per second. A glide shorter than `distance` doesn't begin, and a glide slower than `velocity`
 * ends: too slow by then for a visible jerk.
 */
const glideTolerance = { distance: 0.5, velocity: 1 };

/**
 * A calendar that is let go half-way folds or unfolds by itself. What lies below it scrolls freely, but a fling there
 * doesn't unfold the calendar.
 */
export class VerticalScrollPhysics extends ScrollPhysics {
  constructor(
    /** Returns the scroll offset at which the calendar has folded into one week. */
    private readonly _scrollBoundaryOffset: () => number,
  ) {
    super(new BouncingScrollPhysics());
  }

  /**
   * The scroll offset at which the page comes to rest once it is let go: with the calendar folded or unfolded. If it is
   * scrolled further down, it stays where it is, and `createBallisticSimulation` adds the fling.
   */
  getTargetPixels({ pixels, maxScrollExtent }: ScrollMetrics, velocity: number): number {
    const boundary = this._scrollBoundaryOffset();
    if (pixels > boundary) return Math.min(pixels, Math.max(boundary, maxScrollExtent));
    if (Math.abs(velocity) > flingVelocity) return velocity > 0 ? boundary : 0;
    return pixels > boundary / 2 ? boundary : 0;
  }

  override createBallisticSimulation(metrics: ScrollMetrics, velocity: number): Simulation | null {
    const { pixels, minScrollExtent, maxScrollExtent, activity } = metrics;
    // If the page changes its size while it springs back from beyond its top, it goes on springing back, and doesn't
    // fold.
    const isReturning = pixels < minScrollExtent && activity === 'ballistic';
    if (isReturning || (velocity <= 0 && pixels <= minScrollExtent)) {
      return super.createBallisticSimulation(metrics, velocity);
    }
    const target = this.getTargetPixels(metrics, velocity);
    if (target !== pixels) {
      // An idle page stays where it is: no finger has let go of it. It was resized, or scrolled by a wheel or a key.
      return activity === 'idle' ? null : springTo(metrics, target, velocity);
    }
    if (Math.abs(velocity) < restVelocity) return null;
    const boundary = this._scrollBoundaryOffset();
    const naturalEnd = new FrictionSimulation(0.135, pixels, velocity).finalX;
    const end = clamp(naturalEnd, boundary, Math.max(boundary, maxScrollExtent));
    if (Math.abs(end - pixels) < glideTolerance.distance) return null;
    const drag = Math.E ** (velocity / (pixels - end));
    return new FrictionSimulation(drag, pixels, velocity, glideTolerance, end);
  }
}
