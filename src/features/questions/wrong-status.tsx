import styles from './wrong-status.module.css';

/** Tells screen readers of a wrong answer, which others see in red. */
export function WrongStatus() {
  return (
    <p className={styles.unseen} role="status">
      答错了
    </p>
  );
}
