import type { VideoUnit } from '~/data/messages';
import { InheritedVideoBaseWidgetState } from '~/features/video/inherited-video-base-widget-state';
import { PlayRecord } from '~/features/video/play-record';
import type { ReplayOptions } from '~/features/video/replay-options';
import type { ScriptLanguage } from '~/features/video/script-language';
import { SearchWordPopup } from '~/features/video/search-word-popup';
import { VideoLogEventHelper } from '~/features/video/video-log-event-helper';
import { VideoPlayerWidget } from '~/features/video/video-player-widget';
import { VideoScenarioType } from '~/features/video/video-scenario-type';
import { VideoScriptLayer } from '~/features/video/video-script-layer';
import { VideoUtil } from '~/features/video/video-util';
import { VideoPlayerController } from '~/host/video-player-controller';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { ValueNotifier } from '~/toolkit/notifier';
import { ClipStage } from './clip-stage';
import styles from './clips.module.css';

interface DiscoveryVideoProps {
  unit: VideoUnit;
  language: ValueNotifier<ScriptLanguage>;
  /** On a page of its own, where its words can be tapped; else one of a list. */
  isDetail?: boolean;
}

/** A clip as on the discovery pages. */
export class DiscoveryVideo extends InheritedVideoBaseWidgetState<DiscoveryVideoProps> {
  readonly enableScrollAutoPlayNotifier = new ValueNotifier(false);
  playingToolbarLayerVisible = true;

  private readonly _vid = this.props.unit.itemDetail?.itemMeta?.vid ?? '';
  private readonly _controller = VideoPlayerController.videoId(this._vid);
  private readonly _record = new PlayRecord();
  private _isPaused = true;
  private _hasCover = true;
  private _isComplete = false;
  private _completions = 0;

  override initState() {
    this._controller.addStatusListener(this);
  }

  override dispose() {
    this.logVideoOverEvent('manual', false);
  }

  private get _event() {
    const levelId = this.props.unit.itemDetail?.itemMeta?.levelId ?? 0;
    return { schema: null, source: 'feed', videoId: this._vid, levelId };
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
    const event = { ...this._event, ...record, overType };
    VideoLogEventHelper.logVideoOver(event);
    if (sendPauseEvent) VideoLogEventHelper.logVideoPause(event);
  }

  updatePlayButton(isPlayButtonPause: boolean, { sendExtraPauseEvent = false } = {}): void {
    if (isPlayButtonPause) this.logVideoOverEvent('manual', sendExtraPauseEvent);
    this.setState(() => {
      this._isPaused = isPlayButtonPause;
      this.playingToolbarLayerVisible ||= isPlayButtonPause;
    });
  }

  updatePlayingToolbarLayerVisible(visible: boolean, { forcePauseOrPlay = false } = {}): void {
    const { isPlaying, isBuffering } = this._controller.value;
    const isBusy = isPlaying || isBuffering;
    if (isBusy && (visible || forcePauseOrPlay)) {
      void this._controller.pause();
      this.updatePlayButton(true, { sendExtraPauseEvent: true });
    } else if (forcePauseOrPlay) {
      void this._controller.play();
      void VideoLogEventHelper.logVideoPlay({ ...this._event, playType: 'manual' });
      this.playingToolbarLayerVisible = false;
      this.updatePlayButton(false);
    }
  }

  updateCompleteLayerVisible(visible: boolean, { isReplay, seekPositionMilliseconds = 0 }: ReplayOptions = {}): void {
    if (isReplay) {
      VideoUtil.seekToRelativePosition(this._controller, { realPosition: seekPositionMilliseconds });
    }
    this.setState(() => {
      this._isComplete = visible;
      this._isPaused = visible;
      this.playingToolbarLayerVisible = false;
    });
  }

  updateVideoRepeatThreeTimesLayerVisible(): void {}

  /** It plays three times in a row. */
  override onCompleted(): void {
    if (SearchWordPopup.willShowSearchWordPopUp) return;
    if (++this._completions % 3) this.updateCompleteLayerVisible(false, { isReplay: true });
    else this.updateCompleteLayerVisible(true);
  }

  override build() {
    const { unit, language, isDetail = false } = this.props;
    const { itemDetail } = unit;
    const videoType = isDetail ? VideoScenarioType.DISCOVER_DETAIL_PAGE : VideoScenarioType.DISCOVER_LIST_ITEM;
    const subtitles = (
      <VideoScriptLayer
        controller={this._controller}
        focusSentence={itemDetail?.itemMeta?.focusSentence}
        itemDetail={itemDetail}
        videoType={videoType}
        scriptLanguageNotifier={language}
        searchKeyword="the"
        {...(isDetail
          ? { enFontSize: 20, zhFontSize: 16, enZhMargin: 8, topPadding: 24, leftPadding: 20, rightPadding: 20 }
          : { enFontSize: 18, zhFontSize: 12, enZhMargin: 0, bottomPadding: 8 })}
        supportTranslateWord={isDetail}
        hiddenWidget={isDetail && <p className={styles.hidden}>字幕已隐藏</p>}
        isAutoCaptionContentControlHiddenWidget={isDetail}
      />
    );
    return (
      <>
        <div className={styles.frame}>
          <ClipStage
            controller={this._controller}
            itemDetail={itemDetail}
            hasCover={this._hasCover}
            isPaused={this._isPaused}
            note={null}
            onReplay={this._isComplete ? () => this.updateCompleteLayerVisible(false, { isReplay: true }) : null}
          >
            <VideoPlayerWidget
              controller={this._controller}
              needsLooping={false}
              videoRouteObserver={routeObserver}
              videoScenarioType={videoType}
            />
            {!isDetail && <div className={styles.layers}>{subtitles}</div>}
          </ClipStage>
        </div>
        {isDetail && <div className={styles.script}>{subtitles}</div>}
      </>
    );
  }
}
