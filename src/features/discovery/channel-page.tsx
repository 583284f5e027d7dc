import { Connectivity } from '~/host/connectivity';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { retryTime } from '~/kit/pages/load';
import type { PageRefreshNotifier } from '~/kit/router/home-tabs';
import { delay } from '~/toolkit/clock';
import type { ValueListenable } from '~/toolkit/notifier';
import { StatefulWidget } from '~/toolkit/widget';
import { LoadType } from '../clips/base-video-list-notifier';
import type { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import type { DiscoveryVideoListNotifier } from './discovery-video-list-notifier';
import { VideoList } from './video-list';

export interface ChannelPageWidgetProps {
  videoListNotifier: DiscoveryVideoListNotifier;
  /** Which of the channels this is, from 0. */
  position: number;
  channelPageNotifier: ValueListenable<number>;
  pageRefreshNotifier: PageRefreshNotifier;
  scriptNotifier: VideoScriptLanguageNotifier;
}

/**
 * The page of a channel. It loads its first clips when the learner comes to it, or to the one beside it. If none came,
 * it tries again when the learner comes to it, or while they are there and the phone gets another network.
 */
export class ChannelPageWidget extends StatefulWidget<ChannelPageWidgetProps> {
  /** How far the first clips have loaded. Those of the first channel may have come before this page was built. */
  private _loadState: 'waiting' | 'loading' | 'answered' = this.props.videoListNotifier.cellList.length
    ? 'answered'
    : 'waiting';

  override initState() {
    this.own(this.props.channelPageNotifier.subscribe(() => this._loadIfNear()));
    this.own(Connectivity.onNewNetwork(() => this._loadIfNear()));
    this._loadIfNear();
  }

  private _loadIfNear() {
    const { channelPageNotifier, position, videoListNotifier } = this.props;
    const distance = Math.abs(channelPageNotifier.value - position);
    const hasNoClips = this._loadState === 'answered' && !videoListNotifier.cellList.length;
    if (this._loadState === 'waiting' ? distance <= 1 : hasNoClips && distance === 0) void this._load();
  }

  private async _load({ leastTime = 0 } = {}) {
    this.setState(() => {
      this._loadState = 'loading';
    });
    const hasNewNetwork = Connectivity.watchForNewNetwork();
    await Promise.all([this.props.videoListNotifier.acquireData({ loadType: LoadType.FIRST_LOAD }), delay(leastTime)]);
    this.setState(() => {
      this._loadState = 'answered';
    });
    // If the phone has got another network meanwhile, a failed request is repeated before the learner sees the failure.
    if (hasNewNetwork()) this._loadIfNear();
  }

  private readonly _retry = () => void this._load({ leastTime: retryTime });

  override build() {
    const {
      videoListNotifier,
      position: channelIndex,
      channelPageNotifier,
      pageRefreshNotifier,
      scriptNotifier,
    } = this.props;
    const { cellList, failure } = videoListNotifier;
    if (cellList.length) {
      const shared = { channelIndex, channelPageNotifier, pageRefreshNotifier, scriptNotifier };
      return <VideoList videoListNotifier={videoListNotifier} {...shared} />;
    }
    if (this._loadState !== 'answered') return <LoadingBar initialShow />;
    const { errorType = LoadingErrorType.NO_SERVER, errorTitle } = failure ?? {};
    return <LoadingErrorDefault errorType={errorType} errorTitle={errorTitle} retryCallback={this._retry} />;
  }
}
