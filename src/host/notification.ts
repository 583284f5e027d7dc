import { hostPort, unlessRefused } from './port';

/** The permission to show notifications. */
export const NotificationPlugin = {
  /** 1 allowed, 0 refused, -1 not yet decided. */
  async hasPermission(): Promise<number> {
    return Number(await hostPort().ask('notification', 'hasPermission'));
  },

  /** Shows the system's prompt, and tells whether the learner allowed notifications there. */
  async reqRecordPermission(): Promise<boolean> {
    return (await unlessRefused(hostPort().invoke('notification', 'requestPermission'))) === true;
  },

  async openNotificationSetting(): Promise<void> {
    await unlessRefused(hostPort().invoke('notification', 'openNotificationSetting'));
  },
};
