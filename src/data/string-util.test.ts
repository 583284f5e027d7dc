import { expect, test } from 'vitest';
import { StringUtil } from './string-util';

test.each([
  ['a???b???c', ['a', 'b', 'c'], { a: 'b' }],
  ['a???', ['a', ''], { a: '' }],
  ['abc', [], {}],
  ['', null, null],
  [null, null, null],
])('%j splits into its parts', (text, list, map) => {
  expect(StringUtil.getAnalysisStringList(text)).toEqual(list);
  expect(StringUtil.getAnalysisMap(text)).toEqual(map);
});
