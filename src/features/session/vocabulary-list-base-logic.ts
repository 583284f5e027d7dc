import type { LoadFailure } from '~/kit/pages/load';
import type { PagedList } from '~/kit/pages/paged-list';

/** The id of the next word in a list, 'end' after the last word, or the failure if the next words didn't load. */
export type NextVocId = bigint | 'end' | LoadFailure;

/** A list whose words can be stepped through, clip by clip. */
export interface VocabularyListBaseLogic {
  getNextVocId(vocId: bigint): Promise<NextVocId>;
}

/** The word after `vocId` among the rows of a list. Rows that are no words are undefined. */
export function nextVocIdIn(vocIds: readonly (bigint | undefined)[], vocId: bigint): bigint | 'end' {
  const index = vocIds.lastIndexOf(vocId);
  return (index >= 0 && vocIds.slice(index + 1).find((id) => id !== undefined)) || 'end';
}

/** The next word in a list that comes page by page. */
export async function loadNextVocId<Row, Cursor, Answer>(
  list: PagedList<Row, Cursor, Answer>,
  idOf: (row: Row) => bigint | undefined,
  vocId: bigint,
): Promise<NextVocId> {
  const next = () => nextVocIdIn(list.rows.map(idOf), vocId);
  if (next() !== 'end' || !list.hasMore) return next();
  await list.loadMore();
  return list.failure ?? next();
}
