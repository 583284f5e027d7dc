import { type ValueListenable, ValueNotifier } from '~/toolkit/notifier';
import { listenToHost } from './listen';
import { type HostMap, type HostValue, hostPort, isHostError, isHostMap } from './port';

/** What a code by text message is for, in the host's own numbers. */
export enum AccountSMSCodeType {
  BindPhone = 8,
  ChangePhone = 20,
  QuickLogin = 24,
}

/** What an event of the account service tells of, in the host's own numbers. */
export enum AccountEventType {
  init,
  statusChanged,
}

export interface AccountRequestResult {
  success: boolean;
  /** A picture that a person has to read before the request is made again. */
  captchaImageData: Uint8Array | null;
}

/** Why a request to the account service failed. The message, if there is one, is for the learner. */
export class AccountError extends Error {
  readonly domain: string | null;
  /** Completes a sign-in that first needs a phone number. */
  readonly profileKey: string | null;
  readonly captchaImageData: Uint8Array | null;

  constructor(
    readonly code: string,
    message = '',
    details?: HostValue,
  ) {
    super(message);
    const { domain, profileKey, captchaImageData } = isHostMap(details) ? details : {};
    this.domain = typeof domain === 'string' ? domain : null;
    this.profileKey = typeof profileKey === 'string' ? profileKey : null;
    this.captchaImageData = readImage(captchaImageData);
  }

  override toString(): string {
    return `AccountError:${this.domain ? `[domain=${this.domain}]` : ''}[code=${this.code}]${this.message}`;
  }
}

export interface PhoneProof {
  /** With its dialling code. */
  phone: string;
  smsCode: string;
  /** The text that the learner has read from the last captcha picture. */
  captcha: string | null;
}

const channel = 'plugins.corvane.io/account_method';

let isListening = false;
/** Listeners also hear of the same value again: another learner may be signed in. */
const isSignedIn = new ValueNotifier<boolean | null>(null, () => false);

/**
 * The host's account service, which keeps the learner's session. A call that fails throws an `AccountError`, but a
 * question for yes or no then gives false.
 */
export const Account = {
  /** Whether somebody is signed in, as far as the host has told. Listeners hear of it each time that the host tells. */
  isSignedIn: isSignedIn as ValueListenable<boolean | null>,

  sendSMSCode: (phone: string, codeType: AccountSMSCodeType, captcha: string | null) =>
    request('sendSMSCode', { phone, codeType, bind: false }, { captcha }),

  loginWithPhoneAndSMSCode: ({ phone, smsCode, captcha }: PhoneProof) =>
    request('loginWithPhoneAndSMSCode', { phone, SMSCode: smsCode }, { captcha }),

  /** Adds a phone number to the account. With the key of a sign-in that waits for one, it completes that sign-in. */
  bindPhoneWithPhone: ({ phone, smsCode, captcha }: PhoneProof, profileKey: string) =>
    request('bindPhoneWithPhone', { phone, SMSCode: smsCode }, { captcha, profile: profileKey }),

  changePhoneNumber: ({ phone, smsCode, captcha }: PhoneProof) =>
    request('changePhoneNumber', { phone, SMSCode: smsCode }, { captcha }),

  refreshCaptcha: () => request('refreshCaptcha', { codeType: 0 }),

  loginWithWechat: () => request('loginWithWechat'),
  loginWithApple: () => request('loginWithApple'),
  bindWechat: () => request('bindWechat'),
  unbindWechat: () => request('unbindWechat'),
  logout: () => request('logout'),

  getUserProfile: () => call('getUserProfile'),

  async renewAccountSession(): Promise<void> {
    await call('renewAccountSession');
  },

  isWXAppInstalled: () => askYesOrNo('isWXAppInstalled'),
  supportAppleLogin: () => askYesOrNo('supportAppleLogin'),
};

/**
 * Calls a method of the account service. An empty optional argument is left out, since the host would take it for a
 * value. An empty required one throws an error.
 */
async function request(method: string, args?: HostMap, optional: HostMap = {}): Promise<AccountRequestResult> {
  if (args && Object.values(args).includes('')) throw new AccountError('InvalidParamsError', 'Invalid Params');
  const given = Object.entries(optional).filter(([, value]) => value);
  const answer = await call(method, args && { ...args, ...Object.fromEntries(given) });
  noteSignInStatus(answer);
  return { success: answer.success === true, captchaImageData: readImage(answer.captchaImageData) };
}

async function call(method: string, args?: HostMap): Promise<HostMap> {
  listen();
  const answer = await hostPort()
    .invoke(channel, method, args)
    .catch((error) => {
      if (!isHostError(error)) throw new AccountError(error.name);
      throw new AccountError(error.code, error.message, error.details);
    });
  if (!isHostMap(answer)) throw new AccountError('TypeError');
  return answer;
}

function askYesOrNo(method: string): Promise<boolean> {
  listen();
  return hostPort()
    .invoke(channel, method)
    .then(
      (answer) => answer === true,
      () => false,
    );
}

/** Starts to follow sign-ins and sign-outs, unless an earlier call to the account service has done so. */
function listen(): void {
  if (isListening) return;
  isListening = true;
  listenToHost('plugins.corvane.io/account_event', onEvent, () => {});
}

function onEvent(event: HostValue): void {
  const { type, ...account } = event as HostMap;
  if (type === AccountEventType.init || type === AccountEventType.statusChanged) noteSignInStatus(account);
}

function noteSignInStatus({ status }: HostMap): void {
  if (typeof status === 'boolean') isSignedIn.value = status;
}

const readImage = (value: HostValue) => (value instanceof Uint8Array ? value : null);
