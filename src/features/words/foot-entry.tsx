import { KivoCornflowerButton } from '~/kit/cornflower-button';
import styles from './foot-entry.module.css';

export interface FootEntryProps {
  text: string;
  /** How many words are due for review today. */
  remainCount?: number | undefined;
  onPressed(): unknown;
}

/** The card under a word list that leads on to learning or reviewing. */
export function FootEntry({ text, remainCount = 0, onPressed }: FootEntryProps) {
  return (
    <footer className={styles.card}>
      {remainCount > 0 && (
        <p className={styles.tip}>
          今日待复习 <em>{remainCount}</em> 个生词
        </p>
      )}
      <KivoCornflowerButton text={text} onPressed={onPressed} />
    </footer>
  );
}
