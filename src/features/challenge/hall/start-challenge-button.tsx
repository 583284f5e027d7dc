import type { Boss, RespOfGetBossList } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { delay, Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { whileHeld } from '~/toolkit/gestures/while-held';
import { routeOf } from '~/toolkit/navigation/route-view';
import { decisive } from '~/toolkit/stillness';
import { StatefulWidget } from '~/toolkit/widget';
import { purse } from '../../tasks/purse';
import { beginRound } from '../begin-round';
import { bossLogName } from '../bosses';
import { bossOf, type HallPieceProps } from './role-switch-notifier';
import styles from './start-challenge-button.module.css';

interface StartChallengeButtonProps extends HallPieceProps {
  data: RespOfGetBossList;
  /** Called when the learner comes back from a round, but not if they turned back before its page opened. */
  onRoundPlayed(): void;
}

/** Milliseconds for which the button stays down after a tap, at least. */
const pressTime = 150;
/** Milliseconds until the code of a round is loaded, so that this doesn't disturb the hall while it slides in. */
const prepareDelay = 1000;

const loadIntro = () => import('../intro/challenge-game-ready-go');

/** The button that starts a round, with the price. */
export class StartChallengeButton extends StatefulWidget<StartChallengeButtonProps> {
  private _isPressed = false;

  override initState() {
    this.own(Timer.run(prepareDelay, () => void loadIntro()));
  }

  private get _boss(): Boss | undefined {
    return bossOf(this.props.bossList, this.follow(this.props.roleSwitchNotifier));
  }

  private _setPressed(isPressed: boolean) {
    this.setState(() => {
      this._isPressed = isPressed;
    });
  }

  private async _start({ bossId, bossName, bossPrice, bossRound }: Boss) {
    this._setPressed(true);
    const [{ ChallengeGameReadyGo }] = await Promise.all([loadIntro(), delay(pressTime)]);
    this._setPressed(false);
    // A learner who has left the hall meanwhile mustn't pay for a round.
    if (!routeOf(this)?.isCurrent) return;
    AppLogUtil.onEventV3('click_button', { content: bossLogName(bossId), button_type: 'start_challenge' });
    if (this.props.data.challengeChance <= 0 && !purse.canPay(bossPrice)) {
      ToastUtil.showShortToast('奖学金不足，去学习吧');
      return;
    }
    this.props.roleSwitchNotifier.isChosen = true;
    const game = beginRound(bossId);
    const intro = <ChallengeGameReadyGo bossName={bossName} bossId={bossId} isFirstPlaying={!bossRound} game={game} />;
    if (await KivoRouter.navigatorPushByWidget(this, intro)) this.props.onRoundPlayed();
  }

  override build() {
    const boss = this._boss;
    if (boss?.enableChallenge !== 1) {
      return (
        <div className={styles.row}>
          <Picture name={boss ? 'challenge_entry_button_no_chance' : 'challenge_entry_button_lock'} {...buttonSize} />
          {boss && <p className={styles.beaten}>今日已通关</p>}
        </div>
      );
    }
    return (
      <div className={styles.row}>
        <KivoGestureDetector
          aria-label="开始挑战"
          {...decisive}
          {...whileHeld((isHeld) => this._setPressed(isHeld))}
          onTap={() => this.act(() => this._start(boss))}
        >
          <Picture name={`challenge_entry_button_start${this._isPressed ? '_press' : ''}`} {...buttonSize} />
          <p className={styles.price}>
            {this.props.data.challengeChance > 0 ? (
              '免费'
            ) : (
              <>
                -{boss.bossPrice}
                <Picture name="coin" width={16} height={16} />
              </>
            )}
          </p>
        </KivoGestureDetector>
      </div>
    );
  }
}

const buttonSize = { width: 240, height: 57 };
