import type { ReactNode } from 'react';
import { Picture } from '../picture';
import styles from './coins-card.module.css';
import { PopupButton, PopupCard } from './popup-card';

export interface CoinsCardProps {
  picture: string;
  title: ReactNode;
  coins: number;
  button: string;
  onTap(): void;
}

/** A card that tells of coins which the learner has won. */
export function CoinsCard({ picture, title, coins, button, onTap }: CoinsCardProps) {
  return (
    <PopupCard height={336}>
      <Picture name={picture} width={300} height={140} className={styles.picture} />
      <p className={styles.title}>{title}</p>
      <p className={styles.coins}>
        获得奖学金<em>{coins}</em>
        <Picture name="gold_coin" width={26} height={26} />
      </p>
      <PopupButton className={styles.button} onTap={onTap}>
        {button}
      </PopupButton>
    </PopupCard>
  );
}
