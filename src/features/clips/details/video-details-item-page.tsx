import type { Subtitle } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { clock, Timer } from '~/toolkit/clock';
import { FrameLater } from '~/toolkit/frame-later';
import { routeOf } from '~/toolkit/navigation/route-view';
import { lifecycle } from '~/toolkit/window';
import { BlurredPoster } from '../../video/blurred-poster';
import { VideoPlayCirculationType, VideoPlaySeekToActionType } from '../../video/sentence-navigation';
import { VideoScenarioType } from '../../video/video-scenario-type';
import type { VideoScriptLanguageNotifier } from '../../video/video-script-language-notifier';
import { VideoUtil } from '../../video/video-util';
import { ClipFrame } from '../clip-frame';
import { InheritedVideoBaseWidget } from '../inherited-video-base-widget';
import type { ItemCellDataWrapper } from '../item-cell-data-wrapper';
import { PlayingToolbarLayer } from '../layers/playing-toolbar-layer';
import { VideoImageCover } from '../layers/video-image-cover';
import { SpecialSeekBar } from '../special-seek-bar';
import { VideoItemUtil } from '../video-item-util';
import type { DetailsPager } from './details-pager';
import styles from './video-details-item-page.module.css';

export interface VideoDetailsItemPageProps {
  pager: DetailsPager;
  itemCellWrapper: ItemCellDataWrapper;
  currentIndex: number;
}

const { TYPE_ALL, TYPE_SENTENCE } = VideoPlayCirculationType;
const { DISCOVER_DETAIL_PAGE } = VideoScenarioType;
const { SENTENCE_DEF, SENTENCE_LAST } = VideoPlaySeekToActionType;

/** How many times a clip, or one line of it, plays by itself. */
const maxClipPlays = 10;
const maxLinePlays = 30;
/**
 * Milliseconds until the list's first clip plays after the learner has turned back to it. They may have done so only to
 * pull it down for new clips.
 */
const firstClipDelay = 1000;
/** Milliseconds until a page shows that its clip has lost its player. By then the page has usually been removed. */
const lostPlayerDelay = 500;

const progressColors = { played: '#ffffff80', buffered: '#ffffff33', background: '#00000080' };

/** A clip on a page of its own. It plays while the pager shows it, and repeats itself or one of its lines. */
export class VideoDetailsItemPage extends InheritedVideoBaseWidget<VideoDetailsItemPageProps> {
  private readonly _pager = this.props.pager;
  override readonly videoSpeedNotifier = this._pager.videoSpeedNotifier;
  protected readonly source = 'discovery_video_play_detail';
  /** Starts the clip only after the current frame, since the frames that turn a page have little time left. */
  private readonly _startTimer = this.own(new Timer(0, () => this._start()));
  private readonly _firstClipTimer = this.own(new Timer(firstClipDelay, () => this._startWhenSeen()));
  private readonly _lostPlayerTimer = this.own(new Timer(lostPlayerDelay, () => this.setState()));
  private _isShown = false;
  /** Whether `_start` is to begin the clip, once the page is at rest and nothing covers it. */
  private _awaitsStart = false;
  private _clipPlayCount = 0;
  private _lineIndex = 0;
  private _repeatedLine: Subtitle | null = null;
  private _linePlayCount = 0;
  /** When the repeated line last began anew, by `clock.steady()`. */
  private _repeatedAt = 0;

  get itemCellWrapper(): ItemCellDataWrapper {
    return this.props.itemCellWrapper;
  }

  get scriptNotifier(): VideoScriptLanguageNotifier {
    return this._pager.scriptNotifier;
  }

  private get _lines(): Subtitle[] {
    return this.itemCellWrapper.itemCell.itemDetail?.subtitles ?? [];
  }

  private get _isCurrent(): boolean {
    return this._pager.videoListNotifier.currentPosition === this.props.currentIndex;
  }

  override initState() {
    super.initState();
    const pager = this._pager;
    this.own(pager.videoListNotifier.subscribe(() => this._followPager()));
    this.own(pager.videoDetailShowGuidanceNotifier.subscribe(() => this._start()));
    this.own(pager.turningNotifier.subscribe(() => this._startTimer.start()));
    this.own(pager.videoCirculationTypeNotifier.subscribe(() => this._onCirculationType()));
    this.own(pager.videoPlaySeekToTypeNotifier.subscribe(() => this._onSeekToType()));
  }

  override didMount() {
    this._isShown = this._isCurrent;
    if (!this._isShown) return;
    this._followLine(0);
    this._startWhenSeen();
  }

  private _followPager() {
    if (this._isCurrent === this._isShown) return;
    this._isShown = this._isCurrent;
    this._firstClipTimer.cancel();
    if (!this._isShown) {
      this._awaitsStart = false;
      this.endTurn();
      return;
    }
    this._followLine(this.controller?.value.position ?? 0);
    if (this.props.currentIndex > 0) {
      this._startWhenSeen();
    } else {
      this._clipPlayCount = 0;
      this._firstClipTimer.start();
    }
  }

  private _startWhenSeen() {
    this._awaitsStart = true;
    this._start();
  }

  private _start() {
    const { videoDetailShowGuidanceNotifier, turningNotifier, videoListNotifier } = this._pager;
    const isSeen = !videoDetailShowGuidanceNotifier.value && !turningNotifier.value && routeOf(this)?.isCurrent;
    if (!this._awaitsStart || !isSeen || lifecycle.value === 'paused') return;
    this._awaitsStart = false;
    this.play({ from: videoListNotifier.takeVideoMilliseconds() || undefined });
  }

  /** Shows the loss of the player later, since another clip may begin now, and needs the phone's time. */
  protected override showWithoutPlayer() {
    this._lostPlayerTimer.start();
  }

  protected override onPlayerChange() {
    super.onPlayerChange();
    if (this._isCurrent && this.controller) this._followLine(Math.trunc(this.controller.value.position));
  }

  private _followLine(position: number) {
    const { videoPlaySeekToTypeNotifier: navigation } = this._pager;
    this._lineIndex = VideoUtil.searchVideoLocation(this._lines, position) ?? 0;
    navigation.changeIsFirst(this._lineIndex === 0);
    navigation.changeIsFinally(this._lineIndex >= this._lines.length - 1);
    const line = this._repeatedLine;
    if (!line || !this.isPlaying) return;
    // After the jump back to the line's beginning, the phone may still report a position at its end. So the line counts
    // as played only once half its length has passed since the jump.
    const leastTime = (line.endTime - line.beginTime) / 2;
    if (position >= line.endTime - 1 && clock.steady() - this._repeatedAt >= leastTime) this._repeatLine(line);
  }

  private _repeatLine(line: Subtitle) {
    this._linePlayCount++;
    if (this._linePlayCount < maxLinePlays) {
      this._repeatedAt = clock.steady();
      VideoUtil.playVideoSelectLocation(this.controller, line);
      return;
    }
    this.pause();
    this._pager.videoCirculationTypeNotifier.value = TYPE_ALL;
  }

  private _onCirculationType() {
    const isRepeated = this._isCurrent && this._pager.videoCirculationTypeNotifier.value === TYPE_SENTENCE;
    this.setState(() => {
      this._repeatedLine = (isRepeated && this._lines[this._lineIndex]) || null;
    });
    this._linePlayCount = 0;
  }

  private _onSeekToType() {
    const { videoPlaySeekToTypeNotifier: navigation, videoCirculationTypeNotifier } = this._pager;
    const { actionType } = navigation;
    if (!this._isCurrent || actionType === SENTENCE_DEF) return;
    navigation.changeActionType(SENTENCE_DEF);
    videoCirculationTypeNotifier.value = TYPE_ALL;
    const line = this._lines[this._lineIndex + (actionType === SENTENCE_LAST ? -1 : 1)];
    if (!line) return;
    const isOver = !this.controller || this.controller.value.playbackState === 'stopped';
    if (isOver) this.play({ from: line.beginTime + 1 });
    else VideoUtil.playVideoSelectLocation(this.controller, line, { onlySeekTo: true });
  }

  override onClipCompleted() {
    if (this._repeatedLine) {
      this._repeatLine(this._repeatedLine);
      return;
    }
    this._pager.videoCirculationTypeNotifier.value = TYPE_ALL;
    this._clipPlayCount++;
    if (this._clipPlayCount < maxClipPlays) this.play({ from: 0 });
    else this.complete();
  }

  override onClipTap() {
    if (this.layer === 'complete') this.play({ from: 0 });
    else super.onClipTap();
  }

  /** These parts never change, so they are built once, and not with each change of the clip. */
  private readonly _head = (
    <>
      <BlurredPoster address={this.itemCellWrapper.posterAddress} isInSight={this._isCurrent} />
      <h1 className={styles.title}>
        <span>{this.itemCellWrapper.title}</span>
      </h1>
      <p className={styles.views}>
        <b>{VideoItemUtil.playCountDigits(this.playCount)}</b>
        {VideoItemUtil.getPlayCountSuffix(this.playCount)}
      </p>
    </>
  );
  private readonly _withoutSubtitles = <p className={styles.hidden}>字幕已隐藏</p>;
  private readonly _cover = <VideoImageCover address={this.itemCellWrapper.posterAddress} backgroundColor="#000" />;

  override build() {
    const { layer, imageCoverLayerVisible } = this;
    return (
      <div className={styles.page}>
        <FrameLater>{this._head}</FrameLater>
        <ClipFrame clip={this} videoScenarioType={DISCOVER_DETAIL_PAGE}>
          {imageCoverLayerVisible && this._cover}
          {(layer === 'toolbar' || layer === 'pause') && <PlayingToolbarLayer />}
          {layer === 'complete' && <Picture name="video_play" width={48} height={48} className={styles.again} />}
          {this._repeatedLine && <span className={styles.badge}>单句循环中</span>}
          {!imageCoverLayerVisible && (
            <FrameLater>
              <SpecialSeekBar canSeek={layer === 'toolbar'} colors={progressColors} dotColor="#fff" />
            </FrameLater>
          )}
        </ClipFrame>
        <div className={styles.subtitles}>
          {this.buildSubtitles({
            videoType: DISCOVER_DETAIL_PAGE,
            enFontSize: 20,
            zhFontSize: 16,
            enZhMargin: 8,
            supportTranslateWord: true,
            hiddenWidget: this._withoutSubtitles,
            isAutoCaptionContentControlHiddenWidget: true,
            topPadding: 24,
            bottomPadding: 10,
            leftPadding: 20,
            rightPadding: 20,
            searchKeyword: this._pager.keyword,
          })}
        </div>
      </div>
    );
  }
}
