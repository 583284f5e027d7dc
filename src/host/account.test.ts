import { beforeEach, expect, test } from 'vitest';
import { Account, AccountError, AccountSMSCodeType } from './account';
import { RecordingHost } from './host.testing';
import type { HostValue } from './port';

const channel = 'plugins.corvane.io/account_method';
const image = Uint8Array.of(1, 2);
const proof = { phone: '+86138', smsCode: '6688', captcha: null };
const host = RecordingHost.install();

beforeEach(() => {
  host.calls.length = 0;
  host.answers = {};
});

test('Account.isSignedIn follows what the host tells, in its events and in the answer to a sign-in', async () => {
  await Account.isWXAppInstalled();
  const told = [{ type: 0, status: true }, { type: 1 }, { type: 7, status: false }, {}, { type: 1, status: false }];
  const heard = told.map((event) => {
    host.emit('plugins.corvane.io/account_event', event);
    return Account.isSignedIn.value;
  });
  expect(heard).toEqual([true, true, true, true, false]);
  host.answers[`${channel} loginWithApple`] = { success: true, status: true };
  await Account.loginWithApple();
  expect(Account.isSignedIn.value).toBe(true);
});

test.each<[string, HostValue, () => Promise<unknown>]>([
  [
    'sendSMSCode',
    { phone: '+86138', codeType: 8, bind: false },
    () => Account.sendSMSCode('+86138', AccountSMSCodeType.BindPhone, ''),
  ],
  ['loginWithPhoneAndSMSCode', { phone: '+86138', SMSCode: '6688' }, () => Account.loginWithPhoneAndSMSCode(proof)],
  [
    'bindPhoneWithPhone',
    { phone: '+86138', SMSCode: '6688', captcha: 'K7', profile: 'key' },
    () => Account.bindPhoneWithPhone({ ...proof, captcha: 'K7' }, 'key'),
  ],
  ['bindPhoneWithPhone', { phone: '+86138', SMSCode: '6688' }, () => Account.bindPhoneWithPhone(proof, '')],
  ['refreshCaptcha', { codeType: 0 }, Account.refreshCaptcha],
  ['logout', undefined, Account.logout],
])('%s sends the host only these arguments: %j', async (method, args, request) => {
  host.answers[`${channel} ${method}`] = { success: false, captchaImageData: image };
  expect(await request()).toEqual({ success: false, captchaImageData: image });
  expect(host.argumentsOf(`${channel} ${method}`)).toEqual([args]);
});

test('AccountError keeps all details from the host', async () => {
  const details = { domain: 'account', profileKey: 'key', captchaImageData: image };
  host.answers[`${channel} loginWithWechat`] = Object.assign(new Error('请绑定手机号'), { code: '1011', details });
  const error = await Account.loginWithWechat().catch((reason) => reason);
  expect(error).toBeInstanceOf(AccountError);
  expect(error).toMatchObject({ code: '1011', message: '请绑定手机号', ...details });
  expect(`${error}`).toBe('AccountError:[domain=account][code=1011]请绑定手机号');
});

test('a request with an empty phone number isn’t sent, and one with a malformed answer fails', async () => {
  await expect(Account.changePhoneNumber({ ...proof, phone: '' })).rejects.toMatchObject({
    code: 'InvalidParamsError',
  });
  expect(host.calls).toEqual([]);
  host.answers[`${channel} logout`] = 'yes';
  await expect(Account.logout()).rejects.toBeInstanceOf(AccountError);
});
