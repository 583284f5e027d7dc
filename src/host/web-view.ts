import { run } from '~/toolkit/run';
import { type HostMap, type HostValue, hostPort, isHostMap } from './port';

/** Settings that the host reads by their numbers. */
export enum JavascriptMode {
  disabled,
  unrestricted,
}

const requireUserActionForAllMedia = 0;

export interface WebViewOptions {
  url: string;
  userAgent: string;
  debuggingEnabled: boolean;
  /** Further settings for the host, key by key. */
  customerSettingParams: HostMap;
  onPageFinished(): void;
  onPageReceivedError(): void;
}

/** A web page that the host shows inside the client. */
export class WebViewController {
  private constructor(private readonly _id: number) {}

  static async create(options: WebViewOptions): Promise<WebViewController> {
    const { url, userAgent, debuggingEnabled, customerSettingParams } = options;
    const id = await hostPort().invoke('web_view', 'create', {
      initialUrl: url,
      settings: {
        jsMode: JavascriptMode.unrestricted,
        hasNavigationDelegate: false,
        debuggingEnabled,
        ...customerSettingParams,
        gestureNavigationEnabled: false,
        userAgent,
      },
      javascriptChannelNames: [],
      userAgent,
      autoMediaPlaybackPolicy: requireUserActionForAllMedia,
    });
    const controller = new WebViewController(Number(id));
    hostPort().handle(controller._channel, (method, args) => answer(method, args, options));
    return controller;
  }

  private get _channel(): string {
    return `plugins.vantel.io/webview_${this._id}`;
  }

  /** What the host draws. */
  get element(): HTMLElement {
    return hostPort().view(this._id);
  }

  async reload(): Promise<void> {
    await hostPort().invoke(this._channel, 'reload');
  }

  async dispose(): Promise<void> {
    await hostPort().invoke('web_view', 'dispose', { id: this._id });
  }
}

/** Answers what the host tells and asks about a page. */
function answer(method: string, args: HostValue, options: WebViewOptions): boolean | null {
  if (!isHostMap(args)) throw new TypeError(`${method} came without a map`);
  switch (method) {
    case 'onPageFinished':
      run('uncaught', options.onPageFinished);
      return null;
    case 'onPageReceivedError':
      run('uncaught', options.onPageReceivedError);
      return true;
    case 'onPageStarted':
      return null;
    case 'navigationRequest':
      return true;
    default:
      throw new Error(`A web page knows no ${method}`);
  }
}
