import { createRef } from 'react';
import { NetworkPicture } from '~/kit/network-picture';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './blurred-poster.module.css';

/** So small that its pixels, as large as the screen makes them, are a blur. */
const size = { width: 12, height: 26 };

/**
 * The colours of a clip's poster, far out of focus, behind everything that is said of it. A filter would be drawn
 * anew with each frame of a moving page; this is drawn once.
 */
export class BlurredPoster extends StatefulWidget<{ address: string }> {
  private readonly _canvas = createRef<HTMLCanvasElement>();
  private readonly _picture = NetworkPicture.at(this.props.address);

  override initState() {
    this.own(this._picture.subscribe(() => void this._draw()));
  }

  override didMount() {
    void this._picture.load();
    void this._draw();
  }

  private async _draw() {
    if (!this._picture.source) return;
    const image = new Image();
    image.src = this._picture.source;
    await image.decode();
    const context = this._canvas.current?.getContext('2d');
    if (!context) return;
    const { width, height } = size;
    const scale = Math.max(width / image.width, height / image.height);
    const [w, h] = [image.width * scale, image.height * scale];
    context.imageSmoothingQuality = 'high';
    context.drawImage(image, (width - w) / 2, (height - h) / 2, w, h);
  }

  override build() {
    return (
      <div className={styles.poster}>
        <canvas ref={this._canvas} {...size} />
      </div>
    );
  }
}
