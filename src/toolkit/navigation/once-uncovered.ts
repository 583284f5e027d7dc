import type { BuildContext } from '../widget';
import { type RouteAware, routeObserver } from './route-observer';
import { routeOf } from './route-view';

/** Waits until nothing lies over a page any more. Gives false if the page was closed meanwhile. */
export async function onceUncovered(page: BuildContext): Promise<boolean> {
  const route = routeOf(page);
  if (!route) return false;
  if (route.isActive && !route.isCurrent) {
    const observer: RouteAware = {};
    const uncovered = new Promise<void>((resolve) => {
      observer.didPopNext = resolve;
    });
    routeObserver.subscribe(observer, route);
    await Promise.race([uncovered, route.popped]);
    routeObserver.unsubscribe(observer);
  }
  return route.isActive;
}
