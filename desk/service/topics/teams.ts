import type * as m from '~/data/messages';
import { pictureUrl } from '../addresses';
import type { Answers, Init } from '../answers';
import { dayOf } from '../learner/days';
import type { Learner } from '../learner/learner';
import { largestTeam, type Member, type Person, type Team } from '../learner/teams';
import { PushType } from '../push';
import { clientPage } from '../sharing';

const teamsOnPage = 6;

export const teams = {
  /** The ranks of any team; without an id, those of the learner's own. */
  GetTeamRank: (learner, { teamId }) => {
    const team = teamId ? learner.teams.all.find(({ id }) => id === teamId) : learner.team;
    if (!team) return { errNo: 5, errTips: '没有找到这支队伍' };
    const members = membersOf(team, learner.today);
    const daily = [...members].sort((a, b) => b.learnedToday - a.learnedToday).map(dailyRank(learner));
    const total = [...members].sort((a, b) => b.totalWords - a.totalWords).map(totalRank(learner));
    return {
      teamInfo: teamMessage(team),
      clockInNumber: members.filter(({ hasClockedIn }) => hasClockedIn).length,
      coinsRate: coinRateOf(team, learner.today),
      maxMemberNumber: largestTeam,
      dailyRankList: daily,
      myDailyRank: daily.find(({ member }) => member.isMyself),
      totalRankList: total,
      myTotalRank: total.find(({ member }) => member.isMyself),
      inviteSchema: clientPage('invite_code'),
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
      maxMemberNumber: largestTeam,
      isOwner: isOwner(learner, team),
      clockInToday: day.clockIn !== null,
    };
  },

  CreateTeam: (learner, { teamName, teamAvatar, allowRecommend }) => {
    if (learner.team) return { errNo: 5, errTips: '你已经有队伍了，退出后才能创建新队伍' };
    const team = { name: teamName, picture: teamAvatar, tips: '', isOpen: allowRecommend === 1 };
    return { shortTeamId: learner.teams.found(learner, team, learner.now).shortId };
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
    if (team.members.length >= largestTeam) return { errNo: 5, errTips: '队伍已满员' };
    learner.teams.join(learner, team);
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
    const next = open.findIndex(({ id }) => id === teamIds.at(-1)) + 1;
    const others = [...open.slice(next), ...open.slice(0, next)].filter(({ id }) => !teamIds.includes(id));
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

  TeamClockInRemind: ({ name, avatar, team, today, reminded }, { toUserId }) => {
    const member = team?.members.find((each) => idOf(each) === toUserId);
    if (!member) return { errNo: 5, errTips: 'Ta已经不在队伍里了' };
    if (reminded.get(toUserId) === today) return { errNo: 5, errTips: '今天已经提醒过Ta了' };
    reminded.set(toUserId, today);
    const content = '喊你来学习啦，一起打卡奖学金翻倍';
    member.learner?.notify(PushType.StudyReminder, { avatar_url: avatar, content, reminders: [name] });
    return {};
  },

  MembersToDelete: (learner) => ({
    members: removable(learner),
  }),

  RemoveTeamMember: (learner, { teamId, userIds }) => {
    const { team } = learner;
    if (team?.id !== teamId || !isOwner(learner, team)) return { errNo: 5, errTips: '只有队长可以移除队员' };
    const removed = team.members.filter((member) => userIds.includes(idOf(member)));
    team.members = team.members.filter((member) => !removed.includes(member));
    const content = `你已经不在队伍「${team.name}」里了，去找一支新的队伍吧`;
    for (const member of removed) member.learner?.notify(PushType.TeamNews, { content });
    return { members: removable(learner) };
  },
} satisfies Partial<Answers>;

const openTeams = ({ team, teams }: Learner) => teams.all.filter((other) => other !== team && other.isOpen);
const isOwner = (learner: Learner, { members }: Team) => members[0]?.learner === learner;
const idOf = (member: Member) => (member.learner ?? member).id;

/** What the members' coins are multiplied by: the more of them have clocked in, the more. */
export const coinRateOf = (team: Team, today: string): number =>
  Math.min(10, 1 + Math.ceil(membersOf(team, today).filter(({ hasClockedIn }) => hasClockedIn).length / 6));

export function teamMessage(team: Team): Init<typeof m.TeamInfoSchema> {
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

/** All that a team shows of its members. */
const membersOf = ({ members }: Team, today: string): Person[] =>
  members.map((member) => {
    if (!member.learner) return member;
    const { id, name, avatar, calendar, plans, vocabulary } = member.learner;
    const day = calendar.days.get(today);
    return {
      id,
      name,
      avatar,
      joinedAt: member.joinedAt,
      learnedToday: day?.learned.size ?? 0,
      plannedToday: plans[0]?.dailyCount ?? 0,
      hasClockedIn: Boolean(day?.clockIn),
      totalWords: vocabulary.words.size,
      clockInDays: [...calendar.days].filter(([date, { clockIn }]) => clockIn && date >= dayOf(member.joinedAt)).length,
    };
  });

const memberMessage = (learner: Learner) => (member: Person) => ({
  userId: member.id,
  userName: member.name,
  userAvatarUrl: member.avatar,
  joinTime: BigInt(Math.floor(member.joinedAt / 1000)),
  isMyself: member.id === learner.id,
});

const dailyRank = (learner: Learner) => (member: Person, index: number) => ({
  rank: index + 1,
  member: memberMessage(learner)(member),
  finishedWords: member.learnedToday,
  plannedWords: member.plannedToday,
  clockInStatus: member.hasClockedIn,
  hasRemindToday: learner.reminded.get(member.id) === learner.today,
  dailyStudyWords: member.learnedToday,
});

const totalRank = (learner: Learner) => (member: Person, index: number) => ({
  rank: index + 1,
  member: memberMessage(learner)(member),
  totalWords: member.totalWords,
  ...attendanceOf(learner, member),
});

const attendanceOf = ({ now }: Learner, { clockInDays, joinedAt }: Person) => ({
  clockInDays,
  // Phones may differ about the time.
  totalDays: 1 + Math.max(0, Math.floor((now - joinedAt) / 86_400_000)),
});

/** All but the owner. */
const removable = (learner: Learner) =>
  (learner.team ? membersOf(learner.team, learner.today) : [])
    .slice(1)
    .map((member) => ({ member: memberMessage(learner)(member), ...attendanceOf(learner, member) }));
