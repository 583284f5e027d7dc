import * as m from '~/data/messages';
import { pictureUrl } from '../addresses';
import type { Answers } from '../answers';

export const user = {
  /** The first launch on a phone is that of a new learner, who is welcomed. */
  reportUserLaunch: (learner) => {
    const hasLaunched = learner.launchCount++ > 0;
    return {
      skipLanding: Number(hasLaunched),
      userClockIn: Number(hasLaunched && learner.calendar.clockInCount > 0),
      abParams: { useTargetStyle: Number(learner.hasTarget) },
    };
  },

  updateUser: (learner, { nickname, avatarUri, gender }) => {
    learner.name = nickname || learner.name;
    learner.gender = gender || learner.gender;
    if (avatarUri) learner.avatar = pictureUrl(avatarUri);
    return {};
  },

  getUserMeta: (learner) => ({
    clockInDays: learner.calendar.clockInCount,
    totalVocs: learner.vocabulary.words.size,
    remindSetting: learner.settings.reminder.isOn ? m.StudyRemind.HasStudyRemind : m.StudyRemind.NoStudyRemind,
    remindTime: learner.settings.reminder.isOn ? learner.settings.reminder.time : '',
    lockScreen: learner.settings.lockScreen,
    skipVideo: Number(learner.settings.skipVideo),
  }),

  /** Changes only what `validField` names, by the number of its field. An empty time is for no reminder. */
  updateUserMeta: (learner, { validField, remindTime, lockScreen, skipVideo }) => {
    const { settings } = learner;
    if (validField.includes(2))
      settings.reminder = { isOn: remindTime !== '', time: remindTime || settings.reminder.time };
    if (validField.includes(3)) settings.lockScreen = lockScreen;
    if (validField.includes(4)) settings.skipVideo = skipVideo === 1;
    return {};
  },

  ClearUserData: (learner) => {
    learner.startAnew();
    return {};
  },
} satisfies Partial<Answers>;
