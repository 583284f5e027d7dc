import type { ReactNode } from 'react';
import { StatefulWidget } from '../widget';
import type { WillPopCallback } from './route';
import { routeOf } from './route-view';

/** Asks `onWillPop` before the back key or a swipe closes the page around it. */
export class WillPopScope extends StatefulWidget<{ onWillPop: WillPopCallback; children: ReactNode }> {
  override initState() {
    const route = routeOf(this);
    if (route) this.own(route.addWillPopCallback(() => this.props.onWillPop()));
  }

  override build() {
    return this.props.children;
  }
}
