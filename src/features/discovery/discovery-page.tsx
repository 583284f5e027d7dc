import type { Channel } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { HomeTab, type HomeTabNotifier, type PageRefreshNotifier } from '~/kit/router/home-tabs';
import { delay } from '~/toolkit/clock';
import { LoadType } from '../clips/base-video-list-notifier';
import { clipTurns } from '../clips/clip-turns';
import { DiscoveryTabBarWidget } from './discovery-tab-bar';
import { DiscoveryVideoListNotifier } from './discovery-video-list-notifier';

export interface DiscoveryPageWidgetProps {
  homeTabNotifier: HomeTabNotifier;
  pageRefreshNotifier: PageRefreshNotifier;
}

/** The home page's second tab: channels of clips, side by side. */
export class DiscoveryPageWidget extends LifecycleState<DiscoveryPageWidgetProps> {
  private readonly _channels = this.own(new Loader(() => this._loadChannels(), this));
  /** The clips of each channel, by its id. */
  private readonly _lists = new Map<bigint, DiscoveryVideoListNotifier>();

  override initState() {
    super.initState();
    const { homeTabNotifier } = this.props;
    void this._channels.load();
    this.own(
      homeTabNotifier.subscribe(() => {
        if (homeTabNotifier.value !== HomeTab.discovery) clipTurns.stop();
      }),
    );
  }

  /** Loads the channels, and the clips of the first one before there is a page to show them. */
  private async _loadChannels() {
    this._lists.clear();
    const reply = await service.channelList();
    const firstChannel = answerOf(reply)?.channelList[0];
    if (firstChannel) {
      void this._listOf(firstChannel).acquireData({ loadType: LoadType.FIRST_LOAD });
      // Lets the request go out first: building the page would keep it waiting.
      await delay(0);
    }
    return reply;
  }

  private readonly _listOf = ({ id }: Channel): DiscoveryVideoListNotifier => {
    const list = this._lists.get(id) ?? new DiscoveryVideoListNotifier(id);
    this._lists.set(id, list);
    return list;
  };

  override build() {
    const { data, failure } = this.follow(this._channels);
    if (!data && !failure) return <LoadingBar initialShow />;
    if (data?.channelList.length) {
      const { pageRefreshNotifier } = this.props;
      return <DiscoveryTabBarWidget channels={data.channelList} listOf={this._listOf} {...{ pageRefreshNotifier }} />;
    }
    const { errorType = LoadingErrorType.NO_SERVER, errorTitle } = failure ?? {};
    return (
      <LoadingErrorDefault
        errorType={errorType}
        errorTitle={errorTitle}
        retryCallback={() => void this._channels.retry()}
      />
    );
  }
}
