import { beforeEach, expect, test } from 'vitest';
import { TestClient } from '~/kit/client.testing';
import { until } from '~/toolkit/touch.testing';
import { isOpenLockScreen } from './lock-screen-setting';
import { LockScreenSettingPage } from './lock-screen-setting-page';

let client: TestClient;
const isChecked = (name: string) => client.find(name)?.closest('[aria-checked]')?.getAttribute('aria-checked');
const hostCopies = () =>
  client.host.argumentsOf('app_setting sava_sp').filter((copy) => JSON.stringify(copy).includes('isOpenLockScreen'));

beforeEach(() => {
  client = new TestClient();
  client.answers.getUserMeta = { lockScreen: 3 };
});

test.each([
  [28, '该功能需开启锁屏权限', '使用锁屏背单词需开启锁屏权限'],
  [29, '使用锁屏背单词需开启锁屏和悬浮窗权限', '该功能需开启锁屏和悬浮窗权限'],
])('on Android SDK %i, the switch asks for the missing permission, and a banner reminds of it', async (...row) => {
  const [sdkLevel, question, reminder] = row;
  client.host.answers['device getInfo'] = { manufacturer: 'desk', sdkLevel };
  client.host.answers['app_permission check_permission_lock_screen'] = sdkLevel > 28;
  client.host.answers['app_permission entry_system_setting'] = new Error('no such page');
  await client.show(<LockScreenSettingPage />);
  await client.press('开启锁屏背单词');
  await client.see(question);
  await client.press('开启');
  await client.see('跳转失败');
  expect(isChecked('开启锁屏背单词')).toBe('false');
  client.host.answers['app_permission entry_system_setting'] = null;
  await client.press('开启锁屏背单词');
  await client.press('开启');
  await client.see(reminder);
  expect(hostCopies().at(-1)).toEqual({ sp_key: 'isOpenLockScreen', sp_value: 'true' });
  await client.press('开启锁屏背单词');
  await until(() => !client.find('选择锁屏单词'));
});

test('a choice of words for the lock screen is marked only once the service has saved it', async () => {
  await isOpenLockScreen.save(true);
  client.answers.updateUserMeta = { errNo: 7, errTips: '保存失败' };
  await client.show(<LockScreenSettingPage />);
  await until(() => isChecked('生词本') === 'true');
  await client.press('待复习单词');
  await client.see('保存失败');
  expect(isChecked('生词本')).toBe('true');
  client.answers.updateUserMeta = {};
  await client.press('待复习单词');
  await until(() => client.countRequests('updateUserMeta') === 2);
  await until(() => isChecked('待复习单词') === 'true');
  expect(client.requests('updateUserMeta')[1]).toMatchObject({ validField: [3], lockScreen: 2 });
});

test('if the choice of words can’t be loaded, the default is marked, and a tap on it saves it', async () => {
  await isOpenLockScreen.save(true);
  client.answers.getUserMeta = { errNo: 7, errTips: '服务器繁忙' };
  client.answers.updateUserMeta = {};
  await client.show(<LockScreenSettingPage />);
  await client.see('服务器繁忙');
  await until(() => isChecked('系统推荐') === 'true');
  await client.press('系统推荐');
  await until(() => client.countRequests('updateUserMeta') === 1);
  expect(client.requests('updateUserMeta')).toMatchObject([{ lockScreen: 1 }]);
});

test('a switch goes back if the phone cannot store the setting', async () => {
  client.host.answers['app_permission check_permission_lock_screen'] = true;
  client.host.answers['preferences set'] = false;
  await client.show(<LockScreenSettingPage />);
  await client.press('开启锁屏背单词');
  await client.see('请稍后重试');
  await until(() => isChecked('开启锁屏背单词') === 'false');
});

test('the choice of words is per learner', async () => {
  await isOpenLockScreen.save(true);
  await client.show(<LockScreenSettingPage />);
  await until(() => isChecked('生词本') === 'true');
  client.answers.getUserMeta = { lockScreen: 2 };
  await client.signIn(2n);
  await until(() => isChecked('待复习单词') === 'true');
});
