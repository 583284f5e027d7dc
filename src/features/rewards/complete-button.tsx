import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './complete-button.module.css';

export interface CompleteButtonProps {
  content: string;
  onTab?: (() => void) | undefined;
  contentColor: string;
  /** The colours at its left and right edge. */
  start: string;
  end: string;
  width?: number;
  height: number;
  fontSize?: number;
}

/** The large rounded button of completion pages. It looks pressed for a moment before it calls `onTab`. */
export class CompleteButton extends StatefulWidget<CompleteButtonProps> {
  private _isPressed = false;
  private readonly _actionTimer = this.own(
    new Timer(100, () => {
      this.props.onTab?.();
      this._setPressed(false);
    }),
  );

  private _setPressed(isPressed: boolean) {
    this.setState(() => {
      this._isPressed = isPressed;
    });
  }

  private readonly _onTap = () => {
    if (!this.props.onTab) return;
    this._setPressed(true);
    this._actionTimer.start();
  };

  override build() {
    const { content, contentColor, start, end, width, height, fontSize = 18 } = this.props;
    return (
      <KivoGestureDetector
        className={`${styles.button} ${this._isPressed ? styles.pressed : ''}`}
        style={{ width, height, color: contentColor, fontSize, background: `linear-gradient(90deg, ${start}, ${end})` }}
        onTapDown={() => this._setPressed(true)}
        onTapUp={() => this._setPressed(false)}
        onTapCancel={() => this._setPressed(false)}
        onTap={this._onTap}
      >
        {content}
      </KivoGestureDetector>
    );
  }
}
