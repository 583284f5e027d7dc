import { Alog } from '~/host/alog';
import { isJsonMap, type JsonMap, parseJson, stringifyJson } from '~/toolkit/json';
import { pageEventScript } from './page-event-script';
import { WebUtil } from './web-util';

/** An operation of the client that web pages can call. It gives the data for the answer, if there is any. */
export type BridgeMethod = (params: JsonMap) => Promise<JsonMap | undefined> | JsonMap | undefined;

enum ResultCode {
  unknownMethod = -2,
  failed = 0,
  done = 1,
}

interface Page {
  origin: string;
  isPermitted: Promise<boolean>;
}

/**
 * Lets the page in a web view call the client's operations, if it is one of the service's own pages. The host tells the
 * page's address. A call that itself names a page of another origin is ignored.
 */
export class JavascriptBridgeEngine {
  private _page: Page | null = null;

  constructor(
    private readonly _methods: Record<string, BridgeMethod>,
    /** Runs a script in the page. Gives undefined while there is no web view. */
    private readonly _evaluate: (script: string) => Promise<void> | undefined,
  ) {}

  /** Called when the web view begins to load a page. Calls of the page before it get no answer any more. */
  enterPage(url: string): void {
    this._page = { origin: originOf(url), isPermitted: WebUtil.isOwnPage(url).catch(() => false) };
  }

  /** Until the next `enterPage`, calls get no answer. */
  leavePage(): void {
    this._page = null;
  }

  /** Runs a call from the page, a JSON text. A malformed call, or one from a page that may not call, gets no answer. */
  async receive(message: string): Promise<void> {
    const page = this._page;
    const call = readCall(message);
    if (!page || !call) return;
    const { bridgeName, currentURL } = call.__params;
    if (currentURL !== undefined && originOf(currentURL) !== page.origin) return;
    if (!(await page.isPermitted) || page !== this._page) return;
    const answer = await this._runMethod(bridgeName, call.__params);
    if (page !== this._page) return;
    // The answer repeats the other fields of the call, so that the page knows which call it belongs to.
    const reply = stringifyJson({ ...call, __params: answer });
    this._runScript(`;window.Native2JSBridge && Native2JSBridge._handleMessageFromApp(${reply})`);
  }

  fireEvent(name: string): void {
    const event = { __callback_id: name, __event_id: name, __msg_type: 'event', __params: { code: 1, data: {} } };
    this._runScript(`${pageEventScript}(${stringifyJson(event)})`);
  }

  private async _runMethod(name: string, params: JsonMap): Promise<{ code: ResultCode; data?: JsonMap }> {
    const method = Object.hasOwn(this._methods, name) ? this._methods[name] : undefined;
    if (!method) return { code: ResultCode.unknownMethod };
    Alog.info('WebViewWidget', `jsBridge called: ${withoutQueries(stringifyJson(params))}`);
    try {
      const data = await method(params);
      return data ? { code: ResultCode.done, data } : { code: ResultCode.done };
    } catch (error) {
      Alog.error('WebViewWidget', `${name} failed: ${error}`);
      return { code: ResultCode.failed };
    }
  }

  /** Runs a script in the page. If the page has gone in the meantime, the script's failure doesn't matter. */
  private _runScript(script: string): void {
    this._evaluate(script)?.catch(() => {});
  }
}

function readCall(message: string): (JsonMap & { __params: JsonMap & { bridgeName: string } }) | null {
  try {
    const call = parseJson(message);
    if (!isJsonMap(call) || !isJsonMap(call.__params)) return null;
    const { bridgeName } = call.__params;
    return typeof bridgeName === 'string' ? { ...call, __params: { ...call.__params, bridgeName } } : null;
  } catch {
    return null;
  }
}

/** Scheme, host and port; empty for what is no address. */
function originOf(url: unknown): string {
  try {
    return typeof url === 'string' ? new URL(url).origin : '';
  } catch {
    return '';
  }
}

/** Cuts queries and fragments off all addresses in a text, since the log should not have them. */
function withoutQueries(text: string): string {
  return text.replace(/(\/\/[^\s"?#]*)[?#][^\s"]*/g, '$1');
}
