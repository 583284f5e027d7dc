import type { RespOfCheckFirstInvitation } from '~/data/messages';
import type { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { clock } from '~/toolkit/clock';

const key = SpKeys.canShowInvitationDialogTime;
const notArmed = -1;
const day = 24 * 60 * 60 * 1000;

/**
 * Decides when the picture that invites to bring friends is due: a day after a start of the client. Once it was shown,
 * a new day begins with the next start.
 */
export const FirstInvitationDialogData = {
  /** What the service last said of invitations; the banners ask for it. */
  invitationData: null as RespOfCheckFirstInvitation | null,

  arm(preferences: SpUtil): void {
    if (preferences.getInt(key, notArmed) === notArmed) void preferences.putInt(key, clock.now() + day);
  },

  disarm(preferences: SpUtil): void {
    void preferences.putInt(key, notArmed);
  },

  /** Whether the picture still has to be shown, now or later, and the service has sent one. */
  isPending(preferences: SpUtil): boolean {
    return preferences.getInt(key, notArmed) !== notArmed && Boolean(this.invitationData?.firstInvitationDialog);
  },

  isDue(preferences: SpUtil): boolean {
    return this.isPending(preferences) && clock.since(preferences.getInt(key, notArmed) - day) > day;
  },
};
