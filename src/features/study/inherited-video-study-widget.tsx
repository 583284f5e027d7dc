import type { ReactNode } from 'react';
import type { Subtitle, UserVocPackage, VideoUnit, VocMeta } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import type { VideoPlayerController } from '~/host/video-player-controller';
import type { BuildContext } from '~/toolkit/widget';
import { DialogActionType } from '../session/learn-stay-dialog-notifier';
import { InheritedVideoStudyWidgetState } from '../video/inherited-video-study-widget-state';
import { PlayRecord } from '../video/play-record';
import type { ReplayOptions } from '../video/replay-options';
import { VideoLogEventHelper } from '../video/video-log-event-helper';
import { VideoUtil } from '../video/video-util';
import type { InheritedVideoModel } from './inherited-video-model';
import type { VideoPagerState } from './video-pager-state';
import type { VideoStudyDataWrapper } from './video-study-data-wrapper';

export interface InheritedVideoStudyWidgetProps {
  pager: VideoPagerState;
  itemData: VideoStudyDataWrapper;
  /** Null for a word that has no clip. */
  controller: VideoPlayerController | null;
  children: ReactNode;
}

/** What keeps a clip from playing that the learner wants to play. */
type Hold = 'dialog' | 'cover' | 'background' | 'tips';

/** What the host's player takes for the normal speed. */
const normalSpeed = 0.9999;
const maxRepeatCount = 2;
/** A clip that is said to have played longer than so many times its length has not. */
const maxLengths = 3;

/**
 * The hub of one clip and its word. All layers over and under the clip find it around them; they are built again whenever
 * it changes one of the page's flags.
 */
export class InheritedVideoStudyWidget extends InheritedVideoStudyWidgetState<InheritedVideoStudyWidgetProps> {
  /** With `listen`, the widget that asks is built again with the hub. */
  static of(context: BuildContext, { listen = false } = {}): InheritedVideoStudyWidget | null {
    return listen ? context.watch(InheritedVideoStudyWidget) : context.find(InheritedVideoStudyWidget);
  }

  /** How often the focus sentence has been repeated. */
  repeatCount = 0;
  private readonly _record = new PlayRecord();
  private readonly _holds = new Set<Hold>();
  /** The clip plays on once nothing holds it any more. */
  private _playsOn = false;
  private _currentSpeed = 1;

  get pager(): VideoPagerState {
    return this.props.pager;
  }

  get data(): VideoStudyDataWrapper {
    return this.props.itemData;
  }

  get controller(): VideoPlayerController | null {
    return this.props.controller;
  }

  get videoModel(): InheritedVideoModel {
    return this.data.inheritedModel;
  }

  get playingToolVisible(): boolean {
    return this.videoModel.playingToolLayerVisible;
  }

  get videoUnit(): VideoUnit | null {
    return this.data.videoUnit;
  }

  get userVocPackage(): UserVocPackage | null {
    return this.videoUnit?.userVocPackage ?? null;
  }

  get vocMeta(): VocMeta | null {
    return this.data.vocMeta;
  }

  get vocId(): bigint | null {
    return this.vocMeta?.vocId ?? null;
  }

  get isUnknown(): number {
    return (this.videoUnit ?? this.data.vocSentence?.vocInfo)?.isUnknown ?? 0;
  }

  set isUnknown(isUnknown: number) {
    const word = this.videoUnit ?? this.data.vocSentence?.vocInfo;
    if (word) word.isUnknown = isUnknown;
  }

  get title(): string | null {
    return this.data.itemMeta?.title ?? null;
  }

  get groupId(): string | null {
    return this.data.itemMeta?.groupId ?? null;
  }

  get levelId(): number {
    return this.data.itemMeta?.levelId ?? 0;
  }

  get duration(): number | null {
    return this.data.itemMeta?.duration ?? null;
  }

  get imageUrl(): string | null {
    return this.data.itemMeta?.posterImgUrl ?? null;
  }

  get vid(): string | null {
    return this.data.itemMeta?.vid ?? null;
  }

  get focusSentence(): Subtitle | null {
    return this.data.itemMeta?.focusSentence ?? null;
  }

  /** The sound of the focus sentence alone. */
  get getFocusSentenceVid(): string | null {
    return this.videoUnit?.itemDetail?.subtitles.find(({ isFocus }) => isFocus === 1)?.vid ?? null;
  }

  override initState() {
    const { dialogNotifier, videoSpeedNotifier } = this.pager;
    this.own(dialogNotifier.subscribe(this._onDialog));
    this.own(videoSpeedNotifier.subscribe(() => this._setSpeed(videoSpeedNotifier.value)));
    void this._initVideoSpeedType();
  }

  override dispose() {
    this.logVideoOverEvent('manual', false);
  }

  private async _initVideoSpeedType() {
    const stored = (await SpUtil.getInstance()).getDouble(SpKeys.videoPlayingSpeed) ?? normalSpeed;
    this._setSpeed(Math.min(stored, normalSpeed));
  }

  private _setSpeed(speed: number) {
    if (speed <= 0 || speed === this._currentSpeed) return;
    this._currentSpeed = speed;
    void this.controller?.setSpeed(speed);
  }

  private readonly _onDialog = () => {
    const { value } = this.pager.dialogNotifier;
    if (value === DialogActionType.SHOWING) this.hold('dialog');
    // Who leaves doesn't want to hear the clip again.
    if (value === DialogActionType.POSITIVE_CLICK) this.release('dialog');
  };

  /** Pauses the clip for as long as something is in its way; there may be several such things at once. */
  hold(reason: Hold): void {
    if (!this._holds.size) this._playsOn = !this.videoModel.isVideoPause && !this.videoModel.videoCompleteLayerVisible;
    this._holds.add(reason);
    if (!this._playsOn) return;
    void this.controller?.pause();
    // The clip is still on its way for someone who is only told that its sentence comes three times.
    if (reason !== 'tips' && !this.videoModel.isVideoPause) this.updatePlayButton(true, 'manual');
  }

  release(reason: Hold): void {
    if (!this._holds.delete(reason) || this._holds.size || !this._playsOn) return;
    this._playsOn = false;
    void this.controller?.play();
    if (this.videoModel.isVideoPause) this.updatePlayButton(false, 'manual');
  }

  /** Plays the clip for the first time. */
  start(): void {
    const { videoModel } = this;
    void this.controller?.play();
    this.updatePlayButton(false, 'auto');
    this.setState(() => {
      videoModel.simpleSeekBarLayerVisible = !videoModel.playingToolLayerVisible;
    });
  }

  updatePlayButton(
    isVideoPause: boolean,
    reason: 'auto' | 'manual',
    { forceShowPlayingToolbar = false, sendExtraPauseEvent = false } = {},
  ): void {
    if (isVideoPause) this.logVideoOverEvent(reason, sendExtraPauseEvent);
    else this.logVideoPlayEvent(reason, false);
    const { videoModel } = this;
    if (videoModel.isVideoPause === isVideoPause) return;
    this.setState(() => {
      videoModel.isVideoPause = isVideoPause;
      if (forceShowPlayingToolbar && !videoModel.replayLayerVisible) videoModel.playingToolLayerVisible = true;
    });
  }

  updateCommonLayerVisible(
    simpleSeekBarVisible: boolean,
    playingToolVisible: boolean,
    { forcePauseOrPlay = false } = {},
  ): void {
    const { videoModel, controller } = this;
    const isBusy = Boolean(controller?.value.isPlaying || controller?.value.isBuffering);
    const isPausing = isBusy && (forcePauseOrPlay || (playingToolVisible && !videoModel.playingToolLayerVisible));
    if (isPausing) {
      void controller?.pause();
      this.updatePlayButton(true, 'manual', { sendExtraPauseEvent: true });
    } else if (forcePauseOrPlay) {
      void controller?.play();
      this.updatePlayButton(false, 'manual');
    }
    const showsTools = forcePauseOrPlay ? isPausing : playingToolVisible;
    if (videoModel.playingToolLayerVisible === showsTools) return;
    this.setState(() => {
      videoModel.simpleSeekBarLayerVisible = forcePauseOrPlay ? !isPausing : simpleSeekBarVisible;
      videoModel.playingToolLayerVisible = showsTools;
    });
  }

  updateFocusVocabularyLayerVisible(visible: boolean, { repeatCount = 0 } = {}): void {
    if (visible) this.data.keyWordsPlayed = true;
    const count = Math.min(repeatCount, maxRepeatCount);
    if (visible === this.videoModel.focusVocabularyLayerVisible && count === this.repeatCount) return;
    this.setState(() => {
      this.repeatCount = count;
      this.videoModel.focusVocabularyLayerVisible = visible;
    });
  }

  updateRepeatTipsLayerVisible(visible: boolean): void {
    if (visible === this.videoModel.repeatTipsLayerVisible) return;
    this.setState(() => {
      this.videoModel.repeatTipsLayerVisible = visible;
    });
    if (visible) this.hold('tips');
    else this.release('tips');
  }

  updateVideoCompleteLayerVisible(
    visible: boolean,
    { isReplay = false, isThreeRepeat = false, seekPositionMilliseconds = 0 }: ReplayOptions = {},
  ): void {
    const { videoModel } = this;
    if (isReplay) {
      VideoUtil.seekToRelativePosition(this.controller, { realPosition: seekPositionMilliseconds });
      if (!isThreeRepeat) this.logVideoPlayEvent('manual', true);
    }
    this.setState(() => {
      if (isReplay) {
        videoModel.isVideoPause = false;
        videoModel.simpleSeekBarLayerVisible = true;
        videoModel.playingToolLayerVisible = false;
        videoModel.replayLayerVisible = false;
      }
      if (visible) {
        this.data.keyWordsPlayed = true;
        videoModel.playingToolLayerVisible = false;
        videoModel.focusVocabularyLayerVisible = false;
        videoModel.replayLayerVisible = true;
      }
      videoModel.videoCompleteLayerVisible = visible;
    });
  }

  updateImageCover(visible: boolean): void {
    if (visible === this.videoModel.imageCoverLayerVisible) return;
    this.setState(() => {
      this.videoModel.imageCoverLayerVisible = visible;
    });
  }

  startRecordDuration(): void {
    // A clip that was just paused still reports a position or two.
    if (!this.videoModel.isVideoPause) this._record.start();
  }

  updateProgressRecord(fraction: number): void {
    this._record.progress(fraction);
  }

  private get _event() {
    return {
      schema: null,
      source: this.pager.videoSource,
      videoId: this.vid ?? '',
      levelId: this.levelId,
      bookType: this.pager.bookTitle,
      vocabulary: this.vocMeta?.vocabulary ?? '',
    };
  }

  logVideoPlayEvent(playType: 'auto' | 'manual', isReplay: boolean): void {
    const event = { ...this._event, playType };
    void VideoLogEventHelper.logVideoPlay(event);
    if (isReplay) VideoLogEventHelper.logVideoReplay(event);
  }

  logVideoOverEvent(overType: 'auto' | 'manual', sendPauseEvent: boolean): void {
    const record = this._record.end();
    if (!record || record.duration > maxLengths * (this.duration ?? 0)) return;
    const keyWordsPlay = this.data.keyWordsPlayed ? ('1' as const) : ('0' as const);
    const event = { ...this._event, ...record, overType, keyWordsPlay };
    VideoLogEventHelper.logVideoOver(event);
    if (sendPauseEvent) VideoLogEventHelper.logVideoPause(event);
  }

  override build() {
    return this.props.children;
  }
}
