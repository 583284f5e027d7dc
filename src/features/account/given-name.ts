import { Outbox } from '~/data/outbox';
import { User } from '~/data/user';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';

/** Milliseconds in which the learner can first read that the sign-in itself has worked. */
const readingTime = 1500;

/** Follows the name that was typed at a sign-in, which the service may hear of only in a later run of the client. */
export function followGivenName(): void {
  Outbox.onTaken('updateUser', ({ request }) => void User.instance.update({ name: request.nickname }));
  Outbox.onRefused('updateUser', (letter, { errTips }) => {
    letter.drop();
    const text = `${errTips || '昵称没有保存'}\n可在编辑资料中修改`;
    Timer.run(readingTime, () => ToastUtil.showLongToast(text));
  });
}
