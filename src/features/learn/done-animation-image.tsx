import { Picture } from '~/kit/picture';
import styles from './done-animation-image.module.css';

/** A stamp that drops onto today's card. */
export function DoneAnimationImage() {
  return <Picture className={styles.stamp} name="done" alt="今日完成" />;
}
