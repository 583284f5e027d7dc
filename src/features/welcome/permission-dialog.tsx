import { EyeBlinkSmallDialog } from '~/kit/dialogs/eye-blink-small-dialog';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { S } from '~/kit/texts';
import type { BuildContext } from '~/toolkit/widget';

export interface PermissionAnswers {
  negativeListener?: () => void;
  positiveListener?: () => void;
}

/** Asks whether the client may remind the learner. What follows from the answer is the caller's to do. */
export const PermissionDialog = {
  /** Only its buttons close it. */
  async showPermissionDialog(context: BuildContext, answers: PermissionAnswers): Promise<void> {
    await UIUtil.showDialogWithSafeArea(context, {
      onWillPop: () => false,
      builder: () => (
        <KivoDialog
          blur
          title={S.notificationPermission.title}
          message={S.notificationPermission.message}
          negative={S.notificationPermission.refuse}
          negativeCallBack={answers.negativeListener}
          positive={S.notificationPermission.allow}
          positiveCallBack={answers.positiveListener}
        />
      ),
    });
  },

  /** Asks more gently, in a sheet that back closes without an answer. */
  async showPermissionDialogForAiBook(context: BuildContext, answers: PermissionAnswers): Promise<void> {
    await EyeBlinkSmallDialog.showEyeBlinkDialog(context, {
      title: S.notificationPermission.persuasion,
      negativeButtonText: S.notificationPermission.notNow,
      negativeListener: answers.negativeListener,
      positiveButtonText: S.notificationPermission.turnOn,
      positiveListener: answers.positiveListener,
    });
  },
};
