import { hostPort, unlessRefused } from './port';

/** The permission to show notifications. */
export const NotificationPlugin = {
  /** 1 allowed, 0 refused, -1 not yet decided. */
  async hasPermission({ hasTimeout = true } = {}): Promise<number> {
    const port = hostPort();
    const answer = hasTimeout
      ? port.ask('notification', 'hasPermission')
      : port.invoke('notification', 'hasPermission');
    return Number(await answer);
  },

  /** Shows the system's prompt, and tells whether the learner allowed notifications there. */
  async reqRecordPermission(): Promise<boolean> {
    return (await unlessRefused(hostPort().invoke('notification', 'requestPermission'))) === true;
  },

  async openNotificationSetting(): Promise<void> {
    await unlessRefused(hostPort().invoke('notification', 'openNotificationSetting'));
  },
};
