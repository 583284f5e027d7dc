import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';

/** How often a new learner may study before a sign-in is asked for. */
const freeStudySessions = 3;

/** What this phone remembers of its learners' first steps. */
export const LandingChecker = {
  /** Whether the study session about to open needs no sign-in. Asking uses up one of the free ones. */
  async shouldSkipLoginCheck(): Promise<boolean> {
    const preferences = await SpUtil.getInstance();
    const sessions = preferences.getInt(SpKeys.newUserSkipLoginCheckTimes, 0);
    if (sessions >= freeStudySessions) return false;
    void preferences.putInt(SpKeys.newUserSkipLoginCheckTimes, sessions + 1);
    return !preferences.getBool(SpKeys.hasClockInOnThisDeviceBefore, false);
  },

  /** Notes that somebody has clocked in on this phone, who needs no welcome any more. */
  async updateClockInOnThisDevice(): Promise<void> {
    const preferences = await SpUtil.getInstance();
    preferences.putBool(SpKeys.hasClockInOnThisDeviceBefore, true);
    preferences.putInt(SpKeys.newUserSkipLoginCheckTimes, freeStudySessions);
  },
};
