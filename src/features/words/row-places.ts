import type { StoredWord } from '~/data/new-word-db';
import type { ScrollController } from '~/toolkit/scrolling/controller';
import { NestedScrollView } from '~/toolkit/scrolling/nested-scroll-view';
import type { BuildContext } from '~/toolkit/widget';
import { type ListEntry, vocIdOf } from './vocabulary-list-logic';

export const headerHeight = 48;
const rowHeight = 76;
const headingHeight = 44;

type Row = ListEntry | StoredWord;

export const rowHeightOf = (row: Row | undefined) => (typeof row === 'string' ? headingHeight : rowHeight);

/** The offset of a row in its list, in pixels. It is calculated, since the row may not be drawn yet. */
export function rowOffset(rows: readonly Row[], index: number): number {
  return rows.slice(0, index).reduce((offset, row) => offset + rowHeightOf(row), 0);
}

/** Scrolls a list no further than it takes to see the whole row of a word. */
export function bringIntoSight(
  list: BuildContext,
  vocId: bigint,
  rows: readonly Row[],
  controller: ScrollController,
): void {
  const index = rows.findIndex((row) => vocIdOf(row) === vocId);
  if (index < 0 || !controller.hasClients) return;
  const { pixels, viewportDimension } = controller.position;
  const { topHeight = 0, props } = list.find(NestedScrollView) ?? {};
  const coveredHeight = (props?.pinnedHeight ?? 0) + headerHeight;
  const top = topHeight + headerHeight + rowOffset(rows, index);
  if (top + rowHeight > pixels + viewportDimension) controller.jumpTo(top + rowHeight - viewportDimension);
  else if (top < pixels + coveredHeight) controller.jumpTo(top - coveredHeight);
}
