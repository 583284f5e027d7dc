import type { SecureGame } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { deployment } from '~/host/deployment';
import type { Loaded } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { StatusIcons } from '~/kit/status-icons';
import { VectorAnimation } from '~/kit/vector-animation';
import { Curves } from '~/toolkit/animation/curves';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { routeOf } from '~/toolkit/navigation/route-view';
import { getNotchTopPadding } from '~/toolkit/notch';
import { StatefulWidget } from '~/toolkit/widget';
import { VideoScenarioType } from '../../video/video-scenario-type';
import { BossClip } from '../boss-clip';
import { bossIntro, bossLogName } from '../bosses';
import { playVoice } from '../game-voice';
import { HeroRadialExpansion } from '../hero-radial-expansion';
import { ExerciseChallengePage } from '../round/exercise-challenge-page';
import { WholeScreenPicture } from '../whole-screen-picture';
import styles from './challenge-game-ready-go.module.css';

export interface ChallengeGameReadyGoProps {
  bossName: string;
  bossId: number;
  /** Whether the learner has never won against this opponent. If there is a clip, it is then the longer one. */
  isFirstPlaying: boolean;
  /** The round, which may still be loading. */
  game: Promise<Loaded<SecureGame>>;
}

/** Milliseconds from the end of the "ready, go" animation until the page of the round opens. */
const roundDelay = 500;
/** Milliseconds in which the page of the round fades in, and the opponent's picture flies to its place there. */
const flightTime = 750;
/** Milliseconds from the opening of the round until this page, which it covers, is emptied. */
const clearDelay = 2000;

/** The page before a round: the opponent speaks, then "ready, go" appears. Meanwhile the round is loaded. */
export class ChallengeGameReadyGo extends StatefulWidget<ChallengeGameReadyGoProps> {
  private readonly _intro = bossIntro(this.props.bossId, this.props.isFirstPlaying);
  private _stage: 'clip' | 'ready go' | 'end' | 'over' = 'clip';
  private _game: SecureGame | null = null;
  private _stopVoice = () => {};
  private readonly _roundTimer = this.own(new Timer(roundDelay, () => void this._openRound()));
  private readonly _clearTimer = this.own(new Timer(clearDelay, () => this._showStage('over')));

  override initState() {
    void this.props.game.then(({ data }) => {
      this._game = data;
    });
    this.own(() => this._stopVoice());
    AppLogUtil.onEventV3('enter_page', {
      content: 'ready_go',
      type: this.props.isFirstPlaying ? 'long' : 'short',
    });
  }

  private _showStage(stage: ChallengeGameReadyGo['_stage']) {
    this.setState(() => {
      this._stage = stage;
    });
  }

  private readonly _startReadyGo = () => {
    this._stopVoice = playVoice('Ready_go');
    this._showStage('ready go');
  };

  private readonly _onReadyGoEnd = () => {
    this._showStage('end');
    this._roundTimer.start();
  };

  private async _openRound() {
    // Opens no round for a learner who has just gone back.
    if (!(await onceUncovered(this))) return;
    const { bossId, bossName, game } = this.props;
    const enterFrom = 'boss_card';
    const page = (
      <ExerciseChallengePage
        bossName={bossName}
        bossId={bossId}
        enterFrom={enterFrom}
        flightShuttleImage={this._intro.flyingPicture}
        game={this._game ?? game}
      />
    );
    void KivoRouter.navigatorFadeInPushByWidget(this, page, {
      animationDuration: flightTime,
      animateCurve: Curves.easeInOutSine,
    });
    AppLogUtil.onEventV3('enter_page', {
      content: 'excercise_game',
      position: bossLogName(bossId),
      enter_from: enterFrom,
    });
    this._clearTimer.start();
  }

  override build() {
    return (
      <>
        <StatusIcons color="light" />
        <KivoScaffold backgroundColor="var(--accent-dark)" body={this._stage !== 'over' && this._buildStage()} />
      </>
    );
  }

  private _buildStage() {
    const { vid, startPicture, endPicture } = this._intro;
    return (
      <>
        <BossClip
          vid={vid}
          cover={
            'stored' in startPicture ? (
              <WholeScreenPicture url={deployment.imageStorageUrl + startPicture.stored} />
            ) : (
              <Picture name={startPicture.bundled} width="100%" height="100%" fit="cover" />
            )
          }
          timeWithoutClip={500}
          videoScenarioType={VideoScenarioType.CHALLENGE_GAME_READY_GO}
          onOver={this._startReadyGo}
        />
        {this._stage === 'end' && (
          <div className={styles.end}>
            <HeroRadialExpansion showPlaceHolder>
              <Picture name={endPicture} className={styles.picture} />
            </HeroRadialExpansion>
          </div>
        )}
        <KivoGestureDetector
          className={styles.back}
          style={{ top: getNotchTopPadding() }}
          aria-label="返回"
          onTap={() => routeOf(this)?.close()}
        >
          <Picture name="challenge_entry_back_icon" width={36} height={36} />
        </KivoGestureDetector>
        <VectorAnimation
          file="ready_go"
          animation="ready+go"
          isPaused={this._stage !== 'ready go'}
          onCompleted={this._onReadyGoEnd}
          className={styles.readyGo}
        />
      </>
    );
  }
}
