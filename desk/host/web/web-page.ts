import { HostError, type HostMap } from '~/host/port';
import { delay } from '~/toolkit/clock';
import type { Phone } from '../phone';
import { frameAddress, frameRights, trueAddress } from './frame-address';

type Message =
  | { started: string }
  | { question: string; status: number }
  | { channel: string; message: string }
  | { id: number; result?: string; error?: string };

/** A web page in a frame. The server gives the service's pages a script through which they can talk to the client. */
export class WebPage {
  readonly element = document.createElement('iframe');
  /** The address of the page in the frame; empty when a link has led to a page that doesn't tell its address. */
  private _url = '';
  private _state: 'opening' | 'started' | 'finished' = 'finished';
  private _hasScript = false;
  /** The question that was sent to the page after it was loaded; empty once it has answered. */
  private _question = '';
  private readonly _pendingScripts = new Map<number, (message: { result?: string; error?: string }) => void>();
  private _lastId = 0;

  constructor(
    private readonly _phone: Phone,
    /** The objects through which the page may send messages, by their names. */
    channels: string[],
    /** Tells the client what the page does. `event` is the method that is called on the page's channel. */
    private readonly _report: (event: string, details: HostMap) => void,
  ) {
    this.element.style.cssText = 'display: block; width: 100%; height: 100%; border: 0; background: #fff;';
    this.element.allow = 'autoplay';
    this.element.name = JSON.stringify(channels);
    this.element.setAttribute('sandbox', frameRights);
    this.element.onload = () => this._onLoad();
    addEventListener('message', this._receive);
  }

  open(url: string): void {
    this._url = url;
    this._state = 'opening';
    if (this._phone.settings.value.connectivity === 'none') this._fail(-2);
    else this.element.src = frameAddress(this._phone, url);
  }

  reload(): void {
    this.open(this._url || trueAddress(this.element.src));
  }

  async evaluate(script: string): Promise<string> {
    if (!this._hasScript) throw new HostError('no_page', 'There is no page that runs scripts');
    const id = ++this._lastId;
    this._send({ id, script });
    return new Promise((resolve, reject) => {
      this._pendingScripts.set(id, ({ result, error }) => {
        if (error === undefined) resolve(result ?? '');
        else reject(new HostError('script_error', error));
      });
    });
  }

  dispose(): void {
    removeEventListener('message', this._receive);
    this.element.remove();
    this._forgetScripts();
  }

  /** Sends a message to the page at `_url`. If the frame shows another host by now, the browser drops the message. */
  private _send(message: object): void {
    if (!this._url) return;
    this.element.contentWindow?.postMessage(message, new URL(frameAddress(this._phone, this._url)).origin);
  }

  /** Takes messages from the page itself, not from frames within it. */
  private readonly _receive = ({ source, origin, data }: MessageEvent<Message>): void => {
    if (source !== this.element.contentWindow || origin === 'null') return;
    if ('started' in data) this._noteStart(origin, data.started);
    else if ('question' in data) {
      if (data.question !== this._question) return;
      this._question = '';
      this._finish(data.status);
    } else if ('channel' in data) {
      const isCurrent = this._url !== '' && new URL(this._url).origin === trueAddress(origin);
      if (isCurrent) this._report('javascriptChannelMessage', data);
    } else {
      this._pendingScripts.get(data.id)?.(data);
      this._pendingScripts.delete(data.id);
    }
  };

  /** Takes the path from what the page says, but the host from the browser, which a page can't deceive. */
  private _noteStart(origin: string, started: string): void {
    const { pathname, search } = new URL(started);
    this._url = Object.assign(new URL(trueAddress(origin)), { pathname, search }).href;
    this._forgetScripts();
    this._hasScript = true;
    this._state = 'started';
    this._report('onPageStarted', { url: this._url });
  }

  private _forgetScripts(): void {
    this._hasScript = false;
    for (const settle of this._pendingScripts.values()) settle({ error: 'The page is gone' });
    this._pendingScripts.clear();
  }

  /**
   * The frame's load event, which comes for every page. A page with the server's script is asked for its status, and
   * may take its time to answer. For a page without it, the status is decided here.
   */
  private async _onLoad(): Promise<void> {
    const { src, contentWindow } = this.element;
    if (!src) return;
    const question = crypto.randomUUID();
    this._question = question;
    contentWindow?.postMessage({ question }, '*');
    const isSilent = () => this._question === question && this._state !== 'started';
    if (this._state === 'opening') {
      const isReached = await isReachable(src);
      // The server puts the script into all pages of the service. Only they have a frame address of their own.
      const hasScript = src !== trueAddress(src);
      if (isSilent() && !(isReached && hasScript)) this._finish(isReached ? 200 : 0);
    } else {
      // Only the page itself can tell where a link has led. It has two seconds for that; a later message still counts.
      await delay(2000);
      if (!isSilent()) return;
      this._forgetScripts();
      this._url = '';
      this._finish(200);
    }
  }

  private _finish(status: number): void {
    this._state = 'finished';
    if (status > 0 && status < 400) this._report('onPageFinished', { url: this._url });
    else this._fail(status);
  }

  private _fail(errorCode: number): void {
    this._report('onPageReceivedError', { errorCode, description: 'The page does not load', url: this._url });
  }
}

function isReachable(url: string): Promise<boolean> {
  return fetch(url, { method: 'HEAD', mode: 'no-cors' }).then(
    () => true,
    () => false,
  );
}
