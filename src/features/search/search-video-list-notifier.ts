import type { Cell, RespOfSearch, TranExplainVocs, VocInfo, VocMeta } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { load } from '~/kit/pages/load';
import { BaseVideoListNotifier, LoadStatus, LoadType, VideoSource } from '../clips/base-video-list-notifier';
import { SearchCellType, type SearchDataWrapper } from './search-data-wrapper';
import { SearchHistory } from './search-history';

/** What a search gives: English words for a Chinese text, the meaning of an English word, or a translation. */
export enum SearchMark {
  CHINESE_TO_ENGLISH = 0,
  ENGLISH_TO_CHINESE = 1,
  TRANSLATION = 2,
}

const { CHINESE_TO_ENGLISH, ENGLISH_TO_CHINESE, TRANSLATION } = SearchMark;

const typeNames: Record<number, string> = {
  [CHINESE_TO_ENGLISH]: 'chinese_to_english',
  [ENGLISH_TO_CHINESE]: 'english_to_chinese',
  [TRANSLATION]: 'translate',
};

const firstPage = { offset: 0, count: 20 };
/** A longer text doesn't fit into the heading over its clips. */
const longestTitle = 30;
/** How many of a word's meanings go into the history. */
const mostMeanings = 5;

/**
 * What a word search has found: the words, and page by page the clips in which they are spoken. Only the last search
 * counts, however late an earlier one is answered.
 */
export class SearchVideoListNotifier extends BaseVideoListNotifier {
  readonly videoSource = VideoSource.SEARCH;
  /** The text whose result this is. */
  searchKey = '';
  offset = 0;
  hasMore = true;
  mark: number = CHINESE_TO_ENGLISH;
  hit: VocInfo | null = null;
  miss: VocMeta[] = [];
  explainVocs: TranExplainVocs | null = null;
  translateResult = '';
  /** Where the learner has come from, in the words of the analytics. */
  enterFrom = '';
  private _search: Promise<boolean> | null = null;
  private _loadMore: Promise<boolean> | null = null;

  /**
   * Searches, or loads more of what the last search has found. False if that fails, or if another search has begun
   * meanwhile.
   */
  search(searchKey: string, loadType: LoadType, { entryFrom = '' } = {}): Promise<boolean> {
    if (entryFrom) this.enterFrom = entryFrom;
    if (loadType !== LoadType.FIRST_LOAD) return this._loadNextPage();
    this._loadMore = null;
    const search: Promise<boolean> = this._requestPage(searchKey, loadType, () => search === this._search);
    this._search = search;
    return search;
  }

  override acquireData({ loadType }: { loadType: LoadType }): Promise<boolean> {
    return this.search(this.searchKey, loadType);
  }

  private async _loadNextPage(): Promise<boolean> {
    const search = this._search;
    await search;
    if (search !== this._search) return false;
    this._loadMore ??= this._requestPage(this.searchKey, LoadType.LOAD_MORE, () => search === this._search).finally(
      () => {
        if (search === this._search) this._loadMore = null;
      },
    );
    return this._loadMore;
  }

  /** Loads the words anew for another learner, who may have them in the new-words book. The clips stay. */
  async refreshWords(): Promise<void> {
    const isSameLearner = User.instance.watchLearner();
    const search = this._search;
    if (!(await search) || !this.hit) return;
    const answer = answerOf(await service.search({ keyword: this.searchKey, ...firstPage }));
    if (!answer || search !== this._search || !isSameLearner()) return;
    this._takeWords(answer);
    this.notifyListeners();
  }

  private async _requestPage(searchKey: string, loadType: LoadType, isLatest: () => boolean): Promise<boolean> {
    const isFirst = loadType === LoadType.FIRST_LOAD;
    const isSameLearner = User.instance.watchLearner();
    this.loadStatus = LoadStatus.LOADING;
    const page = isFirst ? firstPage : { offset: this.offset, count: 10 };
    const { data, failure } = await load(service.search({ keyword: searchKey, ...page }));
    if (!isLatest()) return false;
    this.failure = failure;
    if (!data) {
      this.loadStatus = LoadStatus.COMPLETE;
      return false;
    }
    this.searchKey = searchKey;
    this.offset = data.nextOffset;
    if (isFirst) this._takeWords(data);
    if (isFirst && isSameLearner()) void SearchHistory.add(searchKey, this._meaning);
    const hasNewClips = this.mergeAndFilterDuplicateData(data.cells, loadType);
    this.hasMore = hasNewClips && data.hasMore === 1;
    this.loadStatus = hasNewClips ? LoadStatus.COMPLETE : LoadStatus.NO_NEW_DATA;
    if (isFirst) this._logSearchResult();
    this.notifyListeners();
    return true;
  }

  override mergeAndFilterDuplicateData(cells: readonly Cell[], loadType: LoadType): boolean {
    if (loadType === LoadType.FIRST_LOAD) this.clear();
    return super.mergeAndFilterDuplicateData(cells, loadType);
  }

  private _takeWords({ hit, miss, mark, explainVocs, transalteResult }: RespOfSearch) {
    this.hit = hit ?? null;
    this.miss = miss;
    this.mark = mark;
    this.explainVocs = explainVocs?.explain || explainVocs?.vocMetas.length ? explainVocs : null;
    this.translateResult = transalteResult;
  }

  private get _meaning(): string {
    const joinTexts = (texts: string[] = []) => texts.map((text) => `${text}；`).join('');
    switch (this.mark) {
      case CHINESE_TO_ENGLISH:
        return joinTexts(this.explainVocs?.vocMetas.map(({ vocabulary }) => vocabulary));
      case ENGLISH_TO_CHINESE:
        return joinTexts(this.hit?.vocMeta?.explains.slice(0, mostMeanings));
      case TRANSLATION:
        return this.translateResult;
      default:
        return '';
    }
  }

  /** The rows of the result: first the words, then the clips under their heading. */
  getSearchDataList(): SearchDataWrapper[] {
    const { cellList } = this;
    const rows = this._wordRows;
    if (cellList.length) rows.push({ cellType: SearchCellType.VIDEO_HEADER, subTitle: this._clipsTitle });
    for (const itemCellWrapper of cellList) rows.push({ cellType: SearchCellType.VIDEO, itemCellWrapper });
    return rows;
  }

  private get _clipsTitle(): string {
    const isLong = this.mark === TRANSLATION || this.searchKey.length > longestTitle;
    return isLong ? '相关视频' : `${this.searchKey}的相关视频`;
  }

  private get _wordRows(): SearchDataWrapper[] {
    const { mark, explainVocs, hit, miss, translateResult } = this;
    const rows: SearchDataWrapper[] = [];
    if (mark === CHINESE_TO_ENGLISH && explainVocs) {
      rows.push({ cellType: SearchCellType.EXPLAIN, tranExplainVocs: explainVocs });
    }
    if (mark === ENGLISH_TO_CHINESE) {
      if (hit) rows.push({ cellType: SearchCellType.WORD, vocInfo: hit });
      if (miss.length) rows.push({ cellType: SearchCellType.SUGGEST, suggest: miss });
    }
    if (mark === TRANSLATION && translateResult) {
      rows.push({ cellType: SearchCellType.TRANSALTE, translateBefore: this.searchKey, translateResult });
    }
    return rows;
  }

  private _logSearchResult() {
    AppLogUtil.onEventV3('client_monitor_msg', {
      content: 'search',
      enter_from: this.enterFrom,
      word_result_type: this._wordResultType,
      vido_result: this.cellList.length ? 1 : 0,
      type: typeNames[this.mark] ?? '',
    });
  }

  private get _wordResultType(): string {
    const [row] = this._wordRows;
    if (!row) return 'no_vocabulary';
    return row.cellType === SearchCellType.SUGGEST ? 'associative_voacbulary' : 'vocabulary';
  }
}
