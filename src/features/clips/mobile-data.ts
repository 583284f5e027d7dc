import { AppLogUtil } from '~/host/app-log';
import { Connectivity, type ConnectivityResult } from '~/host/connectivity';
import { ToastUtil } from '~/kit/toasts/toast-util';

/** Warns the learner, once while the client runs, that clips are played on mobile data, which may cost money. */
export class MobileData {
  private _network = Connectivity.lastReportedNetwork;
  private _isLearnerWarned = false;

  constructor(private readonly _isPlaying: () => boolean) {
    Connectivity.listen((network) => this._setNetwork(network));
    Connectivity.check({ hasTimeout: false }).then(
      (network) => this._setNetwork(network),
      () => {},
    );
  }

  get isUsed(): boolean {
    return this._network === 'mobile';
  }

  private _setNetwork(network: ConnectivityResult) {
    this._network = network;
    if (this._isPlaying()) this.warn();
  }

  warn(): void {
    if (!this.isUsed || this._isLearnerWarned) return;
    this._isLearnerWarned = true;
    ToastUtil.showLongToast('非Wi-Fi环境，注意流量消耗');
    AppLogUtil.onEventV3('toast_show', { content: 'notice_mobile_data' });
  }
}
