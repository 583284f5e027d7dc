import { AppLogUtil } from '~/host/app-log';
import { PopupButton, PopupCard } from '~/kit/dialogs/popup-card';
import { pressDialogButton } from '~/kit/dialogs/press-dialog-button';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { S } from '~/kit/texts';
import type { BuildContext } from '~/toolkit/widget';
import styles from './make-ai-plan-dialog.module.css';

/** Offers a word book that is made for the learner. */
export const MakeAIPlanDialog = {
  async showDialog(context: BuildContext): Promise<void> {
    const openIntroduction = () =>
      void KivoRouter.navigatorPushBySchema(context, '//ai_book_intro', { params: { log_enter_from: 'make_ai_book' } });
    AppLogUtil.onEventV3('notice_popup_show', { content: 'make_ai_book' });
    await UIUtil.showDialogWithoutSafeArea(context, {
      builder: (inside) => (
        <div className={styles.shade}>
          <PopupCard height={350}>
            <Picture name="ai_intro_magnifier_bg" width={300} height={200} />
            <Picture name="new_icon" width={44} height={20} className={styles.badge} />
            <p className={styles.title}>AI智能单词书，越学越懂你</p>
            <PopupButton className={styles.button} onTap={() => pressDialogButton(inside, openIntroduction)}>
              {S.dialogs.makeSmartBook}
            </PopupButton>
          </PopupCard>
        </div>
      ),
    });
  },
};
