import { Alog } from '~/host/alog';
import { type HostMap, type HostPort, type HostValue, hostPort } from '~/host/port';
import { PhonePreferences } from '~/host/preferences';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { within } from '~/toolkit/clock';

/** Milliseconds that the phone has for giving its preferences, before the load counts as failed. */
const preferencesTimeout = 5000;
/**
 * Milliseconds that the phone has for each later load, once it hasn't answered one in time. Few, since the client asks
 * many times at its start, one after another.
 */
const laterTimeout = 100;

/**
 * The client's small persistent state, kept by the phone under the key names of `SpKeys`. Reads come from memory, and a
 * write is seen at once.
 */
export class SpUtil {
  private static readonly _mutex = new AsyncMutex();
  private static _instance: SpUtil | null = null;
  /** How often the phone didn't answer. */
  private static _unansweredCount = 0;

  private constructor(
    private readonly _phone: HostPort,
    private readonly _values: HostMap,
  ) {}

  /** Gives the preferences once they are loaded. After a failed load, the next call tries again. */
  static getInstance(): Promise<SpUtil> {
    const unansweredCount = SpUtil._unansweredCount;
    return SpUtil._mutex.run(async () => {
      // If another call got no answer while this one waited for its turn, this one fails, too, and doesn't ask again.
      if (!SpUtil.loadedInstance && unansweredCount === SpUtil._unansweredCount) {
        await within(unansweredCount ? laterTimeout : preferencesTimeout, SpUtil._load());
      }
      if (SpUtil.loadedInstance) return SpUtil.loadedInstance;
      SpUtil._unansweredCount = unansweredCount + 1;
      throw new Error('The phone gives no preferences in time');
    });
  }

  /**
   * Loads the preferences, and keeps them even if `getInstance` no longer waits for them. If others were loaded
   * meanwhile, those stay, since they may hold changes.
   */
  private static async _load(): Promise<void> {
    const phone = hostPort();
    const values = await PhonePreferences.readAll(phone);
    SpUtil._instance = SpUtil.loadedInstance ?? new SpUtil(phone, values);
  }

  /** The preferences of this phone; null until they are loaded. */
  static get loadedInstance(): SpUtil | null {
    return SpUtil._instance?._phone === hostPort() ? SpUtil._instance : null;
  }

  get(key: string): HostValue {
    return this._values[key] ?? null;
  }

  getBool(key: string, defaultValue: boolean): boolean {
    return this._read<boolean>(key, 'boolean') ?? defaultValue;
  }

  /** With a bigint as default it gives a bigint, as ids need it. */
  getInt(key: string, defaultValue: number): number;
  getInt(key: string, defaultValue: bigint): bigint;
  getInt(key: string, defaultValue: number | bigint): number | bigint {
    const value = this._read<number | bigint>(key, 'number', 'bigint') ?? defaultValue;
    return typeof defaultValue === 'bigint' ? BigInt(value) : Number(value);
  }

  getDouble(key: string): number | null {
    return this._read<number>(key, 'number');
  }

  getString(key: string): string | null {
    return this._read<string>(key, 'string');
  }

  getStringList(key: string): string[] | null {
    return this._read<string[]>(key, 'object');
  }

  /** Each setter gives whether the phone stored the value. */
  putBool(key: string, value: boolean): Promise<boolean> {
    return this.put(key, value);
  }

  putInt(key: string, value: number | bigint): Promise<boolean> {
    return this.put(key, value);
  }

  putDouble(key: string, value: number): Promise<boolean> {
    return this.put(key, value);
  }

  putString(key: string, value: string): Promise<boolean> {
    return this.put(key, value);
  }

  putStringList(key: string, value: string[]): Promise<boolean> {
    return this.put(key, value);
  }

  async put(key: string, value: HostValue): Promise<boolean> {
    this._values[key] = value;
    try {
      return await PhonePreferences.store(this._phone, key, value);
    } catch (error) {
      Alog.error('SpUtil', `${key} is not stored: ${error}`);
      return false;
    }
  }

  /** A value of another kind is damaged, and counts as none. */
  private _read<T>(key: string, ...kinds: string[]): T | null {
    const value = this.get(key);
    return kinds.includes(typeof value) ? (value as T) : null;
  }
}
