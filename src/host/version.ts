import { hostPort } from './port';

/** The version of the app, and its updates in the store. */
export const AppVersion = {
  /** An empty text if the host doesn't tell the version. */
  async get(): Promise<string> {
    const version = await hostPort()
      .ask('version', 'getVersion')
      .catch(() => null);
    return typeof version === 'string' ? version : '';
  },

  async hasUpdate(): Promise<boolean> {
    return (await hostPort().invoke('version', 'hasNewVersion')) === true;
  },

  /** Starts the update, and tells whether one has begun. */
  async update(): Promise<boolean> {
    return (await hostPort().invoke('version', 'update')) === true;
  },
};
