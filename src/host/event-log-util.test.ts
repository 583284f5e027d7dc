import { expect, test } from 'vitest';
import { EventLogUtil } from './event-log-util';

test.each([
  ['zqschema1638://main?tab=mine', 'mine'],
  ['//main?x=1&tab=a%20b+c%3F#tab=2', 'a b c?'],
  ['//main?x=1', ''],
  ['//main#?tab=2', ''],
  ['', ''],
  [null, ''],
])('the parameter “tab” of %j is %j', (url, tab) => {
  expect(EventLogUtil.getParameterFromSchema(url, 'tab')).toBe(tab);
});

test.each([
  ['{}', {}],
  ['{"id":{"a":1}}', { id: { a: 1 } }],
  ['[1]', null],
  ['{', null],
  ['', null],
  [undefined, null],
])('createJsonObject() turns %j into %j', (text, object) => {
  expect(EventLogUtil.createJsonObject(text)).toEqual(object);
});
