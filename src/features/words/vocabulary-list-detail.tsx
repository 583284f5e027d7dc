import { createRef, type ReactNode } from 'react';
import { type RespOfGetVocList, SortType, type VocListInfo } from '~/data/messages';
import { StoredWord } from '~/data/new-word-db';
import { NewWordUtil } from '~/data/new-word-util';
import { Preference } from '~/data/preference';
import { serviceChanges } from '~/data/service-changes';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { EmptyPlaceHolder } from '~/kit/display/empty-place-holder';
import { KivoListViewPageState } from '~/kit/pages/list-view-page';
import type { LoadFailure } from '~/kit/pages/load';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import type { ValueListenable } from '~/toolkit/notifier';
import { afterBuild } from '~/toolkit/run';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { LazyList } from '~/toolkit/scrolling/lazy-list';
import { NestedInset } from '~/toolkit/scrolling/nested-scroll-view';
import { changeNewWords, newWords } from '../new-words/new-words-book';
import { openWordClips } from '../session/open-word-clips';
import { DropDownSelection } from './drop-down-selection';
import { ListFoot, type ListFootProps } from './list-foot';
import { ListHeader } from './list-header';
import { bringIntoSight, headerHeight, rowHeightOf, rowOffset } from './row-places';
import { describeSort, newTagIndexes, sortOptions } from './sort-options';
import { VocabularyListCell } from './vocabulary-list-cell';
import { VocabularyListPageType } from './vocabulary-list-defines';
import styles from './vocabulary-list-detail.module.css';
import { vocIdOf } from './vocabulary-list-logic';
import type { VocabularyEditingModeChangeNotifier } from './vocabulary-list-notifiers';
import { type VocabularyListDetailConfig, WordSource } from './word-source';

const { learned, not_learned, new_words_book } = VocabularyListPageType;

export interface VocabularyListDetailProps {
  config: VocabularyListDetailConfig;
  status: ValueListenable<boolean>;
  editing: VocabularyEditingModeChangeNotifier;
  /** Whether words can be ticked and deleted together. Includes `supportSwipeToEdit`. */
  supportEditMode?: boolean;
  /** Whether rows can be swiped aside to be deleted. */
  supportSwipeToEdit?: boolean;
  reviewLogEntryFrom?: string;
  newWordLogEntryFrom?: string;
  /** Whether the list has a page of its own, and isn't one of several tabs. */
  isMineTab?: boolean;
  learnButtonCallback?: ListFootProps['onLearn'];
}

const emptyTexts = {
  [learned]: '学习记录为空',
  [not_learned]: '全都学完啦，真棒！',
  [new_words_book]: '快去添加你的第一个生词吧~',
};

const noIndexes: ReadonlySet<number> = new Set();
/** Whether the order by mastery was ever chosen on this phone. Until then, the learned words' menu marks it as new. */
const knowsMasteryOrder = new Preference(SpKeys.hasClickOnForgetType, false);

/** The learned words, those still to learn, or the new-words book. */
export class VocabularyListDetail extends KivoListViewPageState<VocabularyListDetailProps, RespOfGetVocList> {
  override scrollController = new ScrollController();
  private readonly _body = createRef<HTMLDivElement>();
  private readonly _dropDown = createRef<DropDownSelection>();
  private readonly _words = this.own(new WordSource(this.props.config, () => this._onFallBack()));
  private readonly _sortTypes = sortOptions(this.props.config.type);
  private _hasScrolledToLevel = false;
  /** Whether the page shows this list, and not that of another tab. */
  private _isListShown = false;

  private get _type(): VocabularyListPageType {
    return this.props.config.type;
  }

  /** The page's name in the analytics. A unit's word lists have the name of the new-words book's own page. */
  private get _logName(): string {
    const { isMineTab, config } = this.props;
    return isMineTab || config.unitId !== undefined ? 'new_words_book_page' : 'words_list';
  }

  override initState() {
    super.initState();
    if (this._type === new_words_book) this.own(newWords.lastChange.subscribe(() => this._onNewWordsChange()));
    // This phone's copy of the words is updated a moment later, so as not to hold up the first rows.
    this.own(Timer.run(500, () => void this._words.update()));
  }

  override didMount() {
    const observer = new IntersectionObserver(
      (changes) => {
        this._isListShown = (changes.at(-1)?.intersectionRatio ?? 0) >= 0.5;
        // If the sort menu stayed open on a tab that the learner has left, it would still take the back key.
        if (!this._isListShown) this._dropDown.current?.close();
        this._resetNewCountIfSeen();
      },
      { threshold: 0.5 },
    );
    observer.observe(this._body.current as HTMLElement);
    this.own(() => observer.disconnect());
  }

  /**
   * While the learner looks at the new-words book, none of its words counts as new, not even those that are added
   * meanwhile.
   */
  private _resetNewCountIfSeen() {
    if (this._type === new_words_book && this._isListShown && this.isInSight) void NewWordUtil.resetNewWordCount();
  }

  private _onNewWordsChange() {
    this._resetNewCountIfSeen();
    this._words.takeLastChange();
  }

  override onResume() {
    this._resetNewCountIfSeen();
  }

  override didPopNext() {
    super.didPopNext();
    void this._words.update();
  }

  protected override get shownData() {
    return [serviceChanges.words, this._type === new_words_book ? serviceChanges.newWords : serviceChanges.books];
  }

  override createRequestFuture() {
    return this._words.load();
  }

  private _onFallBack() {
    this._dropDown.current?.select(this._sortTypes.indexOf(SortType.Alpha));
    ToastUtil.showShortToast(S.tryLater);
  }

  private readonly _chooseSort = (index: number) => {
    const sortType = this._sortTypes[index] ?? SortType.TimeDesc;
    this._words.sortBy(sortType);
    if (sortType === SortType.NewMastery) knowsMasteryOrder.value = true;
    this.scrollController.jumpTo(0);
    this.refreshPage();
    const { isMineTab, newWordLogEntryFrom } = this.props;
    AppLogUtil.onEventV3('click_button', {
      button_type: 'words_sorting_rules',
      position: isMineTab ? 'new_words_book_page' : this._type === learned ? 'learned' : 'new_words_book_tab',
      content: isMineTab ? 'new_words_book_page' : 'words_list',
      enter_from: newWordLogEntryFrom ?? null,
      sorting_rules: describeSort(sortType, this._type).rule,
    });
  };

  override get supportLoadMore() {
    return this._words.hasMore;
  }

  override get supportLoadPrevious() {
    return this._words.hasPrevious;
  }

  override get pullFailure() {
    return this._words.failure;
  }

  override async onListViewLoadMore() {
    await this._words.loadMore('next');
    return true;
  }

  override async onListViewLoadPrevious() {
    await this._words.loadMore('previous');
    return true;
  }

  override get itemCount() {
    return this._words.rows.length;
  }

  override itemKey(index: number) {
    return vocIdOf(this._words.rows[index])?.toString();
  }

  override buildListItem(index: number): ReactNode {
    const entry = this._words.rows[index];
    if (typeof entry === 'string') return <h3 className={styles.heading}>{entry}</h3>;
    if (!entry) return null;
    const word = entry instanceof StoredWord ? entry.read() : entry;
    const { status, editing, supportEditMode, supportSwipeToEdit } = this.props;
    return (
      <VocabularyListCell
        vocInfo={word}
        status={status}
        editing={supportEditMode || supportSwipeToEdit ? editing : undefined}
        showForgetTag={this._words.sortType === SortType.NewMastery}
        showWrongTimes={this._words.sortType === SortType.WrongCount}
        hasBottomLine={index < this.itemCount - 1}
        onTap={this._jumpToVideoPage}
        onAddOrRemoveNewWord={(isAdd) =>
          AppLogUtil.onEventV3('click_button', {
            button_type: isAdd ? 'add_to_new_words_book' : 'vocabulary_delete',
            position: this._logName,
            delete_type: 'single',
          })
        }
        logPlayPosition={this._logName}
      />
    );
  }

  private get _videoSource(): string {
    if (this._type === learned) return 'learned';
    if (this._type === not_learned) return 'unlearn';
    return this._logName === 'words_list' ? 'new_words_book_tab' : 'new_words_book_page';
  }

  private readonly _jumpToVideoPage = ({ vocMeta }: VocListInfo) =>
    this.act(async () => {
      if (!vocMeta) return;
      AppLogUtil.onEventV3('enter_page', { content: 'words_video_detail', enter_from: this._videoSource });
      const lastSeenVocId = await openWordClips(this, {
        vocId: vocMeta.vocId,
        occasion: 'list',
        list: this._words,
        videoSource: this._videoSource,
        enterFrom: 'words_list',
      });
      // Shows the further rows that the clips may have loaded.
      this.setState();
      if (lastSeenVocId !== null) bringIntoSight(this, lastSeenVocId, this._words.rows, this.scrollController);
    });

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
    if (await changeNewWords(this, vocIds, { isAdding: false, tellsFailureOnly: true })) editing.finishedEdit();
  };

  override buildResponseWidget(): ReactNode {
    if (this._words.isEmpty) {
      return <EmptyPlaceHolder imageAsset="empty_redeem_placeholder" tipText={emptyTexts[this._type]} />;
    }
    this._scrollToLevel();
    return this._buildRows();
  }

  /** If loading again fails, the rows stay as they were. */
  override errorWidget(failure: LoadFailure): ReactNode {
    return this.itemCount ? this._buildRows() : super.errorWidget(failure);
  }

  private _buildRows(): ReactNode {
    return this.buildRefreshListView(
      <NestedInset>
        <div className={styles.rows}>
          <LazyList
            itemCount={this.itemCount}
            itemExtent={(index) => rowHeightOf(this._words.rows[index])}
            itemKey={(index) => this.itemKey(index)}
            itemBuilder={(index) => this.buildListItem(index)}
            hasPrevious={this._words.hasPrevious}
          />
        </div>
      </NestedInset>,
    );
  }

  private _buildHeader(): ReactNode {
    if (this._words.isEmpty) return null;
    return (
      <ListHeader
        count={this._words.total}
        sortText={this._sortTypes.length ? describeSort(this._words.sortType, this._type).text : ''}
        editing={this.props.supportEditMode ? this.props.editing : undefined}
        onDelete={this._deleteSelected}
      />
    );
  }

  /** Scrolls a list sorted by mastery to the level that was asked for, but only when its first rows come. */
  private _scrollToLevel() {
    const { sortType, forgetType } = this.props.config;
    const { rows } = this._words;
    if (this._hasScrolledToLevel || !rows.length) return;
    this._hasScrolledToLevel = true;
    if (sortType !== SortType.NewMastery) return;
    const index = rows.findIndex(
      (entry) => typeof entry === 'object' && 'position' in entry && entry.position === forgetType,
    );
    if (index > 0) afterBuild(() => this.scrollController.jumpTo(rowOffset(rows, index)));
  }

  /** This phone's copy of the words is shown without waiting for the service, and also without a network. */
  override buildContentWidget(): ReactNode {
    return this._words.showsPhoneCopy ? this._buildRows() : super.buildContentWidget();
  }

  override build() {
    this.follow(this._words);
    const { reviewLogEntryFrom, learnButtonCallback } = this.props;
    return (
      <DropDownSelection
        ref={this._dropDown}
        dropDownTopInset={`calc(var(--nested-top, 0px) + ${headerHeight}px)`}
        selectedIndex={Math.max(0, this._sortTypes.indexOf(this._words.sortType))}
        selectionTexts={this._sortTypes.map((sortType) => describeSort(sortType, this._type).text)}
        selectionCallback={this._chooseSort}
        showNewTagAtIndexes={this._type === learned && !this.follow(knowsMasteryOrder) ? newTagIndexes : noIndexes}
      >
        <WillPopScope onWillPop={() => !this._dropDown.current?.close()}>
          <div ref={this._body} className={styles.body}>
            <div className={styles.list}>{this.buildContentWidget()}</div>
            <ListFoot
              words={this._words}
              type={this._type}
              reviewLogEntryFrom={reviewLogEntryFrom}
              onLearn={learnButtonCallback}
            />
            {this._buildHeader()}
          </div>
        </WillPopScope>
      </DropDownSelection>
    );
  }
}
