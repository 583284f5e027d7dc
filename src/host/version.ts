import { hostPort } from './port';

const ask = (method: string) => hostPort().invoke('version', method);

/** The version of the app, and its updates in the store. */
export const AppVersion = {
  /** The empty text when the host does not tell. */
  async get(): Promise<string> {
    const version = await ask('getVersion').catch(() => null);
    return typeof version === 'string' ? version : '';
  },

  async hasUpdate(): Promise<boolean> {
    return (await ask('hasNewVersion')) === true;
  },

  /** Starts the update, and tells whether there is one. */
  async update(): Promise<boolean> {
    return (await ask('update')) === true;
  },
};
