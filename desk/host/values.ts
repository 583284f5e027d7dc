import { HostError, type HostMap, type HostValue } from '~/host/port';

/** Copies a value as it crosses the border, and refuses what cannot cross. */
export function copyValue(value: unknown): HostValue {
  if (value === undefined || value === null) return null;
  if (typeof value !== 'object') {
    if (typeof value === 'function' || typeof value === 'symbol') throw refusalOf(`a ${typeof value}`);
    return value as HostValue;
  }
  // A value may come from another window, where it has another class.
  const kind = Object.prototype.toString.call(value).slice(8, -1);
  if (kind === 'Uint8Array') return new Uint8Array(value as Uint8Array);
  if (kind === 'Array') return (value as unknown[]).map(copyValue);
  if (kind !== 'Object') throw refusalOf(`a ${kind}`);
  const entries = Object.entries(value).filter(([, entry]) => entry !== undefined);
  return Object.fromEntries(entries.map(([key, entry]) => [key, copyValue(entry)]));
}

const refusalOf = (what: string) => new HostError('bad_value', `The host takes no ${what}`);

/** Reads a text from a call's arguments, and refuses any other value. The functions below do so for other kinds. */
export function readText(args: HostValue, key: string): string {
  return readEntry(args, key, 'text', (value) => typeof value === 'string');
}

export function readNumber(args: HostValue, key: string): number {
  return readEntry(args, key, 'a number', (value) => typeof value === 'number');
}

export function readBoolean(args: HostValue, key: string): boolean {
  return readEntry(args, key, 'a truth value', (value) => typeof value === 'boolean');
}

export function readMap(args: HostValue, key: string): HostMap {
  return readEntry(args, key, 'a map', (value) => typeof value === 'object' && value !== null && !Array.isArray(value));
}

function readEntry<T>(args: HostValue, key: string, kind: string, fits: (value: unknown) => boolean): T {
  const value = (args as HostMap | null)?.[key];
  if (!fits(value)) throw new HostError('bad_arguments', `"${key}" must be ${kind}`);
  return value as T;
}
