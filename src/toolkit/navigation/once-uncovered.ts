import type { BuildContext } from '../widget';
import { routeObserver } from './route-observer';
import { routeOf } from './route-view';

/** Waits until nothing lies over a page. */
export function onceUncovered(page: BuildContext, act: () => void): void {
  const route = routeOf(page);
  if (!route) return;
  if (route.isCurrent) {
    act();
    return;
  }
  const observer = {
    didPopNext() {
      routeObserver.unsubscribe(observer);
      act();
    },
  };
  routeObserver.subscribe(observer, route);
}
