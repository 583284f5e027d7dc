import type { StoredWord } from '~/data/new-word-db';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { NestedScrollView } from '~/toolkit/scrolling/nested-scroll-view';
import type { BuildContext } from '~/toolkit/widget';
import { type ListEntry, vocIdOf } from './vocabulary-list-logic';
import { VocabularyListVideoNotifier } from './vocabulary-list-video-notifier';
import type { WordSource } from './word-source';

export const headerHeight = 48;
const rowHeight = 76;
const headingHeight = 44;

type Row = ListEntry | StoredWord;

export const extentOf = (row: Row | undefined) => (typeof row === 'string' ? headingHeight : rowHeight);

/** Where a row lies, without its having been drawn. */
export function offsetOf(rows: readonly Row[], index: number): number {
  return rows.slice(0, index).reduce((offset, row) => offset + extentOf(row), 0);
}

/** Brings the word back into sight whose clip was seen last, if the clips were opened from this list. */
export function showLastSeen(list: BuildContext, words: WordSource, controller: ScrollController): void {
  const notifier = VocabularyListVideoNotifier.sharedInstance;
  const vocId = notifier.currentVocId;
  if (notifier.bizLogic !== words || vocId === null) return;
  const index = words.rows.findIndex((row) => vocIdOf(row) === vocId);
  if (index < 0 || !controller.hasClients) return;
  notifier.currentVocId = null;
  const { pixels, viewportDimension } = controller.position;
  const { topHeight = 0, props } = list.find(NestedScrollView) ?? {};
  const covered = (props?.pinnedHeight ?? 0) + headerHeight;
  const top = topHeight + headerHeight + offsetOf(words.rows, index);
  if (top + rowHeight > pixels + viewportDimension) controller.jumpTo(top + rowHeight - viewportDimension);
  else if (top < pixels + covered) controller.jumpTo(top - covered);
}
