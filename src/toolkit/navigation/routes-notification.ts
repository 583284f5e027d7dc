import type { Route } from './route';

/**
 * Sent up by the navigator when a route has come or gone by half: by then it is, or is no longer, what the eye takes for
 * the top one. From the bottom up.
 */
export class RoutesNotification {
  constructor(readonly routes: readonly Route[]) {}
}
