import { saveNormalCompleteFlag } from '~/data/study-flags';
import { VideoPlayerController } from '~/host/video-player-controller';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { KivoRouter } from '~/kit/router/kivo-router';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { windowMetrics } from '~/toolkit/window';
import { LearnBaseState } from '../../session/learn-base-state';
import { studyCompletedRoute } from '../../session/open-study-unit';
import { VideoPlayerWidget } from '../../video/video-player-widget';
import { VideoScenarioType } from '../../video/video-scenario-type';
import { ScriptDataFactory } from '../../welcome/script-data-factory';
import { CompleteVideoLayers } from './complete-video-layers';

const subtitles = ScriptDataFactory.getVideo4ScriptData();

declare module '~/kit/router/routes' {
  interface Routes {
    '//first_complete_video': { isNewUserLanding: boolean };
  }
}

/**
 * Praises the learner for the first day that was studied to its end, and then opens the page with what that day has
 * brought.
 */
export class FirstCompleteVideo extends LearnBaseState<{ isNewUserLanding: boolean }> {
  private _asset = this._getVideoAsset();
  private _controller = VideoPlayerController.asset(this._asset);

  override initState() {
    super.initState();
    this.own(windowMetrics.subscribe(this._onTurn));
    void saveNormalCompleteFlag();
  }

  private _getVideoAsset(): string {
    return `assets/video/study_finish${this.isPortrait ? '_portrait' : ''}.mp4`;
  }

  private readonly _onTurn = () => {
    const asset = this._getVideoAsset();
    if (asset === this._asset) return;
    this.setState(() => {
      this._asset = asset;
      this._controller = VideoPlayerController.asset(asset);
    });
  };

  protected override onBackPressed(): boolean {
    return false;
  }

  private readonly _videoCompletedListener = () => {
    void KivoRouter.navigatorFadePushBySchema(this, studyCompletedRoute, {
      navigatorType: 'pushReplacement',
      params: { isNewUserLanding: this.props.isNewUserLanding },
    });
  };

  protected override buildMainContent() {
    return (
      <LoadingBar isDarkTheme>
        <VideoPlayerWidget
          controller={this._controller}
          needsLooping={false}
          delayInit
          autoPlay
          videoScenarioType={VideoScenarioType.STUDY_FIRST_COMPLETE}
          videoRouteObserver={routeObserver}
        />
        <CompleteVideoLayers
          controller={this._controller}
          subtitles={subtitles}
          videoCompletedListener={this._videoCompletedListener}
        />
      </LoadingBar>
    );
  }
}
