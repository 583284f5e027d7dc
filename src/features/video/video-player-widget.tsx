import { createRef } from 'react';
import { Alog } from '~/host/alog';
import { VideoPlayerController, type VideoStatusListener } from '~/host/video-player-controller';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { ScreenUtil } from '~/kit/screen-util';
import { VideoPlayer } from '~/kit/video-player';
import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { RouteAware, RouteObserver } from '~/toolkit/navigation/route-observer';
import { routeOf } from '~/toolkit/navigation/route-view';
import { noteMovement } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import { isClientAway, lifecycle } from '~/toolkit/window';
import { ClipScope } from './clip-scope';
import { VideoScenarioType } from './video-scenario-type';

export interface VideoPlayerWidgetProps {
  /** The player, which belongs to this view from now on. Without one, the view makes its own. */
  controller?: VideoPlayerController | undefined;
  /** A clip of the service, or one of the client's own files. */
  videoId?: string;
  assetName?: string;
  packageName?: string;
  /** Width by height, until the clip tells its own. */
  aspectRatio?: number;
  autoPlay?: boolean;
  /** Milliseconds into the clip at which `autoPlay` starts it. */
  autoPlayWithTime?: number;
  /** Loads the clip a second later, once the new page has slid in. */
  delayInit?: boolean;
  /** Leaves loading and starting the clip to whoever made the player. The view still disposes of the player. */
  disableInit?: boolean;
  mute?: boolean;
  needsLooping?: boolean;
  /** Lets the clip pause when something covers its page. */
  videoRouteObserver?: RouteObserver;
  videoScenarioType?: VideoScenarioType;
}

const tag = 'VideoPlayerWidget';
/** Milliseconds that a clip loads before the loading bar shows. For a shorter wait it would only flicker. */
const loadingDelay = 150;

/**
 * Plays a clip, and fills the room that it gets. All clips of the client are shown in it. What lies over a clip belongs
 * to the page around it.
 */
export class VideoPlayerWidget
  extends StatefulWidget<VideoPlayerWidgetProps>
  implements RouteAware, VideoStatusListener
{
  private _controller = createController(this.props);
  private readonly _clipBox = createRef<HTMLDivElement>();
  /** The clip is to begin by itself as soon as it is in sight. */
  private _awaitsSight = false;
  private _keepsScreenOn = false;
  private _scope: ClipScope | null = null;

  private get _isPlayingOrBuffering(): boolean {
    const { isPlaying, isBuffering } = this._controller.value;
    return isPlaying || isBuffering;
  }

  private get _loadingBar(): LoadingBar | null {
    return this.props.videoScenarioType === VideoScenarioType.EXERCISE_GUIDE ? null : LoadingBar.of(this);
  }

  override initState() {
    this.own(lifecycle.subscribe(this._onAppLifecycle));
    void this._initAndPlay(this._controller);
  }

  override didChangeDependencies() {
    this._scope = this.find(ClipScope);
    const route = routeOf(this);
    if (route) this.props.videoRouteObserver?.subscribe(this, route);
  }

  override didUpdateWidget(old: VideoPlayerWidgetProps) {
    const { controller, videoId, assetName } = this.props;
    const isSameClip = controller !== undefined || (videoId === old.videoId && assetName === old.assetName);
    if (controller === old.controller && isSameClip) return;
    if (this._controller.value.isBuffering) this._loadingBar?.hideLoading();
    this._releasePlayer();
    this._controller = createController(this.props);
    void this._initAndPlay(this._controller);
  }

  override dispose() {
    if (this._isPlayingOrBuffering) this._scope?.onClipPaused();
    this._releasePlayer();
    this._keepScreenOn(false);
    this.props.videoRouteObserver?.unsubscribe(this);
  }

  private async _initAndPlay(controller: VideoPlayerController) {
    const { disableInit, delayInit } = this.props;
    if (disableInit) return;
    if (delayInit) await delay(1000);
    if (!this.mounted || controller !== this._controller) return;
    controller.addStatusListener(this);
    controller.addListener(this._onPlayerChange);
    try {
      await controller.initialize();
      void controller.setLooping(this.props.needsLooping ?? true);
      void controller.setMute(this.props.mute ?? false);
      controller.setProgressUpdateInterval(200);
    } catch (error) {
      Alog.error(tag, `The host gives no player: ${error}`);
    }
    if (!this.props.autoPlay || controller !== this._controller) return;
    this._awaitsSight = true;
    this._startInSight();
  }

  private _startInSight() {
    if (!this._awaitsSight || isClientAway() || routeOf(this)?.isCurrent === false) return;
    this._awaitsSight = false;
    void this._controller.seekTo(this.props.autoPlayWithTime ?? 0);
    void this._controller.play();
  }

  private _releasePlayer() {
    this._controller.removeListener(this._onPlayerChange);
    this._controller.removeStatusListener(this);
    void this._controller.dispose();
  }

  private readonly _onPlayerChange = () => {
    const { playbackState, isPlaying, isBuffering } = this._controller.value;
    console.log(`video check listener playbackState ${playbackState}`);
    this._keepScreenOn(isPlaying);
    if (!isPlaying) return;
    // While the clip waits for data, `isPlaying` is true as well, but the loading bar has to stay.
    if (!isBuffering) this._loadingBar?.hideLoading();
    this._scope?.updateImageCover(false);
    this._scope?.startRecordDuration();
  };

  /**
   * Keeps the screen on while this clip plays. Only a clip that has kept it on may let it go dark again, since another
   * clip may be playing.
   */
  private _keepScreenOn(isOn: boolean) {
    if (!isOn && !this._keepsScreenOn) return;
    this._keepsScreenOn = isOn;
    ScreenUtil.keepOn(isOn);
  }

  onBufferingStart(): void {
    this._loadingBar?.showLoading(loadingDelay);
  }

  onBufferingEnd(): void {
    this._loadingBar?.hideLoading();
  }

  onFailed(): void {
    this._loadingBar?.hideLoading();
    this._keepScreenOn(false);
  }

  didPush(): void {
    Alog.info(tag, 'VideoPlayerWidget didPush');
  }

  didPopNext(): void {
    Alog.info(tag, 'VideoPlayerWidget didPopNext');
    this._startInSight();
  }

  didPop(): void {
    Alog.info(tag, 'VideoPlayerWidget didPop');
    void this._controller.pause();
    this._scope?.onClipPaused();
  }

  didPushNext(): void {
    Alog.info(tag, 'VideoPlayerWidget didPushNext');
    if (!this._isPlayingOrBuffering) return;
    void this._controller.pause();
    this._scope?.onClipPaused();
  }

  private readonly _onAppLifecycle = () => {
    this._startInSight();
    if (!isClientAway() || routeOf(this)?.isCurrent === false) return;
    Alog.info(tag, 'VideoPlayerWidget didChangeAppLifecycleState pause');
    void this._controller.pause();
    this._scope?.onClipPaused();
  };

  private readonly _onTap = () => {
    this._scope?.onClipTap();
    // Taps on the clip are now ignored for a moment, or the second tap of a double tap would undo the first.
    noteMovement(this._clipBox.current?.parentElement ?? null);
  };

  override build() {
    return (
      <KivoGestureDetector
        style={{ width: '100%', height: '100%' }}
        aria-label="播放或暂停视频"
        excludeFromSemantics={!this._scope}
        onTap={this._onTap}
      >
        <div ref={this._clipBox} style={{ width: '100%', height: '100%' }}>
          <VideoPlayer controller={this._controller} aspectRatio={this.props.aspectRatio} />
        </div>
      </KivoGestureDetector>
    );
  }
}

function createController(props: VideoPlayerWidgetProps): VideoPlayerController {
  const { controller, videoId, assetName, packageName } = props;
  if (controller) return controller;
  return assetName === undefined
    ? VideoPlayerController.videoId(videoId ?? '')
    : VideoPlayerController.asset(assetName, { package: packageName ?? null });
}
