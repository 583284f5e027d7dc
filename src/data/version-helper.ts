import { Alog } from '~/host/alog';
import { type HostValue, hostPort } from '~/host/port';
import { SpUtil } from './preferences';
import { SpKeys } from './sp-keys';

/** A call that fails gives nothing. */
const call = (method: string): Promise<HostValue> =>
  hostPort()
    .invoke('version', method)
    .catch(() => null);

/** The app's version and its updates. */
export const VersionHelper = {
  /** The empty text when the host does not tell. */
  async getVersion(): Promise<string> {
    const version = await call('getVersion');
    return typeof version === 'string' ? version : '';
  },

  /** Whether the store has a newer version, which is also kept for the pages that cannot wait. */
  async hasNewVersion(): Promise<boolean> {
    try {
      const preferences = await SpUtil.getInstance();
      const hasNewVersion = (await hostPort().invoke('version', 'hasNewVersion')) === true;
      preferences.putBool(SpKeys.hasNewVersion, hasNewVersion);
      return hasNewVersion;
    } catch {
      return false;
    }
  },

  /** Starts the update, and tells whether there is one. It fails where the host can't tell. */
  async update(): Promise<boolean> {
    return (await hostPort().invoke('version', 'update')) === true;
  },

  /** Whether the app on this phone was never updated. */
  async isNewInstalledApp(): Promise<boolean> {
    const version = await VersionHelper.getVersion();
    if (!version) return true;
    try {
      return noteVersion(version, await SpUtil.getInstance());
    } catch {
      return true;
    }
  },
};

function noteVersion(version: string, preferences: SpUtil): boolean {
  const current = preferences.getString(SpKeys.appCurrentVersion);
  const old = preferences.getString(SpKeys.appOldVersion);
  Alog.info('test-test', `currentVersion = ${version}, lastCurrentVersion = ${current}, lastOldVersion = ${old}`);
  if (current !== version) preferences.putString(SpKeys.appCurrentVersion, version);
  if (current && current !== version) {
    preferences.putString(SpKeys.appOldVersion, current);
    return false;
  }
  if (old) return old === current;
  preferences.putString(SpKeys.appOldVersion, version);
  return true;
}
