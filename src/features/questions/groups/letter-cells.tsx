import { fittingFontSize } from '~/toolkit/text/measure';
import type { LetterGroups } from '../gaps';
import styles from './letter-cells.module.css';

export interface LetterCellsProps {
  groups: LetterGroups;
  /** Whether the colours show which groups are right. */
  isJudged: boolean;
  width: number;
}

const cellSpacing = 8;
const cellPadding = 4;
const narrowestCell = 15;

/** A word that is put together from groups of letters. */
export function LetterCells({ groups, isJudged, width }: LetterCellsProps) {
  const cells = groups.placedOptions.map((_, cell) => groups.textIn(cell));
  const lookOf = (cell: number) => isJudged && (groups.isRightIn(cell) ? styles.right : styles.wrong);
  return (
    <div className={styles.word} style={{ fontSize: fontSizeOf(cells, width) }}>
      {cells.map((text, cell) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its place
        <div key={cell} className={`${styles.cell} ${lookOf(cell) || ''}`}>
          {text}
        </div>
      ))}
    </div>
  );
}

/** A long word is written smaller, so that it fits on the line, together with the cells that are still empty. */
function fontSizeOf(cells: string[], width: number): number {
  const widthsWithoutText = cells.map((text) => cellSpacing + (text ? cellPadding : narrowestCell));
  const room = width + cellSpacing - widthsWithoutText.reduce((sum, space) => sum + space, 0);
  return fittingFontSize(cells.join(''), room, 10, { fontSize: 28, fontWeight: 500 });
}
