import { doOnce } from '~/data/once';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { load } from '~/kit/pages/load';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { BuildContext } from '~/toolkit/widget';

/** Has the learner join a team, and tells whether they belong to it now. If not, a toast says why. */
export async function joinTeam(context: BuildContext, teamId: bigint, loadingText = ''): Promise<boolean> {
  const joining = doOnce(service.JoinTeam({ teamId }), async () => {
    const team = answerOf(await service.GetTeamDetail())?.teamInfo;
    return team?.teamId === teamId ? team : null;
  });
  const { failure } = await ToastUtil.showLoadingWhile(context, load(joining), loadingText);
  if (failure) ToastUtil.showShortToast(failure.message);
  return !failure;
}
