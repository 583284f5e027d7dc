import { AppLogUtil } from '~/host/app-log';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { Navigator } from '~/toolkit/navigation/navigator';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { OrientationInherited } from '../../session/orientation-inherited';
import { ScriptButton } from '../../video/script-button';
import { SpeedButton } from '../../video/speed-button';
import { InheritedVideoStudyWidget } from '../inherited-video-study-widget';
import { logScriptButtonEvent, logSpeedButtonEvent } from './choice-events';
import styles from './playing-tool-layer.module.css';
import { VideoBottomToolbar } from './video-bottom-toolbar';

/** The controls over a clip that is paused. Touches beside them, and on the play sign, go to the player below. */
export class PlayingToolLayer extends StatefulWidget {
  private _hub: InheritedVideoStudyWidget | null = null;
  private _loadingBar: LoadingBar | null = null;

  override didMount() {
    this._hub = InheritedVideoStudyWidget.of(this);
    this._loadingBar = LoadingBar.of(this);
    this._loadingBar?.hideLoading();
  }

  /** If the tools go because the clip is to play, the loading bar shows until it does. */
  override dispose() {
    if (this._hub?.videoModel.isVideoPause === false) this._loadingBar?.showLoading();
  }

  private readonly _skip = () => {
    const wordPage = InheritedVideoStudyWidget.of(this) as InheritedVideoStudyWidget;
    AppLogUtil.onEventV3('click_button', { content: 'daily_study', button_type: 'skip_video' });
    wordPage.videoModel.pageActive = true;
    wordPage.skip();
  };

  private readonly _leave = () => void Navigator.of(this)?.maybePop();
  private readonly _switchOrientation = () => this.find(OrientationInherited)?.switchOrientation();

  override build() {
    const wordPage = InheritedVideoStudyWidget.of(this, { listen: true });
    if (!wordPage) return null;
    return (
      <div className={styles.layer}>
        <Picture name="video_play" alt="播放" width={48} height={48} className={styles.play} />
        {isLandscape() ? this._buildLandscapeContent(wordPage) : this._buildVerticalContent()}
      </div>
    );
  }

  private _buildVerticalContent() {
    return (
      <>
        <KivoGestureDetector className={styles.skip} onTap={this._skip}>
          <span>跳过视频</span>
        </KivoGestureDetector>
        <div className={styles.toolbar}>
          <VideoBottomToolbar />
        </div>
      </>
    );
  }

  private _buildLandscapeContent(wordPage: InheritedVideoStudyWidget) {
    const { pager } = wordPage;
    return (
      <>
        <div className={styles.top}>
          <KivoGestureDetector aria-label="返回" onTap={this._leave}>
            <Picture name={pager.occasion.landscapeBackPicture} width={28} height={28} />
          </KivoGestureDetector>
          <span className={styles.title}>{titleOf(wordPage)}</span>
          {pager.occasion.hasPortraitButton && (
            <KivoGestureDetector className={styles.turn} onTap={this._switchOrientation}>
              {S.study.portraitMode}
            </KivoGestureDetector>
          )}
        </div>
        {!pager.occasion.alwaysShowsClipSettings && (
          <div className={styles.choices}>
            <ScriptButton notifier={pager.scriptNotifier} className={styles.choice} onChosen={logScriptButtonEvent} />
            <SpeedButton
              notifier={pager.videoSpeedNotifier}
              className={styles.choice}
              buildContent={(speed) => speed}
              onChosen={logSpeedButtonEvent}
            />
          </div>
        )}
        <div className={styles.bottom}>
          <VideoBottomToolbar />
        </div>
      </>
    );
  }
}

/** The title over a clip in landscape. In a study session, it counts the words of this round of study. */
function titleOf({ pager, userVocPackage }: InheritedVideoStudyWidget): string {
  if (pager.isLoadingFromVocId) return S.study.wordMeaning;
  if (!userVocPackage) return `本组单词 0/0`;
  const { studyCountPerRound, remainCountPerRound } = userVocPackage;
  return `本组单词 ${studyCountPerRound + 1}/${studyCountPerRound + remainCountPerRound}`;
}
