import type { ReactNode } from 'react';
import { PressedRow, pressTime } from '~/kit/pressed-row';
import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './choice-row.module.css';

export interface ChoiceRowProps {
  className?: string | undefined;
  icon?: ReactNode;
  text: string;
  /** The meaning of the text, which is shown after it as far as there is room. */
  meaning: string;
  onTap?: (() => void) | undefined;
}

/** A row with a text. A tap searches for it, once the row has looked pressed for a moment. */
export class ChoiceRow extends StatefulWidget<ChoiceRowProps> {
  private readonly _actionTimer = this.own(new Timer(pressTime, () => this.props.onTap?.()));

  override build() {
    const { className, icon, text, meaning } = this.props;
    return (
      <PressedRow className={[styles.row, className].join(' ')} onTap={() => this._actionTimer.start()}>
        {icon}
        <span className={styles.text}>{text}</span>
        <span className={styles.meaning}>{meaning}</span>
      </PressedRow>
    );
  }
}
