import { createRef, memo } from 'react';
import type { Share, Subtitle } from '~/data/messages';
import { VideoPlayerController } from '~/host/video-player-controller';
import type { LoadingBar } from '~/kit/loading/loading-bar';
import { ShareDialog } from '~/kit/share/share-dialog';
import { Timer } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { ClipScope } from '../video/clip-scope';
import type { ReplayOptions } from '../video/replay-options';
import type { Clip } from '../video/video-log-event-helper';
import { VideoScriptLayer, type VideoScriptLayerProps } from '../video/video-script-layer';
import { VideoUtil } from '../video/video-util';
import { clipTurns, type TurnTaker } from './clip-turns';
import type { ItemCellDataWrapper } from './item-cell-data-wrapper';

/**
 * What lies over a clip of a list while it doesn't play: its length and number of views, the position at which it was
 * paused, or the buttons to replay and share it after its end.
 */
export type ClipLayer = 'pause' | 'toolbar' | 'complete';

export interface PlayOptions {
  /** Milliseconds into the clip. Without it, the clip goes on where it was, or begins anew if it had ended. */
  from?: number | undefined;
  /** Also reports a replay, since the learner has asked to see the clip again. */
  sendReplayEvent?: boolean;
}

/**
 * The phone may start a paused clip without the client, say by a headphone button. After this many milliseconds, the
 * clip counts as playing, and loses its toolbar.
 */
const toolbarTime = 3000;
const sharePictureSize = '~300x300.jpg';

/** `memo`, since most changes around a clip don't concern its subtitles. */
const Subtitles = memo(VideoScriptLayer);

/**
 * A clip of a list, or of the pager over it. It gets a player when it first plays, and may lose it when others play.
 */
export abstract class InheritedVideoBaseWidget<P extends object = object> extends ClipScope<P> implements TurnTaker {
  controller: VideoPlayerController | null = null;
  /** Whether the clip is meant to play. It may still be loading. */
  isPlaying = false;
  imageCoverLayerVisible = true;
  layer: ClipLayer | null = 'pause';
  readonly videoSpeedNotifier: ClipScope['videoSpeedNotifier'] = null;
  readonly loadingBar = createRef<LoadingBar>();
  private readonly _toolbarTimer = this.own(new Timer(toolbarTime, () => this._countAsPlaying()));
  /** Where the clip starts, in milliseconds. Once its first picture is shown, the player tells the position. */
  private _startPosition = 0;

  abstract readonly itemCellWrapper: ItemCellDataWrapper;
  /** The page, in the words of the analytics. */
  protected abstract readonly source: string;

  private get _meta() {
    return this.itemCellWrapper.itemCell.itemInfo?.itemMeta;
  }

  get duration(): number | null {
    return this._meta?.duration ?? null;
  }

  /** Where the clip plays on, in milliseconds. A clip that has ended starts again at 0. */
  get position(): number {
    if (this.layer === 'complete') return 0;
    return this.imageCoverLayerVisible ? this._startPosition : (this.controller?.value.position ?? 0);
  }

  get playCount(): number {
    return this.itemCellWrapper.itemCell.itemInfo?.itemExtra?.playCount ?? 0;
  }

  get focusSentence(): Subtitle | null {
    return this.itemCellWrapper.itemCell.itemDetail?.itemMeta?.focusSentence ?? null;
  }

  protected override get clip(): Clip {
    const { itemSchema, vid } = this.itemCellWrapper;
    return { schema: itemSchema, source: this.source, videoId: vid, levelId: this._meta?.levelId ?? 0 };
  }

  protected buildSubtitles(
    look: Pick<VideoScriptLayerProps, 'videoType' | 'enFontSize' | 'zhFontSize' | 'enZhMargin'> &
      Partial<VideoScriptLayerProps>,
  ) {
    return (
      <Subtitles
        controller={this.controller}
        focusSentence={this.focusSentence}
        itemDetail={this.itemCellWrapper.itemCell.itemDetail}
        scriptLanguageNotifier={this.scriptNotifier}
        {...look}
      />
    );
  }

  protected override dispose() {
    clipTurns.forget(this);
    super.dispose();
  }

  play({ from, sendReplayEvent = false }: PlayOptions = {}): void {
    clipTurns.takeTurn(this);
    if (this.imageCoverLayerVisible) from ??= this._startPosition || undefined;
    const controller = this._ensurePlayer();
    if (from === undefined) void controller.play();
    else VideoUtil.seekToPlayVideo(controller, from);
    this._startPosition = from ?? 0;
    this.logVideoPlayEvent({ sendReplayEvent });
    if (this.imageCoverLayerVisible && clipTurns.isOnMobileData) this.loadingBar.current?.showLoading();
    this.setState(() => {
      this.isPlaying = true;
      this.layer = null;
    });
  }

  private _ensurePlayer(): VideoPlayerController {
    if (!this.controller) {
      this.controller = VideoPlayerController.videoId(this.itemCellWrapper.vid);
      this.controller.addListener(() => this.onPlayerChange());
      this.applySpeed();
    }
    return this.controller;
  }

  releasePlayer(): void {
    this._startPosition = this.position;
    // Frees the player at once, because the next clip needs its place on the phone.
    void this.controller?.dispose();
    this.controller = null;
    this.imageCoverLayerVisible = true;
    if (this.layer === 'toolbar') this.layer = 'pause';
    this.showWithoutPlayer();
  }

  protected showWithoutPlayer(): void {
    this.setState();
  }

  /**
   * Called on each change of the player. The phone may have started it without the client, after a call or by a button
   * on the headphones. If the toolbar lies over the clip, the clip then counts as playing after a while; otherwise it
   * is paused again.
   */
  protected onPlayerChange(): void {
    const isPlayingUnasked = !this.isPlaying && Boolean(this.controller?.value.isPlaying);
    if (!isPlayingUnasked) this._toolbarTimer.cancel();
    else if (this.layer !== 'toolbar') void this.controller?.pause();
    else if (!this._toolbarTimer.isActive) this._toolbarTimer.start();
  }

  private _countAsPlaying() {
    clipTurns.takeTurn(this);
    this.setState(() => {
      this.isPlaying = true;
      this.layer = null;
    });
  }

  protected pause({ alsoPause = false, layer = 'toolbar' as ClipLayer } = {}): void {
    if (this.isPlaying || this.controller?.value.isPlaying) void this.controller?.pause();
    this._showPaused(layer, alsoPause);
  }

  /** Shows the clip as paused. If its first picture hasn't come yet, it looks as if it had never been started. */
  private _showPaused(layer: ClipLayer, alsoPause = false) {
    this.logVideoOverEvent('manual', alsoPause);
    this.loadingBar.current?.hideLoading();
    this.setState(() => {
      this.isPlaying = false;
      this.layer = this.imageCoverLayerVisible ? 'pause' : layer;
    });
  }

  protected complete(): void {
    this.logVideoOverEvent('manual', false);
    this.setState(() => {
      this.isPlaying = false;
      this.layer = 'complete';
    });
  }

  /**
   * Pauses a playing clip, which then shows the layer 'pause'. A clip that was paused with its toolbar changes to that
   * layer, too, unless another page lies over it.
   */
  endTurn(): void {
    const isToolbarInSight = this.layer === 'toolbar' && routeOf(this)?.isCurrent;
    if (this.isPlaying || isToolbarInSight) this.pause({ layer: 'pause' });
    // A clip without a first picture would go on loading, and keep the next one waiting.
    if (this.controller && this.imageCoverLayerVisible) this.releasePlayer();
  }

  override updateImageCover(visible: boolean): void {
    if (visible === this.imageCoverLayerVisible || !this.isPlaying) return;
    this.setState(() => {
      this.imageCoverLayerVisible = visible;
    });
  }

  override startRecordDuration(): void {
    // Ignores the position or two that a clip still reports after it was paused.
    if (this.isPlaying) super.startRecordDuration();
  }

  override onClipTap(): void {
    if (this.isPlaying) this.pause({ alsoPause: true });
    else if (this.layer !== 'complete') this.play();
  }

  override onClipPaused(): void {
    if (this.isPlaying) this._showPaused('toolbar');
  }

  override onLookUp(isOpen: boolean): void {
    if (!this.isPlaying) return;
    if (isOpen) void this.controller?.pause();
    // Under another page the clip would only be heard, so it stays paused.
    else if (routeOf(this)?.isCurrent === false) this.onClipPaused();
    else void this.controller?.play();
  }

  override onClipFailed(): void {
    this.onClipPaused();
  }

  override onClipSought(fraction: number): void {
    const isPaused = !this.controller?.value.isPlaying;
    this.play({ from: fraction * (this.controller?.value.duration ?? 0) });
    if (isPaused) this.loadingBar.current?.showLoading();
  }

  override replay({ seekPositionMilliseconds = 0 }: ReplayOptions): void {
    this.play({ from: seekPositionMilliseconds });
  }
}

/** Opens the dialog to share a clip, if the service has given a text and a link for that. */
export function shareClip(context: BuildContext, { itemCell, vid }: ItemCellDataWrapper): void {
  const share: Share | undefined = itemCell.share;
  if (!share) return;
  const { title, description, thumbUrl, pageUrl } = share;
  void ShareDialog.showDialog(context, {
    title,
    description,
    thumbUrl: thumbUrl.includes(sharePictureSize) ? thumbUrl : thumbUrl + sharePictureSize,
    pageUrl,
    logParams: { content_type: 'discovery_item', video_id: vid },
  });
}
