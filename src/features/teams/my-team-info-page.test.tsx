import { beforeEach, expect, test } from 'vitest';
import { userEvent } from 'vitest/browser';
import { serviceChanges } from '~/data/service-changes';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { Signal } from '~/toolkit/signal';
import { middle, tap, until } from '~/toolkit/touch.testing';
import { MyTeamInfoPage } from './my-team-info-page';
import { MyTeamManagerPage } from './my-team-manager-page';
import { TeamSquarePage } from './team-square-page';

const teamId = 6_900_000_000_000_000_115n;
const members = ['我', '甲乙', '丙丁'].map((userName, index) => ({ userId: BigInt(index + 1), userName }));
const teamDetail = (change: object = {}, info: object = {}) => ({
  teamInfo: { teamId, teamName: '旧名字', memberNumber: 3, shortTeamId: 2000016, allowRecommend: 2, ...info },
  members,
  maxMemberNumber: 50,
  isOwner: true,
  ...change,
});
const removableMembers = members.slice(1).map((member) => ({ member, clockInDays: 12, totalDays: 30 }));
let client: TestClient;

beforeEach(() => {
  client = new TestClient();
  client.answers = {
    GetTeamDetail: teamDetail(),
    CheckFirstInvitation: {},
    MembersToDelete: { members: removableMembers },
  };
});

async function open(page = <MyTeamInfoPage />) {
  await client.show(<p>home</p>);
  void client.navigator?.push(pageRoute(<p>team</p>));
  void client.navigator?.push(pageRoute(page));
}

test.each([
  ['the info page of a team', MyTeamInfoPage],
  ['the team square', TeamSquarePage],
])('back closes %s while it is still loading', async (_, Page) => {
  client.holdAnswers();
  await open(<Page />);
  await client.press('返回');
  await until(() => client.navigator.routes.length === 2);
});

test('the owner renames the team, and a late answer doesn’t bring the old name back', async () => {
  const lateAnswers: (() => void)[] = [];
  await open();
  await client.press('队伍名称');
  await until(() => document.activeElement instanceof HTMLInputElement);
  await userEvent.keyboard('新名字');
  // As the dialog closes, the page loads the team again. This answer, with the old name, comes last.
  client.answers.GetTeamDetail = () => new Promise((resolve) => lateAnswers.push(() => resolve(teamDetail())));
  client.answers.UpdateTeamInfo = () => {
    client.answers.GetTeamDetail = teamDetail({}, { teamName: '新名字' });
    return {};
  };
  await client.press('提交');
  await client.see('新名字');
  for (const answer of lateAnswers) answer();
  await client.press('推荐队伍');
  await until(() => client.countRequests('UpdateTeamInfo') === 2);
  expect(client.find('旧名字')).toBeNull();
  expect(client.requests('UpdateTeamInfo')).toMatchObject([
    { teamId, teamName: '新名字', teamAvatar: '', allowRecommend: 0 },
    { teamId, teamName: '', teamAvatar: '', allowRecommend: 1 },
  ]);
});

test('updates of a team run side by side, but a second picture waits for the first', async () => {
  const uploads: Signal[] = [];
  client.host.answers['image_picker pick'] = '/cache/team.jpg';
  client.host.answers['files read'] = new Uint8Array([1]);
  client.host.answers['wj_network postMultiPart'] = async () => {
    const upload = new Signal();
    const uri = uploads.push(upload);
    await upload.reached;
    // The body is an encoded message with `uri` in field 3.
    return { status_code: 200, body: new TextEncoder().encode(`\x1a\x01${uri}`) };
  };
  client.answers.UpdateTeamInfo = {};
  await open();
  for (let i = 0; i < 2; i++) {
    await client.press('队伍头像');
    await client.press('从相册选择');
    await client.seeNoMore('从相册选择');
  }
  await until(() => uploads.length === 1);
  await client.press('推荐队伍');
  await until(() => client.countRequests('UpdateTeamInfo') === 1);
  uploads[0]?.complete();
  await until(() => uploads.length === 2);
  uploads[1]?.complete();
  await until(() => client.countRequests('UpdateTeamInfo') === 3);
  expect(client.requests('UpdateTeamInfo')).toMatchObject([
    { allowRecommend: 1 },
    { teamAvatar: '1' },
    { teamAvatar: '2' },
  ]);
});

test('a change to the team shows even if the answer is lost; a failed reload leaves the page as it is', async () => {
  await open();
  await client.see('旧名字');
  client.answers.GetTeamDetail = teamDetail({}, { allowRecommend: 1 });
  await client.press('推荐队伍');
  await until(() => client.find('推荐队伍')?.getAttribute('aria-checked') === 'true');
  const loadCount = client.countRequests('GetTeamDetail');
  client.answers.GetTeamDetail = { errNo: 5 };
  await client.press('推荐队伍');
  await until(() => client.countRequests('GetTeamDetail') > loadCount);
  await client.see('请稍后重试');
  expect(client.find('旧名字')).not.toBeNull();
});

test('a member who isn’t the owner can copy the team’s number, but change nothing', async () => {
  client.answers.GetTeamDetail = teamDetail({ isOwner: false });
  await open();
  await tap(...middle(await client.see('队伍名称')));
  await client.press('队伍ID');
  await client.see('复制成功');
  expect([client.find('提交'), client.find('推荐队伍'), client.find('删除队员')]).toEqual([null, null, null]);
});

test('if the phone can’t copy the team’s number, the learner is told', async () => {
  client.host.answers['clipboard setText'] = new Error('refused');
  await open();
  await client.press('队伍ID');
  await client.see('请稍后重试');
});

test('leaving the team leads to the team square, with no page of the old team to go back to', async () => {
  client.answers.GetTeamDetail = teamDetail({ clockInToday: true });
  client.answers.LeaveTeam = { errNo: 5, errTips: '稍等' };
  await open();
  await client.press('退出队伍');
  await client.see('退出后今日奖学金不再翻倍、明日恢复，确定退出？');
  await client.press('确定');
  await client.see('稍等');
  client.answers.LeaveTeam = {};
  const release = client.holdAnswers();
  await client.press('退出队伍');
  await client.press('确定');
  await client.see('加载中');
  release();
  await client.see('//team_square');
  await until(() => client.navigator?.routes.length === 2);
});

test('members who could not be removed stay ticked, and the page closes once nobody is left to remove', async () => {
  client.answers.RemoveTeamMember = { errNo: 5, errTips: '稍后再试' };
  await open(<MyTeamManagerPage bundle={new SmartBundle({ team_id: teamId })} />);
  await client.press('甲乙');
  await client.press('丙丁');
  await client.press('完成');
  await client.see('确定要删除队员 甲乙丙丁');
  await client.press('确定');
  await client.see('稍后再试');
  expect(client.box.querySelectorAll('[aria-checked=true]')).toHaveLength(2);
  client.answers.RemoveTeamMember = { members: removableMembers.slice(1) };
  await client.press('丙丁');
  await client.press('完成');
  await client.press('确定');
  await client.see('删除成功');
  await until(() => !client.find('甲乙'));
  client.answers.RemoveTeamMember = {};
  await client.press('丙丁');
  await client.press('完成');
  await client.press('确定');
  await until(() => !client.find('删除队员'));
  expect(client.navigator?.routes).toHaveLength(2);
  expect(client.requests('RemoveTeamMember')).toMatchObject([
    { teamId, userIds: [2n, 3n] },
    { teamId, userIds: [2n] },
    { teamId, userIds: [3n] },
  ]);
});

test('a removed member disappears from the list, even if the answer to the removal is lost', async () => {
  await open(<MyTeamManagerPage bundle={new SmartBundle({ team_id: teamId })} />);
  await client.press('甲乙');
  client.answers.MembersToDelete = { members: removableMembers.slice(1) };
  await client.press('完成');
  await client.press('确定');
  await client.seeNoMore('甲乙');
  expect(client.find('完成')?.getAttribute('aria-disabled')).toBe('true');
});

test('when a new member appears in the list of members to remove, those already ticked stay ticked', async () => {
  client.answers.MembersToDelete = { members: removableMembers.slice(0, 1) };
  client.answers.RemoveTeamMember = { members: removableMembers.slice(1) };
  await open(<MyTeamManagerPage bundle={new SmartBundle({ team_id: teamId })} />);
  await client.press('甲乙');
  client.answers.MembersToDelete = { members: removableMembers };
  serviceChanges.teams.notifyListeners();
  await client.see('丙丁');
  await client.press('完成');
  await client.see('确定要删除队员 甲乙');
  await client.press('确定');
  await client.see('删除成功');
  expect([client.find('甲乙'), client.countRequests('MembersToDelete')]).toEqual([null, 2]);
});
