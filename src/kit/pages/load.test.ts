import { afterEach, beforeEach, expect, test } from 'vitest';
import { Refusal } from '~/data/reply';
import { TestService } from '~/data/service.testing';
import { clock } from '~/toolkit/clock';
import { setErrorHook } from '~/toolkit/errors';
import { Signal } from '~/toolkit/signal';
import { lifecycle } from '~/toolkit/window';
import { LoadingErrorType } from '../loading/loading-error-type';
import { Loader, load } from './load';

const { NO_NETWORK, NO_SERVER } = LoadingErrorType;
const fail = (error: unknown) => async () => {
  throw error;
};

/** Comes back to the client on a day of May. */
function comeBack(day: number, hours: number): void {
  lifecycle.value = 'paused';
  clock.set(new Date(2026, 4, day, hours).getTime());
  lifecycle.value = 'resumed';
}

let client: TestService;
let faults: unknown[];
beforeEach(() => {
  client = new TestService();
  faults = [];
  setErrorHook(({ error }) => faults.push(error));
});

afterEach(() => clock.set(null));

test.each<[string, () => Promise<unknown>, string, [LoadingErrorType, string | null, string], number?]>([
  ['a refusal', async () => new Refusal(5, '奖学金不足'), 'wifi', [NO_SERVER, '奖学金不足', '奖学金不足']],
  ['a refusal without a word', async () => new Refusal(5, ''), 'wifi', [NO_SERVER, null, '请稍后重试']],
  ['a text as failure', fail('该词书已下架'), 'wifi', [NO_SERVER, '该词书已下架', '该词书已下架']],
  ['no answer', async () => null, 'wifi', [NO_SERVER, null, '请稍后重试']],
  ['a broken request', fail(new Error('broken')), 'wifi', [NO_SERVER, null, '请稍后重试'], 1],
  ['no network', async () => null, 'none', [NO_NETWORK, null, '网络未连接,请检查网络设置']],
])('%s says why there is nothing', async (_, request, network, [errorType, errorTitle, message], faultCount = 0) => {
  client.host.answers['connectivity check'] = network;
  expect(await load(request())).toEqual({ data: null, failure: { errorType, errorTitle, message } });
  expect(faults).toHaveLength(faultCount);
});

test('what was loaded for one learner goes with them, also where it comes late', async () => {
  await client.signIn(1n);
  const held = new Signal();
  let name = 'of learner 1';
  const loader = new Loader(async () => {
    const answer = name;
    if (name === 'late of learner 1') await held.reached;
    return answer;
  });
  await loader.load();
  expect(loader.data).toBe('of learner 1');
  name = 'late of learner 1';
  const late = loader.load({ keepsData: true });
  expect(loader.data).toBe('of learner 1');
  name = 'of learner 2';
  await client.signIn(2n);
  held.complete();
  await late;
  await expect.poll(() => loader.data).toBe('of learner 2');
  loader.dispose();
});

test('a refresh that fails leaves what is there', async () => {
  let answer: string | null = 'words';
  const loader = new Loader(async () => answer);
  await loader.load();
  answer = null;
  await loader.refresh();
  expect(loader).toMatchObject({ data: 'words', failure: null });
  await loader.load({ keepsData: true });
  expect(loader).toMatchObject({ data: 'words', failure: { errorType: NO_SERVER } });
  await loader.load();
  expect(loader.data).toBeNull();
  loader.dispose();
});

test('on another study day it refreshes, once that succeeds, and shows what is there meanwhile', async () => {
  comeBack(10, 8);
  const requests: string[] = [];
  let answer: string | null = 'of the 10th';
  const loaderOf = (name: string, options?: { isDaily(): boolean }) =>
    new Loader(async () => {
      requests.push(name);
      return answer;
    }, options);
  const loader = loaderOf('daily');
  const others = [loaderOf('never asked'), loaderOf('not daily', { isDaily: () => false }), loaderOf('gone')];
  await Promise.all([loader, ...others.slice(1)].map((each) => each.load()));
  others[2]?.dispose();
  requests.length = 0;

  comeBack(11, 1);
  expect(requests).toEqual([]);
  answer = null;
  comeBack(11, 8);
  await expect.poll(() => client.host.argumentsOf('connectivity check')).toHaveLength(1);
  expect(loader).toMatchObject({ data: 'of the 10th', failure: null });
  answer = 'of the 11th';
  comeBack(11, 9);
  expect(loader.data).toBe('of the 10th');
  await expect.poll(() => loader.data).toBe('of the 11th');
  comeBack(11, 10);
  expect(requests).toEqual(['daily', 'daily']);
  for (const each of [loader, ...others]) each.dispose();
});

test('what was asked for on another study day no longer counts when it comes', async () => {
  comeBack(10, 8);
  const answers: Signal[] = [];
  const loader = new Loader(async () => {
    const text = `answer ${answers.length}`;
    const held = new Signal();
    answers.push(held);
    await held.reached;
    return text;
  });
  const first = loader.load();
  comeBack(10, 9);
  expect(answers).toHaveLength(1);
  comeBack(11, 8);
  expect(answers).toHaveLength(2);
  answers[0]?.complete();
  await first;
  expect(loader.data).toBeNull();
  answers[1]?.complete();
  await expect.poll(() => loader.data).toBe('answer 1');
  loader.dispose();
});

test('whoever tries again sees for a while that something happens, however soon it fails', async () => {
  client.host.answers['connectivity check'] = 'none';
  const loader = new Loader(async () => null);
  await loader.load();
  const start = performance.now();
  const retry = loader.retry();
  expect(loader.failure).toBeNull();
  await retry;
  // Timers may be a little early.
  expect(performance.now() - start).toBeGreaterThan(490);
  expect(loader.failure?.errorType).toBe(NO_NETWORK);
  loader.dispose();
});
