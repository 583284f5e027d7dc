import type { UserVocPackagePlan } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { Connectivity } from '~/host/connectivity';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { delay } from '~/toolkit/clock';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import type { BuildContext } from '~/toolkit/widget';
import { saveMyPlan } from '../books/plan-saving';
import { jumpToVideoStudyPage } from '../session/jump-to-video-study-page';

/** Milliseconds that the loading sign stays once the plan is saved, so that its text can be read. */
const preparingTime = 500;

interface FirstStudyOptions {
  /** Whether the study takes the place of the page that opens it. */
  popCurrent: boolean;
  /** The plan's interests before the learner changed them. */
  originSmartTags?: string;
  onSaved?(): Promise<void>;
}

/**
 * Saves the plan of a new book and opens its first study, for which nobody has to sign in. If there is no network or
 * the plan can't be saved, a toast says so.
 */
export async function startFirstStudy(
  context: BuildContext,
  plan: UserVocPackagePlan | null,
  { popCurrent, originSmartTags = '', onSaved }: FirstStudyOptions,
): Promise<void> {
  if ((await Connectivity.checkOrNone()) === 'none') {
    ToastUtil.showShortToast(S.failure.checkNetwork);
    return;
  }
  const vocPackage = plan?.vocPackage;
  if (!plan || !vocPackage || vocPackage.packageId <= 0) {
    ToastUtil.showShortToast(S.welcome.bookIsBroken);
    return;
  }
  const save = async () => {
    const answer = answerOf(await saveMyPlan(plan, { originSmartTags }));
    if (answer) await delay(preparingTime);
    return answer !== null;
  };
  if (!(await ToastUtil.showLoadingWhile(context, save(), S.welcome.loading, 0))) {
    ToastUtil.showShortToast(S.failure.server);
    return;
  }
  await onSaved?.();
  if (!(await onceUncovered(context))) return;
  const options = { vocPackage, isNewUserLanding: true, disableCheckLogin: true };
  await jumpToVideoStudyPage(context, popCurrent, 'anchor_welcome', options);
}
