import { isJsonMap, type JsonMap, type JsonValue } from '~/toolkit/json';

/** Makes a function that reads a parameter of a web page's call. It throws if the parameter is of another type. */
function createReader<T extends JsonValue>(kind: string, isKind: (value: JsonValue) => value is T) {
  return (params: JsonMap, key: string): T | undefined => {
    const value = params[key] ?? undefined;
    if (value !== undefined && !isKind(value)) throw new TypeError(`“${key}” is no ${kind}`);
    return value;
  };
}

export const readText = createReader('text', (value) => typeof value === 'string');
export const readFlag = createReader('truth value', (value) => typeof value === 'boolean');
export const readInteger = createReader('whole number', (value): value is number => Number.isInteger(value));
export const readMap = createReader('object', isJsonMap);
