import { Alog } from '~/host/alog';
import { ChangeNotifier, type ValueListenable } from '~/toolkit/notifier';
import { SpUtil } from './preferences';
import { User } from './user';

type Storable = boolean | number | string;

/** Widens the default's own type: the default `true` makes a truth value, and no constant. */
type Kind<T> = T extends boolean ? boolean : T extends number ? number : T;

/**
 * A setting that the phone keeps, for whoever reads or follows it. It is read once, and stored whenever it changes. One
 * of the learner's own is kept under the learner's id, and another learner has another one.
 */
export class Preference<T extends Storable> extends ChangeNotifier implements ValueListenable<Kind<T>> {
  private _value: Kind<T>;
  private _reading: Promise<void> | null = null;
  /** Set since it was last to be read. */
  private _isChosen = false;

  constructor(
    private readonly _name: string,
    private readonly _default: T,
    private readonly _owner: 'phone' | 'learner' = 'phone',
  ) {
    super();
    this._value = _default as Kind<T>;
    if (_owner === 'learner') User.instance.learnerNotifier.addListener(() => this._readAnew());
  }

  private get _key(): string {
    return this._owner === 'learner' ? `${this._name}${User.instance.userId ?? ''}` : this._name;
  }

  /** The default until the stored value is read, which the first look begins. `read` waits for it. */
  get value(): Kind<T> {
    void this.read();
    return this._value;
  }

  set value(value: Kind<T>) {
    void this.save(value);
  }

  async read(): Promise<Kind<T>> {
    this._reading ??= this._read();
    await this._reading;
    return this._value;
  }

  private async _read(): Promise<void> {
    const key = this._key;
    let stored = this._default as Kind<T>;
    try {
      stored = readAs(await SpUtil.getInstance(), key, this._default);
    } catch (error) {
      void Alog.error('Preference', `${this._name} can't be read: ${error}`);
    }
    // Another value may have been chosen meanwhile, or another learner have come.
    if (!this._isChosen && key === this._key) this._take(stored);
  }

  private _readAnew(): void {
    this._reading = null;
    this._isChosen = false;
    this._take(this._default as Kind<T>);
    if (this.hasListeners) void this.read();
  }

  /** Changes the setting at once, and tells whether the phone stored it. */
  async save(value: Kind<T>): Promise<boolean> {
    const key = this._key;
    this._isChosen = true;
    this._take(value);
    return write(await SpUtil.getInstance(), key, value);
  }

  private _take(value: Kind<T>): void {
    if (value === this._value) return;
    this._value = value;
    this.notifyListeners();
  }
}

function readAs<T extends Storable>(preferences: SpUtil, key: string, defaultValue: T): Kind<T> {
  let stored: Storable | null;
  if (typeof defaultValue === 'boolean') stored = preferences.getBool(key, defaultValue);
  else if (typeof defaultValue === 'number') stored = preferences.getDouble(key);
  else stored = preferences.getString(key);
  return (stored ?? defaultValue) as Kind<T>;
}

function write(preferences: SpUtil, key: string, value: Storable): Promise<boolean> {
  if (typeof value === 'boolean') return preferences.putBool(key, value);
  return typeof value === 'number' ? preferences.putDouble(key, value) : preferences.putString(key, value);
}
