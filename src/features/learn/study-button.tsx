import type { ReactNode } from 'react';
import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './study-button.module.css';

/** Milliseconds from a tap to its action. Meanwhile the button looks pressed. */
const pressTime = 100;

export interface StudyButtonProps {
  studyButtonContent: ReactNode;
  /** If it gives a promise, further taps do nothing until that is settled. */
  onTab?(): unknown;
}

/** The large button of today's card. */
export class StudyButton extends StatefulWidget<StudyButtonProps> {
  private _isPressed = false;

  private _setPressed(isPressed: boolean) {
    this.setState(() => {
      this._isPressed = isPressed;
    });
  }

  private readonly _handleTap = () => {
    const { onTab } = this.props;
    if (!onTab) return;
    void this.act(async () => {
      this._setPressed(true);
      await delay(pressTime);
      const action = onTab();
      this._setPressed(false);
      await action;
    });
  };

  override build() {
    return (
      <KivoGestureDetector
        className={this._isPressed ? styles.pressed : styles.button}
        onTapDown={() => this._setPressed(true)}
        onTapUp={() => this._setPressed(false)}
        onTapCancel={() => this._setPressed(false)}
        onTap={this._handleTap}
      >
        {this.props.studyButtonContent}
      </KivoGestureDetector>
    );
  }
}

export function studyButtonText(text: string): ReactNode {
  return <span className={styles.text}>{text}</span>;
}
