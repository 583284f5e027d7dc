import { type RouteAware, routeObserver } from '~/toolkit/navigation/route-observer';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ChangeNotifier } from '~/toolkit/notifier';
import { StatefulWidget } from '~/toolkit/widget';
import { type AppLifecycleState, lifecycle } from '~/toolkit/window';
import { HomeTabScope } from '../router/home-tabs';
import type { SightAware } from './load';

/** A widget that learns when its page goes out of sight and comes back, so that it can pause in between. */
export abstract class LifecycleState<P extends object = object>
  extends StatefulWidget<P>
  implements RouteAware, SightAware
{
  readonly returnNotifier = new ChangeNotifier();

  /**
   * Called when the page goes out of sight: under a page or a dialog, in the background, or in a tab that was left. May
   * be called again before the page is back.
   */
  protected onPause(): void {}
  /**
   * Called when the page comes into sight, and when the client is active again with the page still in sight. Not called
   * when the page is built in sight.
   */
  protected onResume(): void {}
  /** Called when the client is active again, whatever lies over the page. */
  protected onAppResume(): void {}

  /** Whether nothing lies over the page, not even a dialog. A tab of the home page also has to be the chosen one. */
  protected get isInFront(): boolean {
    return this.mounted && routeOf(this)?.isCurrent !== false && this.find(HomeTabScope)?.isChosen !== false;
  }

  get isInSight(): boolean {
    return this.isInFront && lifecycle.value !== 'paused';
  }

  protected override initState() {
    this.own(lifecycle.subscribe(() => this.didChangeAppLifecycleState(lifecycle.value)));
    const tab = this.find(HomeTabScope);
    if (tab) this.own(tab.props.homeTabNotifier.subscribe(() => (tab.isChosen ? this.#resume() : this.onPause())));
  }

  protected override didChangeDependencies() {
    const route = routeOf(this);
    if (route) routeObserver.subscribe(this, route);
  }

  protected override dispose() {
    routeObserver.unsubscribe(this);
  }

  #resume(): void {
    if (!this.isInSight) return;
    this.onResume();
    this.returnNotifier.notifyListeners();
  }

  didPush(): void {}

  didPushNext(): void {
    this.onPause();
  }

  didPopNext(): void {
    this.#resume();
  }

  didPop(): void {}

  protected didChangeAppLifecycleState(state: AppLifecycleState): void {
    if (state === 'paused') this.onPause();
    if (state !== 'resumed') return;
    this.onAppResume();
    this.#resume();
  }
}
