import { Connectivity, type ConnectivityResult } from '~/host/connectivity';
import { reportError } from '~/toolkit/errors';
import { LoadingErrorType } from '../loading/loading-error-type';
import { S } from '../texts';

/** What every answer of the service tells. */
interface ServiceResponse {
  /** 0 when all went well. */
  errNo: number;
  errTips: string;
}

export interface RequestSteps<R extends ServiceResponse> {
  /** Before the request goes out, once it is clear that there is a network. */
  onPreAction?(): void;
  onProcess(): Promise<R | null>;
  onGet(response: R): void;
  onFail?(type: LoadingErrorType, message: string): void;
}

/** Sends the requests of a page, one at a time: while one is under way, another is not even begun. */
export class QVRequest {
  private _isLoading = false;
  private _connectivityResult: ConnectivityResult = 'wifi';

  get isLoading(): boolean {
    return this._isLoading;
  }

  /** What the last request found. */
  get connectivityResult(): ConnectivityResult {
    return this._connectivityResult;
  }

  async loadData<R extends ServiceResponse>(steps: RequestSteps<R>): Promise<void> {
    if (this._isLoading) return;
    this._isLoading = true;
    let response: R | null;
    try {
      response = await this._request(steps);
    } finally {
      this._isLoading = false;
    }
    if (!response) return;
    try {
      steps.onGet(response);
    } catch (error) {
      reportError(error, 'uncaught');
      steps.onFail?.(LoadingErrorType.NO_SERVER, S.tryLater);
    }
  }

  /** Gives the response only when all went well. */
  private async _request<R extends ServiceResponse>(steps: RequestSteps<R>): Promise<R | null> {
    this._connectivityResult = await Connectivity.checkOrNone();
    if (this._connectivityResult === 'none') {
      steps.onFail?.(LoadingErrorType.NO_NETWORK, '网络未连接,请检查网络设置');
      return null;
    }
    try {
      steps.onPreAction?.();
      const response = await steps.onProcess();
      if (response?.errNo === 0) return response;
      if (response) steps.onFail?.(LoadingErrorType.SERVER_CUSTOMER_ERROR, response.errTips);
      else steps.onFail?.(LoadingErrorType.NO_SERVER, S.tryLater);
    } catch (error) {
      reportError(error, 'uncaught');
      steps.onFail?.(LoadingErrorType.NO_SERVER, S.tryLater);
    }
    return null;
  }
}
