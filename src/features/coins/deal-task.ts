import { type ScholarshipTask, ScholarshipTaskType } from '~/data/messages';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { NotificationPermission } from '~/kit/notification-permission';
import { HomeTab } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { goToAbout } from '~/kit/study-web-pages';
import type { BuildContext } from '~/toolkit/widget';
import { showClockInPathDialog } from '../rewards/clock-in-path-dialog';
import { jumpToVideoStudyPage } from '../session/jump-to-video-study-page';
import { TaskManager } from '../tasks/task-manager';
import { taskLogParams } from './seen-rows';

interface TaskPage {
  withdraw(): void;
  refresh(): void;
}

/** Leads the learner to where a task is done. `TaskManager` reports the task, unless the service notices by itself. */
export async function dealTask(context: BuildContext, task: ScholarshipTask, page: TaskPage): Promise<void> {
  if (task.taskStatus !== 0) return;
  AppLogUtil.onEventV3('click_button', taskLogParams(task));
  const { taskId } = task;
  switch (task.taskType) {
    case ScholarshipTaskType.FirstWithdraw:
      page.withdraw();
      break;
    case ScholarshipTaskType.TodayClockIn:
    case ScholarshipTaskType.FirstClockIn:
      void jumpToVideoStudyPage(context, false, 'study_main_card');
      break;
    case ScholarshipTaskType.ConseClockIn:
      showClockInPath(context, task);
      break;
    case ScholarshipTaskType.AcquirePush:
      await openPush(context, taskId, page);
      break;
    case ScholarshipTaskType.UpdateUserProfile:
      TaskManager.startUpdateUserProfile(taskId);
      void KivoRouter.navigatorPushBySchema(context, '//profile');
      break;
    case ScholarshipTaskType.MoreVocPackage:
      TaskManager.startMoreVocPackage(taskId);
      void KivoRouter.navigatorPushBySchema(context, '//voc_package');
      break;
    case ScholarshipTaskType.ExploreDiscovery:
      KivoRouter.navigatorBackToHome(context, { targetTabIndex: HomeTab.discovery });
      TaskManager.startDiscovery(taskId);
      break;
    case ScholarshipTaskType.ExploreAboutVorel:
      await goToAbout(context, 'home_page');
      TaskManager.startExploreAboutVorel(taskId);
      break;
    case ScholarshipTaskType.WebView:
      openWebPage(context, task);
  }
}

function showClockInPath(context: BuildContext, { conseClockInTask }: ScholarshipTask): void {
  if (!conseClockInTask) return;
  const { clockInPath, conseClockInDays: days, todayIsClocked } = conseClockInTask;
  const tips = days > 0 ? `-已连续学习${days}天-` : '';
  void showClockInPathDialog(context, clockInPath, days, tips, { todayIsClocked: todayIsClocked > 0 });
}

async function openPush(context: BuildContext, taskId: number, page: TaskPage): Promise<void> {
  if (await NotificationPermission.isAllowed()) {
    // Notifications are allowed already, so there is nothing to ask for.
    page.refresh();
    return;
  }
  TaskManager.startOpenPush(taskId);
  if (await NotificationPermission.request(context, async () => true)) void TaskManager.reportOpenPush();
  else TaskManager.cancelOpenPush();
}

function openWebPage(context: BuildContext, { taskId, buttonSchema, title, autoFinishTask }: ScholarshipTask): void {
  const visit = KivoRouter.navigatorPushBySchema(context, '//webview', {
    params: { enable_intercept_back_press: false, url: buttonSchema, title },
  });
  if (autoFinishTask === 1) void TaskManager.reportWebView(taskId);
  // The service itself notices that the page was read, so the client only loads the coins again afterwards.
  else void visit.then(() => serviceChanges.coins.notifyListeners());
}
