import type { ReactNode } from 'react';
import { Timer } from '~/toolkit/clock';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { StatefulWidget } from '~/toolkit/widget';
import { ToastUtil } from '../toasts/toast-util';

/** Milliseconds after a press of the back key in which a second press leaves the client. */
const backPressTime = 2000;

/** Lies around the lowest page, where the back key leaves the client, but only when it is pressed twice. */
export class LeaveScope extends StatefulWidget<{ children: ReactNode }> {
  private readonly _backPressTimer = this.own(new Timer(backPressTime, () => {}));

  private readonly _onWillPop = () => {
    if (this._backPressTimer.isActive) return true;
    ToastUtil.showShortToast('再按一次退出');
    this._backPressTimer.start();
    return false;
  };

  override build() {
    return <WillPopScope onWillPop={this._onWillPop}>{this.props.children}</WillPopScope>;
  }
}
