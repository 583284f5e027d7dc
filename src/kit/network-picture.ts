import { fetchImage } from '~/host/image';
import { ChangeNotifier } from '~/toolkit/notifier';

/** Beyond so many bytes, pictures that nobody shows are let go. What they take once decoded is the browser's own care. */
const sizeLimit = 32_000_000;
const decodesAtOnce = 2;

const pictures = new Map<string, NetworkPicture>();

/** A picture from the network, one for all who show its address. Listeners hear when it has come or has failed. */
export class NetworkPicture extends ChangeNotifier {
  failure: { error: unknown } | null = null;

  private _isLoading = false;
  private _file: Blob | null = null;
  /** As long as this lives, any other element with the same source shows it at once. */
  private _image: HTMLImageElement | null = null;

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
    return this._image?.src ?? null;
  }

  get size(): number {
    return this._file?.size ?? 0;
  }

  /** Fetches the picture unless it is there, also after a failure. What nobody waits for any more is not decoded. */
  async load(): Promise<void> {
    if (this.source || this._isLoading) return;
    this._isLoading = true;
    this.failure = null;
    try {
      this._file ??= new Blob([await fetchImage(this._url, this._urlList)]);
      await decodeInTurn(async () => {
        if (this.hasListeners) await this._decode(this._file as Blob);
      });
    } catch (error) {
      console.log(`No picture from ${this._url}: ${error}`);
      this._file = null;
      this.failure = { error };
    }
    this._isLoading = false;
    if (this.source || this.failure) this.notifyListeners();
    else if (this.hasListeners) await this.load();
  }

  /** Lets go of it, unless somebody shows it or waits for it. */
  release(): boolean {
    if (this.hasListeners || this._isLoading) return false;
    if (this.source) URL.revokeObjectURL(this.source);
    pictures.delete(this._url);
    return true;
  }

  private async _decode(file: Blob): Promise<void> {
    const image = new Image();
    image.src = URL.createObjectURL(file);
    try {
      await image.decode();
      this._image = image;
    } catch (error) {
      URL.revokeObjectURL(image.src);
      throw error;
    }
  }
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
