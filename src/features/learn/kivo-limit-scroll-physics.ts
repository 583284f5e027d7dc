import type { Simulation } from '~/toolkit/animation/simulation';
import { BouncingScrollPhysics, type ScrollMetrics } from '~/toolkit/scrolling/physics';

/** Pixels that the content can be pulled past an end. */
const kMaxScrollOffset = 140;
const minFlingVelocity = 100;

/** Lets a finger pull the content past its ends, up to a limit at which it stays until the finger lets go. */
export class KivoLimitScrollPhysics extends BouncingScrollPhysics {
  override applyPhysicsToUserOffset(metrics: ScrollMetrics, offset: number): number {
    const { pixels, minScrollExtent, maxScrollExtent, viewportDimension } = metrics;
    const overscroll = Math.max(minScrollExtent - pixels, pixels - maxScrollExtent, 0);
    if (overscroll === 0) return offset;
    if (overscroll > kMaxScrollOffset) return 0;
    const distance = Math.abs(offset);
    const isReturning = pixels < minScrollExtent ? offset < 0 : offset > 0;
    const friction = 0.52 * (1 - (isReturning ? overscroll - distance : overscroll) / viewportDimension) ** 2;
    const distanceBack = overscroll / friction;
    return Math.sign(offset) * (distance < distanceBack ? distance * friction : overscroll + distance - distanceBack);
  }

  override createBallisticSimulation(metrics: ScrollMetrics, velocity: number): Simulation | null {
    return super.createBallisticSimulation(metrics, Math.abs(velocity) < minFlingVelocity ? 0 : velocity * 0.91);
  }

  override carriedMomentum(velocity: number): number {
    return Math.sign(velocity) * Math.min(0.000816 * Math.abs(velocity) ** 1.967, 40_000);
  }
}
