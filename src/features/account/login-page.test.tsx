import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { Outbox } from '~/data/outbox';
import { User, UserLoginType } from '~/data/user';
import type { HostMap } from '~/host/port';
import { KivoRouter } from '~/kit/router/kivo-router';
import { clock } from '~/toolkit/clock';
import { setTargetPlatform } from '~/toolkit/platform';
import { until } from '~/toolkit/touch.testing';
import { DeskClient } from '~desk/client.testing';
import { accountPages, lastButton } from './account.testing';
import { followSentNickname } from './given-name';
import { LoginBusiness } from './login-business';

const user = User.instance;
let client: DeskClient;
let loginResult: boolean | null;

const checkbox = () => document.querySelector('[role=checkbox]');
const signOutCount = () => client.desk.calls.filter(({ method }) => method === 'logout').length;

async function fillIn() {
  await client.fill('手机号', '13800000000');
  await client.fill('输入验证码', 'CODE');
  await client.press(checkbox);
}

async function open() {
  loginResult = null;
  void KivoRouter.jumpToLoginPage(client.navigator, 'test').then((isSignedIn) => {
    loginResult = isSignedIn;
  });
  await client.see('登录 / 注册');
}

async function reopen() {
  await client.navigator.maybePop();
  await until(() => loginResult === false);
  await open();
}

afterEach(() => clock.set(null));

beforeEach(async () => {
  client = await DeskClient.start({ accountDelay: 30, keyboard: 'hidden', smsCode: 'CODE' });
  await client.signOut();
  client.pages = accountPages;
  followSentNickname();
  await open();
});

test('a learner signs in by a captcha and a code, which only the account service gets to see', async () => {
  const log = vi.spyOn(console, 'log');
  client.desk.set({ sendSmsCode: 'captcha' });
  await client.press('登录 / 注册');
  await client.see('请填写手机号');
  await client.fill('手机号', '13800000000');
  await client.press('获取验证码');
  await client.see('请输入图片中的字符');
  await page.getByLabelText('请输入图片中的字符').fill('P3XD');
  await client.press('确定');
  await client.press('获取验证码');
  await client.see('60秒后重新获取');
  // A phone stops the timers of an app that isn't on the screen.
  clock.pass(50_000);
  await client.see('9秒后重新获取');
  await fillIn();
  await client.press('登录 / 注册');
  await until(() => loginResult);
  expect(user).toMatchObject({ isLoggedIn: true, phone: '+8613800000000' });
  const otherCalls = client.desk.calls.filter(({ channel }) => !channel.includes('account'));
  expect(otherCalls.map(({ args }) => String(JSON.stringify(args, writeBigints))).join()).not.toMatch(/CODE|P3XD/);
  expect(log.mock.calls.join()).not.toMatch(/CODE|P3XD/);
});

test("a friend's invite code is filled in, and the sign-in counts before the nickname has been sent", async () => {
  client.desk.set({ clipboard: '和我一起学单词，邀请码：KIVO88' });
  await reopen();
  await until(() => page.getByPlaceholder('好友邀请码（选填）').query());
  await client.see('岚宝宝检测到好友邀请码\n已自动填写');
  expect(page.getByPlaceholder('好友邀请码（选填）').element()).toHaveProperty('value', 'KIVO88');
  await client.fill('起个昵称（选填）', '小岚');
  await fillIn();
  expect(client.find('岚宝宝检测到好友邀请码\n已自动填写')).toBeNull();
  client.desk.presetAnswer('plugins.corvane.io/account_method', 'getUserProfile', () => {
    client.desk.set({ connectivity: 'none' });
    return { screenName: '学员', mobile: '+8613800000000', userID: client.desk.phone.userId };
  });
  await client.press('登录 / 注册');
  await until(() => loginResult);
  expect(user).toMatchObject({ isLoggedIn: true, inviteCode: 'KIVO88', name: '学员' });
  client.desk.set({ connectivity: 'wifi' });
  await Outbox.instance.deliverInOrder(Outbox.instance.lettersOf('updateUser'));
  expect(user.name).toBe('小岚');
});

test('the learner is told that the service has refused their nickname, which isn’t sent again', async () => {
  await client.signIn();
  await client.desk.setScenario('updateUser', { errNo: 5, errTips: '昵称已被使用' });
  await LoginBusiness.sendNickname('小岚');
  await client.see('昵称已被使用\n可在编辑资料中修改');
  expect(Outbox.instance.lettersOf('updateUser')).toEqual([]);
});

test('on iOS, WeChat is offered only if known to be installed, and a failed sign-in by Apple is logged', async () => {
  setTargetPlatform('ios');
  client.desk.set({ wechatInstalled: 'no answer', appleLogin: '1001' });
  await reopen();
  await client.press('通过Apple登录');
  expect(client.find('通过微信登录')).toBeNull();
  const failures = () =>
    client.desk.calls.filter(({ args }) => (args as HostMap | null)?.event === 'auth_login_failed');
  await until(() => failures().length);
  expect(failures().at(-1)?.args).toMatchObject({
    extJsonStr: '{"platform":"apple","enter_from":"test","reason":"login"}',
  });
  expect(loginResult).toBeNull();
});

test.each([
  ['登录 / 注册', 'loginWithPhoneAndSMSCode'],
  ['通过微信登录', 'loginWithWechat'],
])('whoever closes the page after “%s” is not signed in', async (button, method) => {
  const signOutCountBefore = signOutCount();
  await fillIn();
  const release = client.holdCalls(method);
  await client.press(button);
  await client.press(() => document.querySelector('[aria-label=关闭]'));
  await until(() => loginResult === false);
  release();
  await until(() => signOutCount() > signOutCountBefore && !client.desk.phone.accounts.current);
  expect(user.isLoggedIn).toBe(false);
  expect(client.find('正在登录')).toBeNull();
});

test('once the learner leaves a sign-in that the host never answers, the outbox sends its letters again', async () => {
  client.desk.presetAnswer('plugins.corvane.io/account_method', 'loginWithWechat', () => new Promise(() => {}));
  await client.press(checkbox);
  await client.press('通过微信登录');
  await until(() => client.desk.calls.some(({ method }) => method === 'loginWithWechat'));
  Outbox.instance.put('LogVocStudy', { vocId: 1n });
  await Outbox.instance.sendAll();
  expect(Outbox.instance.count).toBe(1);
  await client.press(() => document.querySelector('[aria-label=关闭]'));
  await until(() => !Outbox.instance.count);
});

test('a sign-in that ends after its page closed is undone at the host, even if an older one hangs', async () => {
  client.desk.presetAnswer('plugins.corvane.io/account_method', 'loginWithWechat', () => new Promise(() => {}));
  await client.press('通过微信登录');
  await until(() => client.desk.calls.some(({ method }) => method === 'loginWithWechat'));
  await reopen();
  const signOutCountBefore = signOutCount();
  await fillIn();
  const release = client.holdCalls('loginWithPhoneAndSMSCode');
  await client.press('登录 / 注册');
  await client.press(() => document.querySelector('[aria-label=关闭]'));
  await until(() => loginResult === false);
  release();
  await until(() => signOutCount() > signOutCountBefore && !client.desk.phone.accounts.current);
});

test('a sign-out that still runs doesn’t undo the next sign-in', async () => {
  await fillIn();
  const release = client.holdCalls('logout');
  void LoginBusiness.endSession();
  await client.press('登录 / 注册');
  await client.see('正在登录');
  release();
  await until(() => loginResult);
  await until(() => client.desk.calls.find(({ method }) => method === 'logout')?.answer);
  expect(client.desk.phone.userId).toBe(user.userId);
});

test('if a WeChat sign-in ends after a sign-in by code, the learner is signed in by WeChat', async () => {
  await fillIn();
  const release = client.holdCalls('loginWithWechat');
  await client.press('通过微信登录');
  await client.press('登录 / 注册');
  await until(() => loginResult);
  expect(user).toMatchObject({ loginType: UserLoginType.phone, userId: client.desk.phone.userId });
  release();
  await until(() => user.loginType === UserLoginType.wechat);
  expect(user).toMatchObject({ isLoggedIn: true, userId: client.desk.phone.userId, fullPhoneNum: null });
});

test('an account without a phone number gets one, or is signed out again', async () => {
  client.desk.set({ wechatLogin: 'no phone' });
  await client.press('通过微信登录');
  await client.see('绑定手机号');
  await client.navigator.maybePop();
  await client.see('请用手机号登录');
  expect(user.isLoggedIn).toBe(false);
  await client.press('通过微信登录');
  await client.see('绑定手机号');
  await client.fill('手机号', '13900000000');
  await client.fill('输入验证码', 'CODE');
  await client.press(lastButton);
  await until(() => loginResult);
  expect(user).toMatchObject({ isLoggedIn: true, phone: '+8613900000000' });
});

test("a new learner who signs in by WeChat keeps the friend's invite code", async () => {
  client.desk.set({ wechatLogin: 'phone needed', clipboard: '和我一起学单词，邀请码：KIVO88' });
  await reopen();
  await until(() => page.getByPlaceholder('好友邀请码（选填）').query());
  await client.press('通过微信登录');
  await client.see('绑定手机号');
  await client.fill('手机号', '13600000000');
  await client.fill('输入验证码', 'CODE');
  const release = client.holdCalls('bindPhoneWithPhone');
  await client.press(lastButton);
  // The login page doesn't close while the list of countries lies over it.
  await client.press('+86');
  await client.see('选择国家地区');
  release();
  await until(() => user.isLoggedIn);
  expect(loginResult).toBeNull();
  await client.navigator.maybePop();
  await until(() => loginResult);
  expect(user).toMatchObject({ isLoggedIn: true, inviteCode: 'KIVO88' });
});

test('a number that already has an account leads back to the login page, which then offers only a code', async () => {
  client.desk.set({ wechatLogin: 'phone needed', sendSmsCode: '1001' });
  const release = client.holdCalls('loginWithWechat');
  // Two taps open one page for the number.
  await client.press('通过微信登录');
  await client.press('通过微信登录');
  release();
  await client.see('绑定手机号');
  await client.fill('手机号', '13700000000');
  await client.press('获取验证码');
  await client.press('直接登录');
  await until(() => !client.find('通过微信登录') && !client.find('绑定手机号'));
  expect(page.getByPlaceholder('手机号').element()).toHaveProperty('value', '13700000000');
  expect(loginResult).toBeNull();
});

function writeBigints(_key: string, value: unknown): unknown {
  return typeof value === 'bigint' ? String(value) : value;
}
