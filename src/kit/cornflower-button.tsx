import type { CSSProperties, ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { whileHeld } from '~/toolkit/gestures/while-held';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './cornflower-button.module.css';

export interface KivoCornflowerButtonProps {
  text?: ReactNode;
  isEnabled?: boolean;
  onPressed?: (() => void) | undefined;
  /** Runs when the disabled button is pressed, say to tell what is missing. */
  onDisabledPressed?: (() => void) | undefined;
  backgroundColor?: string;
  textColor?: string;
  /** By default, the button is as wide as its parent. */
  width?: number;
  height?: number;
  fontSize?: number;
  fontWeight?: CSSProperties['fontWeight'];
  textPadding?: CSSProperties['padding'];
}

/** The main button: a pill that darkens under the finger. A long press doesn't count as a tap. */
export class KivoCornflowerButton extends StatefulWidget<KivoCornflowerButtonProps> {
  private _isPressed = false;

  override build() {
    const { text, isEnabled = true, backgroundColor, textColor, width, height = 48, fontSize, fontWeight } = this.props;
    const onTap = isEnabled ? this.props.onPressed : this.props.onDisabledPressed;
    const look = isEnabled ? this._isPressed && styles.pressed : styles.disabled;
    return (
      <KivoGestureDetector
        // A new text makes this a new button: taps on it count only once the learner can have seen it.
        key={typeof text === 'string' ? text : undefined}
        className={[styles.button, look].join(' ')}
        style={{
          backgroundColor,
          color: textColor,
          width,
          minWidth: width,
          height,
          minHeight: height,
          fontSize,
          fontWeight,
          padding: this.props.textPadding,
        }}
        aria-disabled={!isEnabled && !onTap}
        {...whileHeld((isHeld) => this._setPressed(isHeld))}
        onTapUp={() => this._setPressed(false)}
        onTap={() => onTap?.()}
      >
        <span className={styles.text}>{text}</span>
      </KivoGestureDetector>
    );
  }

  private _setPressed(pressed: boolean) {
    this.setState(() => {
      this._isPressed = pressed;
    });
  }
}
