import { SpUtil } from '~/data/preferences';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { failureOf } from '~/kit/failure-of';
import { ToastUtil } from '~/kit/toasts/toast-util';

let isStale = false;

/** The task to fill in the profile, while the learner who began it is at it. */
let profileTask: { taskId: number; isOfLearner: () => boolean } | null = null;

/** Knows the scholarship task under way, and whether the tasks may have changed since they were last loaded. */
export const TaskManager = {
  forceRefresh(): void {
    isStale = true;
  },

  /** Whether to load the tasks anew; asking clears the mark. */
  needRefresh(): boolean {
    const wasStale = isStale;
    isStale = false;
    return wasStale;
  },

  startUpdateUserProfile(taskId: number): void {
    profileTask = { taskId, isOfLearner: User.instance.watchLearner() };
  },

  get updateUserProfileStarted(): boolean {
    return profileTask?.isOfLearner() ?? false;
  },

  cancelUpdateUserProfile(): void {
    profileTask = null;
  },

  /** Has the task paid. One that the service doesn't take stays under way. */
  async reportUpdateUserProfile(): Promise<void> {
    const task = profileTask;
    profileTask = null;
    if (!task?.isOfLearner()) return;
    const failure = failureOf(await service.UpdateScholarshipTask({ taskId: task.taskId, ignoreScholarship: 0 }));
    if (!task.isOfLearner()) return;
    if (failure) {
      profileTask ??= task;
      ToastUtil.showShortToast(failure);
      return;
    }
    isStale = true;
    void (await SpUtil.getInstance()).putBool(SpKeys.isGetProfileCoin, true);
    ToastUtil.showShortCustomToast({ picture: 'coin', text: '恭喜完成「添加昵称和头像」任务，\n获得100奖学金~' });
  },
};
