import { expect, test, vi } from 'vitest';
import { SmartBundle } from './smart-bundle';
import { UriUtil } from './uri-util';

test.each([
  ['an address that begins with // gets the scheme kivo', '//login', 'kivo://login', '//login'],
  ['the address “login” becomes “kivo://login”', 'login', 'kivo://login', '//login'],
  ['"/login" names another route than "login"', '/login', 'kivo:///login', '///login'],
  ['the query is no part of the route name', 'kivo://video?book_id=3#x', 'kivo://video?book_id=3#x', '//video'],
  [
    'a web address keeps its own scheme',
    'https://user@host:80/a/b?c',
    'https://user@host:80/a/b?c',
    '//user@host:80/a/b',
  ],
])('%s', (_, url, completed, routeName) => {
  expect(UriUtil.completeUrl('kivo', url)).toBe(completed);
  expect(UriUtil.getRealRouteUrl(completed)).toBe(routeName);
});

test('the query of an address is decoded as form data, and wrong escapes stay as they are', () => {
  expect(UriUtil.sliceUrlParams('//x?a=1&a=2&b&=3&c=%E4%BD%A0+%3D=')).toEqual({ a: '2', b: '', c: '你 ==' });
  expect(UriUtil.sliceUrlParams('//x?a=50%&b=%E4%BD+1&c%ZZ=2')).toEqual({ a: '50%', b: '%E4%BD 1', 'c%ZZ': '2' });
  expect(UriUtil.sliceUrlParams('//x')).toEqual({});
  expect(UriUtil.sliceUrlParams(undefined)).toEqual({});
});

// biome-ignore lint/suspicious/noExplicitAny: each parameter is read as all kinds
type OfAnyKind = Record<string, any>;

test('a SmartBundle converts texts to the type asked for, and gives the default for what is missing or unfit', () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const params = { id: '42', long: '9007199254740993', n: 7, flag: 'TRUE', r: 2.5, bad: '12a' };
  const bundle = new SmartBundle<OfAnyKind>(params);
  expect(bundle.getInt('id')).toBe(42);
  expect(bundle.getBigInt('long')).toBe(9007199254740993n);
  expect([bundle.getInt('n'), bundle.getInt('r', -1), bundle.getInt('bad', -1)]).toEqual([7, -1, -1]);
  expect([bundle.getString('n', 'none'), bundle.getString('id')]).toEqual(['none', '42']);
  expect([bundle.getBoolean('flag'), bundle.getBoolean('id', true), bundle.getBoolean('n', true)]).toEqual([
    true,
    false,
    true,
  ]);
  expect(new SmartBundle<OfAnyKind>().getInt('id', 5)).toBe(5);
  const isText = (value: unknown) => typeof value === 'string';
  expect(bundle.require('id', isText)).toBe('42');
  expect(() => bundle.require('n', isText)).toThrow(TypeError);
});
