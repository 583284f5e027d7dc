import type { ReactNode } from 'react';
import type { Exercise, RespOfReportGameResult, SecureGame } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoScaffold } from '~/kit/scaffold';
import { StatusIcons } from '~/kit/status-icons';
import { Curves } from '~/toolkit/animation/curves';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { getNotchTopPadding } from '~/toolkit/notch';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import { bossLogName } from '../bosses';
import { backToHall } from '../hall-route';
import { GameStatus } from '../round/round';
import { ChallengeResultFailure } from './challenge-result-failure';
import { ChallengeResultSuccess } from './challenge-result-success';
import { ChallengeResultVideo } from './challenge-result-video';
import styles from './challenge-result-widget.module.css';

export interface ChallengeResultWidgetProps {
  bossId: number;
  bossRound: number;
  respOfReportGameResult: RespOfReportGameResult;
  /** The question at which a round was lost. */
  failedExercise?: Exercise | undefined;
  /** The page of another round against the same opponent. */
  buildRound(game: SecureGame): ReactNode;
}

/** The `enter_from` of a round that is played after a defeat, for the analytics. */
export const enterFromRetry = 'challege_fail_try_again';

const physics = new ClampingScrollPhysics();

/**
 * The result of a round after which no other begins by itself. A clip in which the opponent speaks comes first, except
 * after a victory for which the service wants none (`winInfo.style`).
 */
export class ChallengeResultWidget extends StatefulWidget<ChallengeResultWidgetProps> {
  private readonly _hasWon = this.props.respOfReportGameResult.gameStatus === GameStatus.won;
  private readonly _hasVideo = !this._hasWon || this.props.respOfReportGameResult.winInfo?.style === 1;
  private _isResultShown = !this._hasVideo;

  private readonly _backToGameEntry = () => backToHall(this);

  private readonly _showResult = () => {
    this.setState(() => {
      this._isResultShown = true;
    });
    const { failInfo, totalCoins } = this.props.respOfReportGameResult;
    const canPay = totalCoins >= (failInfo?.bossPrice ?? 0);
    const retryOption = failInfo?.remainChance ? 'has_chance' : canPay ? 'use_coins_to_game' : 'no_chance';
    AppLogUtil.onEventV3('notice_popup_show', {
      content: this._hasWon ? 'challenge_success' : 'challenge_fail',
      type: this._hasWon ? 'no_chance' : retryOption,
    });
  };

  private readonly _retry = (game: SecureGame) => {
    const { bossId, buildRound } = this.props;
    void KivoRouter.navigatorFadePushByWidget(this, buildRound(game), {
      navigatorType: 'pushReplacement',
      animationDuration: 500,
      animateCurve: Curves.fastOutSlowIn,
    });
    AppLogUtil.onEventV3('enter_page', {
      content: 'excercise_game',
      position: bossLogName(bossId),
      enter_from: enterFromRetry,
    });
  };

  override build() {
    const { respOfReportGameResult } = this.props;
    const { bossVid, bossImage, totalCoins } = respOfReportGameResult;
    const top = getNotchTopPadding();
    const onWillPop = () => {
      this._backToGameEntry();
      return false;
    };
    return (
      <WillPopScope onWillPop={onWillPop}>
        <KivoScaffold
          backgroundColor="var(--accent-dark)"
          body={
            <>
              <StatusIcons color="light" />
              {this._hasVideo && (
                <ChallengeResultVideo vid={bossVid} imageCoverUrl={bossImage} playCallback={this._showResult} />
              )}
              {this._isResultShown && (
                <div className={this._hasVideo ? styles.veil : styles.plain}>
                  <KivoSingleChildScrollView physics={physics} className={styles.result}>
                    {/* Leaves room above the card for the back button and the coins. */}
                    <div style={{ padding: `calc(${top}px + 9.45vh) 0 24px` }}>{this._buildResultContent()}</div>
                  </KivoSingleChildScrollView>
                </div>
              )}
              {this._hasVideo && (
                <header className={styles.bar} style={{ top }}>
                  <KivoGestureDetector className={styles.back} aria-label="返回" onTap={this._backToGameEntry}>
                    <Picture name="challenge_entry_back_icon" width={36} height={36} />
                  </KivoGestureDetector>
                  <p className={styles.coins}>
                    <Picture name="gold_coin" width={30} height={30} className={styles.coin} />
                    {totalCoins}
                  </p>
                </header>
              )}
            </>
          }
        />
      </WillPopScope>
    );
  }

  private _buildResultContent() {
    const { bossId, bossRound, respOfReportGameResult, failedExercise } = this.props;
    const result = { bossId, bossRound, respOfReportGameResult, backToMainCallback: this._backToGameEntry };
    if (this._hasWon) return <ChallengeResultSuccess {...result} />;
    return <ChallengeResultFailure {...result} failedExercise={failedExercise} startAgainCallback={this._retry} />;
  }
}
