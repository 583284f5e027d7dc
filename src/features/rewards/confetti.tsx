import { VectorAnimation } from '~/kit/vector-animation';
import { isLandscape } from '~/toolkit/window';
import styles from './confetti.module.css';

/** Falls over the whole page, and is in nobody's way. It is there before it falls, so that it begins on time. */
export function Confetti({ isFalling, isPaused = false }: { isFalling: boolean; isPaused?: boolean }) {
  const look = isLandscape()
    ? { file: 'confetti', animation: 'confetti' }
    : { file: 'confetti_portrait', animation: 'confetti shu 2', preserveAspectRatio: 'xMidYMin slice' };
  const state = isPaused ? styles.still : isFalling ? styles.falling : styles.ready;
  return <VectorAnimation {...look} className={state} isPaused={!isFalling || isPaused} />;
}
