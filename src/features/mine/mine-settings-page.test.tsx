import { beforeEach, expect, test } from 'vitest';
import { skipVideo } from '~/data/study-flags';
import { User } from '~/data/user';
import { TestClient } from '~/kit/client.testing';
import { pageRoute } from '~/kit/router/route-builders';
import { setTargetPlatform } from '~/toolkit/platform';
import { until } from '~/toolkit/touch.testing';
import { lifecycle } from '~/toolkit/window';
import { MineSettingsPage } from './mine-settings-page';

let client: TestClient;
const isOn = (name: string) => client.find(name)?.getAttribute('aria-checked') === 'true';
const refusal = { errNo: 7, errTips: '保存失败' };

beforeEach(() => {
  setTargetPlatform('android');
  client = new TestClient();
  client.host.answers['notification hasPermission'] = 1;
  client.host.answers['device getInfo'] = { manufacturer: 'desk', sdkLevel: 30 };
  client.answers.getUserMeta = { remindSetting: 1, remindTime: '20:58' };
  client.answers.updateUserMeta = {};
});

async function open() {
  await client.show(<p>home</p>);
  void client.navigator?.push(pageRoute(<MineSettingsPage />));
}

test('the reminder goes off and on only once the service has saved that, and keeps its time', async () => {
  await open();
  await client.see('20:58');
  client.answers.updateUserMeta = refusal;
  await client.press('每日学习提醒');
  await client.see('保存失败');
  expect(isOn('每日学习提醒')).toBe(true);
  client.answers.updateUserMeta = {};
  await client.press('每日学习提醒');
  await until(() => !isOn('每日学习提醒') && !client.find('提醒时间'));
  await client.press('每日学习提醒');
  await client.see('20:58');
  await client.press('提醒时间');
  await client.press('确定');
  await until(() => client.countRequests('updateUserMeta') === 4);
  expect(client.requests('updateUserMeta').map(({ remindTime }) => remindTime)).toEqual(['', '', '20:58', '20:55']);
  expect(client.requests('updateUserMeta').every(({ validField }) => String(validField) === '2')).toBe(true);
});

test('the reminder is off without the notification permission, and on once it is granted', async () => {
  client.host.answers['notification hasPermission'] = 0;
  client.host.answers['notification openNotificationSetting'] = () => {
    lifecycle.value = 'paused';
    client.host.answers['notification hasPermission'] = 1;
    return null;
  };
  await open();
  await client.see('每日学习提醒');
  await until(() => !isOn('每日学习提醒'));
  await client.press('每日学习提醒');
  await client.press('去设置');
  await until(() => lifecycle.value === 'paused');
  lifecycle.value = 'resumed';
  await until(() => isOn('每日学习提醒'));
});

test('if the learner comes back while a change is being saved, the settings load again only after that', async () => {
  await open();
  await client.see('学单词跳过视频播放');
  client.answers.getUserMeta = () => ({ skipVideo: Number(skipVideo.value) });
  const release = client.holdAnswers();
  await client.press('学单词跳过视频播放');
  await until(() => client.countRequests('updateUserMeta') === 1);
  lifecycle.value = 'paused';
  lifecycle.value = 'resumed';
  release();
  await until(() => client.countRequests('getUserMeta') === 2);
  await until(() => isOn('学单词跳过视频播放'));
});

test('changes that are made while another one is being saved are all kept', async () => {
  await open();
  await client.see('20:58');
  const release = client.holdAnswers();
  await client.press('提醒时间');
  await client.press('确定');
  await client.press('每日学习提醒');
  await client.press('学单词跳过视频播放');
  release();
  await until(() => !isOn('每日学习提醒') && isOn('学单词跳过视频播放'));
  await client.press('每日学习提醒');
  await client.see('20:55');
  expect(client.requests('updateUserMeta')).toMatchObject([
    { remindTime: '20:55' },
    { remindTime: '', validField: [2] },
    { skipVideo: 1 },
    { remindTime: '20:55' },
  ]);
});

test.each([
  ['says “on” with the permissions for the lock screen and to lie over other apps', 'desk', 30, true, true, '已开启'],
  ['says “off” without the permission to lie over other apps', 'desk', 30, true, false, '未开启'],
  ['says “on” on Android SDK 28 without the permission to lie over other apps', 'desk', 28, true, false, '已开启'],
  ['says “off” without the permission for the lock screen', 'desk', 28, false, true, '未开启'],
  ['is missing on the phones of a maker that allows no such words', 'orbelix', 30, true, true, null],
])('the row for words on the lock screen %s', async (_, manufacturer, sdkLevel, lockScreen, floatingWindow, state) => {
  client.host.answers['device getInfo'] = { manufacturer, sdkLevel };
  client.host.answers['app_permission check_permission_lock_screen'] = lockScreen;
  client.host.answers['app_permission check_permission'] = floatingWindow;
  const { isOpenLockScreen } = await import('./lock-screen-setting');
  await isOpenLockScreen.save(true);
  await open();
  await client.see('清除缓存');
  if (state) await client.see(state);
  else expect(client.find('锁屏背单词')).toBeNull();
});

test('signing out asks first, tells a failure, and closes the settings once it is done', async () => {
  const logout = 'plugins.corvane.io/account_method logout';
  client.host.answers[logout] = { success: false };
  // The learner can sign out even if the settings can't be loaded.
  client.answers.getUserMeta = null;
  await open();
  await client.see('点击重试');
  for (const outcome of ['请稍后重试', '退出成功']) {
    await client.press('退出登录');
    await client.press('离开');
    await client.see(outcome);
    client.host.answers[logout] = { success: true };
  }
  await until(() => !client.find('设置'));
  expect(User.instance.isLoggedIn).toBe(false);
  // The sign-out didn't load the settings again, since the page was about to close.
  expect(client.countRequests('getUserMeta')).toBe(1);
  expect(client.loggedEvents('auth_logout')).toEqual([{ platform: 'mobile' }]);
});

test('once the sign-in has expired, a guest’s settings show, and after a new sign-in the learner’s', async () => {
  client.answers.getUserMeta = () => ({ remindSetting: 1, remindTime: User.instance.isLoggedIn ? '20:58' : '08:00' });
  await open();
  await client.see('20:58');
  await User.instance.update({ isLoggedIn: false });
  await client.see('08:00');
  expect(client.find('退出登录')).toBeNull();
  await client.signIn();
  await client.see('20:58');
  await client.see('退出登录');
});
