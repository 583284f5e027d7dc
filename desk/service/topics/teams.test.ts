import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

test('a learner leaves one team, joins another, and founds their own', async () => {
  const phone = new TestPhone();
  const { teamInfo: ownTeam } = await phone.ask('GetTeamRank');
  const { recommendTeams } = await phone.ask('GetTeamSquare');
  const teamId = recommendTeams[0]?.teamId ?? 0n;
  expect(await phone.ask('JoinTeam', { teamId })).toMatchObject({ errNo: 5 });

  await phone.ask('LeaveTeam', { teamId: ownTeam?.teamId ?? 0n });
  expect(await phone.ask('JoinTeam', { teamId })).toMatchObject({ errNo: 0 });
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

test('asking for other teams gives none of those already shown', async () => {
  const phone = new TestPhone();
  const first = (await phone.ask('GetTeamSquare')).recommendTeams.map(({ teamId }) => teamId);
  const { recommendTeams } = await phone.ask('SwitchRecommendTeam', { teamIds: first });
  expect([first.length, recommendTeams.length]).toEqual([6, 6]);
  expect(recommendTeams.filter(({ teamId }) => first.includes(teamId))).toEqual([]);
});

test('learners meet in one team, whose owner can remove them', async () => {
  const ann = new TestPhone();
  const bob = new TestPhone(ann.service, undefined, '1002');
  ann.headers['x-desk-user'] = '11';
  bob.headers['x-desk-user'] = '12';
  for (const phone of [ann, bob]) await phone.setScenario('no team');
  const { shortTeamId } = await ann.ask('CreateTeam', { teamName: '我们俩', teamAvatar: 'teams/3', allowRecommend: 2 });
  const { teamInfo } = await bob.ask('GetTeamByShortTeamId', { shortTeamId });
  const teamId = teamInfo?.teamId ?? 0n;
  await bob.ask('JoinTeam', { teamId });
  await bob.ask('ClockIn');
  const { dailyRankList, clockInNumber } = await ann.ask('GetTeamRank');
  expect(dailyRankList.map(({ member }) => member?.userId).sort()).toEqual([11n, 12n]);
  expect(clockInNumber).toBe(1);
  expect(await bob.ask('RemoveTeamMember', { teamId, userIds: [11n] })).toMatchObject({ errNo: 5 });
  expect(await ann.ask('RemoveTeamMember', { teamId, userIds: [12n] })).toMatchObject({ errNo: 0, members: [] });
  expect(await bob.ask('GetTeamRank')).toMatchObject({ errNo: 5 });
});

test('a reminder reaches the teammate once, on whichever phone they come back, even a week later', async () => {
  const ann = new TestPhone();
  const bob = new TestPhone(ann.service, '2026-05-27T10:00', '1002');
  await bob.setScenario('no team');
  const teamId = (await ann.ask('GetTeamRank')).teamInfo?.teamId ?? 0n;
  await bob.ask('JoinTeam', { teamId });
  expect(await bob.ask('TeamClockInRemind', { toUserId: 1001n })).toMatchObject({ errNo: 0 });

  const annsOtherPhone = new TestPhone(ann.service, '2026-05-27T10:05', '1003');
  annsOtherPhone.headers['x-desk-user'] = '1001';
  await annsOtherPhone.ask('GetMyStudy');
  const reminders = annsOtherPhone.connect().filter(({ message_type: type }) => type === 1);
  expect(reminders).toMatchObject([{ user_id: 1001 }]);
  expect(reminders[0]?.expire_time).toBeGreaterThan(Date.parse('2026-05-27T10:05'));
  expect([...ann.connect(), ...annsOtherPhone.connect()]).toEqual([]);
});

test('the coins for a clock-in grow as teammates clock in, at the rate that the team shows', async () => {
  const ann = new TestPhone();
  const bob = new TestPhone(ann.service, undefined, '1002');
  const teamId = (await ann.ask('GetTeamRank')).teamInfo?.teamId ?? 0n;
  await bob.setScenario('new learner');
  const coinsPaid = async () => {
    const { coinRecords } = await bob.ask('GetRevenueList', { count: 100, revenueType: 1 });
    const forClockIn = coinRecords.filter(({ description }) => /打卡奖励|翻倍/.test(description));
    return forClockIn.reduce((sum, { coins }) => sum + coins, 0);
  };
  const rate = async () => (await bob.ask('GetTeamRank')).coinsRate;

  await bob.ask('JoinTeam', { teamId });
  expect(await bob.ask('ClockIn')).toMatchObject({ coins: 25, coinTimes: 4 });
  expect([await rate(), await coinsPaid()]).toEqual([4, 100]);
  await ann.setScenario('team clocked in');
  expect([await rate(), await coinsPaid()]).toEqual([7, 175]);

  // After clocking in alone, a learner can still found a team. But only one team a day multiplies the coins.
  await bob.setScenario('new learner');
  expect(await bob.ask('ClockIn')).toMatchObject({ coins: 25, coinTimes: 1 });
  await bob.ask('CreateTeam', { teamName: '我自己', teamAvatar: 'teams/3', allowRecommend: 2 });
  expect([await rate(), await coinsPaid()]).toEqual([2, 50]);
  await bob.ask('LeaveTeam', { teamId: (await bob.ask('GetTeamRank')).teamInfo?.teamId ?? 0n });
  await bob.ask('JoinTeam', { teamId });
  expect([await rate(), await coinsPaid()]).toEqual([2, 50]);
});

test('the total rank goes by the share of days clocked in, and a day begins at two in the morning', async () => {
  const phone = new TestPhone(undefined, '2026-05-20T23:00');
  const rankAt = async (time: string) => {
    phone.headers['x-desk-clock'] = String(Date.parse(time));
    return (await phone.ask('GetTeamRank')).totalRankList;
  };
  const shares = (await rankAt('2026-05-20T23:00')).map(({ clockInDays, totalDays }) => clockInDays / totalDays);
  expect(shares).toEqual(shares.toSorted((a, b) => b - a));
  const ownTotalDays = async (time: string) =>
    (await rankAt(time)).find(({ member }) => member?.isMyself)?.totalDays ?? 0;
  const today = await ownTotalDays('2026-05-20T23:00');
  expect(await ownTotalDays('2026-05-21T01:59')).toBe(today);
  expect(await ownTotalDays('2026-05-21T02:00')).toBe(today + 1);
  expect((await phone.ask('GetMyStudyRecords')).daysSinceDeviceRegister).toBe(today + 1);
});

test('a team counts the same words of the day as the learn tab, without those that are too simple', async () => {
  const phone = new TestPhone();
  const { videoUnit } = await phone.ask('NextStudyUnit', { reqNext: 1 });
  await phone.ask('NextStudyUnit', { vocId: videoUnit?.vocMeta?.vocId ?? 0n, action: 4 });
  const { vocPackage } = await phone.ask('GetMyStudy');
  expect(vocPackage?.userVocPack?.dailyTotalStudyCount).toBe(4);
  expect((await phone.ask('GetTeamRank')).myDailyRank?.finishedWords).toBe(4);
});
