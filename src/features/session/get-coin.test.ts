import { create, type DescMessage, fromBinary, toBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, test } from 'vitest';
import { ReqOfBindInviteRelationSchema, RespOfClockInSchema, RespOfGetMyStudySchema } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { User, UserLoginType } from '~/data/user';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { parseJsonMap } from '~/toolkit/json';
import { GetCoin } from './get-coin';

let host: RecordingHost;
/** The error numbers that the service answers with, one after the other; null for no answer. */
let errors: (number | null)[];
const requests = (operation = /clock_in|bind/) =>
  (host.argumentsOf('wj_network send') as HostMap[]).filter(({ url }) => operation.test(String(url)));
const answer = (schema: DescMessage, fields: Record<string, unknown>) => ({
  status_code: 200,
  headers: {},
  body: toBinary(schema, create(schema, fields)),
});

beforeEach(async () => {
  host = RecordingHost.install();
  host.answers['preferences getAll'] = {};
  host.answers['wj_network send'] = () => {
    const errNo = errors.shift();
    return errNo == null ? { status_code: 500 } : answer(RespOfClockInSchema, { errNo });
  };
  errors = [];
  await User.instance.update({ isLoggedIn: false });
  await User.instance.update({ isLoggedIn: true, loginType: UserLoginType.phone, userId: 1n });
  User.instance.inviteCode = 'KIVO';
});

test.each([
  ['sent again after error 10001, which means “try again”', { errors: [10001, 10001, 0], tries: 3, isDone: true }],
  ['not sent again after an error other than 10001', { errors: [1], tries: 1, isDone: false }],
  ['sent again after a lost answer', { errors: [null, 0], tries: 2, isDone: true }],
  ['sent three times at most', { errors: [null, 10001, null, 0], tries: 3, isDone: false }],
])('a clock-in and an invite code are %s', async (_, row) => {
  for (const operation of [GetCoin.clockIn, GetCoin.bind]) {
    errors = [...row.errors];
    const countBefore = requests().length;
    expect((await operation()) !== null).toBe(row.isDone);
    expect(requests().length - countBefore).toBe(row.tries);
  }
});

test('an invite code is sent even without a phone number; without either, nothing is sent', async () => {
  errors = [0];
  await GetCoin.bind();
  const request = fromBinary(ReqOfBindInviteRelationSchema, requests().at(-1)?.body as Uint8Array);
  expect([request.token, request.phone]).toEqual(['KIVO', '']);
  User.instance.inviteCode = '';
  expect(await GetCoin.bind()).toBeNull();
  expect(requests()).toHaveLength(1);
});

test('an invite code that got no answer stays in the outbox until it is refused for good', async () => {
  await GetCoin.bind();
  // As in the next run of the client, the phone number is known, but not the invite code.
  User.instance.inviteCode = null;
  await User.instance.update({ fullPhoneNum: '+86138' });
  await GetCoin.bind();
  const letters = Outbox.instance.lettersOf('BindInviteRelation');
  expect(letters.map(({ request }) => request)).toEqual([{ phone: '+86138', token: 'KIVO' }]);
  errors = [10001, 5];
  expect(await Outbox.instance.deliverInOrder(letters)).toBe(false);
  expect(await Outbox.instance.deliverInOrder(letters)).toBe(true);
  expect(requests()).toHaveLength(8);
});

test('a successful clock-in is reported to the analytics with its word book, a failed one isn’t', async () => {
  const vocPackage = {
    pack: { packageId: 7, title: '四级', label: 'exam' },
    userVocPack: { dailyPlanCount: 20 },
    packUnit: { id: 3 },
  };
  host.answers['wj_network send'] = () => answer(RespOfGetMyStudySchema, { vocPackage });
  await GetCoin.clockInSuccessLog(null, 'user_landing');
  await GetCoin.clockInSuccessLog(create(RespOfClockInSchema), 'user_landing');
  const events = host.argumentsOf('applog onEventV3').map((event) => event as HostMap);
  expect(events.map(({ event }) => event)).toEqual(['clock_in_success']);
  expect(parseJsonMap(String(events[0]?.extJsonStr))).toEqual({
    book_type: '四级',
    word_plan: 20,
    type: 'user_landing',
    unit: '3',
    book_id: '7',
    book_label: 'exam',
  });
});
