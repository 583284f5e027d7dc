import { forceLandingProcessEnabled } from '~/data/debug-settings';
import { Preference } from '~/data/preference';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { DataHelper } from '~/host/data-center';
import { targetPlatform } from '~/toolkit/platform';

/** How often a new learner may study before a sign-in is asked for. */
const freeStudySessions = 3;

/**
 * Whether somebody who uses this phone has clocked in, or has finished a day's study as a guest. A clock-in that the
 * service has refused for good counts, too.
 */
export const hasClockedInHere = new Preference(SpKeys.hasClockInOnThisDeviceBefore, false);

/** Whether a new learner gets the welcome, and may study without a sign-in. */
export const LandingChecker = {
  /**
   * Whether the learner needs no welcome: `hasClockedInHere` is true, or the app was on this phone before. What the
   * phone doesn't answer counts as a no.
   */
  async shouldSkipLanding(): Promise<boolean> {
    return (await hasClockedInHere.read()) || wasInstalledBefore().catch(() => false);
  },

  /** Whether testers want the welcome in any case. */
  isDebugForceLanding: (): Promise<boolean> => forceLandingProcessEnabled.read(),

  /** Whether the study session about to open needs no sign-in. Each call uses up one of the `freeStudySessions`. */
  async shouldSkipLoginCheck(): Promise<boolean> {
    const preferences = await SpUtil.getInstance();
    const sessionCount = preferences.getInt(SpKeys.newUserSkipLoginCheckTimes, 0);
    if (sessionCount >= freeStudySessions) return false;
    void preferences.putInt(SpKeys.newUserSkipLoginCheckTimes, sessionCount + 1);
    return !hasClockedInHere.value;
  },

  /** Sets `hasClockedInHere`. From then on, a guest has to sign in to study. */
  async updateClockInOnThisDevice(): Promise<void> {
    const preferences = await SpUtil.getInstance();
    hasClockedInHere.value = true;
    void preferences.putInt(SpKeys.newUserSkipLoginCheckTimes, freeStudySessions);
  },
};

/** Whether the host tells of an earlier installation of the app. Android and iOS do so in different places. */
async function wasInstalledBefore(): Promise<boolean> {
  if (targetPlatform() === 'ios') return Boolean(await DataHelper.getStringExternal('new_landing_shown_ver'));
  return (await SpUtil.getInstance()).getInt(SpKeys.skipLandingOfInstalledBefore, 0) === 1;
}
