import type { RouteParams } from './uri-util';

/** The keys of those parameters whose type is `Kind`. */
type KeyOf<Params, Kind> = {
  [Key in keyof Params]-?: Params[Key] extends Kind | undefined ? Key : never;
}[keyof Params] &
  string;

/** A check for `SmartBundle.require`. Links never pass it, since all their parameters are texts. */
export const isBoolean = (value: unknown) => typeof value === 'boolean';

/**
 * The parameters that a page is opened with. `Params` has their types, but a link gives all of them as texts. For a
 * parameter that is missing or doesn't fit the type, the getters give the default.
 */
export class SmartBundle<Params = RouteParams> {
  constructor(readonly map?: { [Key in keyof Params]?: unknown }) {}

  get(key: keyof Params): unknown {
    return this.map?.[key];
  }

  /**
   * Gives a parameter that a page can't do without. The route table calls this as it makes the page: if the parameter
   * is missing or of another kind, the page counts as one that doesn't exist.
   */
  require<Key extends keyof Params & string, Value extends Params[Key]>(
    key: Key,
    isKind: (value: unknown) => value is Value,
  ): Value {
    const value = this.get(key);
    if (!isKind(value)) throw new TypeError(`The parameter ${key} can't be ${value}`);
    return value;
  }

  getString(key: KeyOf<Params, string>, defaultValue = ''): string {
    const value = this.get(key);
    return typeof value === 'string' ? value : defaultValue;
  }

  getInt(key: KeyOf<Params, number>, defaultValue = 0): number {
    return Number(this._getInteger(key, BigInt(defaultValue)));
  }

  /** For ids, which may be too long for a number. */
  getBigInt(key: KeyOf<Params, bigint>, defaultValue = 0n): bigint {
    return this._getInteger(key, defaultValue);
  }

  private _getInteger(key: keyof Params & string, defaultValue: bigint): bigint {
    const value = this.get(key);
    if (typeof value === 'bigint') return value;
    if (typeof value === 'number') return Number.isInteger(value) ? BigInt(value) : defaultValue;
    if (typeof value !== 'string') return defaultValue;
    if (/^\s*[+-]?\d+\s*$/.test(value)) return BigInt(value.trim().replace('+', ''));
    console.error(`The parameter ${key} is no whole number: ${value}`);
    return defaultValue;
  }

  /** Any text but "true" counts as false. */
  getBoolean(key: KeyOf<Params, boolean>, defaultValue = false): boolean {
    const value = this.get(key);
    if (typeof value === 'string') return value.toLowerCase() === 'true';
    return typeof value === 'boolean' ? value : defaultValue;
  }
}
