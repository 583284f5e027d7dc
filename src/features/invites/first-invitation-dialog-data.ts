import type { RespOfCheckFirstInvitation } from '~/data/messages';
import type { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { clock } from '~/toolkit/clock';

const key = SpKeys.canShowInvitationDialogTime;
const notArmed = -1;
const day = 24 * 60 * 60 * 1000;

/** Decides when the picture that invites to bring friends may come up: once, from a day after a start on. */
export const FirstInvitationDialogData = {
  /** What the service last said of invitations; the banners ask for it. */
  invitationData: null as RespOfCheckFirstInvitation | null,

  arm(preferences: SpUtil): void {
    if (preferences.getInt(key, notArmed) === notArmed) void preferences.putInt(key, clock.now() + day);
  },

  disarm(preferences: SpUtil): void {
    void preferences.putInt(key, notArmed);
  },

  /** It is to come up at some time, and there is a picture. */
  isPending(preferences: SpUtil): boolean {
    return preferences.getInt(key, notArmed) !== notArmed && Boolean(this.invitationData?.firstInvitationDialog);
  },

  isDue(preferences: SpUtil): boolean {
    return this.isPending(preferences) && clock.since(preferences.getInt(key, notArmed) - day) > day;
  },
};
