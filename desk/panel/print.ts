import type { HostValue } from '~/host/port';

const isBytes = (value: unknown): value is Uint8Array =>
  Object.prototype.toString.call(value) === '[object Uint8Array]';

/** A value as readable text, in which bytes are only counted. */
export function print(value: HostValue, space = 2): string {
  const replace = (_key: string, entry: unknown) => {
    if (isBytes(entry)) return `${entry.length} bytes`;
    return typeof entry === 'bigint' ? String(entry) : entry;
  };
  return JSON.stringify(value, replace, space) ?? '';
}

/** A value in one line. A map is shown by its values alone, without the one that is the row's title already. */
export function summarize(value: HostValue, title: string): string {
  if (value === null || value === undefined) return '';
  if (typeof value !== 'object' || isBytes(value) || Array.isArray(value)) return print(value, 0);
  return Object.values(value)
    .filter((entry) => entry !== null && entry !== title)
    .map((entry) => (typeof entry === 'string' ? entry : print(entry, 0)))
    .join('  ')
    .slice(0, 200);
}
