import { once } from 'node:events';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { type DescMessage, fromBinary } from '@bufbuild/protobuf';
import { type ReflectMessage, reflect } from '@bufbuild/protobuf/reflect';
import sharp from 'sharp';
import { describe, expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { RespOfUploadImageSchema } from '~/data/messages';
import { type Operations, operations } from '~/data/operations';
import { ExerciseType } from '~/features/session/exercise-type';
import { dictionary } from './dictionary';
import { specialAnswers } from './sample/special-answers';
import { TestPhone } from './service.testing';

type Name = keyof Operations;

/** The fields that a request needs for an answer with content. */
const requests: Partial<Record<Name, object>> = {
  GetMyPackPlan: { packId: 5 },
  GetMyVocMastery: { packId: 1 },
  NextStudyUnit: { reqNext: 1, exerciseCapable: ExerciseType.all },
  GetVideoUnit: { vocId: dictionary.lookUp('ancient')?.id },
  GetAdvancedExercises: { exerciseCapable: ExerciseType.all },
  GetVocList: { listType: 2, count: 20 },
  RangeUnknownList: { count: 300 },
  QueryText: { text: 'Abandoned' },
  SugVoc: { text: '放' },
  search: { keyword: 'apple', count: 20 },
  feedList: { channelId: 1n, count: 10 },
  monthClockInRecord: { startDate: '2026-05-01', endDate: '2026-05-31' },
  GetMyDailyRecord: { date: '2026-05-19', count: 20 },
  ConfirmOrder: { productId: 2 },
  GetMyOrders: { count: 10 },
  GetRevenueList: { count: 12, revenueType: 1 },
  GetGameRank: { bossId: 1, count: 20 },
  GetTeamByShortTeamId: { shortTeamId: 2_000_001 },
};

test.each(Object.keys(operations) as Name[])('the answer to %s leaves out empty fields', async (name) => {
  const response = await new TestPhone().send(name, requests[name]);
  expect(response.status).toBe(200);
  const schema: DescMessage = (await operations[name].load()).response;
  const message = fromBinary(schema, new Uint8Array(await response.arrayBuffer()));
  expect(zerosIn(reflect(schema, message))).toEqual([]);
});

/** The fields that hold 0, false or an empty text, in the message and all within it. */
function zerosIn(message: ReflectMessage): string[] {
  const present = message.fields.filter((field) => message.isSet(field));
  return present.flatMap((field) => {
    const value = message.get(field);
    if (field.fieldKind === 'message') return zerosIn(value as ReflectMessage);
    if (field.fieldKind !== 'list') return value ? [] : [String(field)];
    return field.message ? [...(value as Iterable<ReflectMessage>)].flatMap(zerosIn) : [];
  });
}

describe('preset answers and states', () => {
  const refusal = { errNo: 5, errTips: '服务开小差了' };
  test.each([
    ['an error', refusal, { errNo: 5, errTips: '服务开小差了', userCoins: 0 }],
    [
      'changed sample data',
      { $sample: true, userCents: 7, productList: null },
      { userCoins: 5000, userCents: 7, productList: [] },
    ],
    ['an empty message', {}, { errNo: 0, userCoins: 0 }],
  ])('an operation preset to answer with %s does so until the preset is removed', async (_, response, expected) => {
    const phone = new TestPhone();
    expect((await phone.setScenario('GetProductList', response)).ok).toBe(true);
    expect(await phone.ask('GetProductList')).toMatchObject(expected);
    expect(await phone.ask('GetProductList')).toMatchObject(expected);
    await phone.setScenario('GetProductList', null);
    expect(await phone.ask('GetProductList')).toMatchObject({ userCoins: 5000 });
  });

  test('a preset answer based on the sample data keeps all fields that it doesn’t name, even nested ones', async () => {
    const phone = new TestPhone();
    const { userVocPack: before } = await phone.ask('ClockIn');
    await phone.setScenario('ClockIn', { $sample: true, userVocPack: { dailyStudyCount: 99 } });
    const { userVocPack } = await phone.ask('ClockIn');
    expect(userVocPack).toEqual({ ...before, dailyStudyCount: 99 });
  });

  test('an answer can be preset by its name, and every named answer fits its operation', async () => {
    const phone = new TestPhone();
    for (const [operation, answers] of Object.entries(specialAnswers)) {
      for (const name of Object.keys(answers)) {
        expect((await phone.setScenario(operation, name)).ok, `${operation}: ${name}`).toBe(true);
        await phone.ask(operation as Name, requests[operation as Name]);
      }
    }
    await phone.setScenario('ClockIn', '50 coins, tripled');
    expect(await phone.ask('ClockIn')).toMatchObject({ coins: 50, coinTimes: 3 });
    expect((await phone.setScenario('ClockIn', 'a thousand coins')).status).toBe(400);
  });

  test('each answer of a preset list serves one request, which changes nothing for the learner', async () => {
    const phone = new TestPhone();
    await phone.setScenario('ClockIn', [{ errNo: 10001 }, { $status: 500 }, { $broken: true }]);
    expect(await phone.ask('ClockIn')).toMatchObject({ errNo: 10001 });
    expect((await phone.send('ClockIn')).status).toBe(500);
    await expect(phone.ask('ClockIn')).rejects.toThrow(RangeError);
    expect(await phone.ask('ClockIn')).toMatchObject({ errNo: 0, coins: 40 });
  });

  test('a preset answer is for one phone, and is refused if its operation or a field is unknown', async () => {
    const phone = new TestPhone();
    const otherPhone = new TestPhone(phone.service, undefined, '1002');
    await phone.setScenario('GetMine', { errNo: 5 });
    expect(await otherPhone.ask('GetMine')).toMatchObject({ errNo: 0 });
    expect((await phone.setScenario('GetMine', { coins: 3 })).status).toBe(400);
    expect((await phone.setScenario('GetNothing', {})).status).toBe(400);
  });

  test.each([
    ['new learner', 'GetMine', {}, { totalVocs: 0, totalClockIn: 0 }],
    [
      'nothing learnt today',
      'GetMyStudy',
      {},
      { vocPackage: { userVocPack: { dailyTotalStudyCount: 0, dailyRemainCount: 10 } } },
    ],
    [
      'plan done',
      'GetMyStudy',
      {},
      { todayClockIn: 0, vocPackage: { needReviewCount: 26, userVocPack: { remainCountPerRound: 0 } } },
    ],
    [
      'all done',
      'GetMyStudy',
      {},
      { todayClockIn: 1, vocPackage: { needReviewCount: 0, userVocPack: { remainCountPerRound: 0 } } },
    ],
    [
      'book finished',
      'GetMyStudy',
      {},
      { status: 2, finishVocPackage: { vocPackage: { userPackStatus: 2 }, studyDays: 5 } },
    ],
    ['no book', 'NextStudyUnit', { reqNext: 1 }, { currentPackId: 0, taskType: 0 }],
    ['gift day', 'ClockIn', {}, { conseClockInDays: 7 }],
    ['team full', 'GetTeamRank', {}, { teamInfo: { memberNumber: 50 }, maxMemberNumber: 50 }],
    ['bosses beaten', 'GetBossList', {}, { bossList: [{ enableChallenge: 0 }, {}, {}, {}, {}, {}] }],
  ] as const)('the learner can be put into the state "%s"', async (state, operation, request, expected) => {
    const phone = new TestPhone();
    await phone.setScenario(state);
    expect(await phone.ask(operation, request)).toMatchObject(expected);
  });
});

test("the first account on a phone takes over what was done before the sign-in, the next one doesn't", async () => {
  const phone = new TestPhone();
  await phone.ask('SetVocSize', { vocSize: 4000 });
  phone.headers['x-desk-user'] = '7300000000000000001';
  expect(await phone.ask('GetSmartInfo')).toMatchObject({ vocSize: 4000 });
  phone.headers['x-desk-user'] = '7300000000000000002';
  expect(await phone.ask('GetSmartInfo')).toMatchObject({ vocSize: 3200 });
});

test('pictures come in the size and format that their address asks for', async () => {
  const phone = new TestPhone();
  const show = (path: string) => phone.fetch(`/kivo-images/${path}`);
  const measure = async (path: string) => sharp(Buffer.from(await (await show(path)).arrayBuffer())).metadata();

  expect(await measure('books/1~252x336.webp')).toMatchObject({ format: 'webp', width: 252, height: 336 });
  expect(await measure('calm.webp~300x300.jpg')).toMatchObject({ format: 'jpeg', width: 300, height: 300 });
  expect(await measure('calm.webp~0x0.jpg')).toMatchObject({ format: 'jpeg', width: 640, height: 360 });
  expect(await measure('animated~100x100.webp')).toMatchObject({ pages: 8 });
  await expect(measure('broken~100x100.webp')).rejects.toThrow();
  expect((await show('missing~100x100.webp')).status).toBe(404);

  const upload = new FormData();
  const picture = await sharp({ create: { width: 60, height: 30, channels: 3, background: 'red' } })
    .png()
    .toBuffer();
  upload.append('upfile', new File([new Uint8Array(picture)], 'me.png'));
  const answer = await phone.fetch('/qel/client/v1/uploadImage', { method: 'POST', body: upload });
  const { uri } = fromBinary(RespOfUploadImageSchema, new Uint8Array(await answer.arrayBuffer()));
  expect(await measure(`${uri}~0x0.jpg`)).toMatchObject({ width: 60, height: 30 });
});

test.each<[title: string, range: string, status: number, part: [from: number, to?: number]]>([
  ['a request for a hundred bytes of a clip gets just these', 'bytes=100-199', 206, [100, 200]],
  ['a request for a clip from byte 500 on gets the rest', 'bytes=500-', 206, [500]],
  ['a request for the last 500 bytes of a clip gets just these', 'bytes=-500', 206, [-500]],
  ['a request for bytes after the end of a clip is refused', 'bytes=99999999-', 416, [0, 0]],
])('%s', async (_, range, status, part) => {
  const phone = new TestPhone();
  const clip = await (await phone.fetch('/media/ancient.webm')).arrayBuffer();
  phone.headers.range = range;
  const response = await phone.fetch('/media/ancient.webm');
  expect(response.status).toBe(status);
  expect(await response.arrayBuffer()).toEqual(clip.slice(...part));
});

test('a push message reaches a connected phone, and the service keeps the phone’s acknowledgement', async () => {
  const phone = new TestPhone();
  const push = () => phone.fetch('/desk/push', { method: 'POST', body: '{"message_id":42,"message_type":3}' });
  expect((await push()).status).toBe(409);

  const server = createServer().listen(0);
  const sockets = new WebSocketServer({ server });
  sockets.on('connection', (socket, { url }) => phone.service.upgrade(socket, new Request(`http://service${url}`)));
  const socket = new WebSocket(`ws://localhost:${(server.address() as AddressInfo).port}/ws/v2?device_id=1001`);
  await once(socket, 'open');
  const arrival = once(socket, 'message');
  expect((await push()).status).toBe(200);
  const frame = JSON.parse(String((await arrival)[0]));
  expect(frame).toMatchObject({ payload_type: 'json', payload: '{"message_id":42,"message_type":3}' });

  const warning = vi.spyOn(console, 'warn').mockReturnValue();
  socket.send('no frame');
  socket.send(JSON.stringify({ service: 2, method: 1, payload: '{"user_id":0,"msg_ids":[42],"ack_time":1}' }));
  await expect
    .poll(async () => (await phone.fetch('/desk/push')).json())
    .toEqual([{ user_id: 0, msg_ids: [42], ack_time: 1 }]);
  expect(warning).toHaveBeenCalledOnce();
  socket.terminate();
  server.close();
});
