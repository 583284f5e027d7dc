import { create, toBinary } from '@bufbuild/protobuf';
import { beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { deployment } from '~/host/deployment';
import { RecordingHost } from '~/host/host.testing';
import type { HostMap } from '~/host/port';
import { RespOfGetMyPackPlanSchema, RespOfUploadImageSchema } from './messages';
import { Refusal } from './reply';

let host: RecordingHost;
let network: typeof import('./network-config');
let service: typeof import('./service').service;

const lastRequest = (method = 'send') => host.argumentsOf(`wj_network ${method}`).at(-1) as HostMap;
const origin = `https://${deployment.serviceHost}`;
const headers = { 'User-Agent': 'lumavox/2.3.1 (android)', 'Content-Type': 'application/x-protobuf' };

async function start(answers: RecordingHost['answers'] = {}): Promise<void> {
  host = RecordingHost.install();
  host.answers = {
    'version getVersion': '2.3.1',
    'preferences getAll': {},
    'wj_network send': { status_code: 200 },
    ...answers,
  };
  vi.resetModules();
  network = await import('./network-config');
  ({ service } = await import('./service'));
}

beforeEach(async () => {
  vi.spyOn(console, 'log').mockImplementation(() => {});
  await start();
});

test('a GET carries every field of its request in the query, set or not', async () => {
  await service.GetVideoUnit({ vocId: 9223372036854775807n });
  expect(lastRequest()).toEqual({
    method: 'GET',
    url: `${origin}/qel/client/v2/get_video_unit?voc_id=9223372036854775807&pack_id=0&qel_version=2`,
    headers,
  });
});

test.each([
  ['a field that is an empty text has no equals sign in the query', '', 'keyword'],
  ['a space becomes a plus sign in the query', 'good day', 'keyword=good+day'],
  ['Chinese and a plus sign are encoded in the query', "早+a~b'(c)!*", "keyword=%E6%97%A9%2Ba~b'(c)!*"],
  ['a text that ends within an emoji gets a replacement character in the query', '\ud83d', 'keyword=%EF%BF%BD'],
])('%s', async (_, keyword, query) => {
  await service.search({ keyword, count: 10 });
  expect(lastRequest().url).toBe(`${origin}/qel/client/v2/search?${query}&offset=0&count=10&qel_version=2`);
});

test('a POST carries its request in the body, even a field set to 0', async () => {
  await service.ClockIn({ nonSense: 0 });
  const request = { method: 'POST', url: `${origin}/qel/client/v2/clock_in?qel_version=2`, headers };
  expect(lastRequest()).toEqual({ ...request, body: new Uint8Array([8, 0]) });
  await service.ClockIn();
  expect(lastRequest()).toEqual(request);
});

const refusal = create(RespOfGetMyPackPlanSchema, { errNo: 3, errTips: '词书不存在' });
const refusalBody = toBinary(RespOfGetMyPackPlanSchema, refusal);

test('a request gives an answer or a Refusal, and the request log hears of both', async () => {
  const log = vi.fn();
  network.setRequestLog(log);
  const answer = create(RespOfGetMyPackPlanSchema, { vocPackageList: [{ planCount: 15 }] });
  host.answers['wj_network send'] = { status_code: 200, body: toBinary(RespOfGetMyPackPlanSchema, answer) };
  expect(await service.GetMyPackPlan({ packId: 12 })).toEqual(answer);
  host.answers['wj_network send'] = { status_code: 200, body: refusalBody };
  expect(await service.GetMyPackPlan({ packId: 12 })).toEqual(new Refusal(3, '词书不存在'));
  expect(log.mock.calls).toEqual([answer, refusal].map((message) => [lastRequest().url, message]));
});

test.each<[string, RecordingHost['answers'][string], string]>([
  ['status 500', { status_code: 500, body: refusalBody }, 'StatusCode:500'],
  ['a lost connection', { status_code: 0, error_message: 'offline' }, 'StatusCode:600'],
  ['a truncated message', { status_code: 200, body: refusalBody.subarray(0, -1) }, ''],
  ['a web page in place of a message', { status_code: 200, body: new TextEncoder().encode('<html>') }, ''],
  ['an answer without a status', { body: refusalBody }, ''],
  ['a missing answer', null, ''],
  ['an error of the host', new Error('The line is dead'), 'The line is dead'],
  ['a failure of the host without an error', () => Promise.reject(null), 'null'],
])('a request that ends with %s gives null, and writes one line to the log', async (_, answer, message) => {
  const log = vi.fn();
  network.setRequestLog(log);
  host.answers['wj_network send'] = answer;
  expect(await service.GetMyPackPlan({ packId: 12 })).toBeNull();
  expect(host.argumentsOf('alog alog_error')).toEqual([
    { tag: 'QuiboClient', message: expect.stringContaining(message) },
  ]);
  expect(log).not.toHaveBeenCalled();
});

test.each([
  ['an answer', { status_code: 200 }],
  ['a refusal', { status_code: 200, body: refusalBody }],
  ['a lost answer', { status_code: 500 }],
])('an operation notifies of its changes after %s', async (_, answer) => {
  const { listenToChanges } = await import('./service-changes.testing');
  const heard = listenToChanges();
  host.answers['wj_network send'] = answer;
  await service.GetTeamDetail();
  expect(heard).toEqual([]);
  const request = service.LeaveTeam();
  expect(heard).toEqual([]);
  await request;
  expect(heard).toEqual(['teams']);
});

test('a picture is handed to the host by its path', async () => {
  const { uploadImage } = await import('./upload-image');
  const stored = create(RespOfUploadImageSchema, { uri: 'a/1', url: 'https://img.example/a/1' });
  host.answers['wj_network postMultiPart'] = { status_code: 200, body: toBinary(RespOfUploadImageSchema, stored) };
  expect(await uploadImage('/cache/my photo.jpg')).toEqual(stored);
  const part = { key: 'upfile', fileName: 'my photo.jpg', data: '/cache/my photo.jpg', type: 'file' };
  expect(lastRequest('postMultiPart')).toEqual({
    url: `${origin}/qel/client/v1/uploadImage?qel_version=2`,
    queryMap: null,
    headers: { 'User-Agent': headers['User-Agent'], 'Content-Type': null },
    stringParts: [],
    binaryParts: [],
    fileParts: [{ ...part, mimeType: 'application/octet-stream' }],
    timeout: null,
  });
  host.answers['wj_network postMultiPart'] = { status_code: 413 };
  expect(await uploadImage('/cache/huge.jpg')).toBeNull();
});

const production = { origin, push: `wss://${deployment.pushHost}/ws/v2` };
const testHeaders = { 'x-use-ppe': '1', 'x-wj-env': 'ppe_qel' };

test.each<[string, RecordingHost['answers'], typeof production, object]>([
  [
    'learners use the production server, even if the phone has stored a test server',
    { getServerHost: '10.0.0.7:8080' },
    production,
    {},
  ],
  ['testers who have chosen no server use the production server', { isProjectMode: true }, production, testHeaders],
  [
    'testers can choose a machine of their own as the server',
    { isProjectMode: true, getServerHost: '10.0.0.7:8080' },
    { ...production, origin: 'http://10.0.0.7:8080' },
    testHeaders,
  ],
  [
    'testers who have chosen the test service get push messages from its own server',
    { isProjectMode: true, getServerHost: deployment.testServiceHost },
    { origin: `http://${deployment.testServiceHost}`, push: `ws://${deployment.testPushHost}/ws/v2` },
    testHeaders,
  ],
  [
    'if the host doesn’t say whether this is a testers’ build, the production server is used',
    { isProjectMode: new Error('unknown') },
    production,
    {},
  ],
])('%s', async (_, answers, { origin, push }, addedHeaders) => {
  await start(Object.fromEntries(Object.entries(answers).map(([name, answer]) => [`project_mode ${name}`, answer])));
  await service.GetMine();
  expect(lastRequest()).toMatchObject({ url: `${origin}/qel/client/v2/get_mine?qel_version=2` });
  expect(lastRequest().headers).toEqual({ ...headers, ...addedHeaders });
  expect(await network.getWsUri()).toBe(push);
  expect(await network.isOnTestService()).toBe(origin.endsWith(deployment.testServiceHost));
  expect(await network.getFullUri('c/exchange_detail', { order_id: '7' })).toBe(
    `${origin}/c/exchange_detail?order_id=7`,
  );
});

test('the address of a web page has a question mark only if a query is given, even an empty one', async () => {
  const pages = [network.getFullUri('/c/withdrawal'), network.getFullUri('c/learn_rule_v2', {})];
  expect(await Promise.all(pages)).toEqual([`${origin}/c/withdrawal`, `${origin}/c/learn_rule_v2?`]);
});

test('testers can switch off the headers of the test environment', async () => {
  await start({ 'project_mode isProjectMode': true, 'preferences getAll': { debugPPEEnabled: false } });
  await service.GetMine();
  expect(lastRequest().headers).toEqual(headers);
});

test('if the host never tells the app’s version, only the first request waits long for it', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.useFakeTimers();
  onTestFinished(() => void vi.useRealTimers());
  const silence = () => new Promise<never>(() => {});
  await start({ 'project_mode isProjectMode': silence, 'version getVersion': silence });
  const requestsAfter = async (milliseconds: number) => {
    void service.ClockIn();
    await vi.advanceTimersByTimeAsync(milliseconds);
    return host.argumentsOf('wj_network send').length;
  };
  expect(await requestsAfter(12_000)).toBe(1);
  expect(await requestsAfter(500)).toBe(2);
});
