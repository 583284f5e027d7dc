import { createRef } from 'react';
import { NetworkPicture } from '~/kit/network-picture';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './blurred-poster.module.css';

/** What is left of the poster, in pixels. */
const core = { width: 6, height: 13 };
/** How often that is drawn at twice its size, which softens its edges each time. */
const doublings = 4;

export interface BlurredPosterProps {
  address: string;
  /** Whether its place is on the screen as it comes, and no swipe has to bring it in. */
  isInSight?: boolean;
}

/**
 * The colours of a clip's poster, far out of focus, behind everything that is said of it. A filter would be drawn
 * anew with each frame of a moving page; this is drawn once.
 */
export class BlurredPoster extends StatefulWidget<BlurredPosterProps> {
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _picture = NetworkPicture.at(this.props.address);

  override initState() {
    this.own(this._picture.subscribe(() => void this._draw()));
  }

  override didMount() {
    void this._picture.load();
    void this._draw();
  }

  private async _draw() {
    const { decoded } = this._picture;
    if (!decoded) return;
    if (this.props.isInSight) {
      this._show(decoded.image);
      return;
    }
    // Decoded beside the page: a canvas would decode an image element as it draws it, and keep a swipe waiting.
    const poster = await createImageBitmap(await (await fetch(decoded.source)).blob());
    this._show(poster);
    poster.close();
  }

  private _show(poster: HTMLImageElement | ImageBitmap) {
    let canvas = draw(poster, core);
    for (let i = 0; i < doublings; i++) {
      canvas = draw(canvas, { width: 2 * canvas.width, height: 2 * canvas.height });
    }
    this._box.current?.replaceChildren(canvas);
  }

  override build() {
    return <div ref={this._box} className={styles.poster} />;
  }
}

/** Draws a picture into a canvas of its own, which it covers. */
function draw(picture: HTMLImageElement | ImageBitmap | HTMLCanvasElement, size: typeof core): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), size);
  const scale = Math.max(size.width / picture.width, size.height / picture.height);
  const [width, height] = [picture.width * scale, picture.height * scale];
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, (size.width - width) / 2, (size.height - height) / 2, width, height);
  return canvas;
}
