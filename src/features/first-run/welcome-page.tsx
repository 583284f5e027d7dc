import { AppLogUtil } from '~/host/app-log';
import { VideoPlayerController } from '~/host/video-player-controller';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LeaveScope } from '~/kit/pages/leave-scope';
import { KivoScaffold } from '~/kit/scaffold';
import { StatusIcons } from '~/kit/status-icons';
import { routeObserver } from '~/toolkit/navigation/route-observer';
import { StatefulWidget } from '~/toolkit/widget';
import { VideoPlayerWidget } from '../video/video-player-widget';
import { VideoScenarioType } from '../video/video-scenario-type';
import { LandingStage, type LandingStageData } from '../welcome/landing-stage-data';
import { InheritedWelcomeWidget } from './inherited-welcome-widget';
import { Layers } from './layers';
import { stageTimes, WelcomeStage } from './welcome-stage';

/** The stage at which the welcome begins: the one that the phone has stored, or else the first one. */
function stageOf({ stage, plan }: LandingStageData): WelcomeStage {
  if (plan && (stage === LandingStage.bookChosen || stage === 2)) return WelcomeStage.STUDY_PLAN;
  return stage === LandingStage.vocabularyTested ? WelcomeStage.VOCABULARY_RESULT : WelcomeStage.WELCOME;
}

/** A newcomer's welcome: a clip of the mascot, with layers over it that lead to a word book and its first study. */
export class WelcomePage extends StatefulWidget<{ landingData: LandingStageData }> {
  private readonly _stage = stageOf(this.props.landingData);
  private readonly _controller = VideoPlayerController.asset('assets/video/welcome.mp4');

  override initState() {
    AppLogUtil.onEventV3('enter_page', { content: 'anchor_welcome' });
  }

  override build() {
    const clip = (
      <LoadingBar isDarkTheme>
        <VideoPlayerWidget
          controller={this._controller}
          needsLooping={false}
          autoPlay={this._stage !== WelcomeStage.VOCABULARY_RESULT}
          autoPlayWithTime={stageTimes[this._stage].start}
          aspectRatio={9 / 16}
          videoScenarioType={VideoScenarioType.WELCOME_PORTRAIT_SCREEN}
          videoRouteObserver={routeObserver}
        />
        <Layers controller={this._controller} />
      </LoadingBar>
    );
    return (
      <LeaveScope>
        <InheritedWelcomeWidget
          controller={this._controller}
          currentStage={this._stage}
          localPlan={this.props.landingData.plan}
        >
          <StatusIcons color="light" />
          <KivoScaffold body={clip} />
        </InheritedWelcomeWidget>
      </LeaveScope>
    );
  }
}
