import type { Channel } from '~/data/messages';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { Loader } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { HomeTab, type HomeTabNotifier, type PageRefreshNotifier } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { S } from '~/kit/texts';
import { Curves } from '~/toolkit/animation/curves';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { StatefulWidget } from '~/toolkit/widget';
import { LoadType } from '../clips/base-video-list-notifier';
import { clipTurns } from '../clips/clip-turns';
import { ScriptButton } from '../video/script-button';
import { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import { ChannelPage } from './channel-page';
import { ChannelTabs } from './channel-tabs';
import styles from './discovery-page.module.css';
import { DiscoveryTabBar } from './discovery-tab-bar';
import { DiscoveryVideoListNotifier } from './discovery-video-list-notifier';
import { TabBarPageScrollPhysics } from './tab-bar-page-scroll-physics';

export interface DiscoveryPageProps {
  homeTabNotifier: HomeTabNotifier;
  pageRefreshNotifier: PageRefreshNotifier;
}

/** The home page's second tab: channels of clips, side by side. */
export class DiscoveryPage extends StatefulWidget<DiscoveryPageProps> {
  private readonly _channels = this.own(new Loader(() => this._loadChannels()));
  /** The clips of each channel, by its id. */
  private readonly _lists = new Map<bigint, DiscoveryVideoListNotifier>();
  private readonly _scriptNotifier = new VideoScriptLanguageNotifier(SpKeys.scriptLanguageDiscover);
  private readonly _tabs = this.own(new ChannelTabs());
  private readonly _physics = new TabBarPageScrollPhysics(null, () => this._tabs.pages.position.viewportDimension);

  override initState() {
    const { homeTabNotifier } = this.props;
    this._channels.addListener(() => this.setState());
    void this._channels.load();
    // A clip plays only where the learner sees it.
    this.own(this._tabs.channelPageNotifier.subscribe(() => clipTurns.stop()));
    this.own(
      homeTabNotifier.subscribe(() => {
        if (homeTabNotifier.value !== HomeTab.discovery) clipTurns.stop();
      }),
    );
  }

  /** The first clips are asked for before there is a page to show them. */
  private async _loadChannels() {
    this._lists.clear();
    const answer = await service.channelList();
    const first = answer?.channelList[0];
    if (first) void this._listOf(first).acquireData({ loadType: LoadType.FIRST_LOAD });
    return answer;
  }

  private _listOf({ id }: Channel): DiscoveryVideoListNotifier {
    const list = this._lists.get(id) ?? new DiscoveryVideoListNotifier(id);
    this._lists.set(id, list);
    return list;
  }

  private readonly _search = () => {
    void KivoRouter.navigatorFadePushBySchema(this, '//search', {
      params: { video_notifier_script: this._scriptNotifier, log_enter_from: 'discovery' },
      animateCurve: Curves.linear,
      animationDuration: 100,
      opaque: false,
    });
  };

  override build() {
    const { data, failure } = this._channels;
    if (!data && !failure) return <LoadingBar initialShow />;
    if (data?.channelList.length) return this._buildChannels(data.channelList);
    const { errorType = LoadingErrorType.NO_SERVER, errorTitle } = failure ?? {};
    return (
      <LoadingErrorDefault
        errorType={errorType}
        errorTitle={errorTitle}
        retryCallback={() => void this._channels.load()}
      />
    );
  }

  private _buildChannels(channels: readonly Channel[]) {
    return (
      <div className={styles.page}>
        <header className={styles.header}>
          <KivoGestureDetector className={styles.search} onTap={this._search}>
            <Picture name="search_light" width={28} height={28} />
            {S.discovery.searchHint}
          </KivoGestureDetector>
          <ScriptButton notifier={this._scriptNotifier} className={styles.script} isLight isShowToast />
        </header>
        <DiscoveryTabBar channels={channels} tabs={this._tabs} />
        <div className={styles.channels}>
          <KivoSpecialPageView
            controller={this._tabs.pages}
            physics={this._physics}
            pageSnapping={false}
            itemCount={channels.length}
            itemBuilder={(index) => this._buildChannel(channels[index], index)}
            placeOf={this._tabs.placeOf}
            pagesAhead={1}
            keepAlive
          />
        </div>
      </div>
    );
  }

  private _buildChannel(channel: Channel | undefined, position: number) {
    return (
      channel && (
        <ChannelPage
          key={String(channel.id)}
          videoListNotifier={this._listOf(channel)}
          position={position}
          channelPageNotifier={this._tabs.channelPageNotifier}
          pageRefreshNotifier={this.props.pageRefreshNotifier}
          scriptNotifier={this._scriptNotifier}
        />
      )
    );
  }
}
