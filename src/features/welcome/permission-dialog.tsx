import { EyeBlinkSmallDialog } from '~/kit/dialogs/eye-blink-small-dialog';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import type { BuildContext } from '~/toolkit/widget';

export interface PermissionAnswers {
  negativeListener?: () => void;
  positiveListener?: () => void;
}

/** Asks whether the client may remind the learner. Acting on the answer is left to the caller. */
export const PermissionDialog = {
  /** Asks in a dialog that only its buttons close. */
  async showPermissionDialog(context: BuildContext, answers: PermissionAnswers): Promise<void> {
    await UIUtil.showDialogWithSafeArea(context, {
      onWillPop: () => false,
      builder: () => (
        <KivoDialog
          blur
          title="知岚背单词想给你推送消息"
          message="请开启消息推送，这样才能收到我们的学习提醒"
          negative="不允许"
          negativeCallBack={answers.negativeListener}
          positive="好"
          positiveCallBack={answers.positiveListener}
        />
      ),
    });
  },

  /** Asks in a sheet, which can also be closed without an answer. */
  async showPermissionDialogForAiBook(context: BuildContext, answers: PermissionAnswers): Promise<void> {
    await EyeBlinkSmallDialog.showEyeBlinkDialog(context, {
      title: '学习贵在坚持，请打开通知权限，让我陪你背单词吧～',
      negativeButtonText: '暂时不用，谢谢',
      negativeListener: answers.negativeListener,
      positiveButtonText: '立即开启提醒',
      positiveListener: answers.positiveListener,
    });
  },
};
