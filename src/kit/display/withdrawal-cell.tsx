import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Picture } from '../picture';
import styles from './withdrawal-cell.module.css';

export interface IconWithdrawalCellProps {
  /** In cents. */
  value: number;
  /** Whether the amount is only for new learners. It then has a badge. */
  newUser: boolean;
  onPressed(): void;
}

/** An amount of money to be paid out. It fills its parent. */
export function IconWithdrawalCell({ value, newUser, onPressed }: IconWithdrawalCellProps) {
  return (
    <KivoGestureDetector className={styles.card} onTap={onPressed}>
      <p className={styles.amount}>
        <span className={styles.price}>{value / 100}</span>
        <span className={styles.unit}>元</span>
      </p>
      {newUser && <Picture className={styles.badge} name="my_coin_withdrawal_new" alt="新人" />}
    </KivoGestureDetector>
  );
}
