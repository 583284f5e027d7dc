import { Timer } from '~/toolkit/clock';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { playVoice } from '../game-voice';
import styles from './challenge-game-entry-card.module.css';
import { bossOf, type HallPieceProps, toUnlockBossId } from './role-switch-notifier';

/** Milliseconds that the card takes down into its slot, and as many up again. */
const slideTime = 250;
/** The width for the opponent's name, in units of the drawing of the arcade machine, which is 334 wide. */
const nameWidth = 120;

/**
 * The card in the slot of the hall's arcade machine, with the name of the opponent. When the learner chooses another
 * opponent, the card slides down, and comes up again with the new name.
 */
export class ChallengeGameEntryCard extends StatefulWidget<HallPieceProps> {
  private _bossId = this.props.roleSwitchNotifier.value;
  private _isCardDown = false;
  private _stopVoice = () => {};
  private readonly _swapTimer = this.own(new Timer(slideTime, () => this._showBoss()));

  override initState() {
    this.own(() => this._stopVoice());
    const { roleSwitchNotifier } = this.props;
    this.own(
      roleSwitchNotifier.subscribe(() => (roleSwitchNotifier.isChosen ? this._startAnimation() : this._showBoss())),
    );
  }

  private _startAnimation() {
    this._swapTimer.start();
    this._stopVoice();
    this._stopVoice = playVoice('Tape_insert');
    this.setState(() => {
      this._isCardDown = true;
    });
  }

  private _showBoss() {
    this.setState(() => {
      this._bossId = this.props.roleSwitchNotifier.value;
      this._isCardDown = false;
    });
  }

  override build() {
    return (
      <div className={styles.slot}>
        <div className={`${styles.card} ${this._isCardDown ? styles.down : ''}`}>{this._buildLabel()}</div>
      </div>
    );
  }

  private _buildLabel() {
    if (this._bossId === toUnlockBossId) return <p className={styles.name}>-敬请期待-</p>;
    if (this._bossId <= 0) return null;
    const { bossName = '-敬请期待-', vocSize = 0 } = bossOf(this.props.bossList, this._bossId) ?? {};
    const availableWidth = ((windowMetrics.value.width - 40) / 334) * nameWidth;
    const fontSize = fittingFontSize(bossName, availableWidth, 10, { fontSize: 16, fontWeight: 600 });
    return (
      <>
        <p className={styles.name} style={{ fontSize }}>
          {bossName}
        </p>
        {vocSize > 0 && <p className={styles.words}>词汇量{vocSize}</p>}
      </>
    );
  }
}
