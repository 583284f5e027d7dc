import type { ReactNode } from 'react';
import { Picture } from '~/kit/picture';
import styles from './coin-card.module.css';

export interface CoinCardProps {
  /** What lies behind the title. */
  decoration: ReactNode;
  title: string;
  /** The line under the title. */
  status: string;
  children: ReactNode;
}

/** The card with the day's coins, for a phone held upright. A cup stands half above its top edge. */
export function CoinCard({ decoration, title, status, children }: CoinCardProps) {
  return (
    <div className={styles.card}>
      <div className={styles.top}>
        {decoration}
        <h2>{title}</h2>
        {status && <p>{status}</p>}
      </div>
      <div className={styles.bottom}>{children}</div>
      <Picture name="glod_cup" width={150} height={120} className={styles.cup} />
    </div>
  );
}
