import styles from './wrong-status.module.css';

/** Tells of a wrong answer whoever doesn't see that it has turned red. */
export function WrongStatus() {
  return (
    <p className={styles.unseen} role="status">
      答错了
    </p>
  );
}
