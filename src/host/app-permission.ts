import { Alog } from './alog';
import { hostPort } from './port';

const tag = 'AppPermissionMethodChannel';

export const AppPermissionMethodChannel = {
  async checkLockScreenPermission(): Promise<boolean> {
    const result = await hostPort().ask('app_permission', 'check_permission_lock_screen');
    Alog.debug(tag, `checkLockScreenPermission-->result : ${result}`);
    return result === true;
  },

  async checkPermission(permissionName: string): Promise<boolean> {
    const result = await hostPort().ask('app_permission', 'check_permission', { permissionName });
    Alog.debug(tag, `checkPermission-->result : ${result}`);
    return result === true;
  },

  /** Opens the system's settings page of the app. */
  async enterSystemSetting(): Promise<void> {
    await hostPort().invoke('app_permission', 'entry_system_setting');
  },
};
