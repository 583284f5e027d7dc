import { type RouteAware, routeObserver } from '~/toolkit/navigation/route-observer';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { type AppLifecycleState, lifecycle } from '~/toolkit/window';

/** A widget that learns when another page or a dialog covers its own, and when the client leaves the screen. */
export abstract class LifecycleState<P extends object = object> extends StatefulWidget<P> implements RouteAware {
  /** Out of sight: covered, or in the background. It may come twice. */
  protected onPause(): void {}
  protected onResume(): void {}
  /** Back from the background, whatever lies over the page. */
  protected onAppResume(): void {
    this.onResume();
  }

  protected override initState() {
    this.own(lifecycle.subscribe(() => this.didChangeAppLifecycleState(lifecycle.value)));
  }

  protected override didChangeDependencies() {
    const route = routeOf(this);
    if (route) routeObserver.subscribe(this, route);
  }

  protected override dispose() {
    routeObserver.unsubscribe(this);
  }

  didPush(): void {}

  didPushNext(): void {
    this.onPause();
  }

  didPopNext(): void {
    this.onResume();
  }

  didPop(): void {}

  protected didChangeAppLifecycleState(state: AppLifecycleState): void {
    if (state === 'paused') this.onPause();
    if (state === 'resumed') this.onAppResume();
  }
}
