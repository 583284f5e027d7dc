import { AdvancedImage } from '~/kit/advanced-image';
import { PopupCloseButton } from '~/kit/dialogs/popup-card';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './first-invitation-dialog.module.css';
import { jumpToInvitationWebPage } from './jump-to-invitation-web-page';

export interface FirstInvitationDialogProps {
  url: string;
  /** What the picture's own button opens. */
  schema: string;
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
