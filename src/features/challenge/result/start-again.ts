import type { SecureGame } from '~/data/messages';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import type { BuildContext } from '~/toolkit/widget';
import { beginRound } from '../begin-round';

/** Begins another round against an opponent and hands it on. Where there is none, the learner is told to try later. */
export async function startAgain(context: BuildContext, bossId: number, play: (game: SecureGame) => void) {
  const { data } = await ToastUtil.showLoadingWhile(context, beginRound(bossId));
  // A round that is brought in while nobody is there would be lost with its page.
  if (!(await onceUncovered(context))) return;
  if (data) play(data);
  else ToastUtil.showShortToast(S.tryLater);
}
