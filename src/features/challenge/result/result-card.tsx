import type { ReactNode } from 'react';
import { User } from '~/data/user';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { useReading } from '~/toolkit/notifier';
import { bossPortrait } from '../bosses';
import styles from './result-card.module.css';

interface ResultCardProps {
  outcome: 'success' | 'failure';
  bossRound: number;
  /** What is said under the number of the round. */
  message: ReactNode;
  className?: string | undefined;
  children: ReactNode;
}

/** The card with the result of a round: a coloured head under a ribbon, and a white body. */
export function ResultCard({ outcome, bossRound, message, className, children }: ResultCardProps) {
  return (
    <section className={`${styles.card} ${className ?? ''}`}>
      <header className={`${styles.head} ${styles[outcome]}`}>
        <Picture name={`challenge_${outcome}_up_circle`} width={96} height={80} className={styles.upper} />
        <Picture name={`challenge_${outcome}_down_circle`} width={96} height={80} className={styles.lower} />
        <h2 className={styles.round}>第 {bossRound} 回合</h2>
        <div className={styles.message}>{message}</div>
      </header>
      <div className={styles.body}>{children}</div>
      <Picture name={`challenge_${outcome}_ribbon`} width={310} height={60} className={styles.ribbon} />
      <Picture name={`challenge_${outcome}_title`} width={210} height={72} className={styles.title} />
    </section>
  );
}

interface StreakProps {
  rounds: number;
  coins: number;
  /** The advice below the numbers. */
  children: string;
}

/** The number of rounds that were won in a row, and the coins for them. */
export const Streak = ({ rounds, coins, children }: StreakProps) => (
  <>
    <p className={styles.streak}>
      已连续通关 {rounds} 回合，累计获得 {coins}
      <Picture name="gold_coin" width={16} height={16} />
    </p>
    <p>{children}</p>
  </>
);

/** The pictures of the learner, with a badge that says who has won, and of the opponent. */
export const Opponents = ({ bossId, badge }: { bossId: number; badge: 'win' | 'lose' }) => (
  <div className={styles.opponents}>
    <div className={styles.learner}>
      <RoundPicture url={useReading(User.instance.profileNotifier, () => User.instance.avatarUrl)} size={64} />
      <Picture name={`challenge_result_${badge}`} width={40} height={28} className={styles.badge} />
    </div>
    <Picture name="challenge_result_vs" width={48} height={40} />
    <div className={styles.boss}>
      <Picture name={bossPortrait(bossId)} width={64} height={64} fit="cover" />
    </div>
  </div>
);
