import { Connectivity } from '~/host/connectivity';
import { fetchImage } from '~/host/image';
import { ChangeNotifier } from '~/toolkit/notifier';
import { lifecycle } from '~/toolkit/window';

/**
 * The weight, in characters, beyond which pictures that nobody shows are let go. What they take once they are decoded is
 * the browser's own care.
 */
const sizeLimit = 32_000_000;
const decodesAtOnce = 2;

const pictures = new Map<string, NetworkPicture>();

/** A picture from the network, one for all who show its address. Listeners hear when it has come or has failed. */
export class NetworkPicture extends ChangeNotifier {
  failure: { error: unknown } | null = null;

  /** As long as this image lives, any other element with the same source shows the picture at once. */
  decoded: { source: string; image: HTMLImageElement } | null = null;

  private _isLoading = false;

  private constructor(
    private readonly _url: string,
    private readonly _urlList: string[] | null,
  ) {
    super();
  }

  static at(url: string, urlList: string[] | null = null): NetworkPicture {
    const picture = pictures.get(url) ?? new NetworkPicture(url, urlList);
    // What was asked for last stands last, and goes last.
    pictures.delete(url);
    makeRoom();
    pictures.set(url, picture);
    return picture;
  }

  /** Where the browser has it, once it can be drawn at once. */
  get source(): string | null {
    return this.decoded?.source ?? null;
  }

  get size(): number {
    return this.source?.length ?? 0;
  }

  /** Fetches the picture unless it is there, also after a failure. What nobody waits for any more is dropped. */
  async load(): Promise<void> {
    if (this.source || this._isLoading) return;
    this._isLoading = true;
    this.failure = null;
    const hasNewNetwork = Connectivity.watch();
    try {
      const bytes = await fetchImage(this._url, this._urlList);
      await decodeInTurn(async () => {
        if (!this.hasListeners) return;
        const source = toAddress(bytes);
        const image = new Image();
        image.src = source;
        await image.decode();
        this.decoded = { source, image };
      });
    } catch (error) {
      console.log(`No picture from ${this._url}: ${error}`);
      if (!hasNewNetwork()) {
        this.failure = { error };
        awaitNetwork();
      }
    }
    this._isLoading = false;
    if (this.source || this.failure) this.notifyListeners();
    else if (this.hasListeners) await this.load();
  }

  /** Lets go of it, unless somebody shows it or waits for it. */
  release(): boolean {
    if (this.hasListeners || this._isLoading) return false;
    pictures.delete(this._url);
    return true;
  }
}

let stopAwaitingNetwork = () => {};

/** What has failed comes with the next network, if somebody still waits then. */
function awaitNetwork(): void {
  stopAwaitingNetwork();
  stopAwaitingNetwork = Connectivity.onNew(tryAgain);
  // Where there is none now, the same one counts as new once it is back.
  void Connectivity.checkOrNone();
}

// Who comes back may have signed in to the network that the phone has.
lifecycle.addListener(() => {
  if (lifecycle.value === 'resumed') tryAgain();
});

function tryAgain(): void {
  for (const picture of pictures.values()) if (picture.failure && picture.hasListeners) void picture.load();
}

/**
 * The picture itself, as an address: that of a blob would cost the page several times as long. The browser tells the kind
 * of a picture by its bytes, whatever the address says.
 */
function toAddress(bytes: Uint8Array): string {
  let text = '';
  for (let i = 0; i < bytes.length; i += 8192) {
    // Spread, they would be read one by one.
    text += String.fromCharCode.apply(null, bytes.subarray(i, i + 8192) as unknown as number[]);
  }
  return `data:image/webp;base64,${btoa(text)}`;
}

function makeRoom(): void {
  let size = 0;
  for (const picture of pictures.values()) size += picture.size;
  for (const picture of pictures.values()) {
    if (size <= sizeLimit) return;
    if (picture.release()) size -= picture.size;
  }
}

let decodes = 0;
const waiting: (() => void)[] = [];

/** Waits for a place among the few that decode, and hands it on however the work ends. */
async function decodeInTurn(work: () => Promise<void>): Promise<void> {
  if (decodes < decodesAtOnce) decodes++;
  else await new Promise<void>((resolve) => waiting.push(resolve));
  try {
    await work();
  } finally {
    const next = waiting.shift();
    if (next) next();
    else decodes--;
  }
}
