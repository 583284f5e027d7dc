import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import sharp, { type Sharp } from 'sharp';
import { walkingCat } from '../media/art/animals';
import { amber, type Drawing, height, put, width } from '../media/art/paint';
import { plains } from '../media/art/places';
import { pictureOfBoss } from '../media/boss-clips';
import { svgOf as svgOfPicture } from '../media/film';
import { mediaFolder } from '../media/word-book';
import { cover } from './sample/covers';
import { drawings, emblem, portrait } from './sample/drawings';

/** A picture's key, and the size and format that an address may ask for, such as "~252x348.png" or "~0x0.jpg". */
const pictureAddress = /^(.+?)(?:~(\d+)x(\d+)(?:_q\d+)?\.(png|jpe?g|webp))?$/;

const posterKey = /^[\w.-]+\.webp$/;

/** The keys of pictures that the service has from the client's own `assets/images`. */
const clientPictureKey = /^(invitation_(banner_normal(_home)?|dialog_normal)|glod_coin_2000)$/;
const clientPictures = fileURLToPath(new URL('../../assets/images', import.meta.url));

/** The service's picture storage, which cuts pictures to the size that is asked for. */
export class Pictures {
  private readonly _addedPictures: Buffer[] = [];
  /** The pictures that have been cut already, by path. They come at once, as from a CDN. */
  private readonly _cutPictures = new Map<string, Uint8Array<ArrayBuffer>>();

  async add(file: File): Promise<string> {
    this._addedPictures.push(Buffer.from(await file.arrayBuffer()));
    return `added-${this._addedPictures.length}`;
  }

  async respond(path: string): Promise<Response> {
    const [, key = '', across = '0', down = '0', format = 'webp'] = pictureAddress.exec(path) ?? [];
    if (key === 'broken') return new Response('no picture', { headers: { 'content-type': 'image/webp' } });
    const type = format === 'jpg' ? 'jpeg' : (format as 'png' | 'jpeg' | 'webp');
    const headers = { 'content-type': `image/${type}` };
    const cutPicture = this._cutPictures.get(path);
    if (cutPicture) return new Response(cutPicture, { headers });
    const picture = await this._loadPicture(key, format === 'webp');
    if (!picture) return new Response(null, { status: 404 });
    // As WebP, a clip's poster is fitted into the size that is asked for, and never cropped: the client asks for an
    // upright size, but shows the whole poster.
    const fit = format === 'webp' && posterKey.test(key) ? 'inside' : 'cover';
    if (Number(across) && Number(down)) picture.resize(Number(across), Number(down), { fit });
    const content = new Uint8Array(await picture.toFormat(type).toBuffer());
    this._cutPictures.set(path, content);
    return new Response(content, { headers });
  }

  /** With `animated`, loads all frames of a moving picture and not only the first. Only answers in WebP have them. */
  private async _loadPicture(key: string, animated: boolean): Promise<Sharp | null> {
    if (key === 'animated') return sharp(await walkingCatPicture(), { animated });
    if (clientPictureKey.test(key)) return sharp(join(clientPictures, `${key}.svg`), { density: 216 });
    const ofBoss = pictureOfBoss(key);
    if (ofBoss) return sharp(Buffer.from(svgOfPicture(ofBoss, 0)), { density: 144 });
    const drawing = drawingOf(key);
    if (drawing) return sharp(Buffer.from(svgOf(drawing)), { density: 216 });
    const added = this._addedPictures[Number(/^added-(\d+)$/.exec(key)?.[1]) - 1];
    const file = added ?? (/^[\w.-]+$/.test(key) && (await readFile(join(mediaFolder, key)).catch(() => null)));
    return file ? sharp(file, { animated }).autoOrient() : null;
  }
}

function drawingOf(key: string): Drawing | undefined {
  const [kind, number] = key.split('/');
  const draw = { people: portrait, teams: emblem, books: cover }[kind ?? ''];
  return draw ? draw(Number(number)) : drawings[key]?.();
}

const svgOf = (drawing: Drawing): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}">${drawing}</svg>`;

function walkingCatPicture(): Promise<Buffer> {
  const frames = [0, 1, 2, 3, 4, 5, 6, 7].map((frame) =>
    Buffer.from(svgOf(plains.violet() + put(320, 250, { scale: 1.8 }, walkingCat(frame / 8, amber[3], amber[4])))),
  );
  const delay = frames.map(() => 120);
  return sharp(frames, { join: { animated: true } })
    .webp({ delay })
    .toBuffer();
}
