import { beforeEach, expect, test } from 'vitest';
import { challengeHint } from '~/data/debug-settings';
import { User } from '~/data/user';
import { deployment } from '~/host/deployment';
import { TestClient } from '~/kit/client.testing';
import { swipe, until } from '~/toolkit/touch.testing';
import { ExerciseType } from '../session/exercise-type';
import { ProjectMode } from './project-mode-page';

const logoutCall = 'plugins.corvane.io/account_method logout';

let client: TestClient;

/** Opens the testers' tools on a phone whose requests go to the test service. */
beforeEach(async () => {
  client = new TestClient();
  Object.assign(client.host.answers, {
    'project_mode isProjectMode': true,
    'project_mode getServerHost': deployment.testServiceHost,
    'project_mode getBuildInfo': { channel: 'desk' },
    'preferences set': true,
    'device getInfo': { processId: 7 },
    [logoutCall]: { success: true },
  });
  await client.show(<ProjectMode />);
  await client.see('user_id');
});

const exitCount = () => client.host.argumentsOf('window exit').length;
const isTicked = (name: string) => client.find(name)?.closest('[aria-checked]')?.getAttribute('aria-checked');

test('with the test service, an account can clock in and be reset', async () => {
  client.answers.ClockIn = { clockInDays: 12, conseClockInDays: 3 };
  await client.press('打卡');
  await client.see('打卡成功, \n已打12天, 连续3天');
  client.answers.ClearUserData = { errNo: 3 };
  await client.press('重置');
  await client.see('重置失败');
  client.answers.ClearUserData = {};
  await client.press('重置');
  await client.see('home learn');
});

test.each<[change: string, button: string, calls: Record<string, unknown>]>([
  ['a switch to a new device id', '生成新did', { switchNewUserMode: true, switchServer: deployment.testServiceHost }],
  [
    'a switch back to the phone’s own device id',
    '还原did',
    { switchNewUserMode: false, switchServer: deployment.testServiceHost },
  ],
  ['a switch to the production service', '线上:', { switchServer: deployment.serviceHost }],
])('%s signs the learner out, and ends the app if it succeeds', async (_, button, calls) => {
  const press = async () => {
    if (button.endsWith(':')) await client.press(`选择服务器:${deployment.testServiceHost}`);
    await client.press(button);
  };
  client.host.answers['project_mode switchServer'] = new Error('no');
  await press();
  await client.see('切换失败，App不会退出');
  expect(client.text).not.toContain('2秒后App将自动退出');

  await client.signIn();
  client.host.answers['project_mode switchServer'] = null;
  await press();
  await client.see('2秒后App将自动退出');
  await until(exitCount);
  expect(exitCount()).toBe(1);
  expect(User.instance.isLoggedIn).toBe(false);
  for (const [method, argument] of Object.entries(calls)) {
    expect(client.host.argumentsOf(`project_mode ${method}`).at(-1)).toBe(argument);
  }
});

test('changing a setting that takes effect at start-up stores it, then closes the app', async () => {
  await client.press('PPE');
  await until(() => isTicked('PPE') === 'false');
  client.host.answers['preferences set'] = false;
  await client.press('打开web调试');
  client.host.answers['preferences set'] = true;
  await client.press('打开布局查看器');
  await until(exitCount);
  expect(exitCount()).toBe(1);
  const stored = client.host.argumentsOf('preferences set') as { key: string }[];
  expect(stored.filter(({ key }) => key.endsWith('Enabled'))).toMatchObject([
    { key: 'debugPPEEnabled', value: false },
    { key: 'webDebuggingEnabled', value: true },
    { key: 'debugPaintSizeEnabled', value: true },
  ]);
});

test('the check of analytics events stays on until the app ends', async () => {
  const lastVerifyCall = () => client.host.argumentsOf('project_mode setApplogVerify').at(-1);
  await client.press('未开启');
  await client.see('已开启');
  expect(lastVerifyCall()).toEqual({ verifyUrl: deployment.eventVerifyUrl, enable: true });
  await client.show(<ProjectMode />);
  await client.see('已开启');
  client.host.answers['device getInfo'] = { processId: 8 };
  await client.show(<ProjectMode />);
  await client.see('user_id');
  expect(client.text).toContain('未开启');
});

test('a change of the kinds of questions or of the game’s hints takes effect at once', async () => {
  await swipe([190, 700], [190, 200]);
  await client.press('选择题');
  await client.press('消消乐');
  await until(() => ExerciseType.getExerciseTypeCapable() === ExerciseType.all - 129n);
  await client.press('消消乐');
  await client.press('选择题');
  await until(() => ExerciseType.getExerciseTypeCapable() === ExerciseType.all);
  expect(await challengeHint()).toBe(false);
  await client.press('挑战万词王提示答案');
  await until(challengeHint);
  client.host.answers['project_mode getServerHost'] = deployment.serviceHost;
  expect(await challengeHint()).toBe(false);
});
