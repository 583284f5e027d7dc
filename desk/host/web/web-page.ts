import { HostError, type HostMap } from '~/host/port';
import { delay } from '~/toolkit/clock';
import { localAddress } from '../internet';

type Message =
  | { loaded: string; status: string }
  | { channel: string; message: string }
  | { id: number; result?: string; error?: string };

/** This machine under its other name, where the service's pages are strangers to the client, as in a phone's web view. */
const pageOrigin = location.origin.replace(
  location.hostname,
  location.hostname === 'localhost' ? '127.0.0.1' : 'localhost',
);

/** Where a frame finds a web page. */
export function frameAddress(url: string): string {
  return localAddress(url).replace(location.origin, pageOrigin);
}

/** A web page in a frame. The server gives the service's pages a script through which they can talk to the client. */
export class WebPage {
  readonly element = document.createElement('iframe');
  private _url = '';
  private _channels: string[] = [];
  /** Whether the page has said that it is one of the service's. */
  private _isOurs = false;
  /** Of the page that is loading, as it says itself. */
  private _status: number | null = null;
  private readonly _pending = new Map<number, (message: { result?: string; error?: string }) => void>();
  private _lastId = 0;

  constructor(
    private readonly _isOnline: () => boolean,
    /** Tells what the page does, under the names of the client's channel. */
    private readonly _report: (event: string, details: HostMap) => void,
  ) {
    this.element.style.cssText = 'display: block; width: 100%; height: 100%; border: 0; background: #fff;';
    this.element.allow = 'autoplay';
    this.element.setAttribute('sandbox', 'allow-scripts allow-same-origin allow-forms');
    this.element.onload = () => this._finish();
    addEventListener('message', this._receive);
  }

  open(url: string): void {
    this._url = url;
    this._isOurs = false;
    if (this._isOnline()) this.element.src = frameAddress(url);
    else this._fail(-2);
  }

  reload(): void {
    this.open(this._url);
  }

  /** Names the objects through which the page may send messages. */
  setChannels(channels: string[]): void {
    this._channels = channels;
    this.element.name = JSON.stringify(channels);
    if (this._isOurs) this._send({ channels });
  }

  get channels(): string[] {
    return this._channels;
  }

  async evaluate(script: string): Promise<string> {
    if (!this._isOurs) throw new HostError('no_page', 'There is no page that runs scripts');
    const id = ++this._lastId;
    this._send({ id, script });
    return new Promise((resolve, reject) => {
      this._pending.set(id, ({ result, error }) => {
        if (error === undefined) resolve(result ?? '');
        else reject(new HostError('script_error', error));
      });
    });
  }

  dispose(): void {
    removeEventListener('message', this._receive);
    this.element.remove();
  }

  private _send(message: object): void {
    this.element.contentWindow?.postMessage(message, pageOrigin);
  }

  private readonly _receive = ({ source, origin, data }: MessageEvent<Message>): void => {
    if (source !== this.element.contentWindow) return;
    if ('loaded' in data) {
      this._url = new URL(data.loaded, this._url).href;
      this._status = Number(data.status);
      this._isOurs = true;
    } else if ('channel' in data) {
      const trueOrigin = origin === pageOrigin ? new URL(this._url).origin : origin;
      this._report('javascriptChannelMessage', { ...data, origin: trueOrigin });
    } else {
      this._pending.get(data.id)?.(data);
      this._pending.delete(data.id);
    }
  };

  private async _finish(): Promise<void> {
    if (!this.element.src) return;
    // The page's own word of its status may come from another process.
    await delay(50);
    const isOurs = this.element.src.startsWith(pageOrigin);
    const status = this._status ?? (isOurs ? 0 : await probe(this.element.src));
    this._status = null;
    if (status > 0 && status < 400) this._report('onPageFinished', { url: this._url });
    else this._fail(status);
  }

  private _fail(errorCode: number): void {
    this._report('onPageReceivedError', { errorCode, description: 'The page does not load', url: this._url });
  }
}

/** A frame doesn't tell whether a stranger's page has come. */
const probe = (url: string) =>
  fetch(url, { mode: 'no-cors' }).then(
    () => 200,
    () => 0,
  );
