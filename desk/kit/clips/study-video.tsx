import type { VideoUnit } from '~/data/messages';
import { InheritedVideoStudyWidgetState } from '~/features/video/inherited-video-study-widget-state';
import { PlayRecord } from '~/features/video/play-record';
import type { ReplayOptions } from '~/features/video/replay-options';
import type { ScriptLanguage } from '~/features/video/script-language';
import { VideoLogEventHelper } from '~/features/video/video-log-event-helper';
import { VideoPlayerWidget } from '~/features/video/video-player-widget';
import { VideoScenarioType } from '~/features/video/video-scenario-type';
import { VideoScriptLayer } from '~/features/video/video-script-layer';
import { VideoUtil } from '~/features/video/video-util';
import { VideoPlayerController } from '~/host/video-player-controller';
import { Timer } from '~/toolkit/clock';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import type { ValueNotifier } from '~/toolkit/notifier';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import { ClipStage } from './clip-stage';
import styles from './clips.module.css';

interface StudyVideoProps {
  unit: VideoUnit;
  language: ValueNotifier<ScriptLanguage>;
}

/** A clip as on the study pages: above its subtitles, or behind them when the phone is turned. */
export class StudyVideo extends InheritedVideoStudyWidgetState<StudyVideoProps> {
  readonly data = { keyWordsPlayed: false };
  isUnknown = this.props.unit.isUnknown;
  playingToolVisible = true;

  private readonly _vid = this.props.unit.itemDetail?.itemMeta?.vid ?? '';
  private readonly _controller = VideoPlayerController.videoId(this._vid);
  private readonly _record = new PlayRecord();
  private readonly _tipsTime = new Timer(1500, () => this.updateRepeatTipsLayerVisible(false));
  private _stopFollowingWindow = () => {};
  private _isPaused = true;
  private _hasCover = true;
  private _isComplete = false;
  private _hasTips = false;
  private _repeatCount: number | null = null;

  override initState() {
    this._stopFollowingWindow = windowMetrics.subscribe(() => this.setState());
  }

  override dispose() {
    this._stopFollowingWindow();
    this._tipsTime.cancel();
    this.logVideoOverEvent('manual', false);
  }

  private get _event() {
    return {
      schema: null,
      source: 'study',
      videoId: this._vid,
      levelId: this.props.unit.itemDetail?.itemMeta?.levelId ?? 0,
      vocabulary: this.props.unit.vocMeta?.vocabulary ?? '',
      screenMode: isLandscape() ? ('horizontal' as const) : ('vertical' as const),
    };
  }

  updateImageCover(visible: boolean): void {
    if (visible === this._hasCover) return;
    this.setState(() => {
      this._hasCover = visible;
    });
  }

  startRecordDuration(): void {
    this._record.start();
  }

  updateProgressRecord(fraction: number): void {
    this._record.progress(fraction);
  }

  logVideoOverEvent(overType: 'auto' | 'manual', sendPauseEvent: boolean): void {
    const record = this._record.end();
    if (!record) return;
    const keyWordsPlay = this.data.keyWordsPlayed ? ('1' as const) : ('0' as const);
    const event = { ...this._event, ...record, overType, keyWordsPlay };
    VideoLogEventHelper.logVideoOver(event);
    if (sendPauseEvent) VideoLogEventHelper.logVideoPause(event);
  }

  updatePlayButton(
    isVideoPause: boolean,
    overType: 'auto' | 'manual',
    { forceShowPlayingToolbar = false, sendExtraPauseEvent = false } = {},
  ): void {
    if (isVideoPause) this.logVideoOverEvent(overType, sendExtraPauseEvent);
    else void VideoLogEventHelper.logVideoPlay({ ...this._event, playType: overType });
    this.setState(() => {
      this._isPaused = isVideoPause;
      this.playingToolVisible ||= forceShowPlayingToolbar;
    });
  }

  updateCommonLayerVisible(_seekBar: boolean, playingToolVisible: boolean, { forcePauseOrPlay = false } = {}): void {
    const { isPlaying, isBuffering } = this._controller.value;
    const isBusy = isPlaying || isBuffering;
    const isPausing = forcePauseOrPlay ? isBusy : playingToolVisible && isBusy;
    if (isPausing) {
      void this._controller.pause();
      this.updatePlayButton(true, 'manual', { sendExtraPauseEvent: true });
    } else if (forcePauseOrPlay) {
      void this._controller.play();
      this.updatePlayButton(false, 'manual');
    }
    this.playingToolVisible = forcePauseOrPlay ? isPausing : playingToolVisible;
  }

  updateVideoCompleteLayerVisible(visible: boolean, replay: ReplayOptions = {}): void {
    if (replay.isReplay) {
      const event = { ...this._event, playType: 'manual' as const };
      VideoUtil.seekToRelativePosition(this._controller, { realPosition: replay.seekPositionMilliseconds ?? 0 });
      if (!replay.isThreeRepeat) {
        void VideoLogEventHelper.logVideoPlay(event);
        VideoLogEventHelper.logVideoReplay(event);
      }
    }
    this.setState(() => {
      this._isComplete = visible;
      this._isPaused = visible;
      this.playingToolVisible = false;
      if (visible) this._repeatCount = null;
    });
  }

  updateFocusVocabularyLayerVisible(visible: boolean, { repeatCount = 0 } = {}): void {
    const count = visible ? repeatCount : null;
    if (count === this._repeatCount) return;
    this.setState(() => {
      this._repeatCount = count;
    });
  }

  updateRepeatTipsLayerVisible(visible: boolean): void {
    if (visible) {
      void this._controller.pause();
      this._tipsTime.start();
    } else {
      void this._controller.play();
    }
    this.setState(() => {
      this._hasTips = visible;
    });
  }

  private get _note(): string | null {
    if (this._hasTips) return 'The sentence with the new word plays three times';
    return this._repeatCount === null ? null : `${this._event.vocabulary}, ${this._repeatCount + 1} of 3`;
  }

  override build() {
    const isLying = isLandscape();
    const videoType = isLying ? VideoScenarioType.STUDY_SCREEN_LAND : VideoScenarioType.STUDY_SCREEN_PORTRAIT;
    const { unit, language } = this.props;
    const { itemDetail, vocMeta } = unit;
    const subtitles = (
      <VideoScriptLayer
        controller={this._controller}
        focusSentence={itemDetail?.itemMeta?.focusSentence}
        focusVocabulary={vocMeta?.vocabulary}
        itemDetail={itemDetail}
        videoType={videoType}
        scriptLanguageNotifier={language}
        needRepeat={!itemDetail?.itemMeta?.playOnce}
        supportTranslateWord
        enFontSize={20}
        {...(isLying
          ? { zhFontSize: 14, enZhMargin: 7.5, bottomPadding: 20, leftPadding: 20, rightPadding: 20 }
          : { zhFontSize: 16, enZhMargin: 12, topPadding: 25, bottomPadding: 12, leftPadding: 20, rightPadding: 20 })}
        hiddenWidget={<p className={styles.hidden}>- 字幕已隐藏 -</p>}
      />
    );
    return (
      <>
        <div className={isLying ? styles.whole : styles.frame}>
          <ClipStage
            controller={this._controller}
            itemDetail={itemDetail}
            hasCover={this._hasCover}
            isPaused={this._isPaused}
            note={this._note}
            onReplay={this._isComplete ? () => this.updateVideoCompleteLayerVisible(false, { isReplay: true }) : null}
          >
            <VideoPlayerWidget
              controller={this._controller}
              needsLooping={false}
              videoRouteObserver={routeObserver}
              videoScenarioType={videoType}
            />
            {isLying && <div className={styles.layers}>{subtitles}</div>}
          </ClipStage>
        </div>
        {!isLying && <div className={styles.script}>{subtitles}</div>}
      </>
    );
  }
}
