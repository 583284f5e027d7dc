import { Alog } from '~/host/alog';
import { AppVersion } from '~/host/version';
import { SpUtil } from './preferences';
import { SpKeys } from './sp-keys';

/** The app's version and its updates. */
export const VersionHelper = {
  getVersion: AppVersion.get,

  /** Starts the update, and tells whether one has begun. Fails if the host can't tell. */
  update: AppVersion.update,

  /**
   * Whether the store has a newer version; false if the host can't tell. The answer is also stored on the phone, but
   * the client never reads it there.
   */
  async hasNewVersion(): Promise<boolean> {
    try {
      const preferences = await SpUtil.getInstance();
      const hasNewVersion = await AppVersion.hasUpdate();
      void preferences.putBool(SpKeys.hasNewVersion, hasNewVersion);
      return hasNewVersion;
    } catch {
      return false;
    }
  },

  /** Whether the app on this phone was never updated. True if that can't be found out. */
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
  const storedCurrent = preferences.getString(SpKeys.appCurrentVersion);
  const storedOld = preferences.getString(SpKeys.appOldVersion);
  Alog.info(
    'test-test',
    `currentVersion = ${version}, lastCurrentVersion = ${storedCurrent}, lastOldVersion = ${storedOld}`,
  );
  if (storedCurrent !== version) void preferences.putString(SpKeys.appCurrentVersion, version);
  if (storedCurrent && storedCurrent !== version) {
    void preferences.putString(SpKeys.appOldVersion, storedCurrent);
    return false;
  }
  if (storedOld) return storedOld === storedCurrent;
  void preferences.putString(SpKeys.appOldVersion, version);
  return true;
}
