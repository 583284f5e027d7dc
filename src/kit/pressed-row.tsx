import type { ReactNode } from 'react';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { BoxAttributes } from '~/toolkit/gestures/raw-detector';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './pressed-row.module.css';

/** Milliseconds that a row stays dark after the finger has left it, so that a quick touch can be seen. */
export const pressTime = 100;

export interface PressedRowProps extends BoxAttributes {
  /** Keeps the row from being a button for keyboards and screen readers. */
  excludeFromSemantics?: boolean;
  onTap(): void;
  children: ReactNode;
}

/** A row that darkens under the finger, and stays so a moment longer. */
export class PressedRow extends StatefulWidget<PressedRowProps> {
  private _isPressed = false;
  private readonly _releaseTimer = this.own(new Timer(pressTime, () => this._setPressed(false)));

  private _setPressed(isPressed: boolean) {
    this.setState(() => {
      this._isPressed = isPressed;
    });
  }

  private readonly _press = () => {
    this._releaseTimer.cancel();
    this._setPressed(true);
  };

  private readonly _release = () => this._releaseTimer.start();

  override build() {
    const { className, ...row } = this.props;
    return (
      <KivoGestureDetector
        {...row}
        className={[className, this._isPressed && styles.pressed].filter(Boolean).join(' ')}
        onTapDown={this._press}
        onTapUp={this._release}
        onTapCancel={this._release}
      />
    );
  }
}
