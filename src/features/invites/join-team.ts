import { service } from '~/data/service';
import { load } from '~/kit/pages/load';
import { ToastUtil } from '~/kit/toasts/toast-util';

/** Tells whether the learner belongs to the team now. Why not, it says itself. */
export async function joinTeam(teamId: bigint, loadingText = ''): Promise<boolean> {
  ToastUtil.showLoadingToast(loadingText);
  const { failure } = await load(service.JoinTeam({ teamId }));
  ToastUtil.dismissLoadingToast();
  if (failure) ToastUtil.showShortToast(failure.message);
  return !failure;
}
