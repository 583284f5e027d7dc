import * as m from '~/data/messages';
import { studyDateOf } from '~/data/study-day';
import type { Answers } from '../answers';
import type { Day } from '../learner/calendar';
import { daysBetween } from '../learner/days';
import type { Learner } from '../learner/learner';

export const statistics = {
  GetMine: ({ calendar, vocabulary }) => ({
    totalClockIn: calendar.clockInCount,
    totalVocs: vocabulary.learned.length,
  }),

  /** The days with any study, the newest first, and their totals. */
  GetMyStudyRecords: (learner) => {
    const { calendar, today, firstLaunch, vocabulary } = learner;
    const hasStudied = ({ seconds, learnedWords, reviewedWords }: Day) =>
      seconds + learnedWords.size + reviewedWords.size > 0;
    const days = [...calendar.days].filter(([, day]) => hasStudied(day)).sort(([a], [b]) => (a < b ? 1 : -1));
    const remembered = rememberedFraction(learner);
    const daysSinceLaunch = daysBetween(studyDateOf(firstLaunch), today);
    return {
      daysSinceDeviceRegister: 1 + daysSinceLaunch,
      vocRecords: days.map(([date, { learnedWords, reviewedWords }]) => ({
        date: date.replaceAll('-', ''),
        vocCount: learnedWords.size,
        reviewCount: reviewedWords.size,
      })),
      totalVocCount: vocabulary.learned.length,
      totalReviewCount: days.reduce((count, [, { reviewedWords }]) => count + reviewedWords.size, 0),
      durationRecords: days.map(([date, { seconds }]) => ({ date, duration: seconds })),
      clockInDays: calendar.clockInCount,
      totalDuration: days.reduce((sum, [, { seconds }]) => sum + seconds, 0),
      forgetPoint: [1, 2, 6, 31]
        .filter((x) => x <= daysSinceLaunch)
        .map((x, index) => ({ x, y: Math.round(remembered * 100 * 0.93 ** index) })),
      conclusions: remembered
        ? [
            `学过的单词，你现在还记得${Math.round(remembered * 100)}%`,
            '当天复习一遍，记忆会牢固得多',
            '每天学习的时间越固定，忘得越慢',
          ]
        : [],
    };
  },
} satisfies Partial<Answers>;

/** The fraction of the learned words that the learner knows well. */
function rememberedFraction({ vocabulary }: Learner): number {
  const { learned, words } = vocabulary;
  const known = learned.filter((id) => (words.get(id)?.mastery ?? 0) >= m.Position.Know);
  return learned.length && known.length / learned.length;
}
