import type { RespOfCheckFirstInvitation } from '~/data/messages';
import type { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { clock } from '~/toolkit/clock';

const dueTimeKey = SpKeys.canShowInvitationDialogTime;
const notArmed = -1;
const oneDay = 24 * 60 * 60 * 1000;

/**
 * Decides when the picture that invites to bring friends is due. A start of the client arms it, and a day later it is
 * due. Once it was shown, the next start arms it again.
 */
export const FirstInvitationDialogData = {
  /** The service's last answer about invitations, which the banners load. */
  invitationData: null as RespOfCheckFirstInvitation | null,

  arm(preferences: SpUtil): void {
    if (preferences.getInt(dueTimeKey, notArmed) === notArmed)
      void preferences.putInt(dueTimeKey, clock.now() + oneDay);
  },

  disarm(preferences: SpUtil): void {
    void preferences.putInt(dueTimeKey, notArmed);
  },

  /** Whether the picture still has to be shown, now or later, and the service has sent one. */
  isPending(preferences: SpUtil): boolean {
    return preferences.getInt(dueTimeKey, notArmed) !== notArmed && Boolean(this.invitationData?.firstInvitationDialog);
  },

  isDue(preferences: SpUtil): boolean {
    return this.isPending(preferences) && clock.since(preferences.getInt(dueTimeKey, notArmed) - oneDay) > oneDay;
  },
};
