import type { SmartTag, UserVocPackagePlan } from '~/data/messages';
import { doOnce } from '~/data/once';
import { Preference } from '~/data/preference';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { addedBookId, noBook, TaskManager } from '../tasks/task-manager';

/** Whether a plan for an AI book was ever saved on this phone. */
export const hasMakeAIPlanBefore = new Preference(SpKeys.hasMakeAIPlanBefore, false);

/** Where a learner is with a plan, in the service's numbers. */
export enum PlanStatus {
  owned = 0,
  current = 1,
  finished = 2,
  notOwned = 3,
}

/** Where a learner is with a book, in the service's numbers. */
export enum BookStatus {
  notStudied = 0,
  studying = 1,
  completed = 2,
}

/** Where the main button of a plan page leads. */
export enum BookPlanPageNextActionType {
  study,
  home,
  /** Back to the opening page. Changes go into the plan that it has given, and not to the service. */
  backWithoutUpdateServer,
}

/** The chosen interests as one text. */
export function joinInterestTags(tags: readonly SmartTag[] = []): string {
  return tags
    .filter(({ selected }) => selected === 1)
    .reduce((text, { tagText }) => (text ? `${text},${tagText}` : tagText), '');
}

export const hasNoInterest = (tags: readonly SmartTag[]) => tags.every(({ selected }) => selected !== 1);

const bookIdOf = ({ vocPackage }: UserVocPackagePlan) => vocPackage?.packageId ?? 0;

/** Finishes the task of adding a book, if this plan's book is the one being added. False for any other book. */
export function finishAddBookTask(plan: UserVocPackagePlan): boolean {
  if (bookIdOf(plan) !== addedBookId.value) return false;
  addedBookId.value = noBook;
  void TaskManager.reportMoreVocPackage();
  return true;
}

/**
 * Finds out whether a plan was saved although the service hasn't confirmed it. If so, the service's first plan, which
 * is that of the studied book, is like the one that was sent.
 */
async function findSavedPlan(sent: UserVocPackagePlan): Promise<UserVocPackagePlan | null> {
  const [plan] = answerOf(await service.GetMyPackPlan({}))?.vocPackageList ?? [];
  const isSaved =
    plan &&
    (plan.status === PlanStatus.current || plan.status === PlanStatus.finished) &&
    bookIdOf(plan) === bookIdOf(sent) &&
    plan.planCount === sent.planCount &&
    joinInterestTags(plan.smartTags) === joinInterestTags(sent.smartTags) &&
    // The plan of a first book from the library has no reminder time. Then any reminder will do.
    (!sent.remindTime || reminderOf(plan) === reminderOf(sent));
  return isSaved ? plan : null;
}

const reminderOf = ({ needRemind, remindTime }: UserVocPackagePlan) => (needRemind === 1 ? remindTime : '');

/** Saves a plan, which makes its book the current one. The analytics also get the values from before the edit. */
export async function saveMyPlan(
  plan: UserVocPackagePlan,
  { originCount = 0, originSmartTags }: { originCount?: number; originSmartTags?: string } = {},
): Promise<Reply<object>> {
  const { status, planCount, smartTags } = plan;
  const isSmart = plan.vocPackage?.isSmartPack === 1;
  if (status === PlanStatus.current && planCount !== originCount) {
    AppLogUtil.onEventV3('change_plan', {
      content: 'keep_books',
      former_word_num: originCount,
      later_word_num: planCount,
    });
  }
  const interests = joinInterestTags(smartTags);
  if (isSmart && interests !== originSmartTags) {
    AppLogUtil.onEventV3('change_plan', {
      content: 'interest',
      former_interest: originSmartTags ?? '',
      later_interest: interests,
    });
  }
  if (status === PlanStatus.notOwned) addedBookId.value = bookIdOf(plan);
  const reply = await doOnce(service.UpdateMyPlan({ plan }), () => findSavedPlan(plan));
  if (!answerOf(reply)) return reply;
  if (!finishAddBookTask(plan)) TaskManager.cancelMoreVocPackage();
  if (isSmart) hasMakeAIPlanBefore.value = true;
  return reply;
}
