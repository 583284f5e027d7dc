import { memo, type ReactNode } from 'react';
import { Alog } from '~/host/alog';
import { KivoListViewPageState } from '~/kit/pages/list-view-page';
import { FrameLater } from '~/toolkit/frame-later';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { ScrollStartNotification } from '~/toolkit/scrolling/notifications';
import { windowMetrics } from '~/toolkit/window';
import { LoadStatus, LoadType } from '../clips/base-video-list-notifier';
import { VideoCells } from '../clips/video-cells';
import { VideoListPlayback } from '../clips/video-list-playback';
import type { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import { SearchCellType, type SearchDataWrapper } from './search-data-wrapper';
import { SearchExplainWidget } from './search-explain-widget';
import styles from './search-result.module.css';
import type { SearchVideoListNotifier } from './search-video-list-notifier';
import { WordSuggestCellWidget } from './suggest-cells';
import { Translation } from './translation';
import { WordCellWidget } from './word-cell-widget';

export interface SearchResultProps {
  /** The result of a search that has found something. */
  videoListNotifier: SearchVideoListNotifier;
  scriptNotifier: VideoScriptLanguageNotifier;
  /** Searches for another word. */
  submit(word: string): void;
}

const tag = 'SearchResult';
/** `memo`, since the word stays the same while more clips load below it. */
const WordCell = memo(WordCellWidget);

/** What a search has found: the words, and the clips in which they are spoken. */
export class SearchResult extends KivoListViewPageState<SearchResultProps> {
  protected override scrollController = new ScrollController();
  private readonly _notifier = this.props.videoListNotifier;
  private _cellList = this._notifier.cellList;
  private _pagerPosition = this._notifier.currentPosition;
  /** Whether the next page of clips couldn't be loaded. It isn't asked for again until the learner scrolls anew. */
  private _hasLoadMoreFailed = false;

  protected override get supportLoadMore(): boolean {
    return this._notifier.hasMore;
  }

  override initState() {
    super.initState();
    this.own(this._notifier.subscribe(() => this._handleDataChange()));
  }

  protected override createRequestFuture(): null {
    return null;
  }

  private _handleDataChange() {
    const { currentPosition, loadStatus, cellList } = this._notifier;
    const rowCount = this._notifier.getSearchDataList().length;
    const message = ` _handleDataChange  pos: ${currentPosition}   cellList:${rowCount}  loadStatus:LoadStatus.${loadStatus}`;
    Alog.info(tag, message);
    // The list isn't built again if the learner has only opened, closed or swiped through the full-screen clips.
    const isFromPager = currentPosition !== this._pagerPosition && cellList === this._cellList;
    this._pagerPosition = currentPosition;
    this._cellList = cellList;
    if (!isFromPager) this.setState();
  }

  override onNotification(notification: object): undefined {
    if (notification instanceof ScrollStartNotification) this._hasLoadMoreFailed = false;
  }

  protected override get pullFailure() {
    return this._notifier.failure;
  }

  protected override onListViewLoadMore(): Promise<boolean> {
    return this._loadMoreData();
  }

  private async _loadMoreData(): Promise<boolean> {
    Alog.debug(tag, ` loadMoreData:LoadStatus.${this._notifier.loadStatus}`);
    const hasLoaded = await this._notifier.acquireData({ loadType: LoadType.LOAD_MORE });
    this._hasLoadMoreFailed = !hasLoaded;
    return hasLoaded;
  }

  private readonly _onNearEnd = () => {
    const { hasMore, loadStatus } = this._notifier;
    if (hasMore && !this._hasLoadMoreFailed && loadStatus !== LoadStatus.LOADING) void this._loadMoreData();
  };

  override build() {
    this.follow(windowMetrics);
    const { searchKey, hasMore, cellList } = this._notifier;
    const rows = this._notifier.getSearchDataList();
    return (
      <VideoListPlayback
        videoListNotifier={this._notifier}
        scrollController={this.scrollController}
        scriptNotifier={this.props.scriptNotifier}
        source="search"
        keyword={searchKey}
        onNearEnd={this._onNearEnd}
      >
        {this.buildRefreshListView(
          <div className={styles.rows}>
            {rows.map((row) => this._buildRow(row))}
            <FrameLater>
              <VideoCells cellList={cellList} />
              {cellList.length > 0 && !hasMore && <p className={styles.end}>暂无更多视频</p>}
            </FrameLater>
          </div>,
        )}
      </VideoListPlayback>
    );
  }

  /** Builds a row above the clips, which are in a list of their own. */
  private _buildRow(row: SearchDataWrapper): ReactNode {
    switch (row.cellType) {
      case SearchCellType.WORD:
        return <WordCell key={row.cellType} vocInfo={row.vocInfo} />;
      case SearchCellType.EXPLAIN:
        return (
          <SearchExplainWidget
            key={row.cellType}
            vocs={row.tranExplainVocs}
            scriptNotifier={this.props.scriptNotifier}
          />
        );
      case SearchCellType.SUGGEST:
        return (
          <section key={row.cellType} className={styles.suggest}>
            <h2>你要找的是不是：</h2>
            {row.suggest.map(({ vocId, vocabulary, primaryExplains }) => (
              <WordSuggestCellWidget
                key={String(vocId)}
                vocabulary={vocabulary}
                explains={primaryExplains}
                onTap={() => this.props.submit(vocabulary)}
              />
            ))}
          </section>
        );
      case SearchCellType.TRANSALTE:
        return <Translation key={row.cellType} {...row} />;
      case SearchCellType.VIDEO_HEADER:
        return (
          <h2 key={row.cellType} className={styles.heading}>
            {row.subTitle}
          </h2>
        );
      default:
        return null;
    }
  }
}
