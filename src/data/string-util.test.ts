import { expect, test } from 'vitest';
import { StringUtil } from './string-util';

test.each([
  [
    'a text is split at “???”, and its first two parts are the key and the value of a map',
    'a???b???c',
    ['a', 'b', 'c'],
    { a: 'b' },
  ],
  ['a text that ends with “???” has an empty last part', 'a???', ['a', ''], { a: '' }],
  ['a text without “???” has no parts', 'abc', [], {}],
  ['an empty text gives null', '', null, null],
  ['a missing text gives null', null, null, null],
])('%s', (_, text, list, map) => {
  expect(StringUtil.getAnalysisStringList(text)).toEqual(list);
  expect(StringUtil.getAnalysisMap(text)).toEqual(map);
});
