import { PeriodicTimer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import { Picture } from '../picture';
import styles from './two-frame-switch.module.css';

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

/** A flip-book of two pictures, and a third for when it rests. Who holds a `ref` to it starts and ends it. */
export class TwoFrameSwitch extends StatefulWidget<TwoFrameSwitchProps> {
  private _isPlaying = false;
  private _isSecond = false;
  private readonly _timer = this.own(
    new PeriodicTimer(this.props.interval ?? 250, () =>
      this.setState(() => {
        this._isSecond = !this._isSecond;
      }),
    ),
  );

  override didMount() {
    if (this.props.autoPlay) this.forward();
  }

  forward(): void {
    if (!this.mounted) return;
    this._timer.start();
    this._setPlaying(true);
  }

  reset(): void {
    this._timer.cancel();
    this._setPlaying(false);
  }

  private _setPlaying(isPlaying: boolean) {
    this.setState(() => {
      this._isPlaying = isPlaying;
    });
  }

  override build() {
    const { normalAsset, firstFrameAsset, secondFrameAsset, width, height } = this.props;
    const size = { width, height };
    const visibleIf = (isShown: boolean) => ({ visibility: isShown ? undefined : 'hidden' }) as const;
    // All are there from the start, so that none is waited for.
    return (
      <div className={styles.frames}>
        <Picture name={normalAsset} {...size} style={visibleIf(!this._isPlaying)} />
        <Picture name={firstFrameAsset} {...size} style={visibleIf(this._isPlaying && !this._isSecond)} />
        <Picture name={secondFrameAsset} {...size} style={visibleIf(this._isPlaying && this._isSecond)} />
      </div>
    );
  }
}
