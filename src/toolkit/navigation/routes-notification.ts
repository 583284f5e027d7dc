import type { Route } from './route';

/**
 * Sent by the navigator to the widgets around it when a route has come in, or gone, by half. `routes` are those that
 * are at least half there, from the bottom up.
 */
export class RoutesNotification {
  constructor(readonly routes: readonly Route[]) {}
}
