import { beforeEach, expect, test } from 'vitest';
import { Refusal } from '~/data/reply';
import { TestService } from '~/data/service.testing';
import { setErrorHook } from '~/toolkit/errors';
import { Signal } from '~/toolkit/signal';
import { LoadingErrorType } from '../loading/loading-error-type';
import { Loader, load } from './load';

const { NO_NETWORK, NO_SERVER } = LoadingErrorType;
const fail = (error: unknown) => async () => {
  throw error;
};

let client: TestService;
let faults: unknown[];
beforeEach(() => {
  client = new TestService();
  faults = [];
  setErrorHook(({ error }) => faults.push(error));
});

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
