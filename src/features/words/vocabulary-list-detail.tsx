import { createRef, type ReactNode } from 'react';
import { type Position, type RespOfGetVocList, SortType, type VocListInfo } from '~/data/messages';
import { NewWordUtil } from '~/data/new-word-util';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { EmptyPlaceHolder } from '~/kit/display/empty-place-holder';
import { KivoListViewPageState } from '~/kit/pages/list-view-page';
import { KivoRouter } from '~/kit/router/kivo-router';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { afterBuild } from '~/toolkit/run';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { LazyList } from '~/toolkit/scrolling/lazy-list';
import { NestedInset, NestedScrollView } from '~/toolkit/scrolling/nested-scroll-view';
import { ENTRY_FROM_MINE, gotoReview } from '../review/review-entry';
import { openWordClips } from '../session/open-word-clips';
import { DropDownSelection } from './drop-down-selection';
import { FootEntry } from './foot-entry';
import { ListHeader } from './list-header';
import { VocabularyIsInUnknownListNotifier } from './membership-notifier';
import { NewWordDataCenter } from './new-word-data-center';
import { removeFromNewWords } from './new-words-book';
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

const extentOf = (entry: ListEntry | undefined) => (typeof entry === 'string' ? headingHeight : rowHeight);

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
  private _dbDataList: ListEntry[] = [];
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
    return this._type === new_words_book && this._sortType === SortType.Alpha && this._dbDataList.length > 0;
  }

  private get dataList(): ListEntry[] {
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
    void this._initDbData();
  }

  override dispose() {
    super.dispose();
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

  override createRequestFuture() {
    const { type: pageType, forgetType, packId, unitId } = this.props.config;
    return this._logic.requestData({ pageType, sortType: this._sortType, forgetType, packId, unitId });
  }

  /** Reads what this phone keeps at once, and then what the service has that is newer. */
  private async _initDbData() {
    if (this._type !== new_words_book) return;
    void NewWordUtil.resetNewWordCount();
    await this._readDb();
    await NewWordDataCenter.loadDataToDB();
    await this._readDb();
  }

  private async _readDb() {
    const words = await NewWordDataCenter.getCacheList();
    this.setState(() => {
      this._dbDataList = words;
    });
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

  override buildListItem(index: number): ReactNode {
    const entry = this.dataList[index];
    if (typeof entry === 'string') return <h3 className={styles.heading}>{entry}</h3>;
    if (!entry) return null;
    const { status, editing, supportEditMode, supportSwipeToEdit } = this.props;
    return (
      <VocabularyListCell
        key={String(vocIdOf(entry))}
        vocInfo={entry}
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
    const isEmpty = this.dataList.length === 0;
    if (this._type !== new_words_book) {
      if (!isEmpty) return null;
      this._logExposure();
      const isRelearn = this._type === not_learned;
      return <FootEntry text={isRelearn ? '再学一遍' : '立即学习'} onPressed={() => this._learn(isRelearn)} />;
    }
    const { advancedReview } = this._logic;
    if (!advancedReview) return null;
    this._logExposure();
    const remainCount = advancedReview.reviewMode === 1 ? advancedReview.remainCount : 0;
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

  override buildResponseWidget(response: RespOfGetVocList | null): ReactNode {
    if (response && response.errNo !== 0 && !this.dataList.length) {
      return this.errorWidget(response.errNo > 0 ? response.errTips : '');
    }
    this._openAtLevel();
    const isEmpty = !this.dataList.length && this._logic.isEmpty;
    return (
      <div className={styles.body}>
        <div className={styles.list}>
          {isEmpty ? (
            <EmptyPlaceHolder imageAsset="empty_redeem_placeholder" tipText={emptyTexts[this._type]} />
          ) : (
            this.buildRefreshListView(
              <NestedInset>
                <div className={styles.rows}>
                  <LazyList
                    itemCount={this.itemCount}
                    itemExtent={(index) => extentOf(this.dataList[index])}
                    itemBuilder={(index) => this.buildListItem(index)}
                  />
                </div>
              </NestedInset>,
            )
          )}
        </div>
        {this._buildFoot()}
        {!isEmpty && (
          <ListHeader
            count={
              this.isDbCacheData
                ? this._dbDataList.filter((entry) => typeof entry === 'object').length
                : this._logic.total
            }
            sortText={this._sortTypes.length ? sortText(this._sortType, this._type).text : ''}
            editing={this.props.supportEditMode ? this.props.editing : undefined}
            onDelete={this._deleteSelected}
          />
        )}
      </div>
    );
  }

  /** A list by mastery opens at the level that was asked for, once. */
  private _openAtLevel() {
    const { sortType, forgetType } = this.props.config;
    if (this._hasOpenedAtLevel || !this.dataList.length) return;
    this._hasOpenedAtLevel = true;
    if (sortType !== SortType.NewMastery) return;
    const index = this.dataList.findIndex((entry) => typeof entry === 'object' && entry.position === forgetType);
    if (index > 0) afterBuild(() => this.scrollController.jumpTo(this._offsetOf(index)));
  }

  /** What this phone keeps is shown without waiting for the service, and without a network. */
  override buildContentWidget(): ReactNode {
    return this.isDbCacheData ? this.buildResponseWidget(null) : super.buildContentWidget();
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
          {this.buildContentWidget()}
        </WillPopScope>
      </DropDownSelection>
    );
  }
}

const noOption: ReadonlySet<number> = new Set();
