import type { SecureGame } from '~/data/messages';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import type { BuildContext } from '~/toolkit/widget';
import { beginRound } from '../begin-round';

/** Begins another round against an opponent, and passes it to `play`. If none comes, tells the learner to try later. */
export async function startAgain(context: BuildContext, bossId: number, play: (game: SecureGame) => void) {
  const { data } = await ToastUtil.showLoadingWhile(context, beginRound(bossId));
  // Opens the round only once nothing covers the page. If it opened before that and the page closed, the learner would
  // lose a round that they never saw.
  if (!(await onceUncovered(context))) return;
  if (data) play(data);
  else ToastUtil.showShortToast(S.tryLater);
}
