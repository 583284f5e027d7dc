import { User } from '~/data/user';
import { deployment } from '~/host/deployment';
import { ProjectModePlugin } from '~/host/project-mode';
import { HostWindow } from '~/host/window';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { Timer } from '~/toolkit/clock';
import { LoginBusiness } from '../account/login-business';

const exitNotice = '2秒后App将自动退出';
const exitDelay = 2000;

/** Ends the app's process in a moment, so that the next start reads the new settings. */
function kill(): void {
  Timer.run(exitDelay, () => void HostWindow.exit());
}

export function exitSoon(): void {
  ToastUtil.showLongToast(exitNotice);
  kill();
}

export async function signOutAndExit(): Promise<void> {
  ToastUtil.showLongToast(exitNotice);
  await logout();
  kill();
}

/** Signs the learner out. The outcome is ignored, so the app ends even if the host refuses. */
async function logout(): Promise<void> {
  if (await User.instance.isLogin()) await LoginBusiness.logout();
}

/** Has the client use another service host from the next start on. */
export const switchServer = (host: string) => exitAfter(() => ProjectModePlugin.switchServer(host));

/** Presents the phone as a new one, or as itself again. Either way, the app then uses the test service. */
export const switchNewUserMode = (enable: boolean) =>
  exitAfter(async () => {
    await ProjectModePlugin.switchNewUserMode(enable);
    await ProjectModePlugin.switchServer(deployment.testServiceHost);
  });

async function exitAfter(change: () => Promise<void>): Promise<void> {
  ToastUtil.showLoadingToast(exitNotice);
  try {
    await logout();
    await change();
  } catch (error) {
    console.error(error);
    ToastUtil.dismissLoadingToast();
    ToastUtil.showLongToast('切换失败，App不会退出');
    return;
  }
  kill();
}
