import type { Share } from '~/data/messages';
import { Setting } from '~/data/setting';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { pressDialogButton } from '~/kit/dialogs/press-dialog-button';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { WholeWords } from '~/kit/display/whole-words';
import { Picture } from '~/kit/picture';
import { ShareDialog } from '~/kit/share/share-dialog';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import styles from './invite-stay-dialog.module.css';
import { Showings } from './showings';

export interface InviteStayDialogProps {
  dialogTitle: string;
  onInvite(): void;
}

const showings = new Showings(SpKeys.inviteStayDialogHasShowTimes, () => Setting.instance.getInviteDialogTimes());

/** Asks a learner who leaves with the day's coins to invite friends, who would multiply them. */
export class InviteStayDialog extends StatefulWidget<InviteStayDialogProps> {
  static needShowInviteStayDialog(): Promise<boolean> {
    return showings.areLeft();
  }

  /** Opens the dialog, which only its two buttons close. */
  static async showDialog(context: BuildContext, dialogTitle: string, share: Share): Promise<void> {
    AppLogUtil.onEventV3('notice_popup_show', { content: 'invite_group' });
    void showings.add();
    await UIUtil.showDialogWithoutSafeArea(context, {
      onWillPop: () => false,
      builder: () => <InviteStayDialog dialogTitle={dialogTitle} onInvite={() => invite(context, share)} />,
    });
  }

  override build() {
    const { dialogTitle, onInvite } = this.props;
    return (
      <div className={styles.card}>
        <Picture name="invite_stay_dialog_bg" width={300} height={150} />
        <WholeWords className={styles.title} text={dialogTitle} />
        <KivoGestureDetector className={styles.button} onTap={() => pressDialogButton(this, onInvite)}>
          {S.reward.inviteNow}
        </KivoGestureDetector>
        <KivoGestureDetector className={styles.close} aria-label="关闭" onTap={() => pressDialogButton(this)}>
          <Picture name="back_close" width={28} height={28} />
        </KivoGestureDetector>
      </div>
    );
  }
}

function invite(context: BuildContext, share: Share): void {
  void ShareDialog.showDialog(context, { ...share, shareDialogTitle: S.reward.inviteIntoTeam });
  AppLogUtil.onEventV3('click_button', {
    button_type: 'invite_friends',
    content: 'notice_popup_show',
    position: 'invite_group',
  });
}
