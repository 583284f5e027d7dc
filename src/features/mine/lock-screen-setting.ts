import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';
import { AppPermissionMethodChannel } from '~/host/app-permission';
import { androidDevice } from '~/host/device';

/** Words on the lock screen, and a notification by which any word can be looked up. The host shows both. */
export const isOpenLockScreen = new Preference(SpKeys.isOpenLockScreen, false);
export const isOpenNotification = new Preference(SpKeys.isOpenNotification, true);

/** The first Android on which an app needs leave to lie over others, also on the lock screen. */
const floatingWindowSdk = 29;

export interface LockScreenPermission {
  isGranted: boolean;
  /** The phone asks for two permissions in place of one. */
  needsFloatingWindow: boolean;
}

/** What the phone says now. One that can't tell grants nothing. */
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
