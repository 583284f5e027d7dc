import { beforeEach, expect, test } from 'vitest';
import { page } from 'vitest/browser';
import { User } from '~/data/user';
import { until } from '~/toolkit/touch.testing';
import { DeskClient } from '~desk/client.testing';
import { accountPages, lastButton } from './account.testing';

const user = User.instance;
let client: DeskClient;

beforeEach(async () => {
  client = await DeskClient.start({ accountDelay: 30, keyboard: 'hidden', smsCode: 'CODE' });
  await client.signOut();
  client.pages = accountPages;
});

async function openForLearner(phone: string | null) {
  await client.signIn(phone);
  const { closed } = client.open('//mobile_phone_bind');
  await client.see(phone ? '换绑手机号' : '绑定手机号');
  return closed;
}

test('a learner changes their phone number, after asking for another captcha', async () => {
  const result = openForLearner('+8613100000000');
  await client.see('请输入你要换绑的手机号，并进行验证');
  client.desk.set({ sendSmsCode: 'captcha error' });
  await client.fill('手机号', '13200000000');
  await client.press('获取验证码');
  const picture = () => document.querySelector('img[src^=blob]')?.getAttribute('src');
  const firstPicture = await until(picture);
  client.desk.set({ refreshCaptcha: 'refused' });
  await client.press(() => document.querySelector('[aria-label=换一张图片]'));
  await client.see('请重试刷新');
  expect(picture()).toBe(firstPicture);
  client.desk.set({ refreshCaptcha: 'done' });
  await client.press(() => document.querySelector('[aria-label=换一张图片]'));
  await until(() => picture() !== firstPicture);
  const answer = page.getByLabelText('请输入图片中的字符');
  await answer.fill('H9TC');
  answer.element().dispatchEvent(new KeyboardEvent('keydown', { key: 'Enter', bubbles: true }));
  await client.press('获取验证码');
  await client.see('60秒后重新获取');
  await client.fill('输入验证码', 'CODE');
  await client.press(lastButton);
  expect(await result).toEqual({ bindSuccess: true });
  expect(user).toMatchObject({ phone: '+8613200000000', fullPhoneNum: '+8613200000000' });
  const codeRequests = client.desk.calls.filter(({ method }) => method === 'sendSMSCode').slice(-2);
  expect(codeRequests.map(({ args }) => args)).toMatchObject([{ codeType: 20 }, { codeType: 20, captcha: 'H9TC' }]);
});

test.each([
  [
    'only those who sign in by phone can change their number',
    '+8613100000000',
    'sendSmsCode',
    '1039',
    '温馨提醒',
    '知道了',
  ],
  [
    'the number belongs to another account',
    '+8613100000000',
    'sendSmsCode',
    '1001',
    '无法完成本次操作，此手机号已被绑定到其他帐号',
    '知道了',
  ],
  [
    'the number already has an account to sign in to',
    null,
    'sendSmsCode',
    '1001',
    '此手机号已经注册过知岚背单词，请直接登录',
    '取消',
  ],
  [
    'the number is linked to another WeChat account',
    null,
    'bindPhone',
    '1041',
    '该手机号已绑定了其他微信号，无法再次绑定',
    '重新填写',
  ],
] as const)('a dialog explains that %s', async (_, phone, operation, code, title, button) => {
  const result = openForLearner(phone);
  client.desk.set({ [operation]: code });
  await client.see('获取验证码');
  await client.fill('手机号', '13300000000');
  await client.fill('输入验证码', 'CODE');
  await client.press(operation === 'sendSmsCode' ? '获取验证码' : lastButton);
  await client.see(title);
  await client.press(button);
  await client.seeNoMore(title);
  expect(page.getByPlaceholder('手机号').element()).toHaveProperty('value', '13300000000');
  await client.navigator.maybePop();
  expect(await result).toBeUndefined();
});
