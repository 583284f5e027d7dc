import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { ScreenUtil } from '~/kit/screen-util';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import type { Route } from '~/toolkit/navigation/route';
import { routeOf } from '~/toolkit/navigation/route-view';

/** Lies on a page whose top is dark, and keeps the status bar's icons light for as long as that page is in sight. */
export class LightStatusIcons extends LifecycleState {
  private _route: Route | null = null;

  override initState() {
    super.initState();
    this._route = routeOf(this);
    ScreenUtil.setStatusBarDarkMode(true);
  }

  /** Something light may take the place of what was there. */
  override dispose() {
    super.dispose();
    if (this._route?.isCurrent) ScreenUtil.setStatusBarDarkMode(false);
  }

  override didPushNext() {
    const above = this._route?.navigator?.currentRoute;
    if (!(above instanceof ModalRoute)) ScreenUtil.setStatusBarDarkMode(false);
  }

  override didPopNext() {
    ScreenUtil.setStatusBarDarkMode(true);
  }

  override didPop() {
    ScreenUtil.setStatusBarDarkMode(false);
  }

  override build() {
    return null;
  }
}
