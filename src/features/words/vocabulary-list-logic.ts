import type { RespOfGetVocList, VocListInfo } from '~/data/messages';
import { Position, SortType } from '~/data/messages';
import { StoredWord } from '~/data/new-word-db';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import type { LoadFailure } from '~/kit/pages/load';
import { type Direction, type Page, PagedList } from '~/kit/pages/paged-list';
import { DateUtils } from '~/toolkit/date-utils';
import { loadNextVocId, type NextVocId, type VocabularyListBaseLogic } from '../session/vocabulary-list-base-logic';
import type { VocabularyListPageType } from './vocabulary-list-defines';

/** A heading, or a word. */
export type ListEntry = string | VocListInfo;

export interface ListQuery {
  pageType: VocabularyListPageType;
  sortType: SortType;
  /** A list sorted by mastery begins at this level. The words before it load when the list is pulled down. */
  forgetType: Position;
  /** The word book and its unit, if the list has only the words of one unit. */
  packId?: number | undefined;
  unitId?: number | undefined;
}

const pageSize = 20;

export function vocIdOf(entry: ListEntry | StoredWord | undefined): bigint | undefined {
  if (typeof entry !== 'object') return undefined;
  return entry instanceof StoredWord ? entry.vocId : entry.vocMeta?.vocId;
}

/** Takes words out of a list, and the headings that have lost their last word. */
export function withoutWords<T extends ListEntry | StoredWord>(entries: readonly T[], vocIds: readonly bigint[]): T[] {
  const left = entries.filter((entry) => !vocIds.includes(vocIdOf(entry) ?? -1n));
  return left.filter((entry, index) => typeof entry !== 'string' || typeof left[index + 1] === 'object');
}

/** The rows of a word list, which come from the service page by page. */
export class VocabularyListLogic implements VocabularyListBaseLogic {
  total = 0;
  private _query: ListQuery | null = null;
  private _removedCount = 0;
  /** The offset of the first row. Null until rows before the first page have been loaded. */
  private _start: number | null = null;
  private readonly _list = new PagedList<VocListInfo, number, RespOfGetVocList>({
    request: (offset, direction) => this._requestRows(this._query as ListQuery, offset, direction),
    read: (answer, direction) => this._readPage(answer, direction),
    keyOf: vocIdOf,
    moveUp: (offset, count) => Math.max(0, offset - count),
  });
  private _entries: { words: readonly VocListInfo[]; withDayHeadings: ListEntry[] } = {
    words: [],
    withDayHeadings: [],
  };

  get hasMore(): boolean {
    return this._list.hasMore;
  }

  /** Why the rows that were asked for last didn't come; null if they did. */
  get failure(): LoadFailure | null {
    return this._list.failure;
  }

  get hasPrevious(): boolean {
    return this._list.hasMoreIn('previous');
  }

  /** Whether it is known that there is no word at all. */
  get isEmpty(): boolean {
    return this._list.isEmpty;
  }

  /** The words; in a list sorted by time, with a heading for each day. */
  get dataList(): readonly ListEntry[] {
    const { sortType } = this._query ?? {};
    const words = this._list.rows;
    if (sortType !== SortType.TimeDesc && sortType !== SortType.TimeAsc) return words;
    if (words !== this._entries.words) this._entries = { words, withDayHeadings: withDayHeadings(words) };
    return this._entries.withDayHeadings;
  }

  /**
   * Loads the list anew: the first page, or as many rows as there were. The old rows stay until the new ones come,
   * unless the order or the learner has changed. Answers to earlier requests are ignored.
   */
  requestData(query: ListQuery): Promise<Reply<RespOfGetVocList>> {
    if (query.sortType !== this._query?.sortType) this._list.clear();
    this._query = query;
    return this._list.refresh();
  }

  private async _requestRows(
    query: ListQuery,
    from: number | null,
    direction: Direction,
  ): Promise<Reply<RespOfGetVocList>> {
    const { pageType, sortType, forgetType, packId = 0, unitId } = query;
    const removedBefore = this._removedCount;
    if (!this._list.rows.length) this._start = null;
    const beginsAtLevel = sortType === SortType.NewMastery && this._start === null;
    const count = this._list.countToRequest(from, pageSize);
    const reply = await service.GetVocList({
      listType: pageType,
      sortType,
      ...(from === null
        ? { position: beginsAtLevel ? forgetType : Position.Nothing, offset: this._start ?? 0, count }
        : { offset: from, count: direction === 'next' ? count : -count }),
      ...(unitId !== undefined && { packId, unitId }),
    });
    const answer = answerOf(reply);
    if (!answer) return reply;
    if (removedBefore !== this._removedCount) return { ...answer, total: this.total };
    const deletedCount = this.total - answer.total;
    if (from === null || direction === 'previous' || !answer.total || deletedCount <= 0) return answer;
    // Words deleted elsewhere have moved the others up. Asks again from further up, so that none is left out.
    this.total = answer.total;
    return this._requestRows(query, Math.max(0, from - deletedCount), direction);
  }

  private _readPage(answer: RespOfGetVocList, direction: Direction): Page<VocListInfo, number> {
    const { vocList: rows, hasMore, nextOffset, prevOffset, total } = answer;
    if (direction === 'previous') {
      this._start = prevOffset;
      return { rows, next: hasMore === 1 ? prevOffset : null };
    }
    if (total > 0) this.total = total;
    return { rows, next: hasMore === 1 ? nextOffset : null, previous: prevOffset };
  }

  /** Loads the page after the last row, or before the first one. Tells whether it came. */
  requestLoadMore(direction: Direction = 'next'): Promise<boolean> {
    return this._list.loadMore(direction);
  }

  removeFromDataList(vocIds: readonly bigint[]): void {
    this._removedCount += vocIds.length;
    this._list.remove(vocIds);
    this.total = Math.max(0, this.total - vocIds.length);
  }

  getNextVocId(vocId: bigint): Promise<NextVocId> {
    return loadNextVocId(this._list, vocIdOf, vocId);
  }

  dispose(): void {
    this._list.dispose();
  }
}

function withDayHeadings(words: readonly VocListInfo[]): ListEntry[] {
  let day = '';
  return words.flatMap((word) => {
    const isSameDay = dayOf(word) === day;
    day = dayOf(word);
    return isSameDay ? [word] : [`${day.slice(5, 7)}月${day.slice(8)}日`, word];
  });
}

function dayOf({ listTime }: VocListInfo): string {
  return DateUtils.apiDayFormat(new Date(listTime * 1000));
}
