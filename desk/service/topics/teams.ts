import type * as m from '~/data/messages';
import { studyDateOf } from '~/data/study-day';
import { pictureUrl } from '../addresses';
import type { Answers, MessageInit } from '../answers';
import { countLearnedWords, newDay } from '../learner/calendar';
import { daysBetween } from '../learner/days';
import type { Learner } from '../learner/learner';
import { largestTeamSize, type Member, type Person, type Team } from '../learner/teams';
import { PushType } from '../push';
import { clientLink } from '../sharing';

const teamsOnPage = 6;

export const teams = {
  /** The ranking of any team; without an id, that of the learner's own. */
  GetTeamRank: (learner, { teamId }) => {
    const team = teamId ? learner.teams.all.find(({ id }) => id === teamId) : learner.team;
    if (!team) return { errNo: 5, errTips: '没有找到这支队伍' };
    const members = membersOf(team, learner.today);
    const daily = [...members].sort((a, b) => b.learnedToday - a.learnedToday).map(dailyRank(learner));
    const total = [...members]
      .sort((a, b) => b.clockInDays / b.totalDays - a.clockInDays / a.totalDays)
      .map(totalRank(learner));
    return {
      teamInfo: teamMessage(team),
      clockInNumber: members.filter(({ hasClockedIn }) => hasClockedIn).length,
      // After clocking in, the learner sees the rate that was paid for it.
      coinsRate: (team === learner.team && learner.day.clockIn?.paidRate) || coinRateOf(team, learner.today),
      maxMemberNumber: largestTeamSize,
      dailyRankList: daily,
      myDailyRank: daily.find(({ member }) => member.isMyself),
      totalRankList: total,
      myTotalRank: total.find(({ member }) => member.isMyself),
      inviteSchema: clientLink('invite_code'),
      studyStatus: Number(learner.plans.length > 0),
      inTeam: team === learner.team,
      shareShortTeamTips: `来知岚和我一起背单词吧！打开知岚，搜索队伍号 ${team.shortId}，加入「${team.name}」。`,
    };
  },

  GetTeamDetail: (learner) => {
    const { team, day, today } = learner;
    if (!team) return { errNo: 5, errTips: '你还没有加入队伍' };
    return {
      teamInfo: teamMessage(team),
      members: membersOf(team, today).map(memberMessage(learner)),
      maxMemberNumber: largestTeamSize,
      isOwner: isOwner(learner, team),
      clockInToday: day.clockIn !== null,
    };
  },

  CreateTeam: (learner, { teamName, teamAvatar, allowRecommend }) => {
    if (learner.team) return { errNo: 5, errTips: '你已经有队伍了，退出后才能创建新队伍' };
    const team = { name: teamName, picture: teamAvatar, tips: '', isOpen: allowRecommend === 1 };
    const founded = learner.teams.create(learner, team, learner.now);
    payMembers(founded, learner.today, learner.now);
    return { shortTeamId: founded.shortId };
  },

  UpdateTeamInfo: (learner, { teamId, teamName, teamAvatar, allowRecommend }) => {
    const { team } = learner;
    if (team?.id !== teamId || !isOwner(learner, team)) return { errNo: 5, errTips: '只有队长可以修改队伍信息' };
    team.name = teamName || team.name;
    team.picture = teamAvatar || team.picture;
    if (allowRecommend) team.isOpen = allowRecommend === 1;
    return {};
  },

  JoinTeam: (learner, { teamId }) => {
    const team = learner.teams.all.find(({ id }) => id === teamId);
    if (!team) return { errNo: 5, errTips: '没有找到这支队伍' };
    if (learner.team) return { errNo: 5, errTips: '你已经有队伍了，退出后才能加入新队伍' };
    if (team.members.length >= largestTeamSize) return { errNo: 5, errTips: '队伍已满员' };
    learner.teams.join(learner, team);
    payMembers(team, learner.today, learner.now);
    return {};
  },

  LeaveTeam: (learner, { teamId }) => {
    if (learner.team?.id !== teamId) return { errNo: 5, errTips: '你不在这支队伍里' };
    learner.teams.leave(learner);
    return {};
  },

  GetTeamSquare: (learner) => ({ recommendTeams: openTeams(learner).slice(0, teamsOnPage).map(teamMessage) }),

  /** The teams that follow those shown; after the last come the first again. */
  SwitchRecommendTeam: (learner, { teamIds }) => {
    const open = openTeams(learner);
    const nextIndex = open.findIndex(({ id }) => id === teamIds.at(-1)) + 1;
    const others = [...open.slice(nextIndex), ...open.slice(0, nextIndex)].filter(({ id }) => !teamIds.includes(id));
    return { recommendTeams: others.slice(0, teamsOnPage).map(teamMessage) };
  },

  GetTeamByShortTeamId: (learner, { shortTeamId }) => {
    const team = learner.teams.all.find(({ shortId }) => shortId && shortId === shortTeamId);
    return { teamInfo: team && teamMessage(team) };
  },

  GetRandomTeamAvatar: () => {
    const key = `teams/${1 + Math.floor(Math.random() * 17)}`;
    return { avatarUri: key, avatarUrl: pictureUrl(key) };
  },

  TeamClockInRemind: ({ name, avatar, team, today, remindedTeammates }, { toUserId }) => {
    const member = team?.members.find((each) => idOf(each) === toUserId);
    if (!member) return { errNo: 5, errTips: 'Ta已经不在队伍里了' };
    if (remindedTeammates.get(toUserId) === today) return { errNo: 5, errTips: '今天已经提醒过Ta了' };
    remindedTeammates.set(toUserId, today);
    const content = '来打卡，奖学金翻倍';
    member.learner?.notify(PushType.StudyReminder, { avatar_url: avatar, content, reminders: [name] });
    return {};
  },

  MembersToDelete: (learner) => ({
    members: removableMembers(learner),
  }),

  RemoveTeamMember: (learner, { teamId, userIds }) => {
    const { team } = learner;
    if (team?.id !== teamId || !isOwner(learner, team)) return { errNo: 5, errTips: '只有队长可以移除队员' };
    const removed = team.members.filter((member) => userIds.includes(idOf(member)));
    team.members = team.members.filter((member) => !removed.includes(member));
    const content = `你已经不在队伍「${team.name}」里了，去找一支新的队伍吧`;
    for (const member of removed) member.learner?.notify(PushType.TeamNews, { content });
    return { members: removableMembers(learner) };
  },
} satisfies Partial<Answers>;

const openTeams = ({ team, teams }: Learner) => teams.all.filter((other) => other !== team && other.isOpen);
const isOwner = (learner: Learner, { members }: Team) => members[0]?.learner === learner;
export const idOf = (member: Member) => (member.learner ?? member).id;

/** What the coins for a clock-in are multiplied by. It grows with the number of members who have clocked in. */
const coinRateOf = (team: Team, today: string): number =>
  Math.min(10, 1 + Math.ceil(membersOf(team, today).filter(({ hasClockedIn }) => hasClockedIn).length / 6));

/**
 * Pays the members who have clocked in today, except those whose coins another team multiplies. The more members have
 * clocked in, the more coins each gets, less what was paid before.
 */
export function payMembers(team: Team, today: string, time: number): void {
  const rate = coinRateOf(team, today);
  for (const { learner } of team.members) {
    const clockIn = learner?.calendar.days.get(today)?.clockIn;
    if (!learner || !clockIn) continue;
    clockIn.teamId ??= team.id;
    if (clockIn.teamId === team.id) payClockIn(learner, today, time, rate);
  }
}

/** Pays the coins of a clock-in, multiplied by `rate`, less what has been paid before. */
export function payClockIn({ calendar, wallet }: Learner, date: string, time: number, rate: number): void {
  const clockIn = calendar.days.get(date)?.clockIn;
  if (!clockIn || clockIn.paidRate >= rate) return;
  wallet.add(clockIn.coins * (rate - clockIn.paidRate), clockIn.paidRate ? '队友打卡翻倍' : '打卡奖励', time);
  clockIn.paidRate = rate;
}

export function teamMessage(team: Team): MessageInit<typeof m.TeamInfoSchema> {
  return {
    teamId: team.id,
    teamName: team.name,
    teamAvatarUrl: pictureUrl(team.picture),
    ownerUserId: team.members[0] && idOf(team.members[0]),
    memberNumber: team.members.length,
    teamTips: team.tips,
    shortTeamId: team.shortId,
    allowRecommend: team.isOpen ? 1 : 2,
  };
}

/** A member as a team shows them on a day. */
interface MemberRow extends Omit<Person, 'learner' | 'wordsADay' | 'missedDays'> {
  totalWords: number;
  clockInDays: number;
  totalDays: number;
}

const membersOf = ({ members }: Team, today: string): MemberRow[] =>
  members.map((member) => {
    const joinedOn = studyDateOf(member.joinedAt);
    // `joinedOn` may lie after today, since the clocks of phones may differ.
    const totalDays = 1 + Math.max(0, daysBetween(joinedOn, today));
    if (!member.learner) {
      const { learnedToday, wordsADay, hasClockedIn, missedDays } = member;
      const clockInDays = Math.max(0, totalDays - missedDays - Number(!hasClockedIn));
      return { ...member, totalWords: learnedToday + wordsADay * (totalDays - 1), clockInDays, totalDays };
    }
    const { id, name, avatar, calendar, plans, vocabulary } = member.learner;
    const day = calendar.days.get(today) ?? newDay();
    return {
      id,
      name,
      avatar,
      joinedAt: member.joinedAt,
      learnedToday: countLearnedWords(day),
      plannedToday: plans[0]?.dailyCount ?? 0,
      hasClockedIn: day.clockIn !== null,
      totalWords: vocabulary.learned.length,
      clockInDays: [...calendar.days].filter(([date, { clockIn }]) => clockIn && date >= joinedOn).length,
      totalDays,
    };
  });

const memberMessage = (learner: Learner) => (member: MemberRow) => ({
  userId: member.id,
  userName: member.name,
  userAvatarUrl: member.avatar,
  joinTime: BigInt(Math.floor(member.joinedAt / 1000)),
  isMyself: member.id === learner.id,
});

const dailyRank = (learner: Learner) => (member: MemberRow, index: number) => ({
  rank: index + 1,
  member: memberMessage(learner)(member),
  finishedWords: member.learnedToday,
  plannedWords: member.plannedToday,
  clockInStatus: member.hasClockedIn,
  hasRemindToday: learner.remindedTeammates.get(member.id) === learner.today,
  dailyStudyWords: member.learnedToday,
});

const totalRank = (learner: Learner) => (member: MemberRow, index: number) => ({
  rank: index + 1,
  member: memberMessage(learner)(member),
  totalWords: member.totalWords,
  ...attendanceOf(member),
});

const attendanceOf = ({ clockInDays, totalDays }: MemberRow) => ({ clockInDays, totalDays });

/** All members but the owner. */
const removableMembers = (learner: Learner) =>
  (learner.team ? membersOf(learner.team, learner.today) : [])
    .slice(1)
    .map((member) => ({ member: memberMessage(learner)(member), ...attendanceOf(member) }));
