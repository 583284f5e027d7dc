import type { ValueListenable } from '~/toolkit/notifier';
import type { EdgeInsets } from '~/toolkit/window';

/**
 * How an operation of the account service ends. Numbers, and `session_expired`, are the service's own error codes.
 * - `done`: as it should; a wrong code from the learner is still refused
 * - `no phone`: done, but the account has no phone number
 * - `phone needed`: an error that asks the learner to bind a phone number first
 * - `captcha`, `captcha error`: an answer or an error with a picture; done once the learner has typed its letters
 * - `refused`: an answer without success
 * - `failed`, `silent`: an error with a message, and one without
 */
export type AccountOutcome =
  | 'done'
  | 'no phone'
  | 'phone needed'
  | 'captcha'
  | 'captcha error'
  | 'refused'
  | 'failed'
  | 'silent'
  | 'session_expired'
  | '-5011'
  | '3'
  | '1001'
  | '1030'
  | '1039'
  | '1041';

export type AccountOperation =
  'sendSmsCode' | 'phoneLogin' | 'wechatLogin' | 'appleLogin' | 'bindPhone' | 'bindWechat' | 'renewSession' | 'logout';

/** What the phone is like, and what its system, its learner and its account service answer. */
export interface Settings extends Record<AccountOperation, AccountOutcome> {
  platform: 'android' | 'ios';
  manufacturer: string;
  /** The API level of Android. */
  sdkLevel: number;
  appVersion: string;
  /** Whether the store has a newer version. */
  newVersion: boolean;
  /** Whether this is a build for testers, with the debug pages. */
  projectMode: boolean;
  /** The remote settings `app_config`, as JSON. `goldCoin` holds the others, `glod_coin`. */
  appConfig: string;
  goldCoin: string;
  /**
   * Whether the phone began as a new one, on which the client opens with its welcome. Any other phone that is started
   * with this set is first erased, and counts as a new one from then on.
   */
  firstStart: boolean;

  connectivity: 'wifi' | 'mobile' | 'none' | 'failing';
  /** Milliseconds by which the network answers late. */
  networkDelay: number;

  /** Width and height of the upright screen, such as "390 × 844". Only the panel, which draws a phone, uses it. */
  screen: string;
  /** How the phone is held. The client decides whether its screen follows. */
  orientation: 'portrait' | 'landscape';
  /** What notches and bars take of the upright screen. */
  insets: EdgeInsets;
  /** Whether the keyboard comes with a focused text field, always or never. */
  keyboard: 'auto' | 'shown' | 'hidden';
  keyboardHeight: number;
  /** Milliseconds by which the phone's clock is ahead of this machine's. */
  clockAhead: number;
  clipboard: string;

  /** 1 allowed, 0 refused, -1 not yet decided. */
  notificationPermission: 1 | 0 | -1;
  /** What the learner answers when the system asks for notifications. */
  notificationAnswer: 'allow' | 'refuse';
  lockScreenPermission: boolean;
  floatingWindowPermission: boolean;
  /** What the learner picks from the camera or the album. */
  picture: 'sample' | 'file' | 'gif' | 'nothing' | 'denied';
  shareAnswer: 'done' | 'false' | 'failed';

  /** The code that text messages carry. */
  smsCode: string;
  accountDelay: number;
  refreshCaptcha: 'done' | 'refused';
  wechatInstalled: 'yes' | 'no' | 'no answer';
  appleSupported: 'yes' | 'no' | 'no answer';
  profile: 'full' | 'linked name' | 'foreign picture';
}

export const defaultSettings: Settings = {
  platform: 'android',
  manufacturer: 'desk',
  sdkLevel: 30,
  appVersion: '1.0.0',
  newVersion: false,
  projectMode: false,
  appConfig: '{"appstore_in_review":false}',
  goldCoin: '{}',
  firstStart: false,
  connectivity: 'wifi',
  networkDelay: 0,
  screen: '390 × 844',
  orientation: 'portrait',
  insets: { top: 44, right: 0, bottom: 34, left: 0 },
  keyboard: 'auto',
  keyboardHeight: 291,
  clockAhead: 0,
  clipboard: '',
  notificationPermission: -1,
  notificationAnswer: 'allow',
  lockScreenPermission: false,
  floatingWindowPermission: false,
  picture: 'sample',
  shareAnswer: 'done',
  smsCode: '6688',
  accountDelay: 300,
  sendSmsCode: 'done',
  phoneLogin: 'done',
  wechatLogin: 'done',
  appleLogin: 'done',
  bindPhone: 'done',
  bindWechat: 'done',
  renewSession: 'done',
  refreshCaptcha: 'done',
  logout: 'done',
  wechatInstalled: 'yes',
  appleSupported: 'yes',
  profile: 'full',
};

/** The defaults of a new phone, or of one on which somebody has learned for months and allows notifications. */
export const defaultsFor = (firstStart: boolean | undefined): Settings =>
  firstStart ? defaultSettings : { ...defaultSettings, notificationPermission: 1 };

/** Reads the settings that a page's address names, such as `?platform=ios&insets=0,0,0,0&clock=2024-02-29T01:59`. */
export function settingsFromQuery(query: URLSearchParams): Partial<Settings> {
  const settings: Record<string, unknown> = {};
  const time = query.get('clock');
  if (time) settings.clockAhead = Date.parse(time) - Date.now();
  for (const [name, defaultValue] of Object.entries(defaultSettings)) {
    const text = query.get(name);
    if (text !== null) settings[name] = parse(text, defaultValue);
  }
  return settings;
}

/** Keeps in the page's address what differs from the defaults, so that it outlives a reload and can be shared. */
export function keepInAddress(settings: ValueListenable<Settings>): void {
  settings.addListener(() => {
    const address = new URL(location.href);
    address.searchParams.delete('clock');
    for (const [name, defaultValue] of Object.entries(defaultsFor(settings.value.firstStart))) {
      const text = print(settings.value[name as keyof Settings]);
      if (text === print(defaultValue)) address.searchParams.delete(name);
      else address.searchParams.set(name, text);
    }
    history.replaceState(null, '', address);
  });
}

function parse(text: string, defaultValue: Settings[keyof Settings]): unknown {
  if (typeof defaultValue === 'number') return Number(text);
  if (typeof defaultValue === 'boolean') return text === 'true';
  if (typeof defaultValue === 'string') return text;
  const [top, right, bottom, left] = text.split(',').map(Number);
  return { top, right, bottom, left };
}

function print(value: Settings[keyof Settings]): string {
  return typeof value === 'object' ? [value.top, value.right, value.bottom, value.left].join() : String(value);
}
