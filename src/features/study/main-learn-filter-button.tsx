import { S } from '~/kit/texts';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { whileHeld } from '~/toolkit/gestures/while-held';
import { decisive } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './main-learn-filter-button.module.css';

/** Milliseconds from a tap to its verdict. Meanwhile the button still looks pressed. */
const pressTime = 150;

export interface MainLearnFilterButtonProps {
  knownCallback(): void;
  fuzzyCallback(): void;
  unknownCallback(): void;
}

/** The three buttons that say how well a word is known. */
export class MainLearnFilterButton extends StatefulWidget<MainLearnFilterButtonProps> {
  private _pressedLabel: string | null = null;
  private _chosenCallback = () => {};
  private readonly _verdictTimer = this.own(
    new Timer(pressTime, () => {
      this._setPressed(null);
      this._chosenCallback();
    }),
  );

  private _setPressed(label: string | null) {
    this.setState(() => {
      this._pressedLabel = label;
    });
  }

  private _buildButton(label: string, callback: () => void) {
    return (
      <KivoGestureDetector
        className={this._pressedLabel === label ? styles.pressed : styles.button}
        {...whileHeld((isHeld) => this._setPressed(isHeld ? label : null))}
        onTap={() => this._tap(callback)}
      >
        {label}
      </KivoGestureDetector>
    );
  }

  /** The first tap counts. */
  private _tap(callback: () => void) {
    if (this._verdictTimer.isActive) return;
    this._chosenCallback = callback;
    this._verdictTimer.start();
  }

  override build() {
    const { knownCallback, fuzzyCallback, unknownCallback } = this.props;
    return (
      <div className={styles.row} {...decisive}>
        {this._buildButton(S.study.known, knownCallback)}
        {this._buildButton('不确定', fuzzyCallback)}
        {this._buildButton(S.study.unknown, unknownCallback)}
      </div>
    );
  }
}
