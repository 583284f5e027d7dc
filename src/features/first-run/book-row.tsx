import type { VocPackage } from '~/data/messages';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { windowMetrics } from '~/toolkit/window';
import { DictionaryWidget, type DictionaryWidgetProps } from '../books/dictionary-widget';
import styles from './book-row.module.css';

const widestItem = 84;
const smallestGap = 12;
/** The height of a row, roughly, in pixels. */
export const bookRowHeight = 170;

export const inRowsOfThree = (books: readonly VocPackage[]): VocPackage[][] =>
  Array.from({ length: Math.ceil(books.length / 3) }, (_, row) => books.slice(3 * row, 3 * row + 3));

interface BookRowProps extends Partial<DictionaryWidgetProps> {
  books: readonly VocPackage[];
  /** The space left and right of the row, together, in pixels. */
  margin: number;
  /** The width of each book's place, divided by its height. Without it, a row is as high as its books. */
  aspectRatio?: number;
  onBook(book: VocPackage): void;
}

/** Up to three word books to choose from. */
export function BookRow({ books, margin, aspectRatio, onBook, ...bookProps }: BookRowProps) {
  const availableWidth = windowMetrics.value.width - margin - 2 * smallestGap;
  const itemWidth = Math.min(widestItem, Math.floor(availableWidth / 3));
  return (
    <div className={styles.row} style={{ gridTemplateColumns: `repeat(3, ${itemWidth}px)` }}>
      {books.map((book) => (
        <KivoGestureDetector key={book.packageId} style={{ aspectRatio }} onTap={() => onBook(book)}>
          <DictionaryWidget {...bookProps} package={book} itemWidth={itemWidth} />
        </KivoGestureDetector>
      ))}
    </div>
  );
}
