import { expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { User, UserLoginType } from '~/data/user';
import { KivoRouter } from '~/kit/router/kivo-router';
import { until } from '~/toolkit/touch.testing';
import { defaultSettings } from '~desk/host/settings';
import { startFreshDesk } from '~desk/host/start';
import { fill, find, lastButton, navigator, press, see } from './account.testing';

const settings = { accountDelay: 30, keyboard: 'hidden', smsCode: 'CODE' } as const;
const desk = await startFreshDesk(settings);
const user = User.instance;

async function openForLearner(phone: string | null) {
  desk.set({ ...defaultSettings, ...settings });
  desk.phone.accounts.signIn({ mobile: phone });
  const { userId } = desk.phone;
  await user.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId, phone });
  const result = KivoRouter.navigatorPushBySchema(navigator, '//mobile_phone_bind');
  await see(phone ? '换绑手机号' : '绑定手机号');
  return result;
}

test('a learner changes their number, with a captcha that they have had changed', async () => {
  const result = openForLearner('+8613100000000');
  await see('请输入你要换绑的手机号，并进行验证');
  desk.set({ sendSmsCode: 'captcha error' });
  await fill('手机号', '13200000000');
  await press('获取验证码');
  const picture = () => document.querySelector('img[src^=blob]')?.getAttribute('src');
  const first = await until(picture);
  desk.set({ refreshCaptcha: 'refused' });
  await press(() => document.querySelector('[aria-label=换一张图片]'));
  await see('请重试刷新');
  expect(picture()).toBe(first);
  desk.set({ refreshCaptcha: 'done' });
  await press(() => document.querySelector('[aria-label=换一张图片]'));
  await until(() => picture() !== first);
  const answer = page.getByLabelText('请输入图片中的字符');
  await answer.fill('H9TC');
  answer.element().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  await press('获取验证码');
  await see('60秒后重新获取');
  await fill('输入验证码', 'CODE');
  await press(lastButton);
  expect(await result).toEqual({ bindSuccess: true });
  expect(user).toMatchObject({ phone: '+8613200000000', fullPhoneNum: '+8613200000000' });
  const codes = desk.calls.filter(({ method }) => method === 'sendSMSCode').slice(-2);
  expect(codes.map(({ args }) => args)).toMatchObject([{ codeType: 20 }, { codeType: 20, captcha: 'H9TC' }]);
});

test.each([
  ['+8613100000000', 'sendSmsCode', '1039', '温馨提醒', '知道了'],
  ['+8613100000000', 'sendSmsCode', '1001', '无法完成本次操作，此手机号已被绑定到其他帐号', '知道了'],
  [null, 'sendSmsCode', '1001', '此手机号已经注册过知岚背单词，请直接登录', '取消'],
  [null, 'bindPhone', '1041', '该手机号已绑定了其他微信号，无法再次绑定', '重新填写'],
] as const)('for a learner with the number %s, %s %s is explained', async (phone, operation, code, title, button) => {
  const result = openForLearner(phone);
  desk.set({ [operation]: code });
  await see('获取验证码');
  await fill('手机号', '13300000000');
  await fill('输入验证码', 'CODE');
  await press(operation === 'sendSmsCode' ? '获取验证码' : lastButton);
  await see(title);
  await press(button);
  await until(() => !find(title));
  expect(page.getByPlaceholder('手机号').element()).toHaveProperty('value', '13300000000');
  await navigator.maybePop();
  expect(await result).toBeUndefined();
});
