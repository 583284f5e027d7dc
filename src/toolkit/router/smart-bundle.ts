import type { RouteParams } from './uri-util';

/** The parameters that a page is opened with. What is missing or of another kind reads as the default. */
export class SmartBundle {
  constructor(readonly map?: RouteParams) {}

  get(key: string): unknown {
    return this.map?.[key];
  }

  /**
   * For what a page can't do without, read where the route table makes the page: where it is missing or of another kind,
   * the page counts as one that doesn't exist.
   */
  require<T>(key: string, isKind: (value: unknown) => value is T): T {
    const value = this.get(key);
    if (!isKind(value)) throw new TypeError(`The parameter ${key} can't be ${value}`);
    return value;
  }

  getString(key: string, defaultValue = ''): string {
    const value = this.get(key);
    return typeof value === 'string' ? value : defaultValue;
  }

  getInt(key: string, defaultValue = 0): number {
    return Number(this.getBigInt(key, BigInt(defaultValue)));
  }

  /** For ids, which may be too long for a number. */
  getBigInt(key: string, defaultValue = 0n): bigint {
    const value = this.get(key);
    if (typeof value === 'bigint') return value;
    if (typeof value === 'number') return Number.isInteger(value) ? BigInt(value) : defaultValue;
    if (typeof value !== 'string') return defaultValue;
    if (/^\s*[+-]?\d+\s*$/.test(value)) return BigInt(value.trim().replace('+', ''));
    console.error(`The parameter ${key} is no whole number: ${value}`);
    return defaultValue;
  }

  getBoolean(key: string, defaultValue = false): boolean {
    const value = this.get(key);
    if (typeof value === 'string') return value.toLowerCase() === 'true';
    return typeof value === 'boolean' ? value : defaultValue;
  }
}
