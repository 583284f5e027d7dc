import { hostPort } from './port';

/** The speech evaluation inside the host. */
export const ChivoxHelper = {
  /** Opens the app's page in the system's settings, where the learner can give the app permissions. */
  async openPermissionSetting(): Promise<void> {
    await hostPort().invoke('chivox', 'openPermissionSetting');
  },
};
