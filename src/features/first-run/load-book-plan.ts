import type { RespOfGetMyPackPlan, UserVocPackagePlan, VocPackage } from '~/data/messages';
import { service } from '~/data/service';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { type Loaded, load } from '~/kit/pages/load';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { BuildContext } from '~/toolkit/widget';
import { PlanStatus } from '../books/plan-saving';

export interface BookPlan {
  plan: UserVocPackagePlan;
  /** The whole answer, from which `BookDetailPage` shows the plan without a request of its own. */
  response: RespOfGetMyPackPlan;
}

/** Loads the plan of a book that a newcomer has chosen. Null if there is none to go on with; a toast says why. */
export async function loadBookPlan(context: BuildContext, { packageId }: VocPackage): Promise<BookPlan | null> {
  const request = load(service.GetMyPackPlan({ packId: packageId }));
  const loaded = await ToastUtil.showLoadingWhile(context, request, S.welcome.loading);
  const plan = loaded.data?.vocPackageList[0];
  const problem = findProblem(loaded, plan);
  if (problem) ToastUtil.showShortToast(problem);
  return plan && loaded.data && !problem ? { plan, response: loaded.data } : null;
}

function findProblem({ failure }: Loaded<unknown>, plan: UserVocPackagePlan | undefined): string | null {
  if (failure?.errorType === LoadingErrorType.NO_NETWORK) return S.failure.checkNetwork;
  if (!plan) return '服务器开小差了，请稍后重试';
  if (plan.status === PlanStatus.finished) return '该词书已经学完，请更换其它词书';
  return (plan.vocPackage?.packageId ?? 0) > 0 ? null : S.welcome.bookIsBroken;
}
