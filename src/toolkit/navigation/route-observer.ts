import { runGuarded } from '../errors';
import type { Route } from './route';

/** Is told what happens to the route that it subscribes to. */
export interface RouteAware {
  didPush?(): void;
  /** Another route has come over this one. */
  didPushNext?(): void;
  /** The route above has closed, so that this one is on top again. */
  didPopNext?(): void;
  didPop?(): void;
}

/** Tells pages when they are covered and uncovered; dialogs and sheets cover as well. */
export class RouteObserver {
  private readonly _subscribers = new Map<Route, Set<RouteAware>>();

  /** Adds a subscriber, whose `didPush` is called at once. */
  subscribe(aware: RouteAware, route: Route): void {
    let subscribers = this._subscribers.get(route);
    if (!subscribers) {
      subscribers = new Set();
      this._subscribers.set(route, subscribers);
    }
    if (subscribers.has(aware)) return;
    subscribers.add(aware);
    aware.didPush?.();
  }

  unsubscribe(aware: RouteAware): void {
    for (const [route, subscribers] of this._subscribers) {
      if (subscribers.delete(aware) && !subscribers.size) this._subscribers.delete(route);
    }
  }

  tell(route: Route | undefined, event: keyof RouteAware): void {
    if (!route) return;
    for (const aware of [...(this._subscribers.get(route) ?? [])]) runGuarded('listener', () => aware[event]?.());
  }
}

export const routeObserver = new RouteObserver();
