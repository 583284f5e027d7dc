import { Picture } from '~/kit/picture';
import styles from './choice-question.module.css';

const colors = { right: 'green', wrong: 'red', resting: 'grey' };

/** How many percent of all learners chose an option. */
export function RateBadge({ look, rate }: { look: keyof typeof colors; rate: number }) {
  return (
    <span className={`${styles.rate} ${styles[colors[look]]}`}>
      <Picture name={`challenge_choose_rate_${colors[look]}`} width={12} height={12} />
      {rate}%
    </span>
  );
}
