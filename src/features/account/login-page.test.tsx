import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { User, UserLoginType } from '~/data/user';
import type { HostMap } from '~/host/port';
import { KivoRouter } from '~/kit/router/kivo-router';
import { setTargetPlatform } from '~/toolkit/platform';
import { until } from '~/toolkit/touch.testing';
import { defaultSettings } from '~desk/host/settings';
import { startFreshDesk } from '~desk/host/start';
import { fill, find, lastButton, navigator, press, see } from './account.testing';

const settings = { accountDelay: 30, keyboard: 'hidden', smsCode: 'CODE' } as const;
const desk = await startFreshDesk(settings);
const user = User.instance;
let result: boolean | null;

const checkbox = () => document.querySelector('[role=checkbox]');
const signOuts = () => desk.calls.filter(({ method }) => method === 'logout').length;

async function fillIn() {
  await fill('手机号', '13800000000');
  await fill('输入验证码', 'CODE');
  await press(checkbox);
}

async function open() {
  result = null;
  void KivoRouter.jumpToLoginPage(navigator, 'test').then((isSignedIn) => {
    result = isSignedIn;
  });
  await see('登录 / 注册');
}

async function reopen() {
  await navigator.maybePop();
  await until(() => result === false);
  await open();
}

beforeEach(async () => {
  desk.phone.accounts.signOut();
  desk.set({ ...defaultSettings, ...settings });
  await open();
});

test('a code signs in, after a captcha, and neither is told to anybody but the account service', async () => {
  const log = vi.spyOn(console, 'log');
  desk.set({ sendSmsCode: 'captcha' });
  await press('登录 / 注册');
  await see('请填写手机号');
  await fill('手机号', '13800000000');
  await press('获取验证码');
  await see('请输入图片中的字符');
  await page.getByLabelText('请输入图片中的字符').fill('P3XD');
  await press('确定');
  await press('获取验证码');
  await see('60秒后重新获取');
  await fillIn();
  await press('登录 / 注册');
  await until(() => result);
  expect(user).toMatchObject({ isLoggedIn: true, phone: '+8613800000000' });
  const told = desk.calls.filter(({ channel }) => !channel.includes('account'));
  expect(told.map(({ args }) => String(JSON.stringify(args, writeBigints))).join()).not.toMatch(/CODE|P3XD/);
  expect(log.mock.calls.join()).not.toMatch(/CODE|P3XD/);
});

test("a friend's invite code is found, and the sign-in counts though the nickname is refused", async () => {
  desk.set({ clipboard: '和我一起学单词，邀请码：KIVO88' });
  await reopen();
  await until(() => page.getByPlaceholder('好友邀请码（选填）').query());
  await see('岚宝宝检测到好友邀请码\n已自动填写');
  expect(page.getByPlaceholder('好友邀请码（选填）').element()).toHaveProperty('value', 'KIVO88');
  await fill('起个昵称（选填）', '小岚');
  await fillIn();
  expect(find('岚宝宝检测到好友邀请码\n已自动填写')).toBeNull();
  desk.answer('wj_network', 'send', new Error('offline'));
  await press('登录 / 注册');
  await until(() => result);
  expect(user).toMatchObject({ isLoggedIn: true, inviteCode: 'KIVO88' });
  expect(user.name).not.toBe('小岚');
});

test('on iOS, only the platforms that the phone knows are offered', async () => {
  setTargetPlatform('ios');
  desk.set({ wechatInstalled: 'no answer', appleLogin: '1001' });
  await reopen();
  await press('通过Apple登录');
  expect(find('通过微信登录')).toBeNull();
  const failures = () => desk.calls.filter(({ args }) => (args as HostMap | null)?.event === 'auth_login_failed');
  await until(() => failures().length);
  expect(failures().at(-1)?.args).toMatchObject({
    extJsonStr: '{"platform":"apple","enter_from":"test","reason":"login"}',
  });
  expect(result).toBeNull();
});

test.each(['登录 / 注册', '通过微信登录'])('whoever closes the page after “%s” is not signed in', async (button) => {
  const signOutsBefore = signOuts();
  await fillIn();
  desk.set({ accountDelay: 2000 });
  await press(button);
  desk.set({ accountDelay: 0 });
  await press(() => document.querySelector('[aria-label=关闭]'));
  await until(() => result === false);
  await until(() => signOuts() > signOutsBefore && !desk.phone.accounts.current);
  expect(user.isLoggedIn).toBe(false);
  expect(find('正在登录')).toBeNull();
});

test('a WeChat sign-in that comes after the one by code takes its place, as it does in the host', async () => {
  await fillIn();
  desk.set({ accountDelay: 3000 });
  await press('通过微信登录');
  desk.set({ accountDelay: 0 });
  await press('登录 / 注册');
  await until(() => result);
  expect(user).toMatchObject({ loginType: UserLoginType.phone, userId: desk.phone.userId });
  await until(() => user.loginType === UserLoginType.wechat);
  expect(user).toMatchObject({ isLoggedIn: true, userId: desk.phone.userId, fullPhoneNum: null });
});

test('an account without a phone number gets one, or is signed out again', async () => {
  desk.set({ wechatLogin: 'no phone' });
  await press('通过微信登录');
  await see('绑定手机号');
  await navigator.maybePop();
  await see('请用手机号登录');
  expect(user.isLoggedIn).toBe(false);
  await press('通过微信登录');
  await see('绑定手机号');
  await fill('手机号', '13900000000');
  await fill('输入验证码', 'CODE');
  await press(lastButton);
  await until(() => result);
  expect(user).toMatchObject({ isLoggedIn: true, phone: '+8613900000000' });
});

test("a new learner who comes by WeChat keeps the friend's code", async () => {
  desk.set({ wechatLogin: 'phone needed', clipboard: '和我一起学单词，邀请码：KIVO88' });
  await reopen();
  await until(() => page.getByPlaceholder('好友邀请码（选填）').query());
  await press('通过微信登录');
  await see('绑定手机号');
  await fill('手机号', '13600000000');
  await fill('输入验证码', 'CODE');
  await press(lastButton);
  await until(() => result);
  expect(user).toMatchObject({ isLoggedIn: true, inviteCode: 'KIVO88' });
});

test('a number with an account of its own leads back to the sign-in by code alone', async () => {
  desk.set({ wechatLogin: 'phone needed', sendSmsCode: '1001', accountDelay: 1000 });
  // Two taps open one page for the number.
  await press('通过微信登录');
  await press('通过微信登录');
  await see('绑定手机号');
  await fill('手机号', '13700000000');
  await press('获取验证码');
  await press('直接登录');
  await until(() => !find('通过微信登录') && !find('绑定手机号'));
  expect(page.getByPlaceholder('手机号').element()).toHaveProperty('value', '13700000000');
  expect(result).toBeNull();
});

function writeBigints(_key: string, value: unknown): unknown {
  return typeof value === 'bigint' ? String(value) : value;
}
