import { Setting } from '~/data/setting';
import { SpKeys } from '~/data/sp-keys';
import { Showings } from './showings';

const showings = new Showings(SpKeys.exerciseCompleteInviteHasShowTimes, () =>
  Setting.instance.getExerciseCompleteInviteTimes(),
);

/**
 * The first few times, the card with the day's reward invites friends, unless the learner's team is full. Otherwise it
 * shows the path to the next rewards.
 */
export const CompletedConfig = {
  needShowInviteFriendsButton: () => showings.areLeft(),
  increaseInviteFriendsButtonShowTimes: () => showings.add(),
};
