import { AccountEventType } from '~/host/account';
import { deployment } from '~/host/deployment';
import { HostError, type HostMap, type HostValue } from '~/host/port';
import { delay } from '~/toolkit/clock';
import type { Account } from '../accounts';
import { Captcha } from '../captcha';
import { request } from '../internet';
import type { Phone } from '../phone';
import type { AccountOperation } from '../settings';
import { readNumber, readText } from '../values';

/** The `codeType` of a text message that signs somebody in. All others bind a number. */
const signInCodeType = 24;

/** The property by which `accounts` finds the account that the phone's WeChat signs in to. */
const wechat = { isWechatLinked: true };

const errorMessages: Record<string, string> = {
  failed: '服务繁忙，请稍后再试',
  '3': '已取消授权',
  '1001': '无法完成本次操作，此手机号已被绑定到其他帐号',
  '1030': '该微信号已被绑定到其他帐号',
  '1039': '为保证帐号安全，请使用手机验证码登录',
};

/** "plugins.corvane.io/account_method": the account service inside the host, which keeps the learner signed in. */
export function provideAccount(phone: Phone): void {
  const { accounts, settings } = phone;
  const captcha = new Captcha();

  /** Lets an operation end as the settings say. */
  const operation = (name: AccountOperation, act: (args: HostValue) => HostMap) => async (args: HostValue) => {
    const { accountDelay, connectivity, [name]: outcome } = settings.value;
    await delay(accountDelay);
    if (connectivity === 'none') throw new HostError('-106', '网络连接失败');
    switch (outcome) {
      case 'done':
        return act(args);
      case 'no phone': {
        const answer = act(args);
        accounts.change({ mobile: null });
        return answer;
      }
      case 'refused':
        return { success: false };
      case 'captcha':
      case 'captcha error': {
        if (captcha.isSolvedBy((args as HostMap | null)?.captcha)) return act(args);
        const captchaImageData = await captcha.draw();
        if (outcome === 'captcha') return { success: false, captchaImageData };
        throw new HostError('1101', '请输入图片验证码', { captchaImageData });
      }
      case 'phone needed':
        throw new HostError('1011', '请绑定手机号', { profileKey: 'desk' });
      default:
        throw new HostError(outcome, errorMessages[outcome] ?? '');
    }
  };

  const tellSignedIn = (status: boolean) =>
    phone.emit('plugins.corvane.io/account_event', { type: AccountEventType.statusChanged, status });
  const signIn = (account: Partial<Account>) => {
    accounts.signIn(account);
    tellSignedIn(true);
    return { success: true };
  };
  const checkCode = (args: HostValue) => {
    if (readText(args, 'SMSCode') !== settings.value.smsCode) throw new HostError('1202', '验证码错误');
    phone.textMessage.value = null;
  };
  /** Refuses a phone number or a WeChat account that already belongs to another account. */
  const checkUnused = (wanted: Partial<Account>, code: '1001' | '1030', ownAccount: Account | null | undefined) => {
    const owner = accounts.find(wanted);
    if (owner && owner.id !== ownAccount?.id) throw new HostError(code, errorMessages[code] as string);
  };

  const bindPhone = operation('bindPhone', (args) => {
    const mobile = readText(args, 'phone');
    const isWechatSignIn = Boolean((args as HostMap).profile);
    checkCode(args);
    checkUnused({ mobile }, '1001', isWechatSignIn ? accounts.find(wechat) : accounts.current);
    const answer = isWechatSignIn ? signIn(wechat) : { success: true };
    accounts.change({ mobile });
    return answer;
  });
  const linkWechat = (isWechatLinked: boolean) =>
    operation('bindWechat', () => {
      if (isWechatLinked) checkUnused(wechat, '1030', accounts.current);
      accounts.change({ isWechatLinked });
      return { success: true };
    });
  const answers = { yes: true, no: false, 'no answer': null };

  phone.provide('plugins.corvane.io/account_method', {
    sendSMSCode: operation('sendSmsCode', (args) => {
      const mobile = readText(args, 'phone');
      if (readNumber(args, 'codeType') !== signInCodeType) checkUnused({ mobile }, '1001', accounts.current);
      phone.textMessage.value = { text: `【知岚】验证码 ${settings.value.smsCode}，请勿告诉他人。` };
      return { success: true };
    }),
    loginWithPhoneAndSMSCode: operation('phoneLogin', (args) => {
      checkCode(args);
      return signIn({ mobile: readText(args, 'phone') });
    }),
    loginWithWechat: operation('wechatLogin', () => signIn(wechat)),
    loginWithApple: operation('appleLogin', () => signIn({ isAppleLinked: true })),
    bindPhoneWithPhone: bindPhone,
    changePhoneNumber: bindPhone,
    bindWechat: linkWechat(true),
    unbindWechat: linkWechat(false),
    refreshCaptcha: async () => {
      if (settings.value.refreshCaptcha === 'refused') return { success: false };
      return { success: true, captchaImageData: await captcha.draw() };
    },
    renewAccountSession: operation('renewSession', () => ({})),
    logout: operation('logout', () => {
      accounts.signOut();
      tellSignedIn(false);
      return { success: true };
    }),
    getUserProfile: async () => ({ ...(await readProfile(phone)), userID: phone.userId }),
    isWXAppInstalled: () => answers[settings.value.wechatInstalled],
    supportAppleLogin: () => answers[settings.value.appleSupported],
  });
}

/** The learner's profile. Name, picture and gender come from the service, where the client changes them. */
async function readProfile(phone: Phone): Promise<HostMap> {
  const account = phone.accounts.current;
  if (!account) throw new HostError('session_expired', '请先登录');
  const kind = phone.settings.value.profile;
  const { name, avatar, gender } = await (await request(phone, '/account/profile')).json();
  const connect = (platform: string, platformScreenName: string) => ({
    platform,
    platformScreenName,
    profileImageURL: `https://${deployment.imageStorageMarks.join('')}${platform}.png`,
  });
  return {
    screenName: kind === 'linked name' ? '' : name,
    gender,
    avatarURL: kind === 'foreign picture' ? 'https://pictures.example/me.png' : avatar,
    mobile: account.mobile,
    connects: [
      ...(account.isWechatLinked ? [connect('weixin', '小微')] : []),
      ...(account.isAppleLinked ? [connect('apple', 'Xiao Ping')] : []),
    ],
  };
}
