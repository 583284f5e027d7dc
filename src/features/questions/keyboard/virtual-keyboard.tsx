import type { ReactNode } from 'react';
import { Picture } from '~/kit/picture';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './virtual-keyboard.module.css';

const keyRows = ['qwertyuiop', 'asdfghjkl', 'zxcvbnm'];

/** A keyboard with the letters from a to z, and a key for "delete". The widget around it keeps the typed text. */
export function VirtualKeyboardWidget({ onTap }: { onTap(key: string): void }) {
  return (
    <div className={styles.keyboard}>
      {keyRows.map((letters) => (
        <div key={letters} className={styles.row}>
          {[...letters].map((letter) => (
            <Key key={letter} onTap={() => onTap(letter)}>
              {letter}
            </Key>
          ))}
          {letters === keyRows.at(-1) && (
            <Key name="删除" onTap={() => onTap('delete')}>
              <Picture name="keyboard_del_icon" width={24} height={24} />
            </Key>
          )}
        </div>
      ))}
    </div>
  );
}

interface KeyProps {
  children: ReactNode;
  /** The label of a key that shows a picture. Such a key is wider than a letter's. */
  name?: string;
  onTap(): void;
}

/** Milliseconds for which a key stays lit after the finger has lifted, or the light of a quick tap wouldn't be seen. */
const litTime = 100;

class Key extends StatefulWidget<KeyProps> {
  private _isLit = false;
  private readonly _litTimer = this.own(new Timer(litTime, () => this._setLit(false)));

  private _setLit(isLit: boolean) {
    this._litTimer.cancel();
    this.setState(() => {
      this._isLit = isLit;
    });
  }

  override build() {
    const { name, children, onTap } = this.props;
    return (
      <KivoGestureDetector
        className={`${styles.key} ${name ? styles.wide : ''} ${this._isLit ? styles.lit : ''}`}
        aria-label={name}
        onTapDown={() => this._setLit(true)}
        onTapUp={() => this._litTimer.start()}
        onTapCancel={() => this._setLit(false)}
        onTap={onTap}
      >
        {children}
      </KivoGestureDetector>
    );
  }
}
