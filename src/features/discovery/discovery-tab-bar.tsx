import type { Channel } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { homeTabBandHeight, type PageRefreshNotifier } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { S } from '~/kit/texts';
import { Curves } from '~/toolkit/animation/curves';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { StatefulWidget } from '~/toolkit/widget';
import { clipTurns } from '../clips/clip-turns';
import { ScriptButton } from '../video/script-button';
import { scriptLanguageDiscover } from '../video/video-script-language-notifier';
import { ChannelPageWidget } from './channel-page';
import { ChannelTabStrip } from './channel-tab-strip';
import { ChannelTabs } from './channel-tabs';
import styles from './discovery-tab-bar.module.css';
import type { DiscoveryVideoListNotifier } from './discovery-video-list-notifier';
import { TabBarPageScrollPhysics } from './tab-bar-page-scroll-physics';

export interface DiscoveryTabBarWidgetProps {
  channels: readonly Channel[];
  listOf(channel: Channel): DiscoveryVideoListNotifier;
  pageRefreshNotifier: PageRefreshNotifier;
}

/** The channels under their tabs, and above them the box that opens the word search. */
export class DiscoveryTabBarWidget extends StatefulWidget<DiscoveryTabBarWidgetProps> {
  private readonly _tabs = this.own(new ChannelTabs());
  private readonly _physics = new TabBarPageScrollPhysics(null, () => this._tabs.pages.position.viewportDimension);

  override initState() {
    // Pauses the clip of a channel that the learner leaves.
    this.own(this._tabs.channelPageNotifier.subscribe(() => clipTurns.stop()));
  }

  private readonly _openSearch = () => {
    void KivoRouter.navigatorFadePushBySchema(this, '//search', {
      params: { video_notifier_script: scriptLanguageDiscover, log_enter_from: 'discovery' },
      animateCurve: Curves.linear,
      animationDuration: 100,
      opaque: false,
    });
  };

  private readonly _buildChannel = (position: number) => {
    const { channels, listOf, pageRefreshNotifier } = this.props;
    const channel = channels[position];
    return (
      channel && (
        <ChannelPageWidget
          videoListNotifier={listOf(channel)}
          position={position}
          channelPageNotifier={this._tabs.channelPageNotifier}
          pageRefreshNotifier={pageRefreshNotifier}
          scriptNotifier={scriptLanguageDiscover}
        />
      )
    );
  };

  override build() {
    const { channels } = this.props;
    return (
      <div className={styles.page} style={{ paddingBottom: `calc(${homeTabBandHeight}px + var(--safe-bottom))` }}>
        <header className={styles.header}>
          <KivoGestureDetector className={styles.search} onTap={this._openSearch}>
            <Picture name="search_light" width={28} height={28} />
            {S.discovery.searchHint}
          </KivoGestureDetector>
          <ScriptButton notifier={scriptLanguageDiscover} className={styles.script} isLight isShowToast />
        </header>
        <ChannelTabStrip channels={channels} tabs={this._tabs} />
        <div className={styles.channels}>
          <KivoSpecialPageView
            controller={this._tabs.pages}
            physics={this._physics}
            pageSnapping={false}
            itemCount={channels.length}
            itemBuilder={this._buildChannel}
            drawnIndexOf={this._tabs.placeOf}
            pagesAhead={1}
            keepAlive
          />
        </div>
      </div>
    );
  }
}
