import type * as m from '~/data/messages';
import { studyDayOf } from '~/data/study-day';
import { DateUtils } from '~/toolkit/date-utils';
import type { Answers, MessageInit } from '../answers';
import { dictionary } from '../dictionary';
import { type Day, isSpecialReward, newDay } from '../learner/calendar';
import { dayAfter } from '../learner/days';
import type { Learner } from '../learner/learner';
import { largestTeamSize } from '../learner/teams';
import { stageOf } from '../learner/vocabulary';
import { countsOf } from '../progress';
import { clientLink, invitationCard, shareCard } from '../sharing';
import { payForStudy } from './scholarship';
import { payClockIn, payMembers } from './teams';

export const clockIn = {
  /** Clocks in for the day. A second time brings no coins. */
  ClockIn: (learner) => {
    const { calendar, day, team, today } = learner;
    const coins = day.clockIn ? 0 : calendar.rewardOn(today).pointCoins;
    clockInOn(learner, today, learner.now);
    learner.record.push({ what: 'clock-in', coins });
    const reviews = [...day.reviewedWords.values()];
    const days = calendar.streakUpTo(today);
    const nextReward = calendar.clockInPath(dayAfter(today, 1), today).find(({ pointDays }) => pointDays > days);
    return {
      coins,
      coinTimes: day.clockIn?.paidRate,
      clockInDays: calendar.clockInCount,
      conseClockInDays: days,
      clockInPath: calendar.clockInPath(today),
      userVocPack: countsOf(learner),
      dailyReviewCount: reviews.length,
      dailySuccessReviewCount: reviews.filter(({ isRight }) => isRight).length,
      teamMember: team?.members.length ?? 0,
      teamIsFull: Number(team !== null && team.members.length >= largestTeamSize),
      titleTips: nextReward && `再坚持${nextReward.pointDays - days}天，有新的奖励等着你`,
      inviteSchema: clientLink('invite_code'),
      remainSeconds: Math.floor((studyDayOf(learner.now).end - learner.now) / 1000),
      share: shareCard(`我已在知岚学习${calendar.clockInCount}天`, '看视频学单词，每天十分钟'),
    };
  },

  monthClockInRecord: (learner, { startDate, endDate }) => {
    const records = clockInRecords(learner, startDate, endDate);
    return {
      records,
      monthClockCount: records.filter((record) => record.clockIn).length,
      allClockCount: learner.calendar.clockInCount,
      continuousClockCount: learner.calendar.streakUpTo(learner.today),
      firstLaunchTime: BigInt(Math.floor(learner.firstLaunch / 1000)),
      share: invitationCard(learner),
    };
  },

  /** A day's words, those learned and those to be reviewed, or a further page of either. */
  GetMyDailyRecord: (learner, { date, offset, count, morePart }) => {
    const day = learner.calendar.days.get(date) ?? newDay();
    const due = date < learner.today ? new Map<bigint, { stage: number }>() : wordsDue(learner, date);
    const stages = [...due.values()].map(({ stage }) => stage);
    const pageOf = <Item>(items: Iterable<Item>, part: number) =>
      morePart && morePart !== part ? [] : [...items].slice(offset, offset + count);
    const vocInfo = (id: bigint) => ({
      vocMeta: dictionary.get(id).meta,
      isUnknown: Number(learner.newWords.has(id)),
    });
    return {
      studyRecord: {
        total: day.learnedWords.size,
        vocActionList: pageOf(
          [...day.learnedWords].sort(([, a], [, b]) => a - b),
          1,
        ).map(([id, userAction]) => ({ vocInfo: vocInfo(id), userAction })),
      },
      reviewRecord: {
        stageOne: stages.filter((stage) => stage === 1).length,
        stageTwo: stages.filter((stage) => stage === 2).length,
        stageThree: stages.filter((stage) => stage === 3).length,
        stageFour: stages.filter((stage) => stage === 4).length,
        vocStageList: pageOf(
          [...due].sort(([, a], [, b]) => a.stage - b.stage),
          2,
        ).map(([id, { stage }]) => ({ vocInfo: vocInfo(id), vocStage: stage })),
        tips: reviewTips(date === learner.today, day),
      },
      dailySummary: {
        vocCount: day.learnedWords.size,
        reviewCount: day.reviewedWords.size,
        studyDuration: day.seconds,
      },
    };
  },
} satisfies Partial<Answers>;

/** The text that a day shows if it has no words to be reviewed. */
function reviewTips(isToday: boolean, { reviewedWords }: Day): string {
  if (!isToday) return '这一天还没有安排复习~';
  return reviewedWords.size ? '今天的单词都复习完啦~' : '今天没有要复习的单词~';
}

/** The words that are due for review on a day. Today also has those left over from earlier days. */
function wordsDue({ vocabulary, today }: Learner, date: string): Map<bigint, { stage: number }> {
  const due = [...vocabulary.words].filter(
    ([id, { dueOn }]) => !vocabulary.isTooSimple(id) && (dueOn === date || (date === today && dueOn < today)),
  );
  return new Map(due.map(([id, { mastery }]) => [id, { stage: stageOf(mastery) }]));
}

/** Clocks a learner in. If that has happened already, the reward of the day stays the same. */
export function clockInOn(learner: Learner, date: string, time: number): void {
  const { calendar, team } = learner;
  const { pointCoins: coins, pointType: award } = calendar.rewardOn(date);
  calendar.openDay(date).clockIn ??= { coins, award, paidRate: 0 };
  if (team) payMembers(team, date, time);
  else payClockIn(learner, date, time, 1);
  payForStudy(learner, date, time);
}

/** One record for each day from the first to the last. Days to come show the special rewards that lie ahead. */
export function clockInRecords(
  learner: Learner,
  first: string,
  last: string,
): MessageInit<typeof m.ClockInRecordSchema>[] {
  const { calendar, today } = learner;
  const days = [...DateUtils.daysInRange(DateUtils.apiDayParse(first), DateUtils.apiDayParse(dayAfter(last, 1)))];
  return days.map(DateUtils.apiDayFormat).map((statDate) => {
    const { clockIn, isPlanDone } = calendar.days.get(statDate) ?? newDay();
    const reward = clockIn || statDate < today ? undefined : calendar.rewardOn(statDate, today);
    const point = reward && isSpecialReward(reward) ? reward : undefined;
    return {
      statDate,
      isToday: statDate === today,
      clockIn: clockIn !== null,
      planFinish: isPlanDone,
      coins: clockIn?.coins ?? point?.pointCoins,
      awardType: clockIn?.award ?? point?.pointType,
      tips: point && `连续${point.pointDays}天`,
    };
  });
}
