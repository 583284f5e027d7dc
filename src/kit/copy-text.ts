import { Clipboard } from '~/host/clipboard';
import { S } from './texts';
import { ToastUtil } from './toasts/toast-util';

/**
 * Copies a text to the phone's clipboard, and gives whether that worked. A toast tells the learner; if `success` is
 * empty, only of a failure.
 */
export async function copyText(text: string, success = '复制成功'): Promise<boolean> {
  const isCopied = await Clipboard.setText(text).then(
    () => true,
    () => false,
  );
  const message = isCopied ? success : S.tryLater;
  if (message) ToastUtil.showShortToast(message);
  return isCopied;
}
