import { createRef } from 'react';
import type { HostMap } from '~/host/port';
import { WebViewController } from '~/host/web-view';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { type IconColor, StatusIcons } from '~/kit/status-icons';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { JavascriptBridgeEngine } from './javascript-bridge-engine';
import { type BridgedPage, jsBridgeMethods } from './js-bridge-methods';
import { WebAppBar } from './web-app-bar';
import type { WebSchemaCommonParams } from './web-schema-common-params';
import { WebUtil } from './web-util';
import styles from './web-view.module.css';

export interface WebViewWidgetProps {
  webUrl: string;
  webDebuggingEnabled: boolean;
  webCommonParams: WebSchemaCommonParams;
  userAgent: string;
  customerSettingParams: HostMap;
}

/** Shows a web page under the client's own bar, behind a cover while it loads. */
export class WebViewWidget extends StatefulWidget<WebViewWidgetProps> implements BridgedPage {
  private readonly _slot = createRef<HTMLDivElement>();
  private readonly _bar = createRef<WebAppBar>();
  private _controller: WebViewController | null = null;
  private readonly _bridge = new JavascriptBridgeEngine(jsBridgeMethods(this), (script) =>
    this._controller?.evaluateJavascript(script),
  );
  private _isBackTakenOver = false;
  private _freeBackKey: (() => void) | undefined;
  private _isLoading = true;
  private _hasFailed = false;
  private _statusIcons: IconColor = this.props.webCommonParams.isStatusBarDark ? 'light' : 'dark';

  override didMount() {
    this._open().catch(() => this._showFailure());
  }

  override dispose() {
    this._bridge.leavePage();
    void this._controller?.dispose();
  }

  get appBar(): WebAppBar | null {
    return this._bar.current;
  }

  updateWhenDomReady(): void {
    if (this._isLoading) this._setLoadState({ isLoading: false, hasFailed: false });
  }

  readonly setStatusIcons = (color: IconColor) =>
    this.setState(() => {
      this._statusIcons = color;
    });

  setupBackPressByJS(): void {
    if (this._isBackTakenOver) return;
    this._isBackTakenOver = true;
    if (!this.props.webCommonParams.enableInterceptBackPress) return;
    this._freeBackKey = routeOf(this)?.addWillPopCallback(() => {
      this._sendBackEvent();
      return false;
    });
  }

  private _sendBackEvent(): void {
    this._bridge.fireEvent('view.onClickBackEvent');
  }

  /**
   * Ends the page's calls and its hold on the back key. The next page could otherwise keep the learner from leaving.
   */
  private _leavePage(): void {
    this._bridge.leavePage();
    this._isBackTakenOver = false;
    this._freeBackKey?.();
    this._freeBackKey = undefined;
  }

  /** If the first page had its host as the title, shows the host of the page at `url`, or none if `url` is empty. */
  private _updateHostInTitle(url: string) {
    const { webUrl, webCommonParams } = this.props;
    if (webCommonParams.title !== WebUtil.hostForTitle(webUrl)) return;
    this.appBar?.updateAppBarTitle(url && WebUtil.hostForTitle(url));
  }

  private async _open() {
    const { webUrl, webDebuggingEnabled, userAgent, customerSettingParams } = this.props;
    // Any other kind of address could run in the client itself, or read the phone's files.
    if (!/^https?:\/\//i.test(webUrl)) throw new Error('This is no address of a web page');
    const controller = await WebViewController.create({
      // Normalised, since the web view could read an odd address in another way than the client, and open another page.
      url: new URL(webUrl).href,
      userAgent,
      debuggingEnabled: webDebuggingEnabled,
      customerSettingParams,
      javascriptChannels: { callMethodParams: (message) => void this._bridge.receive(message) },
      onPageStarted: (url) => {
        this._leavePage();
        this._updateHostInTitle(url);
        this._bridge.enterPage(url);
      },
      onPageFinished: (url) => {
        if (!url) {
          this._leavePage();
          this._updateHostInTitle(url);
        }
        this.updateWhenDomReady();
      },
      onPageReceivedError: () => this._showFailure(),
    });
    if (!this.mounted) {
      await controller.dispose();
      return;
    }
    this._controller = controller;
    this._slot.current?.append(controller.element);
  }

  private _setLoadState({ isLoading, hasFailed }: { isLoading: boolean; hasFailed: boolean }) {
    this.setState(() => {
      this._isLoading = isLoading;
      this._hasFailed = hasFailed;
    });
  }

  private _showFailure() {
    this._leavePage();
    this._setLoadState({ isLoading: false, hasFailed: true });
  }

  private readonly _retry = () => {
    this._setLoadState({ isLoading: true, hasFailed: false });
    const reload = this._controller ? this._controller.reload() : this._open();
    reload.catch(() => this._showFailure());
  };

  private readonly _close = () => routeOf(this)?.close();

  private readonly _onLeftIconClick = () => {
    if (this._isBackTakenOver) this._sendBackEvent();
    else this._close();
  };

  override build() {
    const { title, isImmersive, canFadeBar, enableTitleBar, backBtnStyle, backBtnColor } = this.props.webCommonParams;
    const isCovered = this._isLoading || this._hasFailed;
    return (
      <div className={isImmersive ? styles.immersivePage : styles.page}>
        <StatusIcons color={isCovered ? 'dark' : this._statusIcons} />
        {enableTitleBar && (
          <WebAppBar
            ref={this._bar}
            title={title}
            isImmersive={isImmersive}
            canFade={canFadeBar}
            backBtnStyle={backBtnStyle}
            color={isCovered ? 'black' : backBtnColor}
            onLeftIconClick={this._onLeftIconClick}
            setStatusIcons={this.setStatusIcons}
          />
        )}
        <div className={styles.layers}>
          <div ref={this._slot} className={styles.layer} />
          {this._isLoading && (
            <div className={styles.cover}>
              <LoadingBar initialShow />
            </div>
          )}
          {this._hasFailed && (
            <div className={styles.cover}>
              <LoadingErrorDefault
                errorType={LoadingErrorType.NO_SERVER}
                retryCallback={this._retry}
                showBackButton
                backCallback={this._close}
              />
            </div>
          )}
        </div>
      </div>
    );
  }
}
