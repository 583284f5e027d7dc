import type { TeamMember } from '~/data/messages';
import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';

/** When a team's page was last looked at on this phone, in milliseconds; -1 before the first time. */
export const lastVisit = new Preference(SpKeys.lastEnterMyTeamPageTime, -1);

/** Whether a member has joined since `lastVisitTime`. If that is -1, nobody counts as new. */
export function isNewMember(member: TeamMember | undefined, lastVisitTime: number): boolean {
  return lastVisitTime >= 0 && Number(member?.joinTime ?? 0) * 1000 > lastVisitTime;
}
