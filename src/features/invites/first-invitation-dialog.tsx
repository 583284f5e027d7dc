import type { SpUtil } from '~/data/preferences';
import { AdvancedImage } from '~/kit/advanced-image';
import { PopupCloseButton } from '~/kit/dialogs/popup-card';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { type BuildContext, StatefulWidget } from '~/toolkit/widget';
import styles from './first-invitation-dialog.module.css';
import { FirstInvitationDialogData } from './first-invitation-dialog-data';
import { jumpToInvitationWebPage } from './jump-to-invitation-web-page';

export interface FirstInvitationDialogProps {
  url: string;
  /** What the picture's own button opens. */
  schema: string;
}

/** Shows the picture that invites to bring friends, which counts as seen from then on. */
export async function showFirstInvitation(context: BuildContext, preferences: SpUtil): Promise<void> {
  const { firstInvitationDialog: url = '', firstInvitationSchema: schema = '' } =
    FirstInvitationDialogData.invitationData ?? {};
  FirstInvitationDialogData.disarm(preferences);
  await showDialog(context, { builder: () => <FirstInvitationDialog url={url} schema={schema} /> });
}

/** The service's picture that invites to bring friends. */
export class FirstInvitationDialog extends StatefulWidget<FirstInvitationDialogProps> {
  override build() {
    const { url, schema } = this.props;
    return (
      <div className={styles.box}>
        <AdvancedImage
          url={`${url}~969x1140_q100.webp`}
          width={323}
          height={380}
          fit="cover"
          useFadeAnimation={false}
          placeHolder={<Picture name="invitation_dialog_normal" width={323} height={380} />}
        />
        <PopupCloseButton picture="round_close" size={36} className={styles.close} />
        <KivoGestureDetector
          className={styles.action}
          aria-label="邀请好友"
          onTap={() => jumpToInvitationWebPage(this, schema, 'popup', { popCurrent: true })}
        />
      </div>
    );
  }
}
