import { ScreenUtil } from '~/kit/screen-util';
import { getNotchBottomPadding, getNotchLeftPadding } from '~/toolkit/notch';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import { VideoScenarioType } from '../video/video-scenario-type';
import { VideoScriptLayer } from '../video/video-script-layer';
import { InheritedVideoStudyWidget } from './inherited-video-study-widget';
import { PlayingToolLayer } from './layers/playing-tool-layer';
import { RepeatTipsLayer } from './layers/repeat-tips-layer';
import { SimpleSeekBarLayer } from './layers/simple-seek-bar-layer';
import { VideoImageCoverLayer } from './layers/video-image-cover-layer';
import { VocabularyBubbleLayer } from './layers/vocabulary-bubble-layer';
import { VocabularyPersistentLayer } from './layers/vocabulary-persistent-layer';
import styles from './video-layers.module.css';
import { VideoPortraitReplayLayer } from './video-portrait-replay-layer';

/** Pixels that the subtitles leave free in landscape, below and beside them, for the buttons and the seek bar. */
const toolbarHeight = 40;
const nextButtonWidth = 160;
/** In a narrower window the subtitles stand above the button, not beside it. */
const leastWidthBesideButton = 560;

export class VideoLayers extends StatefulWidget {
  private _hub: InheritedVideoStudyWidget | null = null;

  override didChangeDependencies() {
    this._hub = InheritedVideoStudyWidget.of(this, { listen: true });
  }

  override build() {
    const wordPage = this._hub;
    if (!wordPage) return null;
    const isInLandscape = isLandscape();
    const { videoModel } = wordPage;
    const { playingToolLayerVisible } = videoModel;
    return (
      <div className={styles.layers}>
        {isInLandscape && this._buildSubtitles(wordPage)}
        {videoModel.imageCoverLayerVisible && <VideoImageCoverLayer />}
        {playingToolLayerVisible ? <PlayingToolLayer /> : <SimpleSeekBarLayer />}
        {!playingToolLayerVisible && videoModel.focusVocabularyLayerVisible && <VocabularyBubbleLayer />}
        {isInLandscape && !playingToolLayerVisible && <VocabularyPersistentLayer />}
        {videoModel.repeatTipsLayerVisible && <RepeatTipsLayer />}
        {!isInLandscape && videoModel.videoCompleteLayerVisible && <VideoPortraitReplayLayer />}
      </div>
    );
  }

  override didBuild() {
    this._updateStatusBar();
  }

  override didMount() {
    this._updateStatusBar();
  }

  private _updateStatusBar() {
    if (!this._hub || this._hub.pager.currentRecord !== this._hub.data) return;
    const { entryVocabularyLayerVisible, playingToolLayerVisible } = this._hub.videoModel;
    if (!isLandscape() || entryVocabularyLayerVisible || playingToolLayerVisible) ScreenUtil.showStatusBar();
    else ScreenUtil.hideStatusBar();
  }

  private _buildSubtitles(wordPage: InheritedVideoStudyWidget) {
    const isBesideButton = windowMetrics.value.width >= leastWidthBesideButton;
    const isAboveToolbar = wordPage.videoModel.playingToolLayerVisible || !isBesideButton;
    const sidePadding = getNotchLeftPadding() + (isBesideButton ? nextButtonWidth : 0);
    return (
      <VideoScriptLayer
        controller={wordPage.controller}
        focusSentence={wordPage.focusSentence}
        focusVocabulary={wordPage.vocMeta?.vocabulary}
        itemDetail={wordPage.videoUnit?.itemDetail}
        videoType={VideoScenarioType.STUDY_SCREEN_LAND}
        scriptLanguageNotifier={wordPage.pager.scriptNotifier}
        enFontSize={20}
        zhFontSize={14}
        enZhMargin={7.5}
        needRepeat={!wordPage.data.itemMeta?.playOnce}
        bottomPadding={getNotchBottomPadding() + (isAboveToolbar ? toolbarHeight : 0)}
        leftPadding={sidePadding}
        rightPadding={sidePadding}
      />
    );
  }
}
