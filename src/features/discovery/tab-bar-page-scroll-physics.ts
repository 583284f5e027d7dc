import type { Simulation } from '~/toolkit/animation/simulation';
import { PageScrollPhysics, type ScrollMetrics } from '~/toolkit/scrolling/physics';
import { windowMetrics } from '~/toolkit/window';

/** Pages that only a flick turns, or a long way: who scrolls a list askew stays with it. */
export class TabBarPageScrollPhysics extends PageScrollPhysics {
  override createBallisticSimulation(metrics: ScrollMetrics, velocity: number): Simulation | null {
    const slowest = 200 / windowMetrics.value.devicePixelRatio;
    return super.createBallisticSimulation(metrics, Math.abs(velocity) < slowest ? 0 : velocity);
  }
}
