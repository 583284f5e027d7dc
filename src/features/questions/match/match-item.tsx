import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fittingFontSize } from '~/toolkit/text/measure';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import styles from './match-item.module.css';

export type MatchLook = 'resting' | 'selected' | 'disabled' | 'wrong' | 'correct';

export interface MatchItemProps {
  content: string;
  /** Whether the tile shows a word. If not, it shows a meaning. */
  isStem: boolean;
  look: MatchLook;
  onTap(): void;
}

/** A tile of a match. A tile that is paired right vanishes, and its place stays empty. */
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

/** The font size at which a word fits on one line of its tile. */
function fontSizeOf(word: string): number {
  const room = isLandscape() ? 110 : (windowMetrics.value.width - 80) / 2 - 34;
  return fittingFontSize(word, room, 10, { fontSize: 18 });
}
