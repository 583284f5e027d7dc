import type { RespOfNextStudyUnit } from '~/data/messages';
import { KivoRouter } from '~/kit/router/kivo-router';
import { ToastUtil } from '~/kit/toasts/toast-util';
import type { BuildContext } from '~/toolkit/widget';

/** The page of a word with its clip, and of the words after it. */
export const videoPagerRoute = '//video_pager';
export const exerciseRoute = '//exercise_main';
export const studyCompletedRoute = '//study_completed';

/** What a page needs to go on with a study session. */
export interface StudySessionParams {
  isNewUserLanding: boolean;
  log_enter_from: string;
  bookTitle: string;
  bookId: number;
}

/** Opens the page for a study unit, in place of the current page. False if no page can show the unit. */
export function openStudyUnit(
  context: BuildContext,
  response: RespOfNextStudyUnit,
  sessionParams: StudySessionParams,
): boolean {
  const route = routeOfUnit(response);
  if (!route) {
    ToastUtil.showShortToast('加载学习数据失败');
    return false;
  }
  const canSwipeBack = route !== exerciseRoute;
  void KivoRouter.navigatorFadePushBySchema(context, route, {
    navigatorType: 'pushReplacement',
    enableAndroidBackGesture: canSwipeBack,
    enableIOSBackGesture: canSwipeBack,
    params: { response, ...sessionParams },
  });
  return true;
}

/** Opens the next study unit in place of the current page. The unit before has announced its kind, `nextTaskType`. */
export function openNextStudyUnit(
  context: BuildContext,
  nextTaskType: number,
  sessionParams: StudySessionParams,
): void {
  void KivoRouter.navigatorFadePushBySchema(context, videoPagerRoute, {
    navigatorType: 'pushReplacement',
    params: { nextTaskType, ...sessionParams },
  });
}

function routeOfUnit({ taskType, videoUnit, exerciseUnit }: RespOfNextStudyUnit) {
  if (taskType === 1 && videoUnit) return videoPagerRoute;
  if (taskType === 2 && exerciseUnit) return exerciseRoute;
  return taskType === 3 ? studyCompletedRoute : null;
}
