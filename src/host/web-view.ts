import { run } from '~/toolkit/run';
import { type HostMap, type HostValue, hostPort, isHostMap, unlessRefused } from './port';

/** Whether a web page may run scripts. The host gets the number. */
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
  /** Callbacks for the texts that a page sends, each by the name of the object through which the page sends them. */
  javascriptChannels: Record<string, (message: string) => void>;
  /** Called when the view begins to show the page at this address. */
  onPageStarted(url: string): void;
  /** The address is empty if a link has led to a page whose address the host doesn't know. */
  onPageFinished(url: string): void;
  onPageReceivedError(): void;
}

/** A web page that the host shows inside the client. */
export class WebViewController {
  private constructor(private readonly _id: number) {}

  static async create(options: WebViewOptions): Promise<WebViewController> {
    const { url, userAgent, debuggingEnabled, customerSettingParams, javascriptChannels } = options;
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
      javascriptChannelNames: Object.keys(javascriptChannels),
      userAgent,
      autoMediaPlaybackPolicy: requireUserActionForAllMedia,
    });
    const controller = new WebViewController(Number(id));
    hostPort().handle(controller._channel, (method, args) => answerHost(method, args, options));
    return controller;
  }

  private get _channel(): string {
    return `plugins.vantel.io/webview_${this._id}`;
  }

  /** The element in which the host draws the page. */
  get element(): HTMLElement {
    return hostPort().view(this._id);
  }

  async reload(): Promise<void> {
    await hostPort().invoke(this._channel, 'reload');
  }

  async evaluateJavascript(script: string): Promise<void> {
    await hostPort().invoke(this._channel, 'evaluateJavascript', script);
  }

  async dispose(): Promise<void> {
    await unlessRefused(hostPort().invoke('web_view', 'dispose', { id: this._id }));
  }
}

/** Answers what the host tells and asks about a page. */
function answerHost(method: string, args: HostValue, options: WebViewOptions): boolean | null {
  if (!isHostMap(args)) throw new TypeError(`${method} came without a map`);
  const url = String(args.url ?? '');
  switch (method) {
    case 'onPageStarted':
      run('uncaught', () => options.onPageStarted(url));
      return null;
    case 'onPageFinished':
      run('uncaught', () => options.onPageFinished(url));
      return null;
    case 'onPageReceivedError':
      run('uncaught', options.onPageReceivedError);
      return true;
    case 'javascriptChannelMessage':
      run('uncaught', () => options.javascriptChannels[String(args.channel)]?.(String(args.message)));
      return true;
    case 'navigationRequest':
      return true;
    default:
      throw new Error(`A web page knows no ${method}`);
  }
}
