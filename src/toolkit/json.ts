import { parse, stringify } from 'lossless-json';

export type JsonValue = null | boolean | number | bigint | string | JsonValue[] | JsonMap;
export type JsonMap = { [key: string]: JsonValue };

/** Reads JSON text. An integer with more digits than a number can keep comes as a bigint. */
export function parseJson(text: string): JsonValue {
  return parse(text, null, {
    parseNumber: (digits) => {
      const number = Number(digits);
      return Number.isSafeInteger(number) || !/^-?\d+$/.test(digits) ? number : BigInt(digits);
    },
    onDuplicateKey: ({ newValue }) => newValue,
  }) as JsonValue;
}

export function parseJsonMap(text: string): JsonMap {
  const value = parseJson(text);
  if (!isJsonMap(value)) throw new TypeError('The JSON text holds no object');
  return value;
}

export function isJsonMap(value: JsonValue | undefined): value is JsonMap {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

export function readOptional<T>(value: JsonValue | undefined, kind: 'boolean' | 'number' | 'string'): T | null {
  if (value === undefined || value === null) return null;
  if (typeof value !== kind) throw new TypeError(`expected a ${kind}, found a ${typeof value}`);
  return value as T;
}

/**
 * Writes a value as JSON text, from which `unpackJson` restores even bigints. Inherited properties are written as well,
 * because messages inherit their defaults.
 */
export const packJson = (value: unknown): string =>
  JSON.stringify(value, (_, part) => {
    if (typeof part === 'bigint') return { int64: String(part) };
    return isJsonMap(part) ? withInherited(part) : part;
  });

function withInherited(map: JsonMap): JsonMap {
  const withAllProperties: JsonMap = {};
  for (const key in map) withAllProperties[key] = map[key] as JsonValue;
  return withAllProperties;
}

export const unpackJson = (text: string): unknown =>
  JSON.parse(text, (_, part) => (typeof part?.int64 === 'string' ? BigInt(part.int64) : part));

/** Writes JSON text, with every digit of a bigint. */
export function stringifyJson(value: unknown): string {
  const text = stringify(value);
  if (text === undefined) throw new TypeError('The value has no JSON form');
  return text;
}
