import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

test('a learner leaves one team, joins another, and founds their own', async () => {
  const phone = new TestPhone();
  const { teamInfo: own } = await phone.ask('GetTeamRank');
  const { recommendTeams } = await phone.ask('GetTeamSquare');
  const teamId = recommendTeams[0]?.teamId ?? 0n;
  expect(await phone.ask('JoinTeam', { teamId })).toMatchObject({ errNo: 5 });

  await phone.ask('LeaveTeam', { teamId: own?.teamId ?? 0n });
  await phone.ask('JoinTeam', { teamId });
  const joined = await phone.ask('GetTeamRank', { teamId });
  expect(joined).toMatchObject({
    inTeam: true,
    teamInfo: { memberNumber: (recommendTeams[0]?.memberNumber ?? 0) + 1 },
  });

  await phone.ask('LeaveTeam', { teamId });
  const { shortTeamId } = await phone.ask('CreateTeam', {
    teamName: '新队伍',
    teamAvatar: 'teams/3',
    allowRecommend: 2,
  });
  const found = await phone.ask('GetTeamByShortTeamId', { shortTeamId });
  expect(found.teamInfo).toMatchObject({ teamName: '新队伍', memberNumber: 1, allowRecommend: 2 });
});

test('a teammate can be reminded once a day', async () => {
  const phone = new TestPhone(undefined, '2026-05-20T10:00');
  const { dailyRankList } = await phone.ask('GetTeamRank');
  const toUserId = dailyRankList.find(({ hasRemindToday }) => hasRemindToday)?.member?.userId ?? 0n;
  expect(await phone.ask('TeamClockInRemind', { toUserId })).toMatchObject({ errNo: 5 });
  phone.headers['x-desk-clock'] = String(Date.parse('2026-05-21T10:00'));
  expect(await phone.ask('TeamClockInRemind', { toUserId })).toMatchObject({ errNo: 0 });
  expect(await phone.ask('TeamClockInRemind', { toUserId })).toMatchObject({ errNo: 5 });
});

test('the square shows other teams each time', async () => {
  const phone = new TestPhone();
  const first = (await phone.ask('GetTeamSquare')).recommendTeams.map(({ teamId }) => teamId);
  const { recommendTeams } = await phone.ask('SwitchRecommendTeam', { teamIds: first });
  expect(recommendTeams).toHaveLength(6);
  expect(recommendTeams.filter(({ teamId }) => first.includes(teamId))).toEqual([]);
});
