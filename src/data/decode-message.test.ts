import { create, type DescMessage, type MessageInitShape, toBinary } from '@bufbuild/protobuf';
import { DoubleValueSchema, StructSchema, ValueSchema } from '@bufbuild/protobuf/wkt';
import { expect, test } from 'vitest';
import { decodeMessage } from './decode-message';
import * as m from './messages';

const bytesOf = (hex: string) => Uint8Array.from(Buffer.from(hex.replaceAll(' ', ''), 'hex'));
const hexOf = (bytes: Uint8Array) => Buffer.from(bytes).toString('hex').replace(/..\B/g, '$& ');

function wireCase<Schema extends DescMessage>(
  content: string,
  schema: Schema,
  init: MessageInitShape<Schema>,
  hex: string,
) {
  return [content, { schema: schema as DescMessage, message: create(schema, init), hex }] as const;
}

test.each([
  wireCase('a field set to zero', m.ReqOfClockInSchema, { nonSense: 0 }, '08 00'),
  wireCase('no field set', m.ReqOfClockInSchema, {}, ''),
  wireCase('an unpacked list', m.ReqOfRemoveTeamMemberSchema, { teamId: 7n, userIds: [11n, 12n] }, '08 07 10 0b 10 0c'),
  wireCase('an empty text', m.ReqOfUpdateUserMetaSchema, { validField: [3], remindTime: '' }, '08 03 12 00'),
  wireCase('a negative number', m.ReqOfGetVocListSchema, { count: -20 }, '20 ec ff ff ff ff ff ff ff ff 01'),
  wireCase('an id above 2^53', m.ReqOfLogVocStudySchema, { vocId: 2n ** 53n + 1n }, 'f8 0f 81 80 80 80 80 80 80 10'),
])('a message with %s is written as the service expects it, and read back', (_, { schema, message, hex }) => {
  expect(hexOf(toBinary(schema, message))).toBe(hex);
  expect(decodeMessage(schema, bytesOf(hex))).toStrictEqual(message);
});

test.each([
  [
    'a packed list is read, and written out unpacked',
    m.ReqOfRemoveTeamMemberSchema,
    '12 02 0b 0c',
    { userIds: [11n, 12n] },
    '10 0b 10 0c',
  ],
  [
    'bad UTF-8 is read, and written out, with a replacement character',
    m.ReqOfQueryTextSchema,
    '0a 03 61 ff 62',
    { text: 'a\ufffdb' },
    '0a 05 61 ef bf bd 62',
  ],
  [
    'a nested message that comes in two pieces is read as one, and written out in one piece',
    m.RespOfGetInviteInfoSchema,
    '1a 02 0a 00 1a 02 12 00',
    {},
    '1a 04 0a 00 12 00',
  ],
  [
    'an enum value that the schema doesn’t list is read as the default, but written out unchanged',
    m.ClockInPointSchema,
    '08 02 10 03 c8 3e 05',
    { pointType: 0 },
    '10 03 08 02 c8 3e 05',
  ],
  [
    'enum values that the schema doesn’t list are left out when a list is read, but written out again',
    m.ReqOfAddFeedbackSchema,
    '12 02 63 08',
    { feedbackType: [8] },
    '10 08 10 63',
  ],
  [
    'unknown fields are written out again, those with the same number together',
    m.RespOfGetMineSchema,
    '78 01 70 02 78 03 18 05',
    {},
    '18 05 78 01 78 03 70 02',
  ],
  [
    'if a number field holds a text, the other fields are read, and the text is written out again',
    m.RespOfGetMineSchema,
    '0a 01 61 18 05',
    { totalClockIn: 5 },
    '18 05 0a 01 61',
  ],
  [
    'if a text field holds a number, the other fields are read, and the number is written out again',
    m.RespOfGetMineSchema,
    '10 07 18 05',
    { totalClockIn: 5 },
    '18 05 10 07',
  ],
])('%s', (_, schema: DescMessage, hex, expected, written) => {
  const message = decodeMessage(schema, bytesOf(hex));
  expect(message).toMatchObject(expected);
  expect(hexOf(toBinary(schema, message))).toBe(written);
});

test.each([
  ['a tag of zero', m.RespOfGetInviteInfoSchema, '00 01'],
  ['a text that is longer than its message', m.RespOfGetInviteInfoSchema, '1a 02 0a 05 61 61 61 61 61'],
  ['a number that is longer than its packed list', m.ReqOfRemoveTeamMemberSchema, '12 02 0b 8c 01'],
])('%s is an error', (_, schema: DescMessage, hex) => {
  expect(() => decodeMessage(schema, bytesOf(hex))).toThrow('Protocol message contained');
});

test.each([
  ['a fraction', DoubleValueSchema, '09 00 00 00 00 00 00 f0 3f'],
  ['a map', StructSchema, '0a 00'],
  ['a oneof', ValueSchema, '20 01'],
])('%s is an error, since decodeMessage() can’t read one yet', (_, schema: DescMessage, hex) => {
  expect(() => decodeMessage(schema, bytesOf(hex))).toThrow("can't read yet");
});

const unit = create(m.RespOfGetVideoUnitSchema, {
  videoUnit: {
    vocMeta: { vocabulary: 'apple', vocId: 2n ** 62n, explains: ['n. 苹果'], morpheme: { associationWords: [{}] } },
    itemDetail: { subtitles: [{ beginTime: 40, source: 'An apple a day', vocabularys: [{ text: 'apple' }] }] },
  },
});
const body = toBinary(m.RespOfGetVideoUnitSchema, unit);

test('a body that was cut off is an error wherever the cut is', () => {
  for (let length = 1; length < body.length; length++)
    expect(() => decodeMessage(m.RespOfGetVideoUnitSchema, body.subarray(0, length))).toThrow();
});

test('a damaged body either throws an error or gives a message that can be stored and read again', () => {
  let seed = 1;
  const random = (limit: number) => {
    seed = (seed * 48271) % 2147483647;
    return seed % limit;
  };
  let messages = 0;
  for (let round = 0; round < 5000; round++) {
    const damaged = round % 2 ? body.slice() : Uint8Array.from({ length: random(40) }, () => random(256));
    for (let hits = random(4); hits >= 0; hits--) damaged[random(damaged.length)] = random(256);
    let message: m.RespOfGetVideoUnit;
    try {
      message = decodeMessage(m.RespOfGetVideoUnitSchema, damaged);
    } catch {
      continue;
    }
    messages++;
    const stored = toBinary(m.RespOfGetVideoUnitSchema, message);
    expect(toBinary(m.RespOfGetVideoUnitSchema, decodeMessage(m.RespOfGetVideoUnitSchema, stored))).toEqual(stored);
  }
  expect(messages).toBeGreaterThan(500);
});
