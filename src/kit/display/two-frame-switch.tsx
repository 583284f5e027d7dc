import { PeriodicTimer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { keepPictureReady, Picture } from '../picture';

export interface TwoFrameSwitchProps {
  /** The names of the pictures: at rest, and the two that take turns while it plays. */
  normalAsset: string;
  firstFrameAsset: string;
  secondFrameAsset: string;
  width?: number;
  height?: number;
  /** Milliseconds that each frame stays. */
  interval?: number;
  autoPlay?: boolean;
}

/** Two pictures that take turns between `forward` and `reset`, and a third one that shows at rest. */
export class TwoFrameSwitch extends StatefulWidget<TwoFrameSwitchProps> {
  private _isPlaying = false;
  private _isSecondFrame = false;
  private readonly _frameTimer = this.own(
    new PeriodicTimer(this.props.interval ?? 250, () =>
      this.setState(() => {
        this._isSecondFrame = !this._isSecondFrame;
      }),
    ),
  );

  override initState() {
    keepPictureReady(this.props.firstFrameAsset);
    keepPictureReady(this.props.secondFrameAsset);
  }

  override didMount() {
    if (this.props.autoPlay) this.forward();
  }

  forward(): void {
    if (!this.mounted) return;
    this._frameTimer.start();
    this._setPlaying(true);
  }

  reset(): void {
    this._frameTimer.cancel();
    this._setPlaying(false);
  }

  private _setPlaying(isPlaying: boolean) {
    this.setState(() => {
      this._isPlaying = isPlaying;
    });
  }

  override build() {
    const { normalAsset, firstFrameAsset, secondFrameAsset, width, height } = this.props;
    const frame = this._isSecondFrame ? secondFrameAsset : firstFrameAsset;
    return <Picture name={this._isPlaying ? frame : normalAsset} width={width} height={height} />;
  }
}
