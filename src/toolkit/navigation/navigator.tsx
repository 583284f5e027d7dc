import { createRef } from 'react';
import { reportError } from '../errors';
import { frameRecorder } from '../frame-recorder';
import { run } from '../run';
import { type BuildContext, StatefulWidget } from '../widget';
import { HeroController, HeroFlights } from './hero-controller';
import { LayerController, Layers } from './layers';
import { ModalRoute } from './modal-route';
import styles from './navigation.module.css';
import type { Route } from './route';
import { routeObserver } from './route-observer';
import { RouteView } from './route-view';
import { RoutesNotification } from './routes-notification';

export interface NavigatorProps {
  /** Makes the first page, and another one like it when the last page closes. */
  initialRoute: () => Route;
}

/** The stack of pages, dialogs and sheets. */
export class Navigator extends StatefulWidget<NavigatorProps> {
  /** All routes, from the bottom up, including those that are still closing or being replaced. */
  private readonly _allRoutes: Route[] = [];
  /** The routes of `_allRoutes` that have come in at least halfway. */
  private _seenRoutes: readonly Route[] = [];
  private readonly _element = createRef<HTMLDivElement>();
  private readonly _heroes = new HeroController();
  /** Shows what lies above all routes without being one, such as the card that explains a word. */
  readonly layers = new LayerController();
  /** Whether a finger swipes a page back, or the page still moves after such a swipe. */
  userGestureInProgress = false;

  static of(context: BuildContext): Navigator | null {
    return context instanceof Navigator ? context : context.find(Navigator);
  }

  /** The routes that are open, from the bottom up. */
  get routes(): Route[] {
    return this._allRoutes.filter((route) => route.isActive);
  }

  get currentRoute(): Route | undefined {
    return this.routes.at(-1);
  }

  /** Whether another page lies over a route, or is on its way there. Dialogs, sheets and closing pages don't count. */
  isCovered(route: Route): boolean {
    return this._allRoutes
      .slice(this._allRoutes.indexOf(route) + 1)
      .some((above) => above.isActive && !(above instanceof ModalRoute));
  }

  /** Whether nothing lies above a route, not even one that is leaving. */
  isOnTop(route: Route): boolean {
    return this._allRoutes.at(-1) === route;
  }

  override initState() {
    const firstRoute = this.props.initialRoute();
    this._addRoute(firstRoute);
    firstRoute.animation.value = 1;
    frameRecorder.nameScene = () => this._seenRoutes.findLast(({ name }) => name)?.name ?? '';
  }

  override didMount() {
    addEventListener('keydown', this._onKey);
    document.addEventListener('focusin', this._onFocus);
  }

  override dispose() {
    removeEventListener('keydown', this._onKey);
    document.removeEventListener('focusin', this._onFocus);
    for (const route of this._allRoutes.splice(0)) {
      route.complete(undefined);
      route.dispose();
    }
  }

  /** Opens a route, and gives what it is closed with. */
  push<T>(route: Route<T>): Promise<T | undefined> {
    const previous = this.currentRoute;
    this._enterRoute(route, []);
    routeObserver.tell(previous, 'didPushNext');
    return route.popped;
  }

  /** Opens a route in the place of `old`, which goes once the new one is there. Does nothing if `old` has closed. */
  replace<T>(old: Route, route: Route<T>, result?: unknown): Promise<T | undefined> {
    if (!old.isActive) return Promise.resolve(undefined);
    const isOnTop = old.isCurrent;
    old.complete(result);
    this._enterRoute(route, [old], isOnTop ? undefined : old);
    return route.popped;
  }

  pushReplacement<T>(route: Route<T>, result?: unknown): Promise<T | undefined> {
    const current = this.currentRoute;
    return current ? this.replace(current, route, result) : this.push(route);
  }

  /** Opens a route and removes those below it, down to the first that the predicate accepts. */
  pushAndRemoveUntil<T>(route: Route<T>, predicate: (route: Route) => boolean): Promise<T | undefined> {
    const removedRoutes: Route[] = [];
    for (let top = this.currentRoute; top && !predicate(top); top = this.currentRoute) {
      top.complete(undefined);
      removedRoutes.push(top);
    }
    const previous = removedRoutes.length ? undefined : this.currentRoute;
    this._enterRoute(route, removedRoutes);
    routeObserver.tell(previous, 'didPushNext');
    return route.popped;
  }

  /** Closes the top route. If something on its page is open (see `addLocalHistoryEntry`), closes only that. */
  pop(result?: unknown): void {
    const route = this.currentRoute;
    if (!route || route.popLocalHistory()) return;
    this.closeRoute(route, result);
  }

  /**
   * As `pop`, unless the route objects. Gives false instead of closing the first page, where back leaves the client.
   */
  async maybePop(result?: unknown): Promise<boolean> {
    const route = this.currentRoute;
    if (!route) return false;
    if (route.popLocalHistory()) return true;
    const mayPop = await route.mayPop();
    if (!mayPop || !route.isCurrent) return true;
    if (route.isFirst) return false;
    run('uncaught', () => this.closeRoute(route, result));
    return true;
  }

  /** Closes all routes above the topmost one that the predicate accepts, or else above the lowest. */
  popUntil(predicate: (route: Route) => boolean, result?: unknown): void {
    const keptIndex = this.routes.findLastIndex((route) => route.isFirst || predicate(route));
    // Closes the lowest one first, so that none of them is uncovered just before it closes.
    for (const route of this.routes.slice(keptIndex + 1)) this.closeRoute(route, result);
  }

  closeRoute(route: Route, result?: unknown): void {
    if (!route.isActive) return;
    if (this.routes.length === 1) {
      void this.replace(route, this.props.initialRoute(), result);
      return;
    }
    const wasCurrent = route.isCurrent;
    route.complete(result);
    routeObserver.tell(route, 'didPop');
    if (wasCurrent) routeObserver.tell(this.currentRoute, 'didPopNext');
    if (!wasCurrent || route.animation.value === 0) {
      this._removeRoute(route);
      return;
    }
    if (!this.userGestureInProgress) this._heroes.fly(route, this.currentRoute, 'pop');
    this.setState();
    void route.leave();
  }

  /**
   * Adds a route on top, and lets it come in. With `above`, puts it right under that route instead, without a
   * transition. Then removes `replaced`.
   */
  private _enterRoute(route: Route, replaced: Route[], above?: Route): void {
    const previous = this.currentRoute ?? replaced[0];
    this._addRoute(route, above);
    if (above) {
      route.animation.value = 1;
      for (const old of replaced) this._removeRoute(old);
      return;
    }
    this._heroes.fly(previous, route, 'push');
    void route.enter().then(() => {
      for (const old of replaced) this._removeRoute(old);
    });
  }

  private _addRoute(route: Route, above?: Route): void {
    route.navigator = this;
    route.isActive = true;
    this._allRoutes.splice(above ? this._allRoutes.indexOf(above) : this._allRoutes.length, 0, route);
    route.animation.addStatusListener((status) => {
      if (status === 'completed') this._heroes.endFlights(route);
      if (status === 'dismissed' && !route.isActive) this._removeRoute(route);
      else this.setState();
    });
    route.animation.addListener(() => this._updateSeenRoutes());
    this._linkCoverAnimations();
    this.setState();
  }

  private _removeRoute(route: Route): void {
    const index = this._allRoutes.indexOf(route);
    if (index < 0) return;
    this._allRoutes.splice(index, 1);
    this._heroes.endFlights(route);
    this._updateSeenRoutes();
    this._linkCoverAnimations();
    this.setState();
    route.dispose();
  }

  private _updateSeenRoutes(): void {
    const seen = this._allRoutes.filter((route) => route.animation.value >= 0.5);
    if (seen.length === this._seenRoutes.length && seen.every((route, index) => route === this._seenRoutes[index]))
      return;
    this._seenRoutes = seen;
    this.notify(new RoutesNotification(seen));
  }

  /** Ties the `coverAnimation` of each page to the `animation` of the page above for which it makes way. */
  private _linkCoverAnimations(): void {
    for (const [index, route] of this._allRoutes.entries()) {
      const next = this._allRoutes.slice(index + 1).find((above) => route.makesWayFor(above));
      route.coverAnimation.parent = next?.animation ?? null;
    }
  }

  private readonly _onKey = (event: KeyboardEvent) => {
    if (event.key !== 'Escape' || event.defaultPrevented) return;
    event.preventDefault();
    this.maybePop().catch((error) => reportError(error, 'uncaught'));
  };

  /** Keeps the focus inside the top route, so that the keyboard can't press what lies under a dialog. */
  private readonly _onFocus = (event: FocusEvent) => {
    const target = event.target as Element;
    const focusedRoute = target.closest(`.${styles.route}`);
    const top = this._element.current?.querySelector<HTMLElement>(`:scope > .${styles.route}:not([aria-hidden])`);
    if (focusedRoute && top && focusedRoute !== top && this._element.current?.contains(focusedRoute)) top.focus();
  };

  override build() {
    // A page that is being replaced still covers the pages below, until it is gone.
    const lastOpaque = this._allRoutes.findLastIndex((route) => route.opaque && route.animation.status === 'completed');
    return (
      <div ref={this._element} className={styles.navigator}>
        {this._allRoutes.map((route, index) => (
          <RouteView
            key={route.key}
            route={route}
            isHidden={index < lastOpaque}
            isClosing={!route.isActive}
            isCurrent={route.isCurrent}
          />
        ))}
        <HeroFlights controller={this._heroes} />
        <Layers controller={this.layers} />
      </div>
    );
  }
}
