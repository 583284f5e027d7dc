import { Alog } from '~/host/alog';
import { unpackJson } from '~/toolkit/json';

/**
 * Reads a value that the phone keeps as JSON text. Gives null if it is damaged, or if another version of the client has
 * stored it in another form.
 */
export function readKept<T>(text: string | null, isValid: (value: T) => boolean): T | null {
  if (!text) return null;
  try {
    const value = unpackJson(text) as T;
    if (isValid(value)) return value;
  } catch {}
  Alog.error('readKept', `This can't be read, and is dropped: ${text}`);
  return null;
}
