import type { ReactNode } from 'react';
import type { VocMeta } from '~/data/messages';
import { VideoPlayerController } from '~/host/video-player-controller';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import { CompleteVocabularyLandscapeLayer } from './cards/complete-vocabulary-landscape-layer';
import { CompleteVocabularyPortraitLayer } from './cards/complete-vocabulary-portrait-layer';
import { explainLines } from './explain-lines';
import { InheritedVideoStudyWidget } from './inherited-video-study-widget';
import { NextVideoAndScriptButton } from './layers/next-video-and-script-button';
import type { VideoPagerState } from './video-pager-state';
import type { VideoStudyDataWrapper } from './video-study-data-wrapper';
import styles from './video-study-page.module.css';
import { VideoStudyPlayer } from './video-study-player';
import { VocabularyPortraitLayers } from './vocabulary-portrait-layers';

export interface VideoStudyPageProps {
  pager: VideoPagerState;
  data: VideoStudyDataWrapper;
}

/** Pixels for the short lines left and right of the word over a clip, and for the margins. */
const widthBesideWord = 48;
const wordStyle = { fontSize: 20, fontWeight: 600 };

/** A word and its clip, with all that lies over and under the clip. In landscape, the clip fills the screen. */
export class VideoStudyPage extends StatefulWidget<VideoStudyPageProps> {
  private readonly _controller = createController(this.props.data.itemMeta?.vid);

  override initState() {
    // A word without a clip shows its word card at once.
    if (!this._controller) this.props.data.inheritedModel.videoCompleteLayerVisible = true;
  }

  override build() {
    this.follow(windowMetrics);
    const { pager, data } = this.props;
    const isPortrait = !isLandscape();
    return (
      <InheritedVideoStudyWidget pager={pager} itemData={data} controller={this._controller}>
        {data.videoUnit && (
          <ClipColumn record={data}>
            {isPortrait && data.vocMeta && <Heading word={data.vocMeta} />}
            <div className={styles.clip}>
              <LoadingBar isDarkTheme loadingMargin="0 0 7px">
                <VideoStudyPlayer />
              </LoadingBar>
            </div>
            {isPortrait && <VocabularyPortraitLayers />}
            <NextVideoAndScriptButton />
          </ClipColumn>
        )}
        {isPortrait ? <CompleteVocabularyPortraitLayer /> : <CompleteVocabularyLandscapeLayer />}
      </InheritedVideoStudyWidget>
    );
  }
}

/**
 * The clip with what belongs to it. It is built only when the clip is first to be seen, since many pages show only
 * their word card.
 */
class ClipColumn extends StatefulWidget<{ record: VideoStudyDataWrapper; children: ReactNode }> {
  override dispose() {
    this.props.record.hasPlayer = false;
  }

  override build() {
    const { record } = this.props;
    const hasCard = InheritedVideoStudyWidget.of(this, { listen: true })?.videoModel.videoCompleteLayerVisible;
    record.hasPlayer ||= !hasCard;
    if (!record.hasPlayer) return null;
    return <div className={`${styles.column} ${hasCard ? styles.covered : ''}`}>{this.props.children}</div>;
  }
}

function createController(vid: string | undefined): VideoPlayerController | null {
  return vid ? VideoPlayerController.videoId(vid) : null;
}

function Heading({ word: { vocabulary, primaryExplains } }: { word: VocMeta }) {
  const [first, second] = explainLines(primaryExplains);
  const room = windowMetrics.value.width - widthBesideWord;
  return (
    <header className={styles.heading}>
      <h2>
        <span style={{ fontSize: fittingFontSize(vocabulary, room, 14, wordStyle) }}>{vocabulary}</span>
      </h2>
      <p>{first}</p>
      <p>{second}</p>
    </header>
  );
}
