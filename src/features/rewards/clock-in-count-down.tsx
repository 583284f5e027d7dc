import type { RespOfClockIn } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { ShareDialog } from '~/kit/share/share-dialog';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock, PeriodicTimer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './clock-in-count-down.module.css';
import { ShareData } from './share-data';

/** Until when a clock-in's coins can be multiplied. Kept here, since the widget is built anew when the phone turns. */
const endTimes = new WeakMap<RespOfClockIn, number>();

function endTimeOf(data: RespOfClockIn): number {
  const end = endTimes.get(data) ?? clock.now() + data.remainSeconds * 1000;
  endTimes.set(data, end);
  return end;
}

/** How long friends can still multiply today's coins, and the button that invites them. */
export class ClockInCountDown extends StatefulWidget<{ data: RespOfClockIn }> {
  private readonly _end = endTimeOf(this.props.data);

  override initState() {
    const timer = this.own(new PeriodicTimer(1000, () => this.setState()));
    timer.start();
  }

  private readonly _invite = () => {
    const { inviteShare, inviteErrTips } = ShareData.instance;
    if (inviteShare) {
      void ShareDialog.showDialog(this, {
        ...inviteShare,
        shareDialogTitle: S.reward.inviteIntoTeam,
        logParams: { content_type: 'clock' },
      });
    } else {
      ToastUtil.showShortToast(inviteErrTips ?? S.tryLater);
    }
    AppLogUtil.onEventV3('click_button', {
      button_type: 'invite_friends',
      content: 'clock_in_success',
      position: 'invite_team_toscholarship',
    });
  };

  override build() {
    const seconds = Math.max(0, Math.ceil((this._end - clock.now()) / 1000));
    const hasTeammates = this.props.data.teamMember >= 2;
    return (
      <div className={styles.countDown}>
        <KivoCornflowerButton
          text={hasTeammates ? '邀请好友，可翻10倍' : '邀请好友，让奖学金翻10倍'}
          onPressed={this._invite}
        />
        <p className={styles.time} style={{ opacity: seconds ? 1 : 0 }}>
          距离今日翻倍机会截止还有<em>{Math.floor(seconds / 3600)}</em>时<em>{Math.floor(seconds / 60) % 60}</em>分
          <em>{seconds % 60}</em>秒
        </p>
      </div>
    );
  }
}
