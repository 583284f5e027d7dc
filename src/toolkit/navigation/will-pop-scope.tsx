import type { ReactNode } from 'react';
import { StatefulWidget } from '../widget';
import type { WillPopCallback } from './route';
import { routeOf } from './route-view';

/** Asks before the page around it closes by the back key or a swipe. */
export class WillPopScope extends StatefulWidget<{ onWillPop: WillPopCallback; children: ReactNode }> {
  private _remove: (() => void) | undefined;

  override initState() {
    this._remove = routeOf(this)?.addWillPopCallback(() => this.props.onWillPop());
  }

  override dispose() {
    this._remove?.();
  }

  override build() {
    return this.props.children;
  }
}
