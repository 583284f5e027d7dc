import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { retryTime } from '../pages/load';
import { S } from '../texts';
import styles from './loading.module.css';
import { LoadingBar } from './loading-bar';
import { LoadingErrorType } from './loading-error-type';

export interface LoadingErrorProps {
  errorType: LoadingErrorType;
  /** Tries again. If this returns a promise, the loading animation shows until that resolves. */
  positiveCallback: () => unknown;
  negativeCallback: () => void;
  darkMode?: boolean;
}

/** A smaller `LoadingErrorDefault`: one line of text and two buttons. Dark unless `darkMode` is false. */
export class LoadingError extends StatefulWidget<LoadingErrorProps> {
  private _isRetrying = false;

  /**
   * Waits a moment before it tries again. Without a network, a try fails at once, and the tap would seem to have done
   * nothing.
   */
  private readonly _retry = async () => {
    this._setRetrying(true);
    await delay(retryTime);
    // Doesn't try again if the content has come meanwhile, or the page is closed.
    if (!this.mounted || routeOf(this)?.isActive === false) return;
    await this.props.positiveCallback();
    this._setRetrying(false);
  };

  private _setRetrying(isTrying: boolean) {
    this.setState(() => {
      this._isRetrying = isTrying;
    });
  }

  override build() {
    const { darkMode = true } = this.props;
    return (
      <div className={darkMode ? styles.compactDark : styles.compact}>
        {this._isRetrying ? <LoadingBar initialShow isDarkTheme={darkMode} /> : this._buildError()}
      </div>
    );
  }

  private _buildError() {
    const { errorType, negativeCallback } = this.props;
    return (
      <>
        <p>{texts[errorType] ?? S.failure.loading}</p>
        <div className={styles.buttons}>
          <KivoGestureDetector className={styles.lilac} onTap={negativeCallback}>
            {S.failure.back}
          </KivoGestureDetector>
          <KivoGestureDetector className={styles.violet} onTap={this._retry}>
            {S.failure.retry}
          </KivoGestureDetector>
        </div>
      </>
    );
  }
}

const texts: Partial<Record<LoadingErrorType, string>> = {
  [LoadingErrorType.NO_NETWORK]: S.failure.checkNetwork,
  [LoadingErrorType.NO_LOCAL_DB]: '加载本地数据失败：(',
};
