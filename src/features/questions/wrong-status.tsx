import styles from './wrong-status.module.css';

/** Has screen readers say that an answer is wrong, for learners who don't see the red. */
export function WrongStatus() {
  return (
    <p className={styles.unseen} role="status">
      答错了
    </p>
  );
}
