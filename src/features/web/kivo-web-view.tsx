import { webDebuggingEnabled } from '~/data/debug-settings';
import { getUserAgent } from '~/data/user-agent';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { CommonPlugin } from '~/host/common';
import { Connectivity } from '~/host/connectivity';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import type { PageBundle } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { delay } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import { StatefulWidget } from '~/toolkit/widget';
import { WebSchemaCommonParams } from './web-schema-common-params';
import { WebUtil } from './web-util';
import { WebViewWidget } from './web-view-widget';

/** Milliseconds until the page's opening animation is over. Loading the web page sooner would make it stutter. */
const transitionTime = 350;

interface Preparation {
  isOnline: boolean;
  url: string;
  userAgent: string;
  isDebugged: boolean;
}

/** "1" for on and "0" for off, as in addresses. */
type Switch = '0' | '1';

declare module '~/kit/router/routes' {
  interface Routes {
    '//webview': {
      url: string;
      title?: string;
      bounce_disable?: Switch;
      immersive_status_bar?: Switch;
      back_btn_style?: 'arrow' | 'close';
      back_btn_color?: 'black' | 'white';
      status_bar_dark_mode?: Switch;
      status_bar_fade_animation?: Switch;
      enable_title_bar?: boolean;
      enable_intercept_back_press?: boolean;
      log_content?: string;
      log_enter_from?: string;
    };
  }
}

/** A web page inside the client, at the address that its parameters name. */
export class KivoWebView extends StatefulWidget<{ bundle: PageBundle<'//webview'> }> {
  private readonly _url = this.props.bundle.getString('url');
  private readonly _params = new WebSchemaCommonParams(this.props.bundle);
  private _preparation: Preparation | null = null;

  override initState() {
    Alog.info('KivoWebView', `initialUrl = ${this._url.replace(/[?#].*/, '')}`);
    const { logContent, logEnterFrom } = this._params;
    if (logContent) AppLogUtil.onEventV3('enter_webview_page', { content: logContent, enter_from: logEnterFrom });
    void this._load();
  }

  private async _load() {
    await delay(transitionTime);
    const prepared = await this._prepare();
    this.setState(() => {
      this._preparation = prepared;
    });
  }

  private async _prepare(): Promise<Preparation> {
    const [isOnline, userAgent, isDebugged, url] = await Promise.all([
      Connectivity.check().then(
        (result) => result !== 'none',
        () => true,
      ),
      getUserAgent().catch(() => ''),
      webDebuggingEnabled.read(),
      this._urlWithCommonParams().catch(() => this._url),
    ]);
    return { isOnline, userAgent, isDebugged, url };
  }

  /** The address with the phone's data, such as its id. Only the service's own pages get these. */
  private async _urlWithCommonParams(): Promise<string> {
    if (!(await WebUtil.isOwnPage(this._url))) return this._url;
    return WebUtil.appendQueryParams(this._url, (await CommonPlugin.getNetworkCommonParams()) ?? undefined);
  }

  private readonly _retry = () => {
    this.setState(() => {
      this._preparation = null;
    });
    void this._load();
  };

  override build() {
    return <KivoScaffold body={this._preparation && this._buildBody(this._preparation)} />;
  }

  private _buildBody({ isOnline, url, userAgent, isDebugged }: Preparation) {
    if (!isOnline) {
      return (
        <LoadingErrorDefault
          errorType={LoadingErrorType.NO_NETWORK}
          retryCallback={this._retry}
          showBackButton
          backCallback={() => routeOf(this)?.close()}
        />
      );
    }
    return (
      <WebViewWidget
        webUrl={url}
        webDebuggingEnabled={isDebugged}
        webCommonParams={this._params}
        userAgent={userAgent}
        customerSettingParams={{ bounce_disable: this._params.bounceDisabledFlag }}
      />
    );
  }
}
