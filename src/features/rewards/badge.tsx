import { VectorAnimation } from '~/kit/vector-animation';
import styles from './badge.module.css';

/** The animated badge that stands over the top edge of a completion card. */
export function Badge({ animation }: { animation: 'badge' | 'thumbup' }) {
  return (
    <VectorAnimation className={styles.badge} file="badge" animation={animation} preserveAspectRatio="xMidYMax meet" />
  );
}
