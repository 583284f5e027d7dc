import { Setting } from '~/data/setting';
import { SpKeys } from '~/data/sp-keys';
import { Showings } from './showings';

const showings = new Showings(SpKeys.exerciseCompleteInviteHasShowTimes, () =>
  Setting.instance.getExerciseCompleteInviteTimes(),
);

/** Whether the day's reward invites friends in the place of showing the way to the next ones. */
export const CompletedConfig = {
  needShowInviteFriendsButton: () => showings.isLeft(),
  increaseInviteFriendsButtonShowTimes: () => showings.add(),
};
