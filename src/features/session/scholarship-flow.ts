import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { KivoRouter } from '~/kit/router/kivo-router';
import { ScreenUtil } from '~/kit/screen-util';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import type { BuildContext } from '~/toolkit/widget';
import { ClockInManager } from './clock-in-manager';
import { FirstCompleteRedPacketDialogData } from './first-complete-red-packet-dialog-data';
import { GetCoin } from './get-coin';
import { LearnData } from './learn-data';

/** Clocks the learner in for coins, after a sign-in where one is needed, and shows them on the scholarship tab. */
export async function onGetCoinTab(
  context: BuildContext,
  isPortrait: boolean,
  { isFromDialog = false } = {},
): Promise<void> {
  try {
    if ((await Connectivity.check()) === 'none') {
      ToastUtil.showShortToast('网络异常，请检查网络设置');
      return;
    }
    const button_type = isFromDialog ? 'learn_tab_popup' : 'study_finish';
    AppLogUtil.onEventV3('click_button', { content: 'sign_in_get_scholarship', button_type });
    if (!isPortrait) ScreenUtil.setPortraitOrientation();
  } catch (error) {
    console.error(error);
  }
  const enterFrom = isFromDialog ? 'gold_icon_popup' : 'gold_icon_finish_card';
  const isSignedIn =
    (await User.instance.isLogin()) ||
    (await KivoRouter.jumpToLoginPage(context, enterFrom, { shouldCallBind: false }));
  if (!isSignedIn) return;
  await ToastUtil.showLoadingWhile(context, clockIn()).catch((error) => console.error(error));
  if (await onceUncovered(context)) KivoRouter.navigatorBackToHomeNewCreate(context, 'scholarship');
}

async function clockIn(): Promise<void> {
  const type = 'user_landing';
  FirstCompleteRedPacketDialogData.needShow = false;
  await GetCoin.bind();
  const study = await LearnData.instance.loadingStudyData();
  if (LearnData.instance.useTargetStyleABTest) {
    if (!study) return;
    await ClockInManager.instance.clockInTime(study.todayClockIn > 0, study.studyDuration, { clockInType: type });
    return;
  }
  const isClockedIn = study ? study.todayClockIn > 0 : LearnData.instance.isCompletedClockIn();
  if (!isClockedIn) void GetCoin.clockInSuccessLog(await GetCoin.clockIn(), type);
}
