import { Connectivity } from '~/host/connectivity';
import { fetchImage } from '~/host/image';
import { ChangeNotifier } from '~/toolkit/notifier';
import { lifecycle } from '~/toolkit/window';

/**
 * How many characters the data URLs of all pictures may have together. Beyond that, pictures that nobody shows are
 * dropped. The bitmaps that the browser makes of them don't count: it looks after that memory itself.
 */
const dataUrlLimit = 32_000_000;
const maxDecodes = 2;

const pictures = new Map<string, NetworkPicture>();

/** A picture from the network, shared by all widgets that show it. Tells its listeners when it has come or failed. */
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
    // Puts the picture last in the map, since `dropUnusedPictures` begins with the first.
    pictures.delete(url);
    dropUnusedPictures();
    pictures.set(url, picture);
    return picture;
  }

  /** The picture's data URL, once it is decoded and can be drawn at once; null before that. */
  get source(): string | null {
    return this.decoded?.source ?? null;
  }

  get dataUrlLength(): number {
    return this.source?.length ?? 0;
  }

  /**
   * Fetches the picture unless it is there or on its way. Called after a failure, it tries again. The answer is dropped
   * if nobody listens any more.
   */
  async load(): Promise<void> {
    if (this.source || this._isLoading) return;
    this._isLoading = true;
    this.failure = null;
    const hasNewNetwork = Connectivity.watchForNewNetwork();
    try {
      const bytes = await fetchImage(this._url, this._urlList);
      await decodeInTurn(async () => {
        if (!this.hasListeners) return;
        const source = toDataUrl(bytes);
        const image = new Image();
        image.src = source;
        await image.decode();
        this.decoded = { source, image };
      });
    } catch (error) {
      console.log(`No picture from ${this._url}: ${error}`);
      if (!hasNewNetwork()) {
        this.failure = { error };
        retryWithNextNetwork();
      }
    }
    this._isLoading = false;
    if (this.source || this.failure) this.notifyListeners();
    else if (this.hasListeners) await this.load();
  }

  /**
   * Gives whether the picture was dropped. One that is still loading stays, or a widget that asks for it now would
   * fetch it a second time.
   */
  dropIfUnused(): boolean {
    if (this.hasListeners || this._isLoading) return false;
    pictures.delete(this._url);
    return true;
  }
}

let stopAwaitingNetwork = () => {};

/** Loads failed pictures again when the phone gets another network, if somebody still waits for them. */
function retryWithNextNetwork(): void {
  stopAwaitingNetwork();
  stopAwaitingNetwork = Connectivity.onNewNetwork(retryFailedPictures);
  // Lets `Connectivity` notice if there is no network now. Then even the same network counts as new once it is back.
  void Connectivity.checkOrNone();
}

// Loads failed pictures again when the learner comes back, who may have signed in to the Wi-Fi network meanwhile.
lifecycle.addListener(() => {
  if (lifecycle.value === 'resumed') retryFailedPictures();
});

function retryFailedPictures(): void {
  for (const picture of pictures.values()) if (picture.failure && picture.hasListeners) void picture.load();
}

/**
 * The picture as a data URL, which a page loads several times as fast as the URL of a blob. The type in it needn't be
 * right, since the browser goes by the bytes of a bitmap.
 */
function toDataUrl(bytes: Uint8Array): string {
  let text = '';
  for (let i = 0; i < bytes.length; i += 8192) {
    // `apply` takes the bytes all at once. Spread syntax would read them one by one.
    text += String.fromCharCode.apply(null, bytes.subarray(i, i + 8192) as unknown as number[]);
  }
  return `data:image/webp;base64,${btoa(text)}`;
}

function dropUnusedPictures(): void {
  let size = 0;
  for (const picture of pictures.values()) size += picture.dataUrlLength;
  for (const picture of pictures.values()) {
    if (size <= dataUrlLimit) return;
    if (picture.dropIfUnused()) size -= picture.dataUrlLength;
  }
}

let runningDecodes = 0;
const waitingDecodes: (() => void)[] = [];

/** Runs `work` when fewer than `maxDecodes` pictures are being decoded; until then it waits for its turn. */
async function decodeInTurn(work: () => Promise<void>): Promise<void> {
  if (runningDecodes < maxDecodes) runningDecodes++;
  else await new Promise<void>((resolve) => waitingDecodes.push(resolve));
  try {
    await work();
  } finally {
    const next = waitingDecodes.shift();
    if (next) next();
    else runningDecodes--;
  }
}
