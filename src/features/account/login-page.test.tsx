import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { User } from '~/data/user';
import '~/kit/theme.css';
import { KivoRouter } from '~/kit/router/kivo-router';
import { OKToast } from '~/kit/toasts/ok-toast';
import { delay } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import { setTargetPlatform } from '~/toolkit/platform';
import { middle, show, tap } from '~/toolkit/touch.testing';
import { defaultSettings } from '~desk/host/settings';
import { startFreshDesk } from '~desk/host/start';
import { BindPhonePage } from './bind-phone-page';
import { LoginPage } from './login-page';

const settings = { accountDelay: 30, keyboard: 'hidden', smsCode: 'CODE' } as const;
const desk = await startFreshDesk(settings);
const user = User.instance;
setTargetPlatform('android');
let navigator: Navigator;
let result: boolean | null;

KivoRouter.init({
  pages: {
    findTarget: async (url, bundle) =>
      url === '//login' ? (
        <LoginPage bundle={bundle} />
      ) : (
        url === '//mobile_phone_bind' && <BindPhonePage bundle={bundle} />
      ),
  },
  homePage: () => null,
  notFoundAddress: async () => '',
  bindInvite: async () => {},
});

const element = (text: string) =>
  [...document.querySelectorAll('*')].findLast((each) => each.textContent?.trim() === text) ?? null;
const see = (text: string) => expect.poll(() => element(text), { message: `see ${text}` }).not.toBeNull();
const press = async (text: string) => {
  await see(text);
  await tap(...middle(element(text)));
};
const fill = (field: string, text: string) => page.getByPlaceholder(field).last().fill(text);
const arrive = () => delay(400);

async function fillIn() {
  await fill('手机号', '13800000000');
  await fill('输入验证码', 'CODE');
  await tap(...middle(document.querySelector('[role=checkbox]')));
}

beforeEach(async () => {
  desk.phone.accounts.signOut();
  desk.set({ ...defaultSettings, ...settings });
  await user.update({ isLoggedIn: false });
  show(
    <OKToast>
      <Navigator
        ref={(widget) => {
          if (widget) navigator = widget;
        }}
        initialRoute={() => new BackGestureCustomerPageRoute({ builder: () => 'home' })}
      />
    </OKToast>,
  );
  result = null;
  void KivoRouter.jumpToLoginPage(navigator, 'test').then((isSignedIn) => {
    result = isSignedIn;
  });
  await see('登录 / 注册');
  await arrive();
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
  await arrive();
  await press('获取验证码');
  await see('60秒后重新获取');
  await fillIn();
  await press('登录 / 注册');
  await expect.poll(() => result).toBe(true);
  expect(user).toMatchObject({ isLoggedIn: true, phone: '+8613800000000' });
  const told = desk.calls.filter(({ channel }) => !channel.includes('account'));
  expect(told.map(({ args }) => String(JSON.stringify(args, writeBigints))).join()).not.toMatch(/CODE|P3XD/);
  expect(log.mock.calls.join()).not.toMatch(/CODE|P3XD/);
});

test.each(['登录 / 注册', '通过微信登录'])('whoever closes the page after “%s” is not signed in', async (button) => {
  desk.set({ accountDelay: 300 });
  await fillIn();
  await press(button);
  await tap(...middle(document.querySelector('[aria-label=关闭]')));
  expect(result).toBe(false);
  await delay(1200);
  expect(user.isLoggedIn).toBe(false);
  expect(desk.phone.accounts.current).toBeNull();
  expect(element('正在登录')).toBeNull();
});

test('an account without a phone number gets one, or is signed out again', async () => {
  desk.set({ wechatLogin: 'no phone' });
  await press('通过微信登录');
  await see('绑定手机号');
  await arrive();
  await navigator.maybePop();
  await see('请用手机号登录');
  expect(user.isLoggedIn).toBe(false);
  await arrive();
  await press('通过微信登录');
  await arrive();
  await fill('手机号', '13900000000');
  await fill('输入验证码', 'CODE');
  await press('绑定手机号');
  await expect.poll(() => result).toBe(true);
  expect(user).toMatchObject({ isLoggedIn: true, phone: '+8613900000000' });
});

test('a number with an account of its own leads back to the sign-in by code alone', async () => {
  desk.set({ wechatLogin: 'phone needed', sendSmsCode: '1001' });
  await press('通过微信登录');
  await see('绑定手机号');
  await arrive();
  await fill('手机号', '13700000000');
  await press('获取验证码');
  await press('直接登录');
  await arrive();
  expect(page.getByPlaceholder('手机号').element()).toHaveProperty('value', '13700000000');
  expect(element('通过微信登录')).toBeNull();
  expect(result).toBeNull();
});

function writeBigints(_key: string, value: unknown): unknown {
  return typeof value === 'bigint' ? String(value) : value;
}
