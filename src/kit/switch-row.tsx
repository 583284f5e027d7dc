import type { ReactNode } from 'react';
import { KivoCupertinoSwitch } from './switch';
import styles from './switch-row.module.css';

export interface SwitchRowProps {
  title: string;
  /** A smaller line below the title. */
  note?: ReactNode;
  value: boolean;
  /** Gets the value that the learner wants. The switch shows it once the owner passes it as `value`. */
  onChanged(value: boolean): unknown;
}

export function SwitchRow({ title, note, value, onChanged }: SwitchRowProps) {
  return (
    <div className={note ? styles.tallRow : styles.row}>
      <div>
        <h2 className={styles.title}>{title}</h2>
        {note && <p className={styles.note}>{note}</p>}
      </div>
      <KivoCupertinoSwitch aria-label={title} activeColor="var(--accent)" value={value} onChanged={onChanged} />
    </div>
  );
}
