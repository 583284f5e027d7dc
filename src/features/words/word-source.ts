import type { Position, RespOfGetVocList } from '~/data/messages';
import { SortType } from '~/data/messages';
import type { StoredWord } from '~/data/new-word-db';
import { answerOf, type Reply } from '~/data/reply';
import { User } from '~/data/user';
import type { LoadFailure } from '~/kit/pages/load';
import type { Direction } from '~/kit/pages/paged-list';
import { ChangeNotifier } from '~/toolkit/notifier';
import { newWords } from '../new-words/new-words-book';
import { type NextVocId, nextVocIdIn, type VocabularyListBaseLogic } from '../session/vocabulary-list-base-logic';
import { NewWordDataCenter } from './new-word-data-center';
import { VocabularyListPageType } from './vocabulary-list-defines';
import { type ListEntry, VocabularyListLogic, vocIdOf, withoutWords } from './vocabulary-list-logic';

export interface VocabularyListDetailConfig {
  type: VocabularyListPageType;
  sortType: SortType;
  /** A list sorted by mastery begins at this level. */
  forgetType: Position;
  packId?: number;
  unitId?: number;
}

/**
 * The rows of a word list, in the order that the learner has chosen. They come from the service. Only the new-words
 * book in alphabetical order comes from a copy on this phone, once there is one.
 */
export class WordSource extends ChangeNotifier implements VocabularyListBaseLogic {
  sortType: SortType;
  /** How many of the new words are due for review; undefined as long as it isn't known. */
  remainCount: number | undefined;
  private readonly _logic = new VocabularyListLogic();
  private _storedRows: (string | StoredWord)[] = [];
  /** Resolves once `_storedRows` has been read. */
  private _storedRowsRead = Promise.resolve();
  private readonly _stopFollowingLearner = User.instance.learnerNotifier.subscribe(() => this._readPhoneCopy());

  constructor(
    private readonly _config: VocabularyListDetailConfig,
    /** Called when the service doesn't answer, and the list shows this phone's copy in alphabetical order instead. */
    private readonly _onFallBack: () => void,
  ) {
    super();
    this.sortType = _config.sortType;
  }

  private get _isNewWordsBook(): boolean {
    return this._config.type === VocabularyListPageType.new_words_book;
  }

  /** Whether this phone keeps a copy of the list: of the whole new-words book, but not of the words of a unit. */
  private get _isCopiedToPhone(): boolean {
    return this._isNewWordsBook && this._config.unitId === undefined;
  }

  get showsPhoneCopy(): boolean {
    return this._isCopiedToPhone && this.sortType === SortType.Alpha && this._storedRows.length > 0;
  }

  get rows(): readonly (ListEntry | StoredWord)[] {
    return this.showsPhoneCopy ? this._storedRows : this._logic.dataList;
  }

  /** How many words there are, also beyond the rows that have been loaded. */
  get total(): number {
    return this.showsPhoneCopy
      ? this._storedRows.filter((entry) => typeof entry === 'object').length
      : this._logic.total;
  }

  get isEmpty(): boolean {
    return !this.rows.length && this._logic.isEmpty;
  }

  get hasMore(): boolean {
    return !this.showsPhoneCopy && this._logic.hasMore;
  }

  get hasPrevious(): boolean {
    const { type, forgetType } = this._config;
    const isByMastery = type === VocabularyListPageType.learned && this.sortType === SortType.NewMastery;
    return isByMastery && forgetType > 1 && this._logic.hasPrevious;
  }

  get failure(): LoadFailure | null {
    return this._logic.failure;
  }

  /**
   * Changes the order. If this phone has a copy in that order, it is shown at once. The service's rows come with the
   * next load.
   */
  sortBy(sortType: SortType): void {
    this.sortType = sortType;
    this._readPhoneCopy();
  }

  async load(): Promise<Reply<RespOfGetVocList>> {
    const { type: pageType, forgetType, packId, unitId } = this._config;
    const { sortType } = this;
    const response = await this._logic.requestData({ pageType, sortType, forgetType, packId, unitId });
    await this._storedRowsRead;
    const answer = answerOf(response);
    if (answer) this.remainCount = answer.advancedReview?.reviewMode === 1 ? answer.advancedReview.remainCount : 0;
    if (!response && !this.rows.length) await this._fallBack(sortType);
    return response;
  }

  async loadMore(direction: Direction): Promise<void> {
    await this._logic.requestLoadMore(direction);
  }

  async getNextVocId(vocId: bigint): Promise<NextVocId> {
    return this.showsPhoneCopy ? nextVocIdIn(this._storedRows.map(vocIdOf), vocId) : this._logic.getNextVocId(vocId);
  }

  /** Brings this phone's copy up to date. */
  async update(): Promise<void> {
    if (this._isNewWordsBook && (await NewWordDataCenter.loadDataToDB())) this._readPhoneCopy();
  }

  /** Reads this phone's copy, but only if the list is to show it: a long book takes a moment to read. */
  private _readPhoneCopy(): void {
    const read = async () => {
      this._storedRows = await NewWordDataCenter.getCacheList();
      this.notifyListeners();
    };
    if (this._isCopiedToPhone && this.sortType === SortType.Alpha) this._storedRowsRead = read();
  }

  private async _fallBack(sortType: SortType): Promise<void> {
    if (!this._isCopiedToPhone) return;
    const words = await NewWordDataCenter.getCacheList();
    if (!words.length || sortType !== this.sortType) return;
    this._storedRows = words;
    this.sortType = SortType.Alpha;
    this.notifyListeners();
    this._onFallBack();
  }

  /** Removes the words that have left the new-words book, or downloads the added ones into this phone's copy. */
  takeLastChange(): void {
    const { vocIds, isInBook } = newWords.lastChange.value;
    if (isInBook) {
      void this.update();
      return;
    }
    this._logic.removeFromDataList(vocIds);
    this._storedRows = withoutWords(this._storedRows, vocIds);
    for (const vocId of vocIds) void NewWordDataCenter.deleteWordData(vocId);
    this.notifyListeners();
  }

  override dispose(): void {
    super.dispose();
    this._stopFollowingLearner();
    this._logic.dispose();
    if (this._isNewWordsBook) void NewWordDataCenter.closeDb();
  }
}
