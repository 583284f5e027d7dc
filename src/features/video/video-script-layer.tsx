import type { ReactNode } from 'react';
import type { ItemDetail, Subtitle } from '~/data/messages';
import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { Alog } from '~/host/alog';
import { AppLogUtil } from '~/host/app-log';
import { ProjectModePlugin } from '~/host/project-mode';
import type { VideoPlayerController, VideoStatusListener } from '~/host/video-player-controller';
import { ScreenUtil } from '~/kit/screen-util';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { Point } from '~/toolkit/gestures/pointer';
import type { ValueListenable } from '~/toolkit/notifier';
import { afterBuild } from '~/toolkit/run';
import { fitHeight } from '~/toolkit/text/fit';
import { StatefulWidget } from '~/toolkit/widget';
import { ClipScope } from './clip-scope';
import { FocusSentenceRepeat, type RepeatStage } from './focus-sentence-repeat';
import { RichTextSplit } from './rich-text-split';
import { ScriptLanguage } from './script-language';
import { SearchWordPopup } from './search-word-popup';
import { type SubtitleSide, spansOf } from './subtitle-spans';
import { VideoScenarioType } from './video-scenario-type';
import styles from './video-script-layer.module.css';
import { VideoUtil } from './video-util';

export interface VideoScriptLayerProps {
  controller: VideoPlayerController | null;
  /** The line that holds the studied word. */
  focusSentence?: Subtitle | null | undefined;
  /** The studied word as the dictionary has it. It is marked while its sentence plays. */
  focusVocabulary?: string | undefined;
  /** The clip, with its subtitles in the order of time. They don't overlap. */
  itemDetail?: ItemDetail | null | undefined;
  videoType: VideoScenarioType;
  scriptLanguageNotifier?: ValueListenable<ScriptLanguage> | null | undefined;
  enFontSize: number;
  zhFontSize: number;
  enZhMargin: number;
  /** Lets the focus sentence play three times. */
  needRepeat?: boolean;
  /** Lets the English words be looked up. */
  supportTranslateWord?: boolean;
  topPadding?: number;
  bottomPadding?: number;
  leftPadding?: number;
  rightPadding?: number;
  /** Shown in place of the lines while the subtitles are off. */
  hiddenWidget?: ReactNode;
  /**
   * Whether `hiddenWidget` shows even before the clip plays. By default, it shows only on an upright study page, and
   * only once the clip plays.
   */
  isAutoCaptionContentControlHiddenWidget?: boolean;
  searchKeyword?: string | undefined;
}

const tag = 'VideoScriptLayer';
const needToShowThreeRepeatTips = new Preference(SpKeys.needToShowThreeRepeatTips, true);
const { STUDY_SCREEN_PORTRAIT, STUDY_SCREEN_LAND, DISCOVER_DETAIL_PAGE, DISCOVER_LIST_ITEM } = VideoScenarioType;

/** The shadows of the texts, on pages where they lie over the clip. */
const shadows: { [type in VideoScenarioType]?: { [side in SubtitleSide]: string } } = {
  [STUDY_SCREEN_LAND]: { source: '0 2px 2px #00000080', target: '0 2px 2px #0000004c' },
  [DISCOVER_LIST_ITEM]: { source: '0 1px 1px #000000cd', target: '0 1px 1px #000000cd' },
};

/** The most lines that a text may take: first over the clip, then below it. */
const mostLines = { source: [3, 5], target: [2, 4] };

/** The subtitles of a clip. Also tells the `ClipScope` when the clip has ended or failed. */
export class VideoScriptLayer
  extends StatefulWidget<VideoScriptLayerProps>
  implements VideoStatusListener, RepeatStage
{
  private _scope: ClipScope | null = null;
  private _position = 0;
  private _line: Subtitle | null = null;
  private _isFocusSentencePlaying = false;
  private _repeat = this._repeatOf(this.props);
  /** Whether the clip has played with the subtitles off. `hiddenWidget` then shows in their place. */
  private _isHintDue = false;
  /** The clip has begun. From then on, subtitles over it have a dark background, even between two lines. */
  private _isShaded = false;
  private _isDebugMode = false;
  private _closeLookUp = () => {};

  private get _language(): ScriptLanguage {
    return this.props.scriptLanguageNotifier?.value ?? ScriptLanguage.ZH_EN;
  }

  /** Whether the subtitles stand below the clip. Otherwise they lie over its lower edge. */
  private get _isBelowClip(): boolean {
    return this.props.videoType === STUDY_SCREEN_PORTRAIT || this.props.videoType === DISCOVER_DETAIL_PAGE;
  }

  private get _repeatedSentence(): Subtitle | null {
    const { needRepeat, focusSentence } = this.props;
    return needRepeat && focusSentence && focusSentence.endTime > focusSentence.beginTime ? focusSentence : null;
  }

  get isLineShown(): boolean {
    return Boolean(this._line?.source && this._line.target);
  }

  override initState() {
    this._listen();
    // When the phone is turned, the page is built anew. A clip that has paused still shows its line then.
    this._position = Math.trunc(this.props.controller?.value.position ?? 0);
    if (this._position > 0) this._findLine();
    void this._readDebugMode();
  }

  override didChangeDependencies() {
    this._scope = this.find(ClipScope);
  }

  override didUpdateWidget(old: VideoScriptLayerProps) {
    this._stopListening(old);
    this._listen();
    if (old.controller === this.props.controller) return;
    this._position = 0;
    this._line = null;
    this._repeat = this._repeatOf(this.props);
    afterBuild(this._closeLookUp);
  }

  override dispose() {
    this._stopListening(this.props);
    this._closeLookUp();
  }

  private _repeatOf({ controller }: VideoScriptLayerProps): FocusSentenceRepeat {
    return controller ? FocusSentenceRepeat.of(controller, this) : new FocusSentenceRepeat(this);
  }

  private _listen() {
    const { controller, scriptLanguageNotifier } = this.props;
    controller?.addListener(this._onPlayerChange);
    controller?.addStatusListener(this);
    scriptLanguageNotifier?.addListener(this._onLanguageChange);
  }

  private _stopListening({ controller, scriptLanguageNotifier }: VideoScriptLayerProps) {
    controller?.removeListener(this._onPlayerChange);
    controller?.removeStatusListener(this);
    scriptLanguageNotifier?.removeListener(this._onLanguageChange);
  }

  private async _readDebugMode() {
    this._isDebugMode = await ProjectModePlugin.isProjectMode();
  }

  private readonly _onLanguageChange = () => {
    this.setState();
    // Finds the line anew, since the clip may have gone on while the subtitles were off.
    if (this._language !== ScriptLanguage.NONE && this._position > 0) this._findLine();
  };

  private readonly _onPlayerChange = () => {
    const { controller, videoType } = this.props;
    if (!controller || controller.value.duration === null) return;
    const { duration, position, isPlaying } = controller.value;
    this._position = Math.trunc(position);
    this._scope?.updateProgressRecord(duration ? this._position / duration : 0);
    if (isPlaying && this._position > 0) {
      if (SearchWordPopup.willShowSearchWordPopUp) return;
      const repeated = this._repeatedSentence;
      if (!repeated || !this._repeat.checkPosition(this._position, repeated)) this._findLine();
    } else if (videoType === DISCOVER_DETAIL_PAGE && !SearchWordPopup.willShowSearchWordPopUp) {
      this._findLine();
    }
  };

  private _findLine() {
    if (this._language === ScriptLanguage.NONE) {
      if (this.props.videoType === STUDY_SCREEN_PORTRAIT) this._setHintDue(true);
      return;
    }
    const { itemDetail, focusSentence } = this.props;
    if (!itemDetail?.subtitles.length) return;
    const line = lineAt(itemDetail.subtitles, this._position);
    const isFocusSentencePlaying = Boolean(focusSentence && lineAt([focusSentence], this._position));
    if (line === this._line && isFocusSentencePlaying === this._isFocusSentencePlaying && this._isShaded) return;
    this.setState(() => {
      this._line = line;
      this._isFocusSentencePlaying = isFocusSentencePlaying;
      this._isShaded = true;
    });
  }

  private _setHintDue(isDue: boolean) {
    if (isDue === this._isHintDue) return;
    this.setState(() => {
      this._isHintDue = isDue;
    });
  }

  private readonly _lookUp = (text: RichTextSplit, word: string, position: Point): boolean => {
    const { controller, videoType } = this.props;
    if (!controller || controller.value.playbackState === 'stopped' || text.plainText !== this._line?.source) {
      return false;
    }
    const content =
      videoType === STUDY_SCREEN_PORTRAIT ? 'daily_study_video_play_detail' : 'discovery_video_play_detail';
    this._closeLookUp = SearchWordPopup.showAtOriginPosition(word, this, position, {
      dismissCallback: () => {
        text.restore();
        if (controller.value.playbackState === 'stopped') this.onCompleted();
        this._scope?.onLookUp(false);
      },
      logParam: { content, vocabulary: word },
    });
    this._scope?.onLookUp(true);
    AppLogUtil.onEventV3('click_button', { button_type: 'press_vocabulary', vocabulary: word, content });
    return true;
  };

  onCompleted(): void {
    if (SearchWordPopup.willShowSearchWordPopUp) return;
    const repeated = this._repeatedSentence;
    if (repeated && this._repeat.onCompleted(repeated)) return;
    Alog.info(tag, 'onCompleted');
    ScreenUtil.keepOn(false);
    this.setState(() => {
      this._line = null;
      this._isHintDue = false;
    });
    this._scope?.onClipCompleted();
  }

  onFailed(): void {
    this._scope?.onClipFailed();
    ToastUtil.showLongToast('', { child: <p className={styles.failure}>视频加载失败，请稍后重试</p> });
  }

  showFocus(visible: boolean, repeatCount: number): void {
    this._scope?.onFocusSentence(visible, repeatCount);
  }

  showTips(): boolean {
    if (!needToShowThreeRepeatTips.value || !this._scope?.explainRepeats) return false;
    needToShowThreeRepeatTips.value = false;
    this._scope.explainRepeats();
    return true;
  }

  seekTo(position: number): void {
    VideoUtil.seekToRelativePosition(this.props.controller, { realPosition: position });
  }

  replay(position: number): void {
    this._scope?.replay({ isThreeRepeat: true, seekPositionMilliseconds: position });
  }

  log(message: string, { showTime } = { showTime: false }): void {
    if (!this._isDebugMode) return;
    const { focusSentence, controller } = this.props;
    const time =
      `, currentPosition = ${this._position}, focus beginTime = ${focusSentence?.beginTime}` +
      `, focus endTime = ${focusSentence?.endTime}, duration = ${controller?.value.duration ?? 0} `;
    Alog.info(tag, showTime ? message + time : message);
  }

  override build() {
    const { hiddenWidget, isAutoCaptionContentControlHiddenWidget: showsAtOnce } = this.props;
    const { topPadding = 6, rightPadding = 16, bottomPadding = 6, leftPadding = 16 } = this.props;
    const areSubtitlesOff = this._language === ScriptLanguage.NONE;
    const hasChinese = this._language === ScriptLanguage.ZH_EN;
    const logDetails = `hideEnScript:${areSubtitlesOff} hideZhScript:${!hasChinese} showHiddenWidget:${this._isHintDue}`;
    Alog.info(tag, ` build() --> ${logDetails}`);
    if (areSubtitlesOff) return showsAtOnce || this._isHintDue ? hiddenWidget : null;
    return (
      <div className={this._isBelowClip ? styles.below : styles.over}>
        <div
          key={`${this._line?.beginTime} ${hasChinese}`}
          ref={this._isBelowClip ? fitHeight : undefined}
          className={this._isShaded ? styles.shaded : undefined}
          style={{ padding: `${topPadding}px ${rightPadding}px ${bottomPadding}px ${leftPadding}px` }}
        >
          {this._line && this._buildLine(this._line, 'source')}
          {this._line && hasChinese && this._buildLine(this._line, 'target')}
        </div>
      </div>
    );
  }

  private _buildLine(line: Subtitle, side: SubtitleSide) {
    const { focusSentence, focusVocabulary = '', searchKeyword = '', supportTranslateWord = false } = this.props;
    const { enFontSize, zhFontSize, enZhMargin, videoType } = this.props;
    const isSource = side === 'source';
    const spans = spansOf(line, side, {
      focusSentence: (this._isFocusSentencePlaying && focusSentence) || null,
      focusVocabulary,
      searchKeyword,
      isTappable: supportTranslateWord,
    });
    return (
      <div
        className={styles[side]}
        style={{
          marginTop: isSource ? undefined : enZhMargin,
          fontSize: isSource ? enFontSize : zhFontSize,
          textShadow: shadows[videoType]?.[side],
        }}
      >
        <RichTextSplit
          spans={spans}
          maxLines={mostLines[side][Number(this._isBelowClip)] as number}
          onTap={this._lookUp}
        />
      </div>
    );
  }
}

/** The line that plays at a position, its two ends included. */
function lineAt(lines: Subtitle[], position: number): Subtitle | null {
  let low = 0;
  let high = lines.length - 1;
  while (low <= high) {
    const middle = (low + high) >> 1;
    const line = lines[middle] as Subtitle;
    if (position < line.beginTime) high = middle - 1;
    else if (position <= line.endTime) return line;
    else low = middle + 1;
  }
  return null;
}
