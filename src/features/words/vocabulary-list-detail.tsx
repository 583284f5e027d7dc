import { createRef, type ReactNode } from 'react';
import { type Position, type RespOfGetVocList, SortType, type VocListInfo } from '~/data/messages';
import { StoredWord } from '~/data/new-word-db';
import { NewWordUtil } from '~/data/new-word-util';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { EmptyPlaceHolder } from '~/kit/display/empty-place-holder';
import { KivoListViewPageState } from '~/kit/pages/list-view-page';
import type { LoadFailure } from '~/kit/pages/load';
import { KivoRouter } from '~/kit/router/kivo-router';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { afterBuild } from '~/toolkit/run';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { LazyList } from '~/toolkit/scrolling/lazy-list';
import { NestedInset, NestedScrollView } from '~/toolkit/scrolling/nested-scroll-view';
import { VocabularyIsInUnknownListNotifier } from '../new-words/membership-notifier';
import { removeFromNewWords } from '../new-words/new-words-book';
import { openWordClips } from '../session/open-word-clips';
import { ENTRY_FROM_MINE, gotoReview } from '../session/review-entry';
import { DropDownSelection } from './drop-down-selection';
import { FootEntry } from './foot-entry';
import { ListHeader } from './list-header';
import { NewWordDataCenter } from './new-word-data-center';
import { newOption, sortOptions, sortText } from './sort-options';
import { VocabularyListCell } from './vocabulary-list-cell';
import { VocabularyListPageType } from './vocabulary-list-defines';
import styles from './vocabulary-list-detail.module.css';
import { type ListEntry, nextVocIdIn, VocabularyListLogic, vocIdOf, withoutWords } from './vocabulary-list-logic';
import type { VocabularyEditingModeChangeNotifier, VocabularyStatusChangeNotifier } from './vocabulary-list-notifiers';
import { type VocabularyListBaseLogic, VocabularyListVideoNotifier } from './vocabulary-list-video-notifier';

const { learned, not_learned, new_words_book } = VocabularyListPageType;
const rowHeight = 76;
const headingHeight = 44;
const headerHeight = 48;

export interface VocabularyListDetailConfig {
  type: VocabularyListPageType;
  sortType: SortType;
  /** A list by mastery begins at this level. */
  forgetType: Position;
  packId?: number;
  unitId?: number;
}

export interface VocabularyListDetailProps {
  config: VocabularyListDetailConfig;
  status: VocabularyStatusChangeNotifier;
  editing: VocabularyEditingModeChangeNotifier;
  /** Words can be ticked and deleted together. */
  supportEditMode?: boolean;
  /** Rows slide aside to be deleted. */
  supportSwipeToEdit?: boolean;
  reviewLogEntryFrom?: string;
  newWordLogEntryFrom?: string;
  /** The list stands by itself, and not on a page of several. */
  isMineTab?: boolean;
  learnButtonCallback?(isRelearn: boolean, options: { mainLearnLogEntryFrom: string }): void;
}

const emptyTexts = {
  [learned]: '学习记录为空',
  [not_learned]: '全都学完啦，真棒！',
  [new_words_book]: '快去添加你的第一个生词吧~',
};

const extentOf = (entry: ListEntry | StoredWord | undefined) => (typeof entry === 'string' ? headingHeight : rowHeight);

/** The learned words, those still to learn, or the new-words book. */
export class VocabularyListDetail
  extends KivoListViewPageState<VocabularyListDetailProps, RespOfGetVocList>
  implements VocabularyListBaseLogic
{
  override scrollController = new ScrollController();
  private readonly _dropDown = createRef<DropDownSelection>();
  private readonly _logic = new VocabularyListLogic();
  private readonly _sortTypes = sortOptions(this.props.config.type);
  private _sortType = this.props.config.sortType;
  private _showNewTag = false;
  /** The words of the new-words book under their letters, as this phone keeps them. */
  private _dbDataList: (string | StoredWord)[] = [];
  private _hasOpenedAtLevel = false;
  private _isExposed = false;
  private _isJumping = false;
  /** A review that was begun here may have changed what is due. */
  private _isReviewed = false;

  private get _type(): VocabularyListPageType {
    return this.props.config.type;
  }

  /** By the alphabet, the new-words book is there without the service. */
  private get isDbCacheData(): boolean {
    return this._isStored && this._sortType === SortType.Alpha && this._dbDataList.length > 0;
  }

  /** The whole book is kept on this phone, and not which of its words belong to a unit. */
  private get _isStored(): boolean {
    return this._type === new_words_book && this.props.config.unitId === undefined;
  }

  get dataList(): readonly (ListEntry | StoredWord)[] {
    return this.isDbCacheData ? this._dbDataList : this._logic.dataList;
  }

  private get _place(): string {
    return this.props.isMineTab ? 'new_words_book_page' : 'words_list';
  }

  override initState() {
    super.initState();
    const { sharedNotifier } = VocabularyIsInUnknownListNotifier;
    this.own(sharedNotifier.subscribe(() => this._followNewWords(sharedNotifier)));
    SpUtil.getInstance().then(
      (preferences) =>
        this.setState(() => {
          this._showNewTag = !preferences.getBool(SpKeys.hasClickOnForgetType, false);
        }),
      () => {},
    );
    // What this phone keeps is brought up to date once the page stands still, so as not to hold up its first rows.
    this.own(Timer.run(500, () => void this._initDbData()));
  }

  override dispose() {
    super.dispose();
    this._logic.dispose();
    if (this._type === new_words_book) void NewWordDataCenter.closeDb();
  }

  override didPopNext() {
    super.didPopNext();
    if (this._isReviewed) {
      this._isReviewed = false;
      this.refreshPage();
    }
    void this._initDbData();
    this._showLastSeen();
  }

  override async createRequestFuture() {
    const { type: pageType, forgetType, packId, unitId } = this.props.config;
    const sortType = this._sortType;
    const [response] = await Promise.all([
      this._logic.requestData({ pageType, sortType, forgetType, packId, unitId }),
      this._readDb(),
    ]);
    if (!response && !this.dataList.length) await this._showStored(sortType);
    return response;
  }

  private async _initDbData() {
    if (this._type !== new_words_book) return;
    void NewWordUtil.resetNewWordCount();
    if (await NewWordDataCenter.loadDataToDB()) await this._readDb();
  }

  /** A long book takes a moment to read, so that is left until its words are to be seen. */
  private async _readDb() {
    if (!this._isStored || this._sortType !== SortType.Alpha) return;
    const words = await NewWordDataCenter.getCacheList();
    this.setState(() => {
      this._dbDataList = words;
    });
  }

  /** Where the service can't give the book in an order, it is there by the alphabet. */
  private async _showStored(sortType: SortType) {
    if (!this._isStored) return;
    const words = await NewWordDataCenter.getCacheList();
    if (!words.length || sortType !== this._sortType) return;
    this.setState(() => {
      this._dbDataList = words;
      this._sortType = SortType.Alpha;
    });
    this._dropDown.current?.select(this._sortTypes.indexOf(SortType.Alpha));
    ToastUtil.showShortToast(S.tryLater);
  }

  private _followNewWords({ vocIds, isAddToUnknownList }: VocabularyIsInUnknownListNotifier) {
    if (this._type !== new_words_book) {
      this.setState(() => this._logic.updateUnknownStatusInDataList(vocIds, isAddToUnknownList));
    } else if (isAddToUnknownList) {
      this.refreshPage({ showLoading: false });
      void this._initDbData();
    } else {
      this.setState(() => {
        this._logic.removeFromDataList(vocIds);
        this._dbDataList = withoutWords(this._dbDataList, vocIds);
      });
      for (const vocId of vocIds) void NewWordDataCenter.deleteWordData(vocId);
      if (!this.dataList.length) this.refreshPage({ showLoading: false });
    }
  }

  getNextVocId(vocId: bigint): Promise<bigint | null> {
    return this.isDbCacheData ? Promise.resolve(nextVocIdIn(this._dbDataList, vocId)) : this._logic.getNextVocId(vocId);
  }

  private readonly _chooseSort = (index: number) => {
    const sortType = this._sortTypes[index] ?? SortType.TimeDesc;
    this._sortType = sortType;
    if (sortType === SortType.NewMastery) {
      this._showNewTag = false;
      SpUtil.getInstance().then(
        (preferences) => preferences.putBool(SpKeys.hasClickOnForgetType, true),
        () => {},
      );
    }
    this.scrollController.jumpTo(0);
    this.refreshPage();
    AppLogUtil.onEventV3('click_button', {
      button_type: 'words_sorting_rules',
      position: this.props.isMineTab
        ? 'new_words_book_page'
        : this._type === learned
          ? 'learned'
          : 'new_words_book_tab',
      content: this._place,
      enter_from: this.props.newWordLogEntryFrom ?? null,
      sorting_rules: sortText(sortType, this._type).rule,
    });
  };

  override get supportLoadMore() {
    return !this.isDbCacheData && this._logic.hasMore;
  }

  override get supportLoadPrevious() {
    const { forgetType } = this.props.config;
    return (
      this._logic.hasPrevious && this._type === learned && this._sortType === SortType.NewMastery && forgetType > 1
    );
  }

  override async onListViewLoadMore() {
    await this._logic.requestLoadMore();
    return true;
  }

  /** What comes before the first row moves nothing that is in sight. */
  override async onListViewLoadPrevious() {
    const before = this.dataList.length;
    await this._logic.requestLoadMore('previous');
    const added = (this.dataList.length - before) * rowHeight;
    if (added) afterBuild(() => this.scrollController.position.correctTo(this.scrollController.offset + added));
    return true;
  }

  override get itemCount() {
    return this.dataList.length;
  }

  override itemKey(index: number) {
    return vocIdOf(this.dataList[index])?.toString();
  }

  override buildListItem(index: number): ReactNode {
    const entry = this.dataList[index];
    if (typeof entry === 'string') return <h3 className={styles.heading}>{entry}</h3>;
    if (!entry) return null;
    const word = entry instanceof StoredWord ? entry.read() : entry;
    const { status, editing, supportEditMode, supportSwipeToEdit } = this.props;
    return (
      <VocabularyListCell
        vocInfo={word}
        status={status}
        editing={supportEditMode || supportSwipeToEdit ? editing : undefined}
        showForgetTag={this._sortType === SortType.NewMastery}
        showWrongTimes={this._sortType === SortType.WrongCount}
        hasBottomLine={index < this.dataList.length - 1}
        onTap={this._jumpToVideoPage}
        onAddOrRemoveNewWord={(isAdd) =>
          AppLogUtil.onEventV3('click_button', {
            button_type: isAdd ? 'add_to_new_words_book' : 'vocabulary_delete',
            position: this._place,
            delete_type: 'single',
          })
        }
        logPlayPosition={this._place}
      />
    );
  }

  private get _videoSource(): string {
    if (this._type === learned) return 'learned';
    if (this._type === not_learned) return 'unlearn';
    return this.props.isMineTab ? 'new_words_book_page' : 'new_words_book_tab';
  }

  private readonly _jumpToVideoPage = async ({ vocMeta }: VocListInfo) => {
    if (this._isJumping || !vocMeta) return;
    this._isJumping = true;
    VocabularyListVideoNotifier.sharedInstance.bizLogic = this;
    AppLogUtil.onEventV3('enter_page', { content: 'words_video_detail', enter_from: this._videoSource });
    try {
      await openWordClips(this, {
        vocId: vocMeta.vocId,
        videoSource: this._videoSource,
        enterFrom: 'words_list',
        isOrientationDisabled: this._type === new_words_book,
      });
    } finally {
      this._isJumping = false;
    }
  };

  /** Brings the word back into sight whose clip was seen last, if the clips were opened from here. */
  private _showLastSeen() {
    const notifier = VocabularyListVideoNotifier.sharedInstance;
    const vocId = notifier.currentVocId;
    if (notifier.bizLogic !== this || vocId === null) return;
    // The clips may have loaded further rows.
    this.setState();
    const index = this.dataList.findIndex((entry) => vocIdOf(entry) === vocId);
    if (index < 0 || !this.scrollController.hasClients) return;
    notifier.currentVocId = null;
    const { pixels, viewportDimension } = this.scrollController.position;
    const { topHeight = 0, props } = this.find(NestedScrollView) ?? {};
    const covered = (props?.pinnedHeight ?? 0) + headerHeight;
    const top = topHeight + headerHeight + this._offsetOf(index);
    if (top + rowHeight > pixels + viewportDimension) this.scrollController.jumpTo(top + rowHeight - viewportDimension);
    else if (top < pixels + covered) this.scrollController.jumpTo(top - covered);
  }

  private _offsetOf(index: number): number {
    return this.dataList.slice(0, index).reduce((offset, entry) => offset + extentOf(entry), 0);
  }

  private get _logContent(): string {
    if (this._type === learned) return 'learned_tab';
    if (this._type === not_learned) return 'unlearn_tab';
    return this.props.reviewLogEntryFrom === ENTRY_FROM_MINE ? 'new_words_book_page' : 'new_words_book_tab';
  }

  private readonly _learn = (isRelearn = false) =>
    this.props.learnButtonCallback?.(isRelearn, { mainLearnLogEntryFrom: this._logContent });

  private async _gotoReview(isDue: boolean) {
    const page = routeOf(this);
    if (!(await User.instance.isLogin()) && !(await KivoRouter.jumpToLoginPage(this, 'review_entry'))) return;
    if (!this.mounted || !page?.isActive) return;
    const { reviewLogEntryFrom = '' } = this.props;
    AppLogUtil.onEventV3('click_button', {
      button_type: 'new_words_book_review',
      position: reviewLogEntryFrom,
      sorting_rules: sortText(this._sortType, this._type).rule,
      status: isDue ? 'to_review' : 'finish_review',
    });
    this._isReviewed = true;
    void gotoReview(this, reviewLogEntryFrom, { navigatorType: 'push' });
  }

  private _logExposure() {
    if (this._isExposed) return;
    this._isExposed = true;
    AppLogUtil.onEventV3('show', { button_type: 'to_learn', content: this._logContent });
  }

  private _buildFoot(): ReactNode {
    const isEmpty = this._isEmpty;
    if (this._type !== new_words_book) {
      if (!isEmpty) return null;
      this._logExposure();
      const isRelearn = this._type === not_learned;
      return <FootEntry text={isRelearn ? '再学一遍' : '立即学习'} onPressed={() => this._learn(isRelearn)} />;
    }
    const { advancedReview } = this._logic;
    if (!advancedReview) return null;
    this._logExposure();
    // Words that have been taken out since need no review.
    const remainCount = advancedReview.reviewMode === 1 ? Math.min(advancedReview.remainCount, this._logic.total) : 0;
    return (
      <FootEntry
        remainCount={remainCount}
        text={isEmpty ? '立即学习' : '立即复习'}
        onPressed={() => (isEmpty ? this._learn() : void this._gotoReview(remainCount > 0))}
      />
    );
  }

  private readonly _deleteSelected = async () => {
    const { editing } = this.props;
    const vocIds = editing.selectedVocIds;
    if (!vocIds.length) {
      ToastUtil.showShortToast('请选择要删除的生词');
      return;
    }
    AppLogUtil.onEventV3('click_button', {
      button_type: 'vocabulary_delete',
      position: 'new_words_book_page',
      delete_type: 'batch',
    });
    const failure = await removeFromNewWords(vocIds);
    if (failure) ToastUtil.showShortToast(failure);
    else editing.finishedEdit();
  };

  private get _isEmpty(): boolean {
    return !this.dataList.length && this._logic.isEmpty;
  }

  override buildResponseWidget(): ReactNode {
    if (this._isEmpty) {
      return <EmptyPlaceHolder imageAsset="empty_redeem_placeholder" tipText={emptyTexts[this._type]} />;
    }
    this._openAtLevel();
    return this._buildRows();
  }

  /** When a list can't be brought up to date, it stays as it was. */
  override errorWidget(failure: LoadFailure): ReactNode {
    return this.dataList.length ? this._buildRows() : super.errorWidget(failure);
  }

  private _buildRows(): ReactNode {
    return this.buildRefreshListView(
      <NestedInset>
        <div className={styles.rows}>
          <LazyList
            itemCount={this.itemCount}
            itemExtent={(index) => extentOf(this.dataList[index])}
            itemKey={(index) => this.itemKey(index)}
            itemBuilder={(index) => this.buildListItem(index)}
          />
        </div>
      </NestedInset>,
    );
  }

  private _buildHeader(): ReactNode {
    if (this._isEmpty) return null;
    const { total } = this._logic;
    return (
      <ListHeader
        count={this.isDbCacheData ? this._dbDataList.filter((entry) => typeof entry === 'object').length : total}
        sortText={this._sortTypes.length ? sortText(this._sortType, this._type).text : ''}
        editing={this.props.supportEditMode ? this.props.editing : undefined}
        onDelete={this._deleteSelected}
      />
    );
  }

  /** A list by mastery opens at the level that was asked for, once. */
  private _openAtLevel() {
    const { sortType, forgetType } = this.props.config;
    const { dataList } = this._logic;
    if (this._hasOpenedAtLevel || !dataList.length) return;
    this._hasOpenedAtLevel = true;
    if (sortType !== SortType.NewMastery) return;
    const index = dataList.findIndex((entry) => typeof entry === 'object' && entry.position === forgetType);
    if (index > 0) afterBuild(() => this.scrollController.jumpTo(this._offsetOf(index)));
  }

  /** What this phone keeps is shown without waiting for the service, and without a network. */
  override buildContentWidget(): ReactNode {
    return this.isDbCacheData ? this._buildRows() : super.buildContentWidget();
  }

  override build() {
    return (
      <DropDownSelection
        ref={this._dropDown}
        dropDownTopInset={`calc(var(--nested-top, 0px) + ${headerHeight}px)`}
        selectedIndex={Math.max(0, this._sortTypes.indexOf(this._sortType))}
        selectionTexts={this._sortTypes.map((sortType) => sortText(sortType, this._type).text)}
        selectionCallback={this._chooseSort}
        showNewTagAtIndexes={this._showNewTag && this._type === learned ? newOption : noOption}
      >
        <WillPopScope
          onWillPop={() => {
            const dropDown = this._dropDown.current;
            if (!dropDown?.isOpened) return true;
            dropDown.toggle();
            return false;
          }}
        >
          <div className={styles.body}>
            <div className={styles.list}>{this.buildContentWidget()}</div>
            {this._buildFoot()}
            {this._buildHeader()}
          </div>
        </WillPopScope>
      </DropDownSelection>
    );
  }
}

const noOption: ReadonlySet<number> = new Set();
