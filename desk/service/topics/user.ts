import * as m from '~/data/messages';
import { pictureUrl } from '../addresses';
import type { Answers } from '../answers';

export const user = {
  /** Only at a learner's first launch does the service ask for the welcome (the landing). */
  reportUserLaunch: (learner) => {
    const hasLaunched = learner.launchCount++ > 0;
    return {
      skipLanding: Number(hasLaunched),
      userClockIn: Number(hasLaunched && learner.calendar.clockInCount > 0),
      abParams: { useTargetStyle: Number(learner.hasDailyTarget) },
    };
  },

  updateUser: (learner, { nickname, avatarUri, gender }) => {
    learner.name = nickname || learner.name;
    learner.gender = gender || learner.gender;
    if (avatarUri) learner.avatar = pictureUrl(avatarUri);
    return {};
  },

  getUserMeta: ({ calendar, vocabulary, settings: { reminder, lockScreen, skipVideo } }) => ({
    clockInDays: calendar.clockInCount,
    totalVocs: vocabulary.learned.length,
    remindSetting: reminder.isOn ? m.StudyRemind.HasStudyRemind : m.StudyRemind.NoStudyRemind,
    remindTime: reminder.isOn ? reminder.time : '',
    lockScreen,
    skipVideo: Number(skipVideo),
  }),

  /** Changes only what `validField` names, by the number of its field. An empty time switches the reminder off. */
  updateUserMeta: ({ settings }, { validField, remindTime: time, lockScreen, skipVideo }) => {
    if (validField.includes(2)) settings.reminder = { isOn: time !== '', time: time || settings.reminder.time };
    if (validField.includes(3)) settings.lockScreen = lockScreen;
    if (validField.includes(4)) settings.skipVideo = skipVideo === 1;
    return {};
  },

  ClearUserData: (learner) => {
    learner.startAnew();
    return {};
  },
} satisfies Partial<Answers>;
