import type { ReactNode } from 'react';
import { TickerMode } from '~/toolkit/animation/ticker';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import type { Route } from '~/toolkit/navigation/route';
import { routeOf } from '~/toolkit/navigation/route-view';
import { RoutesNotification } from '~/toolkit/navigation/routes-notification';
import { afterBuild } from '~/toolkit/run';
import { StatefulWidget } from '~/toolkit/widget';
import { ScreenUtil } from './screen-util';

/** The colour of the status bar's icons: light ones for a dark page. */
export type IconColor = 'dark' | 'light';

/**
 * Sets the colour of the status bar's icons for its page, for as long as it is there. A page without it has dark icons.
 * If a page has several, the last to come counts, but none in a tab that isn't chosen.
 */
export class StatusIcons extends StatefulWidget<{ color: IconColor }> {
  private _statusBar: StatusBar | null = null;

  override initState() {
    this._statusBar = this.find(StatusBar);
    this._statusBar?.add(this);
  }

  override didChangeDependencies() {
    this.watch(TickerMode);
  }

  override didBuild() {
    this._statusBar?.update();
  }

  override dispose() {
    this._statusBar?.remove(this);
  }

  /**
   * Whether this widget has a say in the icons' colour on the page of a route. In a tab that isn't chosen, it has none.
   */
  decidesFor(route: Route): boolean {
    return routeOf(this) === route && TickerMode.enabledFor(this);
  }

  override build() {
    return null;
  }
}

/** Gives the status bar the icons that the page on top asks for. This widget lies around the navigator. */
export class StatusBar extends StatefulWidget<{ children: ReactNode }> {
  private readonly _icons = new Set<StatusIcons>();
  private _routes: readonly Route[] = [];

  add(icons: StatusIcons): void {
    this._icons.add(icons);
    this.update();
  }

  remove(icons: StatusIcons): void {
    this._icons.delete(icons);
    this.update();
  }

  /** Sets the icons once the running build is on the screen. */
  update(): void {
    afterBuild(() => {
      if (this.mounted) ScreenUtil.setStatusBarDarkMode(this._iconColor === 'light');
    });
  }

  override onNotification(notification: object): undefined {
    if (!(notification instanceof RoutesNotification)) return;
    this._routes = notification.routes;
    this.update();
  }

  /** A dialog or a sheet without `StatusIcons` leaves the colour to what lies below it. */
  private get _iconColor(): IconColor {
    for (const route of [...this._routes].reverse()) {
      const icons = [...this._icons].findLast((icons) => icons.decidesFor(route));
      if (icons) return icons.props.color;
      if (!(route instanceof ModalRoute)) break;
    }
    return 'dark';
  }

  override build() {
    return this.props.children;
  }
}
