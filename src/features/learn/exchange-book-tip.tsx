import { Picture } from '~/kit/picture';
import { pointerRouter } from '~/toolkit/gestures/pointer-router';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './exchange-book-tip.module.css';

export interface ExchangeBookTipProps {
  /** Whether the card has shown a finished word book. It stays true when the learner chooses another one. */
  isExchangeShow: boolean;
  /** Pixels from the tip's place to the right edge of the screen. */
  widthToScreenEdge: number;
}

const width = 183;
const margin = 12;

/** Says where to choose another word book. The next touch hides the tip, and otherwise works as usual. */
export class ExchangeBookTip extends StatefulWidget<ExchangeBookTipProps> {
  private _isVisible = false;
  private _wasShown = false;
  private _unsubscribe = () => {};

  override initState() {
    if (this.props.isExchangeShow) this._show();
  }

  override didUpdateWidget(old: ExchangeBookTipProps) {
    // Tests the old value: the tip shows only in the update after the one that has set `isExchangeShow`.
    if (old.isExchangeShow && !this._wasShown) this._show();
  }

  override dispose() {
    this._unsubscribe();
  }

  private _show() {
    this._isVisible = true;
    this._wasShown = true;
    this._unsubscribe = pointerRouter.addGlobalHandler(({ type }) => {
      if (type === 'up') this._hide();
    });
  }

  private _hide() {
    this._unsubscribe();
    this.setState(() => {
      this._isVisible = false;
    });
  }

  override build() {
    if (!this._isVisible) return null;
    return (
      <div className={styles.tip}>
        <Picture name="white_triangle" width={10} height={5} />
        <p style={{ width, marginLeft: Math.min(0, this.props.widthToScreenEdge - width - margin) }}>
          <Picture name="finger_up" width={18} height={18} />
          可以在这里换本书学～
        </p>
      </div>
    );
  }
}
