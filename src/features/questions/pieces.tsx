import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { toggling } from '~/toolkit/stillness';
import type { Gaps } from './gaps';
import styles from './pieces.module.css';

export interface PiecesProps {
  gaps: Gaps;
  isDone: boolean;
  onSelect(option: number): void;
}

/** The words or letters for the gaps. A piece that is in a gap is lit, and another tap takes it out. */
export function Pieces({ gaps, isDone, onSelect }: PiecesProps) {
  return (
    <div className={`${styles.pieces} ${isDone ? styles.done : ''}`}>
      {gaps.options.map((text, option) => (
        <KivoGestureDetector
          // biome-ignore lint/suspicious/noArrayIndexKey: options may read alike, and stay where they are
          key={option}
          className={`${styles.piece} ${gaps.isPlaced(option) ? styles.placed : ''}`}
          {...toggling}
          aria-pressed={gaps.isPlaced(option)}
          onTap={() => onSelect(option)}
        >
          {text}
        </KivoGestureDetector>
      ))}
    </div>
  );
}
