import { type CSSProperties, createRef } from 'react';
import type { RespOfReportGameResult, SecureGame } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { type Loaded, type LoadFailure, retryTime } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { StatusIcons } from '~/kit/status-icons';
import { AccordionTransformer } from '~/kit/transformer/accordion-transformer';
import { IndexController } from '~/kit/transformer/index-controller';
import { TransformerPageView } from '~/kit/transformer/transformer-page-view';
import { Curves } from '~/toolkit/animation/curves';
import { delay } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { getNotchTopPadding } from '~/toolkit/notch';
import { NeverScrollableScrollPhysics } from '~/toolkit/scrolling/physics';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { beginRound } from '../begin-round';
import { bossLogName } from '../bosses';
import { GameBgmMuteButton } from '../game-bgm-mute-button';
import { backToHall } from '../hall-route';
import { ChallengeResultSuccess } from '../result/challenge-result-success';
import { ChallengeResultWidget, enterFromRetry } from '../result/challenge-result-widget';
import { StayClock } from '../stay-clock';
import styles from './exercise-challenge-page.module.css';
import { ExerciseCommon, hasNextRound } from './exercise-common';
import { ExerciseProgress } from './exercise-progress';
import { GameStatus, Round } from './round';

export interface ExerciseChallengePageProps {
  bossName: string;
  bossId: number;
  enterFrom: string;
  flightShuttleImage?: string;
  /** The round, which may still be loading. */
  game: SecureGame | Promise<Loaded<SecureGame>>;
}

const cardHeight = 480;
/** Pixels of height that are kept free above and below the card, without those of the notch. */
const heightAround = 146;
const tilt = new AccordionTransformer(Math.PI / 8);
const physics = new NeverScrollableScrollPhysics();

/** The page on which the learner plays against an opponent, round after round. */
export class ExerciseChallengePage extends StatefulWidget<ExerciseChallengePageProps> {
  /** The rounds on the pager's two pages, which take turns: the next round always begins on the other page. */
  private readonly _rounds: Round[] = [];
  private _page = 0;
  private _failure: LoadFailure | null = null;
  private _hasWon = false;
  private _enterFrom = this.props.enterFrom;
  /** The number of the round with which the page opened, for the analytics. 1 if that round was still being loaded. */
  private readonly _firstRoundNumber = this.props.game instanceof Promise ? 1 : this.props.game.bossRound;
  private readonly _progress = createRef<ExerciseProgress>();
  private readonly _pages = this.own(new IndexController());
  private readonly _stayClock = this.own(new StayClock());
  private _leaveDialog: BuildContext | null = null;

  private get _round(): Round | undefined {
    return this._rounds[this._page];
  }

  private get _isRoundOver(): boolean {
    return this._round?.status !== null;
  }

  override initState() {
    const { game } = this.props;
    if (game instanceof Promise) void this._loadRound(game);
    else this._open(game);
  }

  override dispose() {
    for (const round of this._rounds) round.dispose();
  }

  private readonly _retry = () => this._loadRound(beginRound(this.props.bossId), retryTime);

  private async _loadRound(request: Promise<Loaded<SecureGame>>, leastTime = 0) {
    this.setState(() => {
      this._failure = null;
    });
    const [{ data, failure }] = await Promise.all([request, delay(leastTime)]);
    // Opens the round only once nothing covers the page. If it opened before that and the page closed, the learner
    // would lose a round that they never saw.
    if (!(await onceUncovered(this))) return;
    this.setState(() => {
      this._failure = failure;
      if (data) this._open(data);
    });
  }

  private _open(game: SecureGame) {
    this._rounds[this._page]?.dispose();
    this._rounds[this._page] = new Round(game, this._onAnswer);
  }

  private readonly _onAnswer = (isRight: boolean) => {
    if (isRight) this._progress.current?.win1Score();
    else this._progress.current?.failChallenge();
    if (!this._isRoundOver) return;
    // Closes the dialog that asks about leaving, if the time has run out below it.
    if (this._leaveDialog) routeOf(this._leaveDialog)?.close();
    this._logTime();
    this.setState(() => {
      this._hasWon = isRight;
    });
  };

  private readonly _completeCallback = (response: RespOfReportGameResult) => {
    if (hasNextRound(response)) {
      AppLogUtil.onEventV3('notice_popup_show', { content: 'challenge_success', type: 'has_chance' });
      return;
    }
    const { bossId, bossName } = this.props;
    const { bossRound = 0, exercise } = this._round ?? {};
    const page = (
      <ChallengeResultWidget
        bossId={bossId}
        bossRound={bossRound}
        respOfReportGameResult={response}
        failedExercise={response.gameStatus === GameStatus.won ? undefined : exercise}
        buildRound={(game) => (
          <ExerciseChallengePage bossName={bossName} bossId={bossId} enterFrom={enterFromRetry} game={game} />
        )}
      />
    );
    void KivoRouter.navigatorFadePushByWidget(this, page, {
      navigatorType: 'pushReplacement',
      animationDuration: 500,
      animateCurve: Curves.fastOutSlowIn,
    });
  };

  private readonly _startNextRound = (game: SecureGame) => {
    this._page = 1 - this._page;
    this._open(game);
    this._progress.current?.reset();
    this.setState(() => {
      this._hasWon = false;
    });
    void this._pages.next();
    this._stayClock.restart();
    this._enterFrom = 'challege_success_next_turn';
    AppLogUtil.onEventV3('enter_page', {
      content: 'excercise_game',
      position: bossLogName(this.props.bossId),
      enter_from: this._enterFrom,
    });
  };

  private readonly _exit = () =>
    this.act(async () => {
      if (this._round && !this._isRoundOver && !(await this._askToLeave())) return;
      this._round?.leave();
      backToHall(this);
    });

  private async _askToLeave(): Promise<boolean> {
    const log = (parameters = {}) =>
      AppLogUtil.onEventV3('notice_popup_show', { content: 'leave_challenge_game', ...parameters });
    log();
    const isLeaving = await UIUtil.showDialogWithoutSafeArea<boolean>(this, {
      onWillPop: () => false,
      builder: (dialog) => {
        this._leaveDialog = dialog;
        const title = '游戏计时中，如选择离开则本回合将直接判定为失败，请好好考虑～';
        return <KivoDialog title={title} negative="留下" positive="离开" blur />;
      },
    });
    this._leaveDialog = null;
    if (isLeaving !== undefined) log({ button_type: isLeaving ? 'leave' : 'cancel' });
    if (isLeaving === false) this._logTime();
    return isLeaving === true;
  }

  private _logTime() {
    AppLogUtil.onEventV3('stay_page', {
      content: 'excercise_game',
      position: bossLogName(this.props.bossId),
      enter_from: this._enterFrom,
      turn_num: this._firstRoundNumber,
      duration: String(this._stayClock.duration),
    });
  }

  private readonly _buildRound = (page: number) => {
    const round = this._rounds[page];
    if (!round) return null;
    const { bossId } = this.props;
    return (
      <ExerciseCommon
        round={round}
        completeCallback={this._completeCallback}
        result={(response) => (
          <ChallengeResultSuccess
            bossId={bossId}
            bossRound={round.bossRound}
            respOfReportGameResult={response}
            startAgainCallback={this._startNextRound}
          />
        )}
      />
    );
  };

  override build() {
    const onWillPop = () => {
      void this._exit();
      return false;
    };
    return (
      <WillPopScope onWillPop={onWillPop}>
        <KivoScaffold
          appBar={!this._round && <KivoCustomAppBar onLeftActionTab={this._exit} />}
          body={this._round ? this._buildGame(this._round) : this._buildLoading()}
        />
      </WillPopScope>
    );
  }

  private _buildLoading() {
    if (!this._failure) return <LoadingBar initialShow />;
    return (
      <LoadingErrorDefault
        errorType={this._failure.errorType}
        errorTitle={this._failure.errorTitle}
        retryCallback={this._retry}
        showBackButton
        backCallback={() => backToHall(this)}
      />
    );
  }

  private _buildGame({ bossRound }: Round) {
    const { bossName, bossId, flightShuttleImage } = this.props;
    const top = getNotchTopPadding();
    const availableHeight = windowMetrics.value.height - top - heightAround;
    const style = { paddingTop: top, '--scale': Math.min(1, availableHeight / cardHeight) } as CSSProperties;
    return (
      <div className={styles.game} style={style}>
        <StatusIcons color="light" />
        <Picture name="challenge_exercise_bg" className={styles.ground} />
        <header className={styles.top}>
          <KivoGestureDetector className={styles.back} aria-label="返回" onTap={this._exit}>
            <Picture name="game_back_arr_black" width={36} height={36} />
          </KivoGestureDetector>
          <h1 className={styles.title}>第 {bossRound} 回合</h1>
          <GameBgmMuteButton className={styles.music} />
        </header>
        <div className={styles.progress}>
          <ExerciseProgress
            ref={this._progress}
            bossName={bossName}
            bossId={bossId}
            flightShuttleImage={flightShuttleImage}
          />
          {this._hasWon && <Picture name="ic_challenge_win" width={37} height={22} className={styles.win} />}
        </div>
        <div className={styles.rounds}>
          <div className={styles.pages}>
            <TransformerPageView
              loop
              itemCount={2}
              itemBuilder={this._buildRound}
              controller={this._pages}
              transformer={tilt}
              curve={Curves.easeOutSine}
              duration={450}
              physics={physics}
            />
          </div>
        </div>
      </div>
    );
  }
}
