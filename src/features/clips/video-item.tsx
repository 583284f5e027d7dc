import { createRef } from 'react';
import { HighlightKeyWordText } from '~/kit/display/highlight-keyword-text';
import { Picture } from '~/kit/picture';
import { FrameLater } from '~/toolkit/frame-later';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { windowMetrics } from '~/toolkit/window';
import { VideoScenarioType } from '../video/video-scenario-type';
import type { VideoScriptLanguageNotifier } from '../video/video-script-language-notifier';
import { ChannelEventHelper } from './channel-event-helper';
import { ClipFrame } from './clip-frame';
import { InheritedVideoBaseWidget } from './inherited-video-base-widget';
import type { ItemCellDataWrapper } from './item-cell-data-wrapper';
import { PlayingToolbarLayer } from './layers/playing-toolbar-layer';
import { VideoCompleteLayer } from './layers/video-complete-layer';
import { VideoImageCover } from './layers/video-image-cover';
import { VideoItemLayerCountDown } from './layers/video-item-layer-count-down';
import { VideoPauseLayer } from './layers/video-pause-layer';
import { SpecialSeekBar } from './special-seek-bar';
import styles from './video-item.module.css';
import { VideoListPlayback } from './video-list-playback';

export interface VideoItemProps {
  itemCellWrapper: ItemCellDataWrapper;
  /** The clip's index in the list. */
  itemPosition: number;
}

/** How many times in a row a clip plays before it offers to be replayed or shared. */
const autoPlayCount = 3;

const toolbarHeight = 44;
const { DISCOVER_LIST_ITEM } = VideoScenarioType;
const progressColors = { played: '#f8a100', buffered: '#ffffff80', background: '#00000080' };

/** One clip of a list, which plays in its place. Its title opens the pager. */
export class VideoItem extends InheritedVideoBaseWidget<VideoItemProps> {
  private readonly _box = createRef<HTMLDivElement>();
  private _playback!: VideoListPlayback;
  /** How often in a row the clip has come to its end. */
  private _completionCount = 0;

  get element(): HTMLDivElement {
    return this._box.current as HTMLDivElement;
  }

  get itemCellWrapper(): ItemCellDataWrapper {
    return this.props.itemCellWrapper;
  }

  get scriptNotifier(): VideoScriptLanguageNotifier {
    return this._playback.props.scriptNotifier;
  }

  protected get source(): string {
    return this._playback.props.source;
  }

  override initState() {
    super.initState();
    this._playback = this.find(VideoListPlayback) as VideoListPlayback;
  }

  override didMount() {
    this.own(this._playback.add(this, this.element));
  }

  /** Plays the clip because the learner has scrolled to it. */
  playInTurn(): void {
    this._completionCount = 0;
    this.play();
    ChannelEventHelper.itemClick(this.itemCellWrapper);
  }

  override onClipTap() {
    super.onClipTap();
    if (this.isPlaying && this.source === 'feed') ChannelEventHelper.itemClick(this.itemCellWrapper);
  }

  override endTurn() {
    super.endTurn();
    this._completionCount = 0;
  }

  override onClipCompleted() {
    this._completionCount++;
    if (this._completionCount < autoPlayCount) this.play({ from: 0 });
    else this.complete();
  }

  private readonly _replay = () => {
    this._completionCount = 0;
    this.play({ from: 0, sendReplayEvent: true });
  };

  override build() {
    this.follow(windowMetrics);
    const { itemCellWrapper, layer } = this;
    const { keyword } = this._playback.props;
    return (
      <div ref={this._box} className={styles.cell} style={{ height: itemCellWrapper.height }}>
        <ClipFrame clip={this} videoScenarioType={DISCOVER_LIST_ITEM}>
          {this.imageCoverLayerVisible && <VideoImageCover address={itemCellWrapper.posterAddress} />}
          {this.controller && layer !== 'pause' && this._buildSubtitles()}
          {layer === 'toolbar' && <PlayingToolbarLayer />}
          {this.controller && layer !== 'pause' && this._completionCount < autoPlayCount - 1 && (
            <VideoItemLayerCountDown />
          )}
          {layer === 'pause' && <VideoPauseLayer playCount={this.playCount} duration={this.duration ?? 0} />}
          {layer === 'complete' && <VideoCompleteLayer onReplay={this._replay} cell={itemCellWrapper} />}
          {!this.imageCoverLayerVisible && <SpecialSeekBar canSeek={layer === 'toolbar'} colors={progressColors} />}
        </ClipFrame>
        <FrameLater>
          <KivoGestureDetector
            className={styles.title}
            style={{ height: itemCellWrapper.titleHeight }}
            onTap={() => void this._playback.openPager(this)}
          >
            <HighlightKeyWordText data={itemCellWrapper.title} keyword={keyword} maxLines={2} />
            <Picture name="arrows_right_brack_icon" width={8} height={13} />
          </KivoGestureDetector>
        </FrameLater>
      </div>
    );
  }

  private _buildSubtitles() {
    return this.buildSubtitles({
      videoType: DISCOVER_LIST_ITEM,
      enFontSize: 18,
      zhFontSize: 12,
      enZhMargin: 0,
      bottomPadding: this.layer === 'toolbar' ? toolbarHeight : 8,
      searchKeyword: this._playback.props.keyword,
    });
  }
}
