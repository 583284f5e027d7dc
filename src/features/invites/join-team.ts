import { service } from '~/data/service';
import { load } from '~/kit/pages/load';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { BuildContext } from '~/toolkit/widget';

/** Tells whether the learner belongs to the team now. Why not, it says itself. */
export async function joinTeam(context: BuildContext, teamId: bigint, loadingText = ''): Promise<boolean> {
  const { failure } = await ToastUtil.showLoadingWhile(context, load(service.JoinTeam({ teamId })), loadingText);
  if (failure) ToastUtil.showShortToast(failure.message);
  return !failure;
}
