import { VectorAnimation } from '~/kit/vector-animation';
import { isLandscape } from '~/toolkit/window';
import styles from './confetti.module.css';

/** Falls over the whole page, and is in nobody's way. */
export function Confetti() {
  return isLandscape() ? (
    <VectorAnimation className={styles.confetti} file="confetti" animation="confetti" />
  ) : (
    <VectorAnimation
      className={styles.confetti}
      file="confetti_portrait"
      animation="confetti shu 2"
      preserveAspectRatio="xMidYMin slice"
    />
  );
}
