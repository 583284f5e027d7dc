import { afterEach, beforeEach, expect, test } from 'vitest';
import { RecordingHost } from '~/host/host.testing';
import { setErrorHook } from '~/toolkit/errors';
import { QVRequest } from './qv-request';

let host: RecordingHost;
let request: QVRequest;
let events: unknown[];
let faults: unknown[];
let previous: ReturnType<typeof setErrorHook>;

beforeEach(() => {
  host = RecordingHost.install();
  host.answers['connectivity check'] = 'wifi';
  request = new QVRequest();
  events = [];
  faults = [];
  previous = setErrorHook(({ error }) => faults.push(error));
});
afterEach(() => setErrorHook(previous));

const fine = { errNo: 0, errTips: '' };

const load = (onProcess: () => Promise<typeof fine | null>, onGet = (_: typeof fine) => {}) =>
  request.loadData({
    onPreAction: () => events.push('begin'),
    onProcess,
    onGet: (response) => {
      events.push('get');
      onGet(response);
    },
    onFail: (type, message) => events.push([type, message, request.isLoading]),
  });

const reject = async () => {
  throw new Error('broken');
};

test.each([
  ['a good answer', async () => fine, ['begin', 'get']],
  ['an error of the service', async () => ({ errNo: 5, errTips: '' }), ['begin', ['SERVER_CUSTOMER_ERROR', '', true]]],
  ['no answer', async () => null, ['begin', ['NO_SERVER', '请稍后重试', true]]],
  ['a failing request', reject, ['begin', ['NO_SERVER', '请稍后重试', true]]],
])('%s reaches the page once, and the next request may begin', async (_, onProcess, expected) => {
  await load(onProcess);
  expect(events).toEqual(expected);
  expect(request.isLoading).toBe(false);
});

test.each(['none', new Error('unknown')])('without a network nothing is sent', async (answer) => {
  host.answers['connectivity check'] = answer;
  await load(async () => fine);
  expect(events).toEqual([['NO_NETWORK', '网络未连接,请检查网络设置', true]]);
  expect(request.isLoading).toBe(false);
});

test('a request is ignored while another runs, also while one runs that was begun on the answer to the first', async () => {
  let next: Promise<void> | undefined;
  const first = load(
    async () => fine,
    () => {
      next = load(async () => null);
    },
  );
  await load(async () => fine);
  await first;
  expect(request.isLoading).toBe(true);
  await load(async () => fine);
  await next;
  expect(events).toEqual(['begin', 'get', 'begin', ['NO_SERVER', '请稍后重试', true]]);
});

test('a page that fails on the answer is told so, and the fault is reported', async () => {
  const fault = new Error('broken');
  await load(
    async () => fine,
    () => {
      throw fault;
    },
  );
  expect(events).toEqual(['begin', 'get', ['NO_SERVER', '请稍后重试', false]]);
  expect(faults).toEqual([fault]);
});
