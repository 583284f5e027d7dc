import { HostError } from '~/host/port';
import type { Phone } from '../phone';
import { readText } from '../values';

/** What the phone's system and its other apps answer: permissions, versions and shares. */
export function provideSystem(phone: Phone): void {
  const { settings } = phone;
  phone.provide('notification', {
    hasPermission: () => settings.value.notificationPermission,
    requestPermission: () => {
      // The system asks the learner only once.
      if (settings.value.notificationPermission === -1) {
        phone.set({ notificationPermission: settings.value.notificationAnswer === 'allow' ? 1 : 0 });
      }
      return settings.value.notificationPermission === 1;
    },
    openNotificationSetting: () => phone.visit({ title: 'Notification settings' }),
  });
  phone.provide('app_permission', {
    check_permission_lock_screen: () => settings.value.lockScreenPermission,
    check_permission: (args) => {
      const permissions: Record<string, boolean> = {
        floating_window_permission: settings.value.floatingWindowPermission,
      };
      return permissions[readText(args, 'permissionName')] ?? false;
    },
    entry_system_setting: () => phone.visit({ title: 'App settings' }),
  });
  phone.provide('chivox', { openPermissionSetting: () => phone.visit({ title: 'App settings' }) });

  phone.provide('version', {
    getVersion: () => settings.value.appVersion,
    hasNewVersion: () => settings.value.newVersion,
    update: () => settings.value.newVersion,
  });

  phone.provide('share', {
    do_share: () => {
      if (settings.value.shareAnswer === 'failed') throw new HostError('share_failed', 'The other app took nothing');
      return settings.value.shareAnswer === 'done';
    },
  });
}
