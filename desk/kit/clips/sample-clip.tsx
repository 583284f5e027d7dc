import type { VideoUnit } from '~/data/messages';
import { ClipScope } from '~/features/video/clip-scope';
import type { ReplayOptions } from '~/features/video/replay-options';
import type { ScriptLanguage } from '~/features/video/script-language';
import type { Clip } from '~/features/video/video-log-event-helper';
import { VideoPlayerWidget } from '~/features/video/video-player-widget';
import { VideoScenarioType } from '~/features/video/video-scenario-type';
import { VideoScriptLayer } from '~/features/video/video-script-layer';
import { VideoUtil } from '~/features/video/video-util';
import { VideoPlayerController } from '~/host/video-player-controller';
import { Timer } from '~/toolkit/clock';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { ValueNotifier } from '~/toolkit/notifier';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import { ClipStage } from './clip-stage';
import styles from './clips.module.css';

export interface SampleClipProps {
  unit: VideoUnit;
  language: ValueNotifier<ScriptLanguage>;
}

const { STUDY_SCREEN_PORTRAIT, STUDY_SCREEN_LAND } = VideoScenarioType;

const overClip = { enFontSize: 20, zhFontSize: 14, enZhMargin: 7.5, bottomPadding: 20 };
const belowClip = {
  enFontSize: 20,
  zhFontSize: 16,
  enZhMargin: 12,
  topPadding: 25,
  bottomPadding: 12,
  leftPadding: 20,
  rightPadding: 20,
};

/** A clip that a tap plays and pauses. Its subtitles are below it, or over it in landscape. */
export class SampleClip extends ClipScope<SampleClipProps> {
  private readonly _meta = this.props.unit.itemDetail?.itemMeta;
  readonly controller = VideoPlayerController.videoId(this._meta?.vid ?? '');
  readonly focusSentence = this._meta?.focusSentence ?? null;
  readonly duration = this._meta?.duration ?? null;
  readonly scriptNotifier = this.props.language;
  readonly videoSpeedNotifier = null;

  private readonly _tipsTimer = this.own(new Timer(1500, () => this._endTips()));
  private _isPaused = true;
  private _hasCover = true;
  private _isComplete = false;
  /** Whether the clip wasn't paused when the learner looked a word up. Only then may it play on afterwards. */
  private _playsAfterLookUp = false;
  private _note: string | null = null;

  override initState() {
    super.initState();
    this.own(windowMetrics.subscribe(() => this.setState()));
  }

  protected override get clip(): Clip {
    return { schema: null, source: 'study', videoId: this._meta?.vid ?? '', levelId: this._meta?.levelId ?? 0 };
  }

  private _setPaused(isPaused: boolean) {
    this.setState(() => {
      this._isPaused = isPaused;
      if (!isPaused) this._isComplete = false;
    });
  }

  private _setNote(note: string | null) {
    if (note === this._note) return;
    this.setState(() => {
      this._note = note;
    });
  }

  updateImageCover(visible: boolean): void {
    if (visible === this._hasCover) return;
    this.setState(() => {
      this._hasCover = visible;
    });
  }

  onClipTap(): void {
    const { isPlaying, isBuffering } = this.controller.value;
    if (isPlaying || isBuffering) {
      void this.controller.pause();
      this.logVideoOverEvent('manual', true);
      this._setPaused(true);
    } else {
      this.logVideoPlayEvent();
      this._play();
    }
  }

  onClipPaused(): void {
    this.logVideoOverEvent('manual', false);
    this._setPaused(true);
  }

  onLookUp(isOpen: boolean): void {
    if (isOpen) {
      this._playsAfterLookUp = !this._isPaused;
      void this.controller.pause();
    } else if (this._playsAfterLookUp && !this._isComplete && routeOf(this)?.isCurrent !== false) {
      this._play();
    }
  }

  private _play() {
    void this.controller.play();
    this._setPaused(false);
  }

  onClipCompleted(): void {
    this.logVideoOverEvent('auto', false);
    this.setState(() => {
      this._isComplete = true;
      this._note = null;
    });
  }

  onClipFailed(): void {
    this.onClipPaused();
  }

  onClipSought(fraction: number): void {
    VideoUtil.seekToRelativePosition(this.controller, { percentValue: fraction });
  }

  replay({ isThreeRepeat = false, seekPositionMilliseconds = 0 }: ReplayOptions = {}): void {
    VideoUtil.seekToRelativePosition(this.controller, { realPosition: seekPositionMilliseconds });
    if (!isThreeRepeat) this.logVideoPlayEvent({ sendReplayEvent: true });
    this._setPaused(false);
  }

  override onFocusSentence(isPlaying: boolean, repeatCount: number): void {
    if (!this._tipsTimer.isActive) this._setNote(isPlaying ? `Focus sentence, ${repeatCount + 1} of 3` : null);
  }

  override explainRepeats(): void {
    void this.controller.pause();
    this._tipsTimer.start();
    this._setNote('The sentence with the new word plays three times');
  }

  private _endTips() {
    this._setNote(null);
    void this.controller.play();
  }

  override build() {
    const { unit, language } = this.props;
    const { itemDetail, vocMeta } = unit;
    const hasSubtitlesOver = isLandscape();
    const videoType = hasSubtitlesOver ? STUDY_SCREEN_LAND : STUDY_SCREEN_PORTRAIT;
    const subtitles = (
      <VideoScriptLayer
        controller={this.controller}
        focusSentence={this.focusSentence}
        focusVocabulary={vocMeta?.vocabulary}
        itemDetail={itemDetail}
        videoType={videoType}
        scriptLanguageNotifier={language}
        needRepeat={!this._meta?.playOnce}
        supportTranslateWord
        hiddenWidget={<p className={styles.hidden}>字幕已隐藏</p>}
        {...(hasSubtitlesOver ? overClip : belowClip)}
      />
    );
    return (
      <>
        <div className={hasSubtitlesOver ? styles.whole : styles.frame}>
          <ClipStage
            controller={this.controller}
            itemDetail={itemDetail}
            hasCover={this._hasCover}
            isPaused={this._isPaused}
            note={this._note}
            onReplay={this._isComplete ? () => this.replay() : null}
          >
            <VideoPlayerWidget
              controller={this.controller}
              needsLooping={false}
              videoRouteObserver={routeObserver}
              videoScenarioType={videoType}
            />
            {hasSubtitlesOver && <div className={styles.layers}>{subtitles}</div>}
          </ClipStage>
        </div>
        {!hasSubtitlesOver && <div className={styles.script}>{subtitles}</div>}
      </>
    );
  }
}
