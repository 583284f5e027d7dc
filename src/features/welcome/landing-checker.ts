import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';

/** How often a new learner may study before a sign-in is asked for. */
const freeStudySessions = 3;

/** What this phone remembers of its learners' first steps. */
export const LandingChecker = {
  /** Notes that somebody has clocked in on this phone, who needs no welcome any more. */
  async updateClockInOnThisDevice(): Promise<void> {
    const preferences = await SpUtil.getInstance();
    preferences.putBool(SpKeys.hasClockInOnThisDeviceBefore, true);
    preferences.putInt(SpKeys.newUserSkipLoginCheckTimes, freeStudySessions);
  },
};
