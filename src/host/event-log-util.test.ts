import { expect, test } from 'vitest';
import { EventLogUtil } from './event-log-util';

test.each([
  ['is read from the query', 'zqschema1638://main?tab=mine', 'mine'],
  ['is decoded, and ends before the #', '//main?x=1&tab=a%20b+c%3F#tab=2', 'a b c?'],
  ['is empty if the query has no such parameter', '//main?x=1', ''],
  ['is empty if it comes only after the #', '//main#?tab=2', ''],
  ['is empty if the address is empty', '', ''],
  ['is empty if there is no address', null, ''],
])('a parameter of an address %s', (_, url, tab) => {
  expect(EventLogUtil.getParameterFromSchema(url, 'tab')).toBe(tab);
});

test.each([
  ['reads an empty object', '{}', {}],
  ['reads an object within an object', '{"id":{"a":1}}', { id: { a: 1 } }],
  ['gives null for a list', '[1]', null],
  ['gives null for a text that is no JSON', '{', null],
  ['gives null for an empty text', '', null],
  ['gives null if there is no text', undefined, null],
])('createJsonObject() %s', (_, text, object) => {
  expect(EventLogUtil.createJsonObject(text)).toEqual(object);
});
