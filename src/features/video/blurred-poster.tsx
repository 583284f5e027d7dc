import { createRef } from 'react';
import { NetworkPicture } from '~/kit/network-picture';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './blurred-poster.module.css';

/** The size in pixels to which the poster is first reduced, so that little more than its colours is left. */
const smallSize = { width: 6, height: 13 };
/** How often the reduced poster is then drawn at twice its size, which softens its edges each time. */
const doublings = 4;

export interface BlurredPosterProps {
  address: string;
  /** Whether the poster is on the screen as soon as it is built, without a swipe that brings it in. */
  isInSight?: boolean;
}

/**
 * The background of a clip's page: the clip's poster, strongly blurred. It is drawn once; a CSS filter would blur it
 * anew in each frame of a moving page.
 */
export class BlurredPoster extends StatefulWidget<BlurredPosterProps> {
  private readonly _box = createRef<HTMLDivElement>();
  private readonly _picture = NetworkPicture.at(this.props.address);

  override initState() {
    this.own(this._picture.subscribe(() => void this._drawPoster()));
  }

  override didMount() {
    void this._picture.load();
    void this._drawPoster();
  }

  private async _drawPoster() {
    const { decoded } = this._picture;
    if (!decoded) return;
    if (this.props.isInSight) {
      this._showBlurred(decoded.image);
      return;
    }
    // `createImageBitmap` decodes in the background. A canvas would decode an image element while drawing it, and hold
    // up a swipe.
    const poster = await createImageBitmap(await (await fetch(decoded.source)).blob());
    this._showBlurred(poster);
    poster.close();
  }

  private _showBlurred(poster: HTMLImageElement | ImageBitmap) {
    let canvas = draw(poster, smallSize);
    for (let i = 0; i < doublings; i++) {
      canvas = draw(canvas, { width: 2 * canvas.width, height: 2 * canvas.height });
    }
    this._box.current?.replaceChildren(canvas);
  }

  override build() {
    return <div ref={this._box} className={styles.poster} />;
  }
}

/** Draws a picture into a new canvas of this size, so that the picture fills it. */
function draw(picture: HTMLImageElement | ImageBitmap | HTMLCanvasElement, size: typeof smallSize): HTMLCanvasElement {
  const canvas = Object.assign(document.createElement('canvas'), size);
  const scale = Math.max(size.width / picture.width, size.height / picture.height);
  const [width, height] = [picture.width * scale, picture.height * scale];
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  context.imageSmoothingQuality = 'high';
  context.drawImage(picture, (size.width - width) / 2, (size.height - height) / 2, width, height);
  return canvas;
}
