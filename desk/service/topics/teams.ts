import type * as m from '~/data/messages';
import { pictureUrl } from '../addresses';
import type { Answers, Init } from '../answers';
import type { Learner } from '../learner/learner';
import { roundOf } from '../progress';
import type { Member, Team } from '../sample/teams';
import { clientPage } from '../sharing';

export const largestTeam = 50;
const teamsOnPage = 6;

export const teams = {
  /** The ranks of any team; without an id, those of the learner's own. */
  GetTeamRank: (learner, { teamId }) => {
    const team = teamId ? allTeams(learner).find(({ id }) => id === teamId) : learner.team;
    if (!team) return { errNo: 5, errTips: '没有找到这支队伍' };
    const members = membersOf(learner, team);
    const daily = [...members].sort((a, b) => b.learnedToday - a.learnedToday).map(dailyRank(learner));
    const total = [...members].sort((a, b) => b.totalWords - a.totalWords).map(totalRank(learner));
    return {
      teamInfo: teamMessage(learner, team),
      clockInNumber: members.filter(({ hasClockedIn }) => hasClockedIn).length,
      coinsRate: coinRateOf(team),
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
    const { team, day } = learner;
    if (!team) return { errNo: 5, errTips: '你还没有加入队伍' };
    return {
      teamInfo: teamMessage(learner, team),
      members: membersOf(learner, team).map(memberMessage(learner)),
      maxMemberNumber: largestTeam,
      isOwner: team.isOwn,
      clockInToday: day.clockIn !== null,
    };
  },

  CreateTeam: (learner, { teamName, teamAvatar, allowRecommend }) => {
    if (learner.team) return { errNo: 5, errTips: '你已经有队伍了，退出后才能创建新队伍' };
    const number = learner.teams.length + 1;
    learner.team = {
      id: 6_900_000_000_000_001_000n + BigInt(number),
      shortId: 3_000_000 + number,
      name: teamName,
      picture: teamAvatar,
      tips: '',
      isOpen: allowRecommend === 1,
      isOwn: true,
      members: [],
    };
    return { shortTeamId: learner.team.shortId };
  },

  UpdateTeamInfo: ({ team }, { teamId, teamName, teamAvatar, allowRecommend }) => {
    if (!team?.isOwn || team.id !== teamId) return { errNo: 5, errTips: '只有队长可以修改队伍信息' };
    team.name = teamName || team.name;
    team.picture = teamAvatar || team.picture;
    if (allowRecommend) team.isOpen = allowRecommend === 1;
    return {};
  },

  JoinTeam: (learner, { teamId }) => {
    const team = learner.teams.find(({ id }) => id === teamId);
    if (!team) return { errNo: 5, errTips: '没有找到这支队伍' };
    if (learner.team) return { errNo: 5, errTips: '你已经有队伍了，退出后才能加入新队伍' };
    if (team.members.length >= largestTeam) return { errNo: 5, errTips: '队伍已满员' };
    learner.team = team;
    return {};
  },

  LeaveTeam: (learner, { teamId }) => {
    const { team } = learner;
    if (team?.id !== teamId) return { errNo: 5, errTips: '你不在这支队伍里' };
    if (team.isOwn && team.members.length) learner.teams.push({ ...team, isOwn: false });
    learner.team = null;
    return {};
  },

  GetTeamSquare: (learner) => ({
    recommendTeams: openTeams(learner)
      .slice(0, teamsOnPage)
      .map((team) => teamMessage(learner, team)),
  }),

  /** The teams that follow those shown; after the last come the first again. */
  SwitchRecommendTeam: (learner, { teamIds }) => {
    const open = openTeams(learner);
    const next = open.findIndex(({ id }) => id === teamIds.at(-1)) + 1;
    const others = [...open.slice(next), ...open.slice(0, next)].filter(({ id }) => !teamIds.includes(id));
    return { recommendTeams: others.slice(0, teamsOnPage).map((team) => teamMessage(learner, team)) };
  },

  GetTeamByShortTeamId: (learner, { shortTeamId }) => {
    const team = allTeams(learner).find(({ shortId }) => shortId === shortTeamId);
    return { teamInfo: team && teamMessage(learner, team) };
  },

  GetRandomTeamAvatar: () => {
    const key = `teams/${1 + Math.floor(Math.random() * 17)}`;
    return { avatarUri: key, avatarUrl: pictureUrl(key) };
  },

  TeamClockInRemind: ({ team, today }, { toUserId }) => {
    const member = team?.members.find(({ id }) => id === toUserId);
    if (!member) return { errNo: 5, errTips: 'Ta已经不在队伍里了' };
    if (member.remindedOn === today) return { errNo: 5, errTips: '今天已经提醒过Ta了' };
    member.remindedOn = today;
    return {};
  },

  MembersToDelete: (learner) => ({
    members: removable(learner),
  }),

  RemoveTeamMember: (learner, { teamId, userIds }) => {
    const { team } = learner;
    if (!team?.isOwn || team.id !== teamId) return { errNo: 5, errTips: '只有队长可以移除队员' };
    team.members = team.members.filter(({ id }) => !userIds.includes(id));
    return { members: removable(learner) };
  },
} satisfies Partial<Answers>;

const allTeams = ({ team, teams: others }: Learner): Team[] => (team ? [team, ...others] : others);
const openTeams = ({ team, teams: others }: Learner) => others.filter((other) => other !== team && other.isOpen);

/** What the members' coins are multiplied by: the more of them have clocked in, the more. */
export const coinRateOf = ({ members }: Team): number =>
  Math.min(10, 1 + Math.floor(members.filter(({ hasClockedIn }) => hasClockedIn).length / 6));

export function teamMessage(learner: Learner, team: Team): Init<typeof m.TeamInfoSchema> {
  return {
    teamId: team.id,
    teamName: team.name,
    teamAvatarUrl: pictureUrl(team.picture),
    ownerUserId: team.isOwn ? learner.id : team.members[0]?.id,
    memberNumber: membersOf(learner, team).length,
    teamTips: team.tips,
    shortTeamId: team.shortId,
    allowRecommend: team.isOpen ? 1 : 2,
  };
}

/** All members, the learner too. */
function membersOf(learner: Learner, team: Team): Member[] {
  if (team !== learner.team) return team.members;
  const { calendar, day, plans, vocabulary } = learner;
  const self: Member = {
    id: learner.id,
    name: learner.name,
    avatar: learner.avatar,
    joinedAt: learner.firstLaunch,
    learnedToday: roundOf(learner).total,
    plannedToday: plans[0]?.dailyCount ?? 0,
    hasClockedIn: day.clockIn !== null,
    remindedOn: '',
    totalWords: vocabulary.words.size,
    clockInDays: calendar.clockInCount,
  };
  return [self, ...team.members];
}

const memberMessage = (learner: Learner) => (member: Member) => ({
  userId: member.id,
  userName: member.name,
  userAvatarUrl: member.avatar,
  joinTime: BigInt(Math.floor(member.joinedAt / 1000)),
  isMyself: member.id === learner.id,
});

const dailyRank = (learner: Learner) => (member: Member, index: number) => ({
  rank: index + 1,
  member: memberMessage(learner)(member),
  finishedWords: member.learnedToday,
  plannedWords: member.plannedToday,
  clockInStatus: member.hasClockedIn,
  hasRemindToday: member.remindedOn === learner.today,
  dailyStudyWords: member.learnedToday,
});

const totalRank = (learner: Learner) => (member: Member, index: number) => ({
  rank: index + 1,
  member: memberMessage(learner)(member),
  totalWords: member.totalWords,
  ...attendanceOf(learner, member),
});

const attendanceOf = ({ now }: Learner, { clockInDays, joinedAt }: Member) => ({
  clockInDays,
  totalDays: 1 + Math.floor((now - joinedAt) / 86_400_000),
});

const removable = (learner: Learner) =>
  learner.team?.members.map((member) => ({
    member: memberMessage(learner)(member),
    ...attendanceOf(learner, member),
  }));
