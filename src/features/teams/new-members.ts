import type { TeamMember } from '~/data/messages';
import { Preference } from '~/data/preference';
import { SpKeys } from '~/data/sp-keys';

/** When the learner last looked at the team, in milliseconds; -1 before the first time. */
export const lastVisit = new Preference(SpKeys.lastEnterMyTeamPageTime, -1);

/** Whether somebody has joined since that visit. */
export function isNewMember(member: TeamMember | undefined, visitTime: number): boolean {
  return visitTime >= 0 && Number(member?.joinTime ?? 0) * 1000 > visitTime;
}
