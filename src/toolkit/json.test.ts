import { expect, test } from 'vitest';
import { parseJson, parseJsonMap, stringifyJson } from './json';

test('every digit of a number survives reading and writing', () => {
  const text =
    '{"id":9223372036854775807,"below":-9007199254740993,"count":3,"ratio":0.5,"huge":1e+300,"list":[1,null]}';
  const value = parseJsonMap(text);
  expect(value).toMatchObject({ id: 9223372036854775807n, below: -9007199254740993n, count: 3, ratio: 0.5 });
  expect(stringifyJson(value)).toBe(text);
});

test('a key given twice counts with its last value', () => {
  expect(parseJson('{"a":1,"a":2}')).toEqual({ a: 2 });
});

test.each(['', '{', '[1]', 'null', '"text"'])('parseJsonMap refuses %j, which holds no object', (text) => {
  expect(() => parseJsonMap(text)).toThrow();
});
