import * as m from '~/data/messages';
import type { Answers } from '../answers';
import { dictionary } from '../dictionary';
import { dayAfter } from '../learner/days';
import { countsOf, isPlanFinished, unitAhead } from '../progress';
import { clientLink } from '../sharing';
import { bookMessage, studyDaysOf, unitMessage } from './books';
import { clockInRecords } from './clock-in';

export const learnTab = {
  GetMyStudy: (learner) => {
    const { calendar, day, plans, team, today, vocabulary, wallet } = learner;
    const [plan] = plans;
    const unit = plan && unitAhead(learner, plan);
    const isDone = plan !== undefined && isPlanFinished(learner, plan);
    const due = vocabulary.wordsDueOn(today);
    const reward = calendar.rewardOn(today);
    return {
      status: plan && (isDone ? 2 : 1),
      vocPackage: plan && {
        pack: bookMessage(learner, plan.book),
        userVocPack: countsOf(learner),
        clockInCount: calendar.clockInCount,
        estimatedCoins: day.clockIn ? 0 : reward.pointCoins,
        awardType: reward.pointType,
        needReviewCount: due.length,
        packUnit: unit && unitMessage(learner, plan, unit),
      },
      finishVocPackage: isDone
        ? {
            vocPackage: bookMessage(learner, plan.book),
            studyDays: studyDaysOf(learner, plan),
            schema: clientLink('voc_package'),
          }
        : undefined,
      // These are more days than the client's week strip shows. The strip picks its own.
      weekClockIn: { records: clockInRecords(learner, dayAfter(today, -7), dayAfter(today, 7)) },
      myWallet: { coins: wallet.coins },
      myTeam: team
        ? {
            teamTips: `${team.name}：今天也一起打卡`,
            schema: clientLink('my_team'),
            teamMembers: team.members.length,
          }
        : { teamTips: '加入队伍，奖学金翻倍', schema: clientLink('team_square') },
      todayClockIn: Number(day.clockIn !== null),
      studyDuration: day.seconds,
      userHistory: calendar.dailyMaxima,
      abParams: { useTargetStyle: Number(learner.hasDailyTarget) },
      reviewUnit: {
        tips: due.length ? `${due.length}个单词待复习` : '今天没有要复习的单词',
        vocList: due.slice(0, 12).map((id) => dictionary.get(id).meta),
        reviewMode: due.length ? 1 : day.reviewedWords.size ? 2 : 0,
      },
    };
  },

  /** How many learned words of a book have each level of mastery. */
  GetMyVocMastery: ({ plans, vocabulary }, { packId }) => {
    const plan = plans.find(({ book }) => book.id === packId);
    const words = plan?.book.units.flatMap((unit) => unit.words).filter((id) => vocabulary.isLearned(id)) ?? [];
    const count = (level: m.Position) => words.filter((id) => vocabulary.words.get(id)?.mastery === level).length;
    return {
      total: words.length,
      forget: count(m.Position.Forget),
      confuse: count(m.Position.Confuse),
      know: count(m.Position.Know),
      remember: count(m.Position.Remember),
      master: count(m.Position.Master),
    };
  },
} satisfies Partial<Answers>;
