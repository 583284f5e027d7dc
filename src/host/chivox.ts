import { hostPort } from './port';

/** The speech evaluation inside the host. */
export const ChivoxHelper = {
  /** Opens the page where the learner grants it its permission. */
  async openPermissionSetting(): Promise<void> {
    await hostPort().invoke('chivox', 'openPermissionSetting');
  },
};
