import { Outbox } from '~/data/outbox';
import { User } from '~/data/user';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';

/** Milliseconds until the toast about a refused name, so that the learner first reads that the sign-in has worked. */
const refusalToastDelay = 1500;

/**
 * Takes over the name that was typed at the sign-in once the service has accepted it, or tells the learner that it was
 * refused. The service may get the name only in a later run of the client.
 */
export function followSentNickname(): void {
  Outbox.onTaken('updateUser', ({ request }) => void User.instance.update({ name: request.nickname }));
  Outbox.onRefused('updateUser', (letter, { errTips }) => {
    letter.drop();
    const text = `${errTips || '昵称没有保存'}\n可在编辑资料中修改`;
    Timer.run(refusalToastDelay, () => ToastUtil.showLongToast(text));
  });
}
