import type { Invitation } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { RoundPicture } from '~/kit/round-picture';
import { TickerMode } from '~/toolkit/animation/ticker';
import { PeriodicTimer } from '~/toolkit/clock';
import { wholeCharacters } from '~/toolkit/text/whole-characters';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import styles from './others-invitations.module.css';

const rowHeight = 52;
const rowsInSight = 3;
const rowTime = 5000;

/** Other learners, with the coins that they got for inviting friends. The list moves on by itself, without end. */
export class OthersInvitations extends StatefulWidget<{ invitations: Invitation[] }> {
  private _firstRow = 0;

  override initState() {
    const timer = this.own(new PeriodicTimer(rowTime, () => this._showNextRow()));
    timer.start();
  }

  private _showNextRow() {
    if (!TickerMode.enabledFor(this)) return;
    this.setState(() => {
      this._firstRow++;
    });
  }

  override build() {
    const { invitations } = this.props;
    const nameLength = Math.max(0, 6 + Math.trunc((windowMetrics.value.width - 375) / 15));
    // Also the row above those in sight, which is still moving out, and the next one below.
    const rows = Array.from({ length: rowsInSight + 2 }, (_, index) => this._firstRow - 1 + index);
    return (
      <div className={styles.box}>
        <div className={styles.rows} style={{ transform: `translateY(${-this._firstRow * rowHeight}px)` }}>
          {rows.map((row) => {
            const invitation = invitations[row % invitations.length];
            if (!invitation) return null;
            const { avatarUrl, nickName, inviteCount, inviteCoins } = invitation;
            return (
              <div key={row} className={styles.row} style={{ top: row * rowHeight }}>
                <RoundPicture url={avatarUrl} size={32} />
                <p>
                  {wholeCharacters(nickName, nameLength)}已邀请 {inviteCount} 人，获得{inviteCoins}
                </p>
                <Picture name="gold_coin" width={16} height={16} />
              </div>
            );
          })}
        </div>
      </div>
    );
  }
}
