import { Clipboard } from '~/host/clipboard';
import { S } from './texts';
import { ToastUtil } from './toasts/toast-util';

/**
 * Puts a text on the phone's clipboard, and says whether that worked. An empty `success` leaves it to the caller to tell
 * of one.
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
