import { beforeEach, expect, test } from 'vitest';
import { serviceChanges } from '~/data/service-changes';
import { SmartBundle } from '~/toolkit/router/smart-bundle';
import { until } from '~/toolkit/touch.testing';
import { DeskClient } from '~desk/client.testing';
import { MyTeamInfoPage } from './my-team-info-page';
import { MyTeamPage } from './my-team-page';
import { TeamSquarePage } from './team-square-page';

/** The service acts, but its answer never arrives. */
const lostAnswer = { $sample: true, $status: 500 };
const failedAnswer = { $status: 500 };
let client: DeskClient;

beforeEach(async () => {
  client = await DeskClient.start();
  client.pages = {
    '//my_team': (params) => <MyTeamPage bundle={new SmartBundle(params)} />,
    '//my_team_info': () => <MyTeamInfoPage />,
  };
});

test('if founding a team got no answer, the next try opens that team, even if it gives another name', async () => {
  await client.desk.setScenario('no team');
  await client.desk.setScenario('CreateTeam', [lostAnswer]);
  // After each try, both open pages ask whether there is a team. The second time, the team square gets its answer
  // first.
  await client.desk.setScenario('GetTeamDetail', [failedAnswer, failedAnswer, { $sample: true }, { $delay: 300 }]);
  client.open(<TeamSquarePage />);
  await client.press('创建我的队伍');
  await client.fill('输入队伍名称，15个字以内', '早睡早起');
  await client.press('确认创建');
  await client.see('请稍后重试');
  await client.fill('输入队伍名称，15个字以内', '晚睡晚起');
  await client.press('确认创建');
  await client.see('早睡早起');
  await until(() => client.navigator.routes.length === 2);
});

test.each([
  ['it again succeeds', '早起读书会', '加入成功'],
  ['another one is refused', '四级冲冲冲', '你已经有队伍了，退出后才能加入新队伍'],
])('if joining a team gets no answer, joining %s', async (_, team, message) => {
  await client.desk.setScenario('no team');
  await client.desk.setScenario('JoinTeam', [lostAnswer]);
  await client.desk.setScenario('GetTeamDetail', [failedAnswer, failedAnswer]);
  client.open(<TeamSquarePage />);
  await client.press('加入早起读书会');
  await client.see('请稍后重试');
  await client.press(`加入${team}`);
  await client.see(message);
  await client.see('队伍信息');
  expect(client.find('早起读书会')).not.toBeNull();
});

test('if leaving a team gets no answer, the team square opens, even if the learner was its last member', async () => {
  await client.desk.setScenario('alone in the team');
  await client.desk.setScenario('LeaveTeam', [lostAnswer]);
  client.open('//my_team_info');
  await client.press('退出队伍');
  await client.press('确定');
  await client.see('退出队伍成功');
  await client.see('//team_square');
  await until(() => client.navigator.routes.length === 2);
});

test('the page of a team that the learner has left gives way to the team square when it is reloaded', async () => {
  client.open('//my_team');
  await client.see('队伍信息');
  await client.desk.setScenario('no team');
  await client.desk.setScenario('GetTeamRank', failedAnswer);
  client.open(<p>above</p>);
  await client.see('above');
  client.navigator.pop();
  await client.see('点击重试');
  await client.desk.setScenario('GetTeamRank');
  await client.press('点击重试');
  await client.see('//team_square');
  await until(() => client.navigator.routes.length === 2);
});

test.each(['//my_team', '//my_team_info'])(
  'a learner who is removed from the team while on %s is led to the team square',
  async (page) => {
    client.open(page);
    await client.see(page === '//my_team' ? '队伍信息' : '退出队伍');
    await client.desk.setScenario('no team');
    serviceChanges.teams.notifyListeners();
    await client.see('//team_square');
    await until(() => client.navigator.routes.length === 2);
  },
);
