import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { serviceChanges } from '~/data/service-changes';
import { SpKeys } from '~/data/sp-keys';
import { TestClient } from '~/kit/client.testing';
import { homeTabSwitchNotifier } from '~/kit/router/home-tabs';
import { pageRoute } from '~/kit/router/route-builders';
import { clock } from '~/toolkit/clock';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { frame, until } from '~/toolkit/touch.testing';
import { MessageManager } from '../push/message-manager';
import { MyTeamPage } from './my-team-page';
import { lastVisit } from './new-members';

const longId = 6_900_000_000_000_000_115n;
const ownRankItem = { rank: 2, member: { userId: 1n, userName: '我', isMyself: true }, plannedWords: 10 };
const mateRankItem = { rank: 1, member: { userId: 2n, userName: '阿知' }, dailyStudyWords: 4, plannedWords: 10 };

const team = (change: object = {}, info: object = {}) => ({
  teamInfo: { teamId: longId, teamName: '早起读书会', memberNumber: 2, shortTeamId: 2000016, ...info },
  clockInNumber: 1,
  coinsRate: 3,
  maxMemberNumber: 50,
  dailyRankList: [mateRankItem, ownRankItem],
  totalRankList: [{ rank: 1, member: mateRankItem.member, totalWords: 820, clockInDays: 12, totalDays: 30 }],
  myDailyRank: ownRankItem,
  inTeam: true,
  ...change,
});

const dismissRedDot = vi.spyOn(MessageManager.instance, 'dismissRedDot').mockResolvedValue();
let client: TestClient;

beforeEach(() => {
  dismissRedDot.mockClear();
  client = new TestClient();
  client.answers.GetTeamRank = team();
});

async function open(params: Record<string, unknown> = {}) {
  await client.show(<p>home</p>);
  void client.navigator?.push(pageRoute(<MyTeamPage bundle={new SmartBundle(params as never)} />));
  await until(() => client.countRequests('GetTeamRank') > 0);
}

test.each<[string, object, string[], string[]]>([
  [
    'the learner’s own team offers to remind teammates, to invite friends and to study',
    team(),
    ['早起读书会（2人）', '提醒Ta', '立即邀请', '去学习'],
    ['加入队伍'],
  ],
  [
    'a team in which all have clocked in praises them, and offers no invitation',
    team({ clockInNumber: 2 }),
    ['非常棒！今日奖学金翻 3 倍'],
    ['立即邀请'],
  ],
  [
    'a full team offers to remind teammates, but not to invite friends',
    team({ maxMemberNumber: 2 }),
    ['提醒Ta'],
    ['立即邀请'],
  ],
  [
    'a team of one shows its number to copy, and no ranking',
    team({}, { memberNumber: 1 }),
    ['队伍ID：2000016', '立即复制，邀请好友'],
    ['今日排行', '立即邀请'],
  ],
  [
    'a team of one offers to load its number again if it is missing',
    team({}, { memberNumber: 1, shortTeamId: 0 }),
    ['获取队伍ID异常，请重试', '点击重试'],
    ['复制', '今日排行'],
  ],
  [
    'a team that can be joined offers that, and nothing that only members may do',
    team({ inTeam: false }),
    ['未打卡', '加入队伍'],
    ['提醒Ta', '队伍信息', '立即邀请'],
  ],
  [
    'a full team that the learner isn’t in says that it is full, and doesn’t offer to join it',
    team({ inTeam: false, maxMemberNumber: 2 }),
    ['队伍已满员'],
    ['加入队伍'],
  ],
])('the page of %s', async (_, answer, shown, missing) => {
  client.answers.GetTeamRank = answer;
  await open();
  for (const text of shown) await client.see(text);
  expect(missing.filter((text) => client.find(text))).toEqual([]);
});

test('a link opens a team whose id is too large for a number, and a double tap joins it once', async () => {
  client.answers.GetTeamRank = team({ inTeam: false });
  client.answers.JoinTeam = {};
  await open({ team_id: String(longId) });
  await client.see('加入队伍');
  const release = client.holdAnswers();
  await client.press('加入队伍');
  await client.press('加入队伍');
  client.answers.GetTeamRank = team();
  release();
  await client.see('提醒Ta');
  expect(client.requests('JoinTeam')).toMatchObject([{ teamId: longId }]);
  expect(client.requests('GetTeamRank').map(({ teamId }) => teamId)).toEqual([longId, longId]);
});

test.each([
  ['the learner’s own team leads to the home page', true],
  ['a team that the learner isn’t in leads to the page below', false],
])('back from %s', async (_, inTeam) => {
  client.answers.GetTeamRank = team({ inTeam });
  homeTabSwitchNotifier.value = null;
  await client.show(<p>home</p>);
  void client.navigator?.push(pageRoute(<p>page below</p>));
  void client.navigator?.push(pageRoute(<MyTeamPage bundle={new SmartBundle({})} />));
  await client.see('今日排行');
  await client.navigator?.maybePop();
  await until(() => !client.find('今日排行'));
  expect(client.navigator?.routes).toHaveLength(inTeam ? 1 : 2);
  expect(homeTabSwitchNotifier.value).toEqual(inTeam ? { targetTabIndex: 0, shouldRefreshTargetTab: true } : null);
});

test('a reminded teammate stays marked as reminded, also after midnight and a reload', async () => {
  client.answers.TeamClockInRemind = { errNo: 5, errTips: '今天太晚了' };
  await open();
  await client.press('提醒Ta');
  await client.see('今天太晚了');
  client.answers.TeamClockInRemind = {};
  clock.set(new Date(2026, 4, 1, 23, 59).getTime());
  onTestFinished(() => clock.set(null));
  await client.press('提醒Ta');
  await client.see('已提醒');
  // It is after midnight now, but a new study day begins only at 2 o'clock.
  clock.pass(360_000);
  client.answers.GetTeamRank = team({ dailyRankList: [ownRankItem, mateRankItem] }, { teamName: '晚起读书会' });
  void client.navigator?.push(pageRoute(<p>above</p>));
  await client.see('above');
  client.navigator?.pop();
  await client.see('晚起读书会（2人）');
  expect(client.find('已提醒')).not.toBeNull();
  expect(client.requests('TeamClockInRemind')).toMatchObject([{ toUserId: 2n }, { toUserId: 2n }]);
});

test('a reminded teammate stays marked as reminded, also after their row was scrolled away', async () => {
  const others = Array.from({ length: 40 }, (_, index) => ({
    rank: index + 2,
    member: { userId: BigInt(index + 10), userName: `M${index}` },
    clockInStatus: true,
  }));
  client.answers.GetTeamRank = team({ dailyRankList: [mateRankItem, ...others] }, { memberNumber: 41 });
  client.answers.TeamClockInRemind = {};
  await open();
  await client.press('提醒Ta');
  await client.see('已提醒');
  const list = client.find('阿知')?.closest('[class*="scrollable"]') as Element;
  const scroll = (deltaY: number) => list.dispatchEvent(new WheelEvent('wheel', { deltaY, bubbles: true }));
  scroll(2000);
  await until(() => !client.find('阿知'));
  scroll(-2000);
  await client.see('阿知');
  expect(client.find('已提醒')).not.toBeNull();
});

test.each([
  ['to study if there is a plan', 1, '//video_study'],
  ['to the word books if there is no plan', 0, '//voc_package'],
])('the button in the learner’s own row leads %s', async (_, studyStatus, route) => {
  client.answers.GetTeamRank = team({ studyStatus });
  await open();
  await client.press('去学习');
  await client.see(route);
});

test('the tab 累计排行 ranks by all days, also in the learner’s own row, and explains the rule', async () => {
  const myTotalRank = { rank: 28, member: ownRankItem.member, totalWords: 344, clockInDays: 33, totalDays: 116 };
  client.answers.GetTeamRank = team({ myTotalRank });
  await open();
  await client.press('累计排行');
  await client.see('12/30');
  await client.see('33/116');
  await until(() => client.loggedEvents('enter_sub_tab').length);
  expect(client.loggedEvents('enter_sub_tab')).toEqual([{ tab_name: 'billboard_history' }]);
  await client.press('打卡规则');
  await client.press('我知道了');
  await until(() => !client.find('我知道了'));
});

test('a member who has joined since the last visit is marked, and the list scrolls to them', async () => {
  const toSeconds = (time: number) => BigInt(Math.floor(time / 1000));
  const visitTime = clock.now() - 60_000;
  await lastVisit.save(visitTime);
  const dailyRankList = Array.from({ length: 40 }, (_, index) => ({
    rank: index + 1,
    member: {
      userId: BigInt(index + 1),
      userName: `M${index}`,
      joinTime: toSeconds(index === 35 ? clock.now() : visitTime),
    },
  }));
  client.answers.GetTeamRank = team({ dailyRankList }, { memberNumber: 40 });
  await open();
  const badge = await until(() => client.box.querySelector('[alt="新队员"]'));
  const row = (await client.see('M35')).getBoundingClientRect();
  expect(client.box.querySelectorAll('[alt="新队员"]')).toHaveLength(1);
  expect(badge?.getBoundingClientRect().top).toBeCloseTo(row.top, -2);
  await until(() => lastVisit.value > visitTime);
  expect(client.host.argumentsOf('preferences set').at(-1)).toMatchObject({ key: SpKeys.lastEnterMyTeamPageTime });
});

test('the list stays when a member joins, and scrolls to them when the learner comes back to the page', async () => {
  const visitTime = clock.now() - 60_000;
  await lastVisit.save(visitTime);
  const members = Array.from({ length: 40 }, (_, index) => ({
    rank: index + 1,
    member: { userId: BigInt(index + 1), userName: `M${index}`, joinTime: 1n },
  }));
  client.answers.GetTeamRank = team({ dailyRankList: members }, { memberNumber: 40 });
  await open();
  await client.see('M0');
  const joinTime = BigInt(Math.floor(clock.now() / 1000) + 60);
  const newcomer = { rank: 41, member: { userId: 99n, userName: '小雨', joinTime } };
  client.answers.GetTeamRank = team({ dailyRankList: [...members, newcomer] }, { memberNumber: 41 });
  serviceChanges.teams.notifyListeners();
  await client.see('早起读书会（41人）');
  await frame();
  expect([client.find('M0') !== null, client.find('小雨'), client.countRequests('GetTeamRank')]).toEqual([
    true,
    null,
    2,
  ]);
  void client.navigator?.push(pageRoute(<p>above</p>));
  await client.see('above');
  await until(() => lastVisit.value > visitTime);
  client.navigator?.pop();
  await client.see('小雨');
  expect(client.countRequests('GetTeamRank')).toBe(3);
});

test('if the team can’t be reloaded when the learner comes back to its page, an error offers a retry', async () => {
  await open();
  await client.see('今日排行');
  client.answers.GetTeamRank = null;
  void client.navigator?.push(pageRoute(<p>above</p>));
  await client.see('above');
  client.navigator?.pop();
  await client.see('呀，服务器开小差了');
  expect(dismissRedDot).toHaveBeenCalledOnce();
  client.answers.GetTeamRank = team();
  await client.press('点击重试');
  await client.see('今日排行');
});
