import { pictureOfSize } from '~/data/image-storage';
import type { VocPackage } from '~/data/messages';
import { AdvancedImage } from '~/kit/advanced-image';
import { joinDots } from '~/kit/display/whole-words';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fitsOneLine } from '~/toolkit/text/measure';
import styles from './dictionary-widget.module.css';
import { BookStatus } from './plan-saving';

/** The width of a grid's cell that holds one book, divided by its height. */
export const bookFixedAspectRatio = 84 / 169;

/** The address of a book's cover, always in the same size, so that pages share the loaded picture. */
export const coverAddress = (url: string) => pictureOfSize(url, 252, 336);

export const statusBadge = (status: number): string | null => {
  if (status === BookStatus.studying) return 'dictionary_status_studying';
  return status === BookStatus.completed ? 'dictionary_status_completed' : null;
};

export interface DictionaryWidgetProps {
  package: VocPackage;
  itemWidth: number;
  onItemClickDeleteCallBack?: (book: VocPackage) => void;
  /** Whether the book stands among the learner's own, whose covers leave room for the delete mark at their corner. */
  isMyTab?: boolean;
  isEditing?: boolean;
  /** Says how many learners study the book, instead of how many words it has. */
  showStudyNum?: boolean;
  errorColor?: string;
  showRecommendTag?: boolean;
  maxTitleLines?: number;
}

/** A word book: its cover with all marks, its title, and a figure. */
export function DictionaryWidget({
  package: book,
  itemWidth,
  onItemClickDeleteCallBack,
  isMyTab = false,
  isEditing = false,
  showStudyNum = false,
  errorColor = '#e5e8ea',
  showRecommendTag = false,
  maxTitleLines = 2,
}: DictionaryWidgetProps) {
  const inset = isMyTab ? 8 : 0;
  const width = itemWidth - inset;
  const height = (width * 4) / 3;
  const badge = statusBadge(book.userPackStatus);
  const title = joinDots(book.title);
  // Measures the title with full stops for its dots: they are as wide, and the font of the dots may not be loaded yet.
  const titleParts = title.replaceAll('·', '.').split(' ');
  const hasRoomForParts =
    titleParts.length <= maxTitleLines &&
    titleParts.every((name) => fitsOneLine(name, width, { fontSize: 12, fontWeight: 500 }));
  return (
    <div style={{ width: itemWidth }}>
      <div className={styles.cover} style={{ height: height + inset, paddingTop: inset }}>
        <AdvancedImage
          url={coverAddress(book.coverUrl)}
          width={width}
          height={height}
          fit="cover"
          colorDecoration={errorColor}
          className={styles.picture}
        />
        {showRecommendTag && (
          <Picture
            name="recommend_tag"
            width={18}
            height={21}
            className={styles.recommended}
            style={{ top: inset, right: inset + 6 }}
          />
        )}
        {badge && <Picture name={badge} width={46} height={20} className={styles.badge} />}
        {isMyTab && isEditing && !badge && (
          <KivoGestureDetector
            className={styles.delete}
            aria-label={`删除${book.title}`}
            onTap={() => onItemClickDeleteCallBack?.(book)}
          >
            <Picture name="icon_close_white_simple" width={8} height={8} />
          </KivoGestureDetector>
        )}
      </div>
      <p
        className={styles.title}
        style={{
          width,
          height: maxTitleLines === 1 ? 17 : undefined,
          wordBreak: hasRoomForParts ? 'keep-all' : undefined,
          WebkitLineClamp: maxTitleLines,
        }}
      >
        {title}
      </p>
      <p className={styles.figures} style={{ width }}>
        {showStudyNum ? (
          <>
            <em>{(book.involveUsers / 10_000).toFixed(1)}w</em>人在背
          </>
        ) : (
          `${book.vocCount}词`
        )}
      </p>
    </div>
  );
}
