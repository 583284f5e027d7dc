import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { User } from '~/data/user';
import type { HostValue } from '~/host/port';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { delay } from '~/toolkit/clock';
import { until } from '~/toolkit/touch.testing';
import { lifecycle, updateWindow } from '~/toolkit/window';
import { TeamSquarePage } from './team-square-page';

const teamId = 6_900_000_000_000_000_115n;
const teams = [
  { teamId: 7n, teamName: '宿舍402', memberNumber: 5 },
  { teamId, teamName: '早起读书会', memberNumber: 18, teamTips: '不见不散' },
];
let client: TestClient;

beforeEach(async () => {
  client = new TestClient();
  client.answers = { GetTeamSquare: { recommendTeams: teams }, GetRandomTeamAvatar: {} };
});

async function open() {
  await client.show(<p>home</p>);
  void client.navigator?.push(pageRoute(<TeamSquarePage />));
  await client.see('推荐队伍');
}

const field = () => until(() => document.querySelector('input')) as Promise<HTMLInputElement>;

test('a refused join leaves the team square open, and one that worked puts the team’s page in its place', async () => {
  client.answers.JoinTeam = { errNo: 5, errTips: '队伍已满员' };
  await open();
  await client.press('加入早起读书会');
  await client.see('队伍已满员');
  client.answers.JoinTeam = {};
  await client.press('加入早起读书会');
  await client.see('//my_team');
  expect(client.opened).toEqual([['//my_team', { team_id: teamId, log_enter_from: 'join_group' }]]);
  expect(client.requests('JoinTeam').at(-1)).toMatchObject({ teamId });
  expect(client.navigator?.routes).toHaveLength(2);
});

test('a tap on 换一批 replaces the recommended teams, which stay if there are no others', async () => {
  client.answers.SwitchRecommendTeam = { recommendTeams: [] };
  await open();
  await client.press('换一批');
  await until(() => client.countRequests('SwitchRecommendTeam') === 1);
  const change = async (...recommendTeams: object[]) => {
    client.answers.SwitchRecommendTeam = { recommendTeams };
    await until(() => !client.box.querySelector('[aria-busy=true]'));
    await client.press('换一批');
  };
  const cafe = { teamId: 9n, teamName: '咖啡与单词' };
  await change(cafe, cafe);
  await client.see('咖啡与单词');
  expect(client.find('宿舍402')).toBeNull();
  await change({ teamId: 10n, teamName: '晚睡读书会' });
  await client.see('晚睡读书会');
  expect(client.find('咖啡与单词')).toBeNull();
  expect(client.requests('SwitchRecommendTeam').map(({ teamIds }) => teamIds)).toEqual([
    [7n, teamId],
    [7n, teamId],
    [9n, 9n],
  ]);
});

test('a team square that came without teams can be loaded again', async () => {
  client.answers.GetTeamSquare = { recommendTeams: [] };
  await client.show(<TeamSquarePage />);
  await client.see('加载失败：(');
  client.answers.GetTeamSquare = { recommendTeams: teams };
  await client.press('点击重试');
  await client.see('宿舍402');
});

test('a team is found by its number', async () => {
  client.answers.GetTeamByShortTeamId = {};
  await open();
  await client.press('查找队伍ID');
  await userEvent.fill(await field(), '1234');
  await client.press('确认');
  expect(client.countRequests('GetTeamByShortTeamId')).toBe(0);
  await userEvent.fill(await field(), ' 99999');
  await client.press('确认');
  await client.see('* 队伍ID有误，请重新输入');
  await userEvent.fill(await field(), '2000016');
  expect(client.find('* 队伍ID有误，请重新输入')).toBeNull();
  client.host.answers['connectivity check'] = 'none';
  client.answers.GetTeamByShortTeamId = null;
  await client.press('确认');
  await client.see('请稍后重试');
  expect(client.find('* 队伍ID有误，请重新输入')).toBeNull();
  client.answers.GetTeamByShortTeamId = { teamInfo: { teamId } };
  await client.press('确认');
  await client.see('//my_team');
  expect(client.opened).toEqual([['//my_team', { team_id: teamId, log_enter_from: 'search_group' }]]);
  expect(client.requests('GetTeamByShortTeamId').at(-1)).toMatchObject({ shortTeamId: 2000016 });
});

test('hiding the keyboard closes the search for a team, but leaving the app doesn’t', async () => {
  const setKeyboardHeight = (bottom: number) => updateWindow({ viewInsets: { top: 0, right: 0, bottom, left: 0 } });
  await open();
  await client.press('查找队伍ID');
  await client.see('请输入队伍ID');
  updateWindow({ padding: { top: 10, right: 0, bottom: 0, left: 0 } });
  await delay(200);
  setKeyboardHeight(291);
  setKeyboardHeight(240);
  setKeyboardHeight(0);
  lifecycle.value = 'inactive';
  lifecycle.value = 'resumed';
  setKeyboardHeight(291);
  lifecycle.value = 'inactive';
  setKeyboardHeight(0);
  lifecycle.value = 'resumed';
  setKeyboardHeight(291);
  lifecycle.value = 'inactive';
  lifecycle.value = 'resumed';
  // Some phones report only after the learner's return that the keyboard closed when they left the app.
  setKeyboardHeight(0);
  await delay(600);
  expect(client.find('请输入队伍ID')).not.toBeNull();
  setKeyboardHeight(291);
  setKeyboardHeight(0);
  await until(() => !client.find('请输入队伍ID'));
  updateWindow({ padding: { top: 0, right: 0, bottom: 0, left: 0 } });
});

test.each([
  ['小岚', '小岚的队伍'],
  ['一二三四五六', '一二三四五...的队伍'],
  ['四个字的👨‍👩‍👧', '四个字的...的队伍'],
])('for a learner called %s, the suggested team name is %s', async (name, expected) => {
  await open();
  await User.instance.update({ name });
  await client.press('创建我的队伍');
  expect((await field()).value).toBe(expected);
});

test('a team name isn’t cut within an emoji; a random picture that comes late doesn’t replace the upload', async () => {
  let sendRandomPicture = () => {};
  client.answers.GetRandomTeamAvatar = () =>
    new Promise((resolve) => {
      sendRandomPicture = () => resolve({ avatarUrl: 'https://img.example/late', avatarUri: 'late' });
    });
  client.host.answers['image_picker pick'] = '/cache/me.jpg';
  client.host.answers['files read'] = new Uint8Array([1]);
  // An encoded message with `uri` in field 3 and `url` in field 4.
  const uploadAnswer = new TextEncoder().encode('\x1a\x03own\x22\x03url');
  client.host.answers['wj_network postMultiPart'] = { status_code: 200, body: uploadAnswer };
  client.answers.CreateTeam = {};
  await open();
  await client.press('创建我的队伍');
  await client.press('修改队伍头像');
  await client.press('从相册选择');
  await until(() => client.host.argumentsOf('wj_network postMultiPart').length);
  await until(() => !client.find('正在上传'));
  sendRandomPicture();
  await userEvent.fill(await field(), `${'好'.repeat(14)}😀`);
  expect((await field()).value).toBe('好'.repeat(14));
  await client.press('推荐队伍');
  await client.press('确认创建');
  await client.see('//my_team');
  expect(client.requests('CreateTeam')).toMatchObject([
    { teamAvatar: 'own', teamName: '好'.repeat(14), allowRecommend: 2 },
  ]);
  expect(client.opened).toEqual([['//my_team', { log_enter_from: 'join_group' }]]);
});

test('a learner who goes back while a team is being founded still comes to its page afterwards', async () => {
  client.answers.CreateTeam = {};
  client.answers.GetTeamDetail = { teamInfo: { teamId } };
  await open();
  await client.press('创建我的队伍');
  await client.see('填写队伍信息');
  const release = client.holdAnswers();
  await client.press('确认创建');
  await until(() => client.countRequests('CreateTeam'));
  client.navigator.pop();
  await until(() => !client.find('填写队伍信息'));
  release();
  await client.see('//my_team');
  expect(client.navigator.routes).toHaveLength(2);
});

test('a team can be founded while its new picture uploads, and then has the picture uploaded before', async () => {
  client.host.answers['image_picker pick'] = '/cache/me.jpg';
  client.host.answers['files read'] = new Uint8Array([1]);
  client.answers.CreateTeam = {};
  const choosePicture = async (answer: HostValue | (() => Promise<HostValue>)) => {
    client.host.answers['wj_network postMultiPart'] = answer;
    const uploadCount = client.host.argumentsOf('wj_network postMultiPart').length;
    await client.press('修改队伍头像');
    await client.press('从相册选择');
    await until(() => client.host.argumentsOf('wj_network postMultiPart').length > uploadCount);
  };
  await open();
  await client.press('创建我的队伍');
  await choosePicture({ status_code: 200, body: new TextEncoder().encode('\x1a\x03own\x22\x03url') });
  await client.seeNoMore('正在上传');
  await choosePicture(() => new Promise(() => {}));
  await client.press('确认创建');
  await client.see('//my_team');
  expect(client.requests('CreateTeam')).toMatchObject([{ teamAvatar: 'own' }]);
});
