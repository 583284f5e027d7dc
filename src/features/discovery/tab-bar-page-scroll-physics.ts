import type { Simulation } from '~/toolkit/animation/simulation';
import { PageScrollPhysics, type ScrollMetrics } from '~/toolkit/scrolling/physics';
import { windowMetrics } from '~/toolkit/window';

/** Pages that turn only by a flick or a long swipe. So they stay when the learner scrolls a list at an angle. */
export class TabBarPageScrollPhysics extends PageScrollPhysics {
  override createBallisticSimulation(metrics: ScrollMetrics, velocity: number): Simulation | null {
    const slowestFlick = 200 / windowMetrics.value.devicePixelRatio;
    return super.createBallisticSimulation(metrics, Math.abs(velocity) < slowestFlick ? 0 : velocity);
  }
}
