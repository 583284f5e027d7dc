import { KivoListViewPageState } from '~/kit/pages/list-view-page';
import type { PageRefreshNotifier } from '~/kit/router/home-tabs';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { ValueListenable } from '~/toolkit/notifier';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { windowMetrics } from '~/toolkit/window';
import { LoadStatus, LoadType } from '../clips/base-video-list-notifier';
import { VideoCells } from '../clips/video-cells';
import { VideoListPlayback } from '../clips/video-list-playback';
import type { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import type { DiscoveryVideoListNotifier } from './discovery-video-list-notifier';

export interface VideoListProps {
  videoListNotifier: DiscoveryVideoListNotifier;
  channelIndex: number;
  channelPageNotifier: ValueListenable<number>;
  pageRefreshNotifier: PageRefreshNotifier;
  scriptNotifier: VideoScriptLanguageNotifier;
}

const { REFRESH, LOAD_MORE } = LoadType;

/** The clips of a channel, without an end as long as the service has more. */
export class VideoList extends KivoListViewPageState<VideoListProps> {
  protected override scrollController = new ScrollController();
  private readonly _notifier = this.props.videoListNotifier;
  private _cellList = this._notifier.cellList;
  /**
   * How many clips there were when the list last loaded more by itself. While there are still as many, it doesn't try
   * again by itself.
   */
  private _countAtLastLoad = 0;

  protected override get supportRefresh(): boolean {
    return true;
  }

  override initState() {
    super.initState();
    this.own(this._notifier.subscribe(() => this._onDataChange()));
    this.own(this.props.pageRefreshNotifier.subscribe(() => this.refreshListView()));
  }

  protected override createRequestFuture(): null {
    return null;
  }

  /** Draws the list again if its clips have changed, but not when only the pager over it has turned. */
  private _onDataChange() {
    if (this._cellList === this._notifier.cellList) return;
    this.setState(() => {
      this._cellList = this._notifier.cellList;
    });
  }

  private get _isShown(): boolean {
    return this.props.channelPageNotifier.value === this.props.channelIndex;
  }

  protected override onListViewRefresh(): Promise<boolean> {
    return this._acquireClips(REFRESH);
  }

  protected override onListViewLoadMore(): Promise<boolean> {
    return this._acquireClips(LOAD_MORE);
  }

  /** Whether the last answer was empty. The list then sends no more requests, even if the learner asks for more. */
  private get _hasReachedEnd(): boolean {
    return this._notifier.loadStatus === LoadStatus.NO_NEW_DATA && !this._notifier.failure;
  }

  private async _acquireClips(loadType: LoadType): Promise<boolean> {
    const { _notifier: notifier } = this;
    const hasNewClips = !this._hasReachedEnd && (await notifier.acquireData({ loadType }));
    if (!hasNewClips && this.mounted && this._isShown)
      ToastUtil.showLongToast(notifier.failure?.message ?? S.discovery.nothingNew);
    return hasNewClips;
  }

  private readonly _onNearEnd = () => {
    const { length } = this._notifier.cellList;
    if (length === this._countAtLastLoad || this._hasReachedEnd) return;
    this._countAtLastLoad = length;
    void this._acquireClips(LOAD_MORE);
  };

  override build() {
    this.follow(windowMetrics);
    const { scriptNotifier } = this.props;
    return (
      <VideoListPlayback
        videoListNotifier={this._notifier}
        scrollController={this.scrollController}
        scriptNotifier={scriptNotifier}
        source="feed"
        onNearEnd={this._onNearEnd}
      >
        {this.buildRefreshListView(
          <div style={{ paddingTop: 1 }}>
            <VideoCells cellList={this._cellList} />
          </div>,
        )}
      </VideoListPlayback>
    );
  }
}
