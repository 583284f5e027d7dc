import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fittingFontSize } from '~/toolkit/text/measure';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import styles from './match-item.module.css';

export type MatchLook = 'resting' | 'selected' | 'disabled' | 'wrong' | 'correct';

export interface MatchItemProps {
  content: string;
  /** A word; else a meaning. */
  isStem: boolean;
  look: MatchLook;
  onTap(): void;
}

/** A tile of a match. One that is paired right goes, and leaves its place empty. */
export function MatchItem({ content, isStem, look, onTap }: MatchItemProps) {
  return (
    <KivoGestureDetector
      className={`${styles.tile} ${isStem ? styles.stem : ''} ${styles[look]}`}
      style={{ fontSize: isStem ? fontSizeOf(content) : undefined }}
      aria-pressed={look === 'selected'}
      aria-disabled={look === 'disabled'}
      onTap={onTap}
    >
      <span className={styles.text}>{content}</span>
    </KivoGestureDetector>
  );
}

/** A word stays on one line, in what the page's margins and the tile's own leave. */
function fontSizeOf(word: string): number {
  const room = isLandscape() ? 110 : (windowMetrics.value.width - 80) / 2 - 34;
  return fittingFontSize(word, room, 10, { fontSize: 18 });
}
