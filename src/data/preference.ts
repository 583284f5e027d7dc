import { Alog } from '~/host/alog';
import { ChangeNotifier, type ValueListenable } from '~/toolkit/notifier';
import { SpUtil } from './preferences';
import type { SpKey } from './sp-keys';
import { User } from './user';

type Storable = boolean | number | string | string[];

/** With the default `true`, a setting's type is `boolean`, and not only `true`. */
type SettingType<T> = T extends boolean ? boolean : T extends number ? number : T;

/**
 * A setting that the phone keeps, for whoever reads or follows it. There is one object for each key, so that everybody
 * hears of a change. With the owner 'learner', it is kept under the learner's id, and each learner has their own.
 */
export class Preference<T extends Storable> extends ChangeNotifier implements ValueListenable<SettingType<T>> {
  private _isLoadAwaited = false;

  constructor(
    private readonly _name: SpKey,
    private readonly _default: T,
    private readonly _owner: 'phone' | 'learner' = 'phone',
    /** The only values that the setting can have; null if it can have any of its type. */
    private readonly _choices: readonly T[] | null = null,
  ) {
    super();
    if (_owner === 'learner') User.instance.learnerNotifier.addListener(() => this.notifyListeners());
  }

  private get _key(): string {
    return this._owner === 'learner' ? `${this._name}${User.instance.userId ?? ''}` : this._name;
  }

  /** The setting, or its default until the phone's preferences are loaded. `read` waits for them. */
  get value(): SettingType<T> {
    if (SpUtil.loadedInstance) return this._valueIn(SpUtil.loadedInstance);
    if (!this._isLoadAwaited) void this._tellOnceLoaded();
    return this._default as SettingType<T>;
  }

  set value(value: SettingType<T>) {
    void this.save(value);
  }

  async read(): Promise<SettingType<T>> {
    try {
      return this._valueIn(await SpUtil.getInstance());
    } catch (error) {
      Alog.error('Preference', `${this._name} can't be read: ${error}`);
      return this._default as SettingType<T>;
    }
  }

  private async _tellOnceLoaded(): Promise<void> {
    this._isLoadAwaited = true;
    const value = await this.read();
    this._isLoadAwaited = false;
    if (value !== this._default) this.notifyListeners();
  }

  /**
   * Changes the setting, and tells whether the phone has stored it. If the phone's preferences aren't loaded yet, it
   * waits for them first.
   */
  async save(value: SettingType<T>): Promise<boolean> {
    const key = this._key;
    const preferences = SpUtil.loadedInstance ?? (await SpUtil.getInstance().catch(() => null));
    if (!preferences) return false;
    const isChange = value !== this._valueIn(preferences);
    const isStored = preferences.put(key, value);
    if (isChange) this.notifyListeners();
    return isStored;
  }

  /** The stored value. The default if there is none, or if it is of another type or none of the choices. */
  private _valueIn(preferences: SpUtil): SettingType<T> {
    const stored = preferences.get(this._key) ?? this._default;
    const isValid = typeof stored === typeof this._default && (this._choices?.includes(stored as T) ?? true);
    return (isValid ? stored : this._default) as SettingType<T>;
  }
}
