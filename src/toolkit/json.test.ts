import { expect, test } from 'vitest';
import { parseJson, parseJsonMap, stringifyJson } from './json';

test('numbers keep every digit when they are read and written', () => {
  const text =
    '{"id":9223372036854775807,"below":-9007199254740993,"count":3,"ratio":0.5,"huge":1e+300,"list":[1,null]}';
  const value = parseJsonMap(text);
  expect(value).toMatchObject({ id: 9223372036854775807n, below: -9007199254740993n, count: 3, ratio: 0.5 });
  expect(stringifyJson(value)).toBe(text);
});

test('if an object has a key twice, the last value counts', () => {
  expect(parseJson('{"a":1,"a":2}')).toEqual({ a: 2 });
});

test.each([
  ['an empty text', ''],
  ['an object without an end', '{'],
  ['an array', '[1]'],
  ['null', 'null'],
  ['a string', '"text"'],
])('parseJsonMap, which reads only objects, refuses %s', (_, text) => {
  expect(() => parseJsonMap(text)).toThrow();
});
