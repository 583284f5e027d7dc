import type { Route } from './route';

/**
 * Sent up by the navigator when a route has come in or gone by half, and so begins or ceases to look like the top one.
 * `routes` are those that are at least half there, from the bottom up.
 */
export class RoutesNotification {
  constructor(readonly routes: readonly Route[]) {}
}
