import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { AppPermissionMethodChannel } from '~/host/app-permission';
import { androidDevice } from '~/host/device';

/** The learner's switches for words on the lock screen, and for a notification by which any word can be looked up. */
export const isOpenLockScreen = new Preference(SpKeys.isOpenLockScreen, false);
export const isOpenNotification = new Preference(SpKeys.isOpenNotification, true);

/** The first Android SDK level on which words on the lock screen need the permission to lie over other apps. */
const floatingWindowSdk = 29;

export interface LockScreenPermission {
  isGranted: boolean;
  /** Whether words on the lock screen also need the permission to lie over other apps. */
  needsFloatingWindow: boolean;
}

/** Whether the phone allows words on its lock screen at this moment. If it can't tell, that counts as no. */
export async function readLockScreenPermission(): Promise<LockScreenPermission> {
  const device = await androidDevice().catch(() => null);
  const needsFloatingWindow = (device?.sdkLevel ?? 0) >= floatingWindowSdk;
  const isGranted = await checkPermissions(needsFloatingWindow).catch(() => false);
  return { isGranted, needsFloatingWindow };
}

async function checkPermissions(needsFloatingWindow: boolean): Promise<boolean> {
  if (!(await AppPermissionMethodChannel.checkLockScreenPermission())) return false;
  return !needsFloatingWindow || AppPermissionMethodChannel.checkPermission('floating_window_permission');
}
