import type { RespOfReportGameResult, SecureGame } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Picture } from '~/kit/picture';
import { VectorAnimation } from '~/kit/vector-animation';
import { Timer } from '~/toolkit/clock';
import { completedSEPlay } from '../../sound/sound-effects';
import { CountDown } from '../round/count-down';
import styles from './challenge-result-success.module.css';
import { Opponents, ResultCard, Streak } from './result-card';
import { startAgain } from './start-again';

export interface ChallengeResultSuccessProps {
  bossId: number;
  bossRound: number;
  respOfReportGameResult: RespOfReportGameResult;
  /** Plays the next round. If none follows, the card's button leads back to the hall instead. */
  startAgainCallback?: (game: SecureGame) => void;
  backToMainCallback?: () => void;
}

/** Milliseconds until the card shows the coins for the round. */
const awardDelay = 1300;
/** Milliseconds from then until the next round begins by itself. */
const nextRoundDelay = 5000;

/**
 * The card of a round that was won. If another round follows, it shows the coins for this one and a button to the next;
 * if not, how many rounds were won in a row and a button back to the hall.
 */
export class ChallengeResultSuccess extends LifecycleState<ChallengeResultSuccessProps> {
  private readonly _hasNextRound = !this.props.respOfReportGameResult.winInfo?.style;
  private readonly _countDown = this.own(new CountDown(nextRoundDelay));
  private readonly _awardTimer = this.own(new Timer(awardDelay, () => this._countDown.start()));
  private _showsAward = false;
  /** Whether the next round was asked for. If it doesn't come, only a tap asks again, and not the countdown. */
  private _isNextRoundRequested = false;

  override initState() {
    super.initState();
    completedSEPlay();
    this._countDown.addListener(this._onCountDown);
    if (this.isInSight) this.onResume();
  }

  /** Stops the card's timers, so that a learner who was away finds the card unchanged. */
  protected override onPause() {
    this._awardTimer.cancel();
    this._countDown.stop();
  }

  protected override onResume() {
    if (this._hasNextRound && !this._isNextRoundRequested)
      (this._showsAward ? this._countDown : this._awardTimer).start();
  }

  private readonly _onCountDown = () => {
    this.setState(() => {
      this._showsAward = true;
    });
    if (!this._countDown.timeLeft) void this._startAgain();
  };

  private readonly _startAgain = () =>
    this.act(async () => {
      const { bossId, startAgainCallback } = this.props;
      this._isNextRoundRequested = true;
      this._countDown.stop();
      if (startAgainCallback) await startAgain(this, bossId, startAgainCallback);
    });

  private readonly _leave = () => {
    this.props.backToMainCallback?.();
    AppLogUtil.onEventV3('click_button', { content: 'challenge_success', button_type: 'challenge_other_people' });
  };

  override build() {
    const { bossRound, respOfReportGameResult } = this.props;
    const { dailyWinCount, dailyWinAward } = respOfReportGameResult;
    const message = this._hasNextRound ? (
      '哇！你真是厉害，继续加油呀～'
    ) : (
      <Streak rounds={dailyWinCount} coins={dailyWinAward}>
        不如换个角色挑战呀
      </Streak>
    );
    return (
      <ResultCard
        outcome="success"
        bossRound={bossRound}
        message={message}
        className={this._hasNextRound ? styles.inGame : styles.outOfGame}
      >
        {this._hasNextRound ? this._buildInGameContent() : this._buildOutGameContent()}
      </ResultCard>
    );
  }

  private _buildInGameContent() {
    const { isRunning, timeLeft, secondsLeft } = this._countDown;
    const look = this._showsAward ? '' : styles.hidden;
    const label =
      isRunning && timeLeft ? (
        <>
          <span className={styles.seconds}>{secondsLeft}s</span> 后进下一回合
        </>
      ) : (
        '进下一回合'
      );
    return (
      <>
        <div className={styles.coins}>
          <VectorAnimation file="coins_pile" animation="light" loop />
          <VectorAnimation file="coins_pile" animation="coin" />
        </div>
        <p className={`${styles.award} ${look}`}>
          +{this.props.respOfReportGameResult.winInfo?.roundAward ?? 0}
          <Picture name="gold_coin" width={24} height={24} />
        </p>
        <div className={`${styles.next} ${look}`}>
          <KivoCornflowerButton text={label} onPressed={this._startAgain} />
        </div>
      </>
    );
  }

  private _buildOutGameContent() {
    return (
      <>
        <div className={styles.opponents}>
          <Opponents bossId={this.props.bossId} badge="win" />
        </div>
        <KivoCornflowerButton text="挑战其他人" onPressed={this._leave} />
      </>
    );
  }
}
