import type { ReactNode } from 'react';
import type { Subtitle, UserVocPackage, VideoUnit, VocMeta } from '~/data/messages';
import type { VideoPlayerController } from '~/host/video-player-controller';
import type { ValueListenable } from '~/toolkit/notifier';
import type { BuildContext } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { ClipScope } from '../video/clip-scope';
import type { ReplayOptions } from '../video/replay-options';
import type { ScriptLanguage } from '../video/script-language';
import type { Clip } from '../video/video-log-event-helper';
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

/** What a clip is paused for: its page is out of sight, a tip shows, or the learner looks up a word. */
type Hold = 'sight' | 'tips' | 'look-up';

const maxRepeatCount = 2;
/** Milliseconds before the end of a clip in which letting go of the seek bar's thumb ends the clip. */
const endWindow = 1000;

/**
 * What all layers over and under one clip share: its player, its word and the flags of its page. The layers find it
 * around them, and are built again whenever it changes a flag.
 */
export class InheritedVideoStudyWidget extends ClipScope<InheritedVideoStudyWidgetProps> {
  /** With `listen`, the calling widget is built again whenever this one is. */
  static of(context: BuildContext, { listen = false } = {}): InheritedVideoStudyWidget | null {
    return listen ? context.watch(InheritedVideoStudyWidget) : context.find(InheritedVideoStudyWidget);
  }

  /** How often the focus sentence has been repeated, if it plays now. */
  repeatCount = 0;
  private readonly _holds = new Set<Hold>();
  /**
   * What happens once the last hold is released: the clip starts for the first time ('auto'), plays on ('manual'), or
   * stays paused (null).
   */
  private _playTypeAfterHold: 'auto' | 'manual' | null = null;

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

  get scriptNotifier(): ValueListenable<ScriptLanguage> {
    return this.pager.scriptNotifier;
  }

  get videoSpeedNotifier(): ValueListenable<number> {
    return this.pager.videoSpeedNotifier;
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
    super.initState();
    this.own(this.pager.inSightNotifier.subscribe(this._followSight));
    this._followSight();
  }

  private readonly _followSight = () => {
    if (this.pager.inSightNotifier.value === this.data) this.release('sight');
    else this.hold('sight');
  };

  /** Pauses the clip for as long as something is in its way; there may be several such things at once. */
  hold(reason: Hold): void {
    const { isVideoPause, videoCompleteLayerVisible } = this.videoModel;
    if (!this._holds.size) this._playTypeAfterHold = isVideoPause || videoCompleteLayerVisible ? null : 'manual';
    this._holds.add(reason);
    if (!this._playTypeAfterHold) return;
    void this.controller?.pause();
    // While the learner reads a tip or looks up a word, the clip still counts as playing.
    if (reason === 'sight' && !isVideoPause) this.updatePlayButton(true, 'manual');
  }

  release(reason: Hold): void {
    const playType = this._playTypeAfterHold;
    if (!this._holds.delete(reason) || this._holds.size || !playType) return;
    this._playTypeAfterHold = null;
    if (this.videoModel.videoCompleteLayerVisible) return;
    void this.controller?.play();
    if (this.videoModel.isVideoPause) this.updatePlayButton(false, playType);
  }

  /**
   * Plays the clip for the first time, once nothing is in its way. Does nothing after a replay, which has started the
   * clip already.
   */
  start(): void {
    if (!this.videoModel.isVideoPause) return;
    if (this._holds.size) {
      this._playTypeAfterHold = 'auto';
      return;
    }
    void this.controller?.play();
    this.updatePlayButton(false, 'auto');
  }

  updatePlayButton(isVideoPause: boolean, reason: 'auto' | 'manual', { sendExtraPauseEvent = false } = {}): void {
    if (isVideoPause) this.logVideoOverEvent(reason, sendExtraPauseEvent);
    else this.logVideoPlayEvent({ playType: reason });
    if (this.videoModel.isVideoPause === isVideoPause) return;
    this.setState(() => {
      this.videoModel.isVideoPause = isVideoPause;
      if (!isVideoPause) this.videoModel.playingToolLayerVisible = false;
    });
  }

  playOrPause(): void {
    if (this.videoModel.isVideoPause) {
      void this.controller?.play();
      this.updatePlayButton(false, 'manual');
    } else {
      void this.controller?.pause();
      this.updatePlayButton(true, 'manual', { sendExtraPauseEvent: true });
      this._showTools();
    }
  }

  /** Shows the tools over the paused clip. `updatePlayButton` hides them when the clip plays. */
  private _showTools() {
    this.setState(() => {
      this.videoModel.playingToolLayerVisible = true;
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

  updateImageCover(visible: boolean): void {
    if (visible === this.videoModel.imageCoverLayerVisible) return;
    this.setState(() => {
      this.videoModel.imageCoverLayerVisible = visible;
    });
  }

  override startRecordDuration(): void {
    // Ignores the position or two that a clip still reports after it was paused.
    if (!this.videoModel.isVideoPause) super.startRecordDuration();
  }

  override updateProgressRecord(fraction: number): void {
    super.updateProgressRecord(fraction);
    const { isPlaying = false, position = 0 } = this.controller?.value ?? {};
    const begin = this.focusSentence?.beginTime ?? 0;
    if (isPlaying && begin > 0 && position >= begin) this.data.keyWordsPlayed = true;
  }

  protected override get clip(): Clip {
    return {
      schema: null,
      source: this.pager.videoSource,
      videoId: this.vid ?? '',
      levelId: this.levelId,
      bookType: this.pager.bookTitle,
      vocabulary: this.vocMeta?.vocabulary ?? '',
      screenMode: isLandscape() ? 'horizontal' : 'vertical',
      keyWordsPlay: this.data.keyWordsPlayed ? '1' : '0',
    };
  }

  override onClipTap(): void {
    this.playOrPause();
  }

  override onClipPaused(): void {
    this.updatePlayButton(true, 'manual');
  }

  override onLookUp(isOpen: boolean): void {
    if (isOpen) this.hold('look-up');
    else this.release('look-up');
  }

  override onClipCompleted(): void {
    this.logVideoOverEvent('auto', false);
    this._end();
  }

  override onClipFailed(): void {
    this.onClipPaused();
    this._showTools();
  }

  override onClipSought(fraction: number): void {
    const { controller } = this;
    const duration = controller?.value.duration;
    if (!controller || !duration) return;
    if (this.data.itemMeta?.playOnce === 1 || duration - fraction * duration < endWindow) {
      this.skip();
      return;
    }
    if (!controller.value.isPlaying) this.updatePlayButton(false, 'manual');
    VideoUtil.seekToRelativePosition(controller, { percentValue: fraction });
  }

  /** Ends the clip before it is over, and shows the word card. */
  skip(): void {
    void this.controller?.pause();
    this.updatePlayButton(true, 'manual');
    this._end();
  }

  /** Shows the card that explains the word. */
  private _end() {
    this.setState(() => {
      this.data.keyWordsPlayed = true;
      this.videoModel.playingToolLayerVisible = false;
      this.videoModel.focusVocabularyLayerVisible = false;
      this.videoModel.videoCompleteLayerVisible = true;
    });
  }

  override replay({ isThreeRepeat = false, seekPositionMilliseconds = 0 }: ReplayOptions = {}): void {
    VideoUtil.seekToRelativePosition(this.controller, { realPosition: seekPositionMilliseconds });
    if (!isThreeRepeat) this.logVideoPlayEvent({ sendReplayEvent: true });
    this.setState(() => {
      this.videoModel.isVideoPause = false;
      this.videoModel.playingToolLayerVisible = false;
      this.videoModel.videoCompleteLayerVisible = false;
    });
  }

  override onFocusSentence(isPlaying: boolean, repeatCount: number): void {
    this.updateFocusVocabularyLayerVisible(isPlaying, { repeatCount });
  }

  override explainRepeats(): void {
    this.updateRepeatTipsLayerVisible(true);
  }

  override build() {
    return this.props.children;
  }
}
