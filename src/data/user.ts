import { deployment } from '~/host/deployment';
import { isJsonMap, type JsonMap, type JsonValue, parseJsonMap, readOptional, stringifyJson } from '~/toolkit/json';
import { ChangeNotifier, ValueNotifier } from '~/toolkit/notifier';
import { SpUtil } from './preferences';
import { SpKeys } from './sp-keys';

/** Stored by number. */
export enum UserLoginType {
  phone,
  wechat,
  apple,
}

/** Stored by number. */
export enum UserGenderType {
  unknown,
  male,
  female,
}

/** The platforms whose accounts a learner may link, by the names that the account service gives them. */
export enum UserThirdPlatformType {
  wexin = 'weixin',
  apple = 'apple',
}

interface Profile {
  loginType: UserLoginType | null;
  phone: string | null;
  /** The number that the learner typed, with its dialling code. */
  fullPhoneNum: string | null;
  name: string | null;
  avatarUrl: string | null;
  genderType: UserGenderType | null;
  userId: bigint | null;
  /** The linked accounts, each with every key that the account service sent. */
  thirdPlatforms: JsonMap[] | null;
}

const emptyProfile: Profile = {
  loginType: null,
  phone: null,
  fullPhoneNum: null,
  name: null,
  avatarUrl: null,
  genderType: null,
  userId: null,
  thirdPlatforms: null,
};

export type UserUpdate = { isLoggedIn?: boolean } & { [Key in keyof Profile]?: Profile[Key] | undefined };

/**
 * Notifies when a learner signs in or out. Its value is a text for each learner: empty for nobody, and null while it
 * isn't known yet who is signed in.
 */
class LearnerNotifier extends ChangeNotifier {
  private _value: string | null = null;
  private _learnerAtStart: string | null = null;
  private _previousLearner: string | null = null;

  get value(): string | null {
    return this._value;
  }

  /** Sets the learner whom the stored record names. That is no change, so nobody is notified. */
  start(learner: string): void {
    this._value = learner;
    this._learnerAtStart = learner;
  }

  watch(): () => boolean {
    const learner = this._value;
    return () => this._value === (learner ?? this._learnerAtStart);
  }

  /** Whether the learner who is signed in isn't the one who was signed in before. */
  get isAnotherLearner(): boolean {
    return Boolean(this._value && this._previousLearner) && this._value !== this._previousLearner;
  }

  change(learner: string): void {
    if (learner === this._value) return;
    this._previousLearner = this._value || this._previousLearner;
    this._value = learner;
    this.notifyListeners();
  }
}

/**
 * The learner who is signed in on this phone. Await `initialize` or `isLogin` before you first read the fields. To know
 * after a wait whether the learner is still the same, call `watchLearner` before it.
 */
export class User implements Profile {
  static readonly instance = new User();

  /** Null while that isn't known yet. */
  isLoggedIn: boolean | null = null;
  loginType = emptyProfile.loginType;
  phone = emptyProfile.phone;
  fullPhoneNum = emptyProfile.fullPhoneNum;
  name = emptyProfile.name;
  avatarUrl = emptyProfile.avatarUrl;
  genderType = emptyProfile.genderType;
  userId = emptyProfile.userId;
  thirdPlatforms = emptyProfile.thirdPlatforms;
  /** The code that the learner gave when signing in. It is not stored. */
  inviteCode: string | null = null;

  /** The `isLoggedIn` that the last `update` was given; null after an edit of the profile. */
  readonly loginNotifier = new ValueNotifier<boolean | null>(null);

  /** Notifies when a learner signs in or out, and after an edit of the profile. */
  readonly profileNotifier = new ChangeNotifier();

  /** Who is signed in. It notifies only when that changes, and not when the profile does. */
  readonly learnerNotifier = new LearnerNotifier();

  /** Whether the learner has a name of their own. One with 用户 in it counts as given by the service. */
  get hasOwnName(): boolean {
    return Boolean(this.name && !this.name.includes('用户'));
  }

  get hasOwnPicture(): boolean {
    return Boolean(this.avatarUrl && !this.avatarUrl.includes(deployment.defaultAvatarMark));
  }

  private get _learner(): string {
    return this.isLoggedIn ? `learner ${this.userId}` : '';
  }

  /** Gives a function that tells whether the learner is still the same as when `watchLearner` was called. */
  watchLearner(): () => boolean {
    return this.learnerNotifier.watch();
  }

  async isLogin(): Promise<boolean> {
    await this.initialize();
    return this.isLoggedIn === true;
  }

  async initialize(): Promise<void> {
    if (this.isLoggedIn !== null) return;
    try {
      const text = (await SpUtil.getInstance()).getString(SpKeys.userInfo);
      // The learner may have signed in while the preferences were loading.
      if (this.isLoggedIn !== null) return;
      if (text) this._updateWithMap(parseJsonMap(text));
      else this.isLoggedIn = false;
      this.learnerNotifier.start(this._learner);
    } catch (error) {
      console.log(`user _readFromDisk error: ${error}`);
    }
  }

  /**
   * Signs a learner in or out, or edits the profile. Fields that are left out or null keep their values. If another
   * learner signs in, all but `loginType` are cleared first; signing out clears all.
   * The fields change at once, but an edit of the profile first waits until it is known who is signed in.
   */
  async update({ isLoggedIn, ...profile }: UserUpdate): Promise<void> {
    if (isLoggedIn !== undefined) this.isLoggedIn = isLoggedIn;
    else if (this.isLoggedIn === null) await this.initialize();
    if (this.isLoggedIn) {
      const isAnother = this.userId !== null && profile.userId != null && profile.userId !== this.userId;
      if (isAnother) Object.assign(this, emptyProfile, { loginType: this.loginType, inviteCode: null });
      Object.assign(this, Object.fromEntries(Object.entries(profile).filter(([, value]) => value != null)));
    } else if (isLoggedIn === false) {
      Object.assign(this, emptyProfile, { inviteCode: null });
    }
    this.learnerNotifier.change(this._learner);
    this.profileNotifier.notifyListeners();
    await this._saveToDisk();
    this.loginNotifier.value = isLoggedIn ?? null;
  }

  async updateWithRemoveThirdPlatform(platform: UserThirdPlatformType): Promise<void> {
    if (!this.thirdPlatforms) return;
    const linked = this._linkedAccount(platform);
    this.thirdPlatforms = this.thirdPlatforms.filter((account) => account !== linked);
    this.profileNotifier.notifyListeners();
    await this._saveToDisk();
  }

  /** The learner's name on a linked platform. */
  thirdPlatformName(platform: UserThirdPlatformType): string | null {
    const name = this._linkedAccount(platform)?.platformScreenName;
    return typeof name === 'string' ? name : null;
  }

  private _linkedAccount(platform: UserThirdPlatformType): JsonMap | undefined {
    return this.thirdPlatforms?.find((account) => account.platform === platform);
  }

  private async _saveToDisk(): Promise<void> {
    // An unreadable record is not overwritten before somebody signs in or out.
    if (this.isLoggedIn === null) return;
    try {
      const preferences = await SpUtil.getInstance();
      void preferences.putString(SpKeys.userInfo, stringifyJson(this._toEncodableMap()));
    } catch (error) {
      console.log(`user saveToDisk error: ${error}`);
    }
  }

  private _toEncodableMap(): JsonMap {
    if (!this.isLoggedIn) return { isLoggedIn: false };
    if (this.loginType === null) throw new TypeError('nobody said how the learner signed in');
    return {
      isLoggedIn: true,
      loginType: this.loginType,
      phone: this.phone,
      fullPhoneNum: this.fullPhoneNum,
      name: this.name,
      avatarUrl: this.avatarUrl,
      genderType: this.genderType ?? UserGenderType.unknown,
      userId: this.userId,
      third_platforms: this.thirdPlatforms,
    };
  }

  /** Takes over the fields of a stored record, in their order and up to the first value of the wrong kind. */
  private _updateWithMap(record: JsonMap): void {
    this.isLoggedIn = readOptional(record.isLoggedIn, 'boolean');
    if (!this.isLoggedIn) return;
    this.loginType = readEnum(UserLoginType, record.loginType);
    this.phone = readOptional(record.phone, 'string');
    this.fullPhoneNum = readOptional(record.fullPhoneNum, 'string');
    this.name = readOptional(record.name, 'string');
    this.avatarUrl = readOptional(record.avatarUrl, 'string');
    this.genderType = readEnum(UserGenderType, record.genderType);
    this.userId = readId(record.userId);
    this.thirdPlatforms = readAccounts(record.third_platforms);
  }
}

function readEnum<T extends number>(type: Record<number, string>, value: JsonValue | undefined): T {
  if (typeof value !== 'number' || !(value in type)) throw new TypeError('a number that the client does not know');
  return value as T;
}

function readId(value: JsonValue | undefined): bigint | null {
  if (value === undefined || value === null) return null;
  if (typeof value !== 'number' && typeof value !== 'bigint') throw new TypeError('expected a number');
  return BigInt(value);
}

function readAccounts(value: JsonValue | undefined): JsonMap[] | null {
  if (value === undefined || value === null) return null;
  if (!Array.isArray(value) || !value.every(isJsonMap)) throw new TypeError('expected a list of accounts');
  return value;
}
