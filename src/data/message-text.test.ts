import { create } from '@bufbuild/protobuf';
import { expect, test } from 'vitest';
import { messageToJson, messageToText } from './message-text';
import { RespOfRangeUnknownListSchema } from './messages';

const message = create(RespOfRangeUnknownListSchema, {
  errNo: 0,
  errTips: '',
  unknownList: [{ vocListInfo: { vocMeta: { vocabulary: 'ant', vocId: 9223372036854775807n } }, status: 1 }, {}],
  hasMore: true,
});
// A field that only a newer client knows.
message.$unknown = [{ no: 9, wireType: 2, data: new Uint8Array([2, 104, 105]) }];

test('messageToText() gives a line for each value that is set', () => {
  expect(messageToText(message)).toBe(`errNo: 0
errTips: 
unknownList: {
  vocListInfo: {
    vocMeta: {
      vocabulary: ant
      vocId: 9223372036854775807
    }
  }
  status: 1
}
unknownList: {
}
hasMore: true
9: 2 104 105`);
});

test('messageToJson() has the field numbers as keys', () => {
  expect(messageToJson(message)).toEqual({
    1: 0,
    2: '',
    3: [{ 1: { 1: { 1: 'ant', 4: '9223372036854775807' } }, 4: 1 }, {}],
    4: true,
  });
});
