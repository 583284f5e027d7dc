import type { RespOfUpdateMyPlan, SmartTag, UserVocPackagePlan } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { AppLogUtil } from '~/host/app-log';
import { TaskManager } from '../tasks/task-manager';

/** Where a learner is with a plan, in the service's numbers. */
export enum PlanStatus {
  own = 0,
  current = 1,
  finished = 2,
  /** The book isn't among the learner's yet. */
  notOwned = 3,
}

/** Where a learner is with a book, in the service's numbers. */
export enum BookStatus {
  notStudied = 0,
  studying = 1,
  completed = 2,
}

/** What the main button of a plan page does once the plan is settled. */
export enum BookPlanPageNextActionType {
  study,
  home,
  /** The page changes the plan that its opener gave it, and nothing else. */
  backWithoutUpdateServer,
}

/** The chosen interests as one text. */
export function joinInterestTags(tags: readonly SmartTag[] = []): string {
  return tags
    .filter(({ selected }) => selected === 1)
    .reduce((text, { tagText }) => (text ? `${text},${tagText}` : tagText), '');
}

export const hasNoInterest = (tags: readonly SmartTag[]) => tags.every(({ selected }) => selected !== 1);

/** Saves a plan, which makes its book the current one. The origins are those of before the edit, for the analytics. */
export async function saveMyPlan(
  plan: UserVocPackagePlan,
  { originCount = 0, originSmartTags }: { originCount?: number; originSmartTags?: string } = {},
): Promise<Reply<RespOfUpdateMyPlan>> {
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
  const reply = await service.UpdateMyPlan({ plan });
  if (!answerOf(reply)) return reply;
  if (status === PlanStatus.notOwned) void TaskManager.reportMoreVocPackage();
  else TaskManager.cancelMoreVocPackage();
  if (isSmart) {
    SpUtil.getInstance().then(
      (preferences) => preferences.putBool(SpKeys.hasMakeAIPlanBefore, true),
      (error) => console.error(error),
    );
  }
  return reply;
}
