import type { AdvancedReview, Position, RespOfGetVocList, VocListInfo } from '~/data/messages';
import { SortType } from '~/data/messages';
import { StoredWord } from '~/data/new-word-db';
import { service } from '~/data/service';
import { pad } from '~/toolkit/date-utils';
import type { VocabularyListPageType } from './vocabulary-list-defines';
import type { VocabularyListBaseLogic } from './vocabulary-list-video-notifier';

/** A heading, or a word. */
export type ListEntry = string | VocListInfo;

export interface ListQuery {
  pageType: VocabularyListPageType;
  sortType: SortType;
  /** A list by mastery begins at this level, with the words before it to be had backwards. */
  forgetType: Position;
  /** Without a unit, the list is of all books. */
  packId?: number | undefined;
  unitId?: number | undefined;
}

type Direction = 'next' | 'previous';

const pageSize = 20;

export function vocIdOf(entry: ListEntry | StoredWord | undefined): bigint | undefined {
  if (typeof entry !== 'object') return undefined;
  return entry instanceof StoredWord ? entry.vocId : entry.vocMeta?.vocId;
}

/** The first word after another one. */
export function nextVocIdIn(entries: readonly (ListEntry | StoredWord)[], vocId: bigint): bigint | null {
  const index = entries.findLastIndex((entry) => vocIdOf(entry) === vocId);
  if (index < 0) return null;
  return (
    entries
      .slice(index + 1)
      .map(vocIdOf)
      .find((id) => id !== undefined) ?? null
  );
}

/** Takes words out of a list, and the headings that have lost their last word. */
export function withoutWords<T extends ListEntry | StoredWord>(entries: readonly T[], vocIds: readonly bigint[]): T[] {
  const left = entries.filter((entry) => !vocIds.includes(vocIdOf(entry) ?? -1n));
  return left.filter((entry, index) => typeof entry !== 'string' || typeof left[index + 1] === 'object');
}

/** The rows of a word list, which come from the service page by page. */
export class VocabularyListLogic implements VocabularyListBaseLogic {
  hasMore = true;
  hasPrevious = true;
  total = 0;
  advancedReview: AdvancedReview | undefined;
  dataList: ListEntry[] = [];

  private _query: ListQuery | null = null;
  private _nextOffset = 0;
  private _prevOffset: number | null = null;
  private _firstPage: Promise<RespOfGetVocList | null> | null = null;
  /** The loads under way, one in each direction. */
  private _loads: { [direction in Direction]?: Promise<boolean> } = {};
  /** All words taken out so far. */
  private readonly _removed: bigint[] = [];

  /** Whether it is known that there is no word at all. */
  get isEmpty(): boolean {
    return this.dataList.length === 0 && !this.hasMore;
  }

  /**
   * Loads the first page, or as many rows as there were. Until they are there the old ones stay, unless they have another
   * order, and what was asked for before no longer counts.
   */
  requestData(query: ListQuery): Promise<RespOfGetVocList | null> {
    if (query.sortType !== this._query?.sortType) {
      this.dataList = [];
      this.hasMore = true;
    }
    this._query = query;
    this._loads = {};
    this._firstPage = this._loadFirst(query);
    return this._firstPage;
  }

  private async _loadFirst(query: ListQuery): Promise<RespOfGetVocList | null> {
    const count = Math.max(pageSize, this._wordCount);
    const response = await this._ask(query, { position: query.forgetType, offset: 0, count });
    if (query !== this._query || response?.errNo !== 0) return response;
    this.dataList = [];
    this.hasPrevious = true;
    this._prevOffset = response.prevOffset;
    this.advancedReview = response.advancedReview;
    this._takeNext(response);
    return response;
  }

  /** An answer may be from before a word was taken out, and then neither has that word nor counts it. */
  private async _ask(
    { pageType, sortType, packId = 0, unitId }: ListQuery,
    page: { position?: Position; offset: number; count: number },
  ): Promise<RespOfGetVocList | null> {
    const known = this._removed.length;
    const unit = unitId === undefined ? {} : { packId, unitId };
    const response = await service.GetVocList({ listType: pageType, sortType, ...page, ...unit });
    const removed = this._removed.slice(known);
    if (!response || !removed.length) return response;
    return {
      ...response,
      vocList: withoutWords(response.vocList, removed),
      nextOffset: Math.max(0, response.nextOffset - removed.length),
      total: this.total,
    };
  }

  /** Loads the page after the last row, or before the first one. Tells whether it came. */
  requestLoadMore(direction: Direction = 'next'): Promise<boolean> {
    if (!(direction === 'next' ? this.hasMore : this.hasPrevious)) return Promise.resolve(false);
    const loads = this._loads;
    loads[direction] ??= this._load(direction).finally(() => {
      delete loads[direction];
    });
    return loads[direction];
  }

  private async _load(direction: Direction): Promise<boolean> {
    const query = this._query;
    await this._firstPage;
    if (!query || query !== this._query) return false;
    const isNext = direction === 'next';
    const page = isNext
      ? { offset: this._nextOffset, count: pageSize }
      : { offset: this._prevOffset ?? 0, count: -pageSize };
    const response = await this._ask(query, page);
    if (query !== this._query || response?.errNo !== 0) return false;
    const gone = this.total - response.total;
    if (isNext && response.total && gone > 0) {
      // Words that were taken out elsewhere have moved the others up, maybe past this page.
      this.total = response.total;
      this._nextOffset = Math.max(0, this._nextOffset - gone);
      return this._load(direction);
    }
    if (isNext) {
      this._takeNext(response);
    } else {
      this.hasPrevious = response.hasMore === 1;
      this._prevOffset = response.prevOffset;
      this.dataList = [...this._new(response.vocList), ...this.dataList];
    }
    return true;
  }

  private _takeNext({ vocList, hasMore, nextOffset, total }: RespOfGetVocList) {
    this.hasMore = hasMore === 1;
    this._nextOffset = nextOffset;
    if (total > 0) this.total = total;
    this.dataList = [...this.dataList, ...this._withDays(this._new(vocList))];
  }

  /** Words that the list holds already come again where it has changed between two pages. */
  private _new(words: VocListInfo[]): VocListInfo[] {
    const held = new Set(this.dataList.map(vocIdOf));
    return words.filter((word) => !held.has(vocIdOf(word)));
  }

  private _withDays(words: VocListInfo[]): ListEntry[] {
    const sortType = this._query?.sortType;
    if (sortType !== SortType.TimeDesc && sortType !== SortType.TimeAsc) return words;
    const last = this.dataList.at(-1);
    let day = typeof last === 'object' ? dayOf(last) : '';
    return words.flatMap((word) => {
      const isSameDay = dayOf(word) === day;
      day = dayOf(word);
      return isSameDay ? [word] : [`${day.slice(5, 7)}月${day.slice(8)}日`, word];
    });
  }

  removeFromDataList(vocIds: readonly bigint[]): void {
    this._removed.push(...vocIds);
    const count = this._wordCount;
    this.dataList = withoutWords(this.dataList, vocIds);
    this.total = Math.max(0, this.total - vocIds.length);
    // The service's list has moved up, and so has its next page.
    this._nextOffset -= count - this._wordCount;
  }

  private get _wordCount(): number {
    return this.dataList.filter((entry) => typeof entry === 'object').length;
  }

  updateUnknownStatusInDataList(vocIds: readonly bigint[], isInUnknownList: boolean): void {
    for (const entry of this.dataList) {
      if (typeof entry === 'object' && vocIds.includes(vocIdOf(entry) ?? -1n)) {
        entry.inUnknownList = Number(isInUnknownList);
      }
    }
  }

  async getNextVocId(vocId: bigint): Promise<bigint | null> {
    const next = nextVocIdIn(this.dataList, vocId);
    if (next !== null || !this.hasMore) return next;
    return (await this.requestLoadMore()) ? nextVocIdIn(this.dataList, vocId) : -1n;
  }
}

function dayOf({ listTime }: VocListInfo): string {
  const date = new Date(listTime * 1000);
  return `${pad(date.getFullYear(), 4)}-${pad(date.getMonth() + 1)}-${pad(date.getDate())}`;
}
