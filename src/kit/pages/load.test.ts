import { afterEach, beforeEach, expect, onTestFinished, test } from 'vitest';
import { Outbox } from '~/data/outbox';
import { Refusal, type Reply } from '~/data/reply';
import { TestService } from '~/data/service.testing';
import { type ServiceChange, serviceChanges } from '~/data/service-changes';
import { clock, delay } from '~/toolkit/clock';
import { setErrorHook } from '~/toolkit/errors';
import { ChangeNotifier } from '~/toolkit/notifier';
import { Signal } from '~/toolkit/signal';
import { lifecycle } from '~/toolkit/window';
import { LoadingErrorType } from '../loading/loading-error-type';
import { Loader, load } from './load';

const { NO_NETWORK, NO_SERVER } = LoadingErrorType;
const failWith = (error: unknown) => async () => {
  throw error;
};

function returnToClientAt(dayOfMay: number, hour: number): void {
  lifecycle.value = 'paused';
  clock.set(new Date(2026, 4, dayOfMay, hour).getTime());
  lifecycle.value = 'resumed';
}

let client: TestService;
let reportedErrors: unknown[];
beforeEach(() => {
  client = new TestService();
  reportedErrors = [];
  setErrorHook(({ error }) => reportedErrors.push(error));
});

afterEach(() => clock.set(null));

test.each<[string, () => Promise<unknown>, string, [LoadingErrorType, string | null, string], number?]>([
  [
    'gives the text of a refusal',
    async () => new Refusal(5, '奖学金不足'),
    'wifi',
    [NO_SERVER, '奖学金不足', '奖学金不足'],
  ],
  [
    'asks to try later after a refusal without a text',
    async () => new Refusal(5, ''),
    'wifi',
    [NO_SERVER, null, '请稍后重试'],
  ],
  [
    'gives a text that the request throws',
    failWith('该词书已下架'),
    'wifi',
    [NO_SERVER, '该词书已下架', '该词书已下架'],
  ],
  ['asks to try later if no answer comes', async () => null, 'wifi', [NO_SERVER, null, '请稍后重试']],
  [
    'reports an error that the request throws, and asks to try later',
    failWith(new Error('broken')),
    'wifi',
    [NO_SERVER, null, '请稍后重试'],
    1,
  ],
  [
    'names the network as the cause if the phone has none',
    async () => null,
    'none',
    [NO_NETWORK, null, '网络未连接,请检查网络设置'],
  ],
])('load() %s', async (_, request, network, [errorType, errorTitle, message], faultCount = 0) => {
  client.host.answers['connectivity check'] = network;
  expect(await load(request())).toEqual({ data: null, failure: { errorType, errorTitle, message } });
  expect(reportedErrors).toHaveLength(faultCount);
});

test('the data of one learner is dropped when another signs in, even if it arrives late', async () => {
  await client.signIn(1n);
  const answerSignal = new Signal();
  let currentData = 'of learner 1';
  const loader = new Loader(async () => {
    const answer = currentData;
    if (currentData === 'late of learner 1') await answerSignal.reached;
    return answer;
  });
  await loader.load();
  expect(loader.data).toBe('of learner 1');
  currentData = 'late of learner 1';
  const lateLoad = loader.load({ keepsData: true });
  expect(loader.data).toBe('of learner 1');
  currentData = 'of learner 2';
  await client.signIn(2n);
  answerSignal.complete();
  await lateLoad;
  await expect.poll(() => loader.data).toBe('of learner 2');
  loader.dispose();
});

test('a failed refresh keeps the data that was loaded before', async () => {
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

/** A page with a loader, whose requests are counted. By default, each is answered with its number. */
function pageOf(shown: ServiceChange[], ask = async (request: number): Promise<Reply<string>> => `answer ${request}`) {
  let requestCount = 0;
  const page = { isInSight: true, returnNotifier: new ChangeNotifier() };
  const loader = new Loader(
    () => {
      requestCount++;
      return ask(requestCount);
    },
    page,
    shown,
  );
  onTestFinished(() => loader.dispose());
  const leave = () => {
    page.isInSight = false;
  };
  const comeBack = () => {
    page.isInSight = true;
    page.returnNotifier.notifyListeners();
  };
  return { loader, leave, comeBack, countRequests: () => requestCount };
}

const { words, days, coins, teams } = serviceChanges;
const untilSettled = () => delay(20);

test('after several changes, a page loads once, as soon as it is in sight', async () => {
  const { loader, leave, comeBack, countRequests } = pageOf([words, days]);
  words.notifyListeners();
  await untilSettled();
  expect(countRequests()).toBe(0);
  await loader.load();
  comeBack();
  coins.notifyListeners();
  await untilSettled();
  expect(countRequests()).toBe(1);
  leave();
  for (const change of [words, words, days]) change.notifyListeners();
  await untilSettled();
  expect(countRequests()).toBe(1);
  comeBack();
  expect(loader.data).toBe('answer 1');
  await expect.poll(() => loader.data).toBe('answer 2');
  words.notifyListeners();
  await expect.poll(() => loader.data).toBe('answer 3');
  await untilSettled();
  expect(countRequests()).toBe(3);
});

test('a change during a load causes another load, but letters that are sent just before a load don’t', async () => {
  await client.signIn();
  client.answers.LogVocStudy = {};
  const answerSignal = new Signal();
  const { loader, countRequests } = pageOf([words], async (request) => {
    if (request === 1) await answerSignal.reached;
    return `answer ${request}`;
  });
  const firstLoad = loader.load();
  await expect.poll(countRequests).toBe(1);
  words.notifyListeners();
  words.notifyListeners();
  answerSignal.complete();
  await firstLoad;
  await expect.poll(() => loader.data).toBe('answer 2');
  for (const vocId of [1n, 2n, 3n]) Outbox.instance.put('LogVocStudy', { vocId });
  await loader.refresh();
  await untilSettled();
  expect([client.countRequests('LogVocStudy'), countRequests()]).toEqual([3, 3]);
});

test('loads that are asked for at the same time share one request', async () => {
  const { loader, countRequests } = pageOf([teams]);
  await loader.load();
  teams.notifyListeners();
  await Promise.all([loader.refresh(), loader.load({ keepsData: true })]);
  expect([loader.data, countRequests()]).toEqual(['answer 2', 2]);
  await Promise.all([loader.load(), loader.load()]);
  expect([loader.data, countRequests()]).toEqual(['answer 3', 3]);
  const tooLate = loader.load();
  loader.dispose();
  await tooLate;
  expect(countRequests()).toBe(3);
});

test('a failed load is repeated when the learner comes back to the page, or the phone to the network', async () => {
  let answer: string | null | Promise<null> = 'old';
  const { loader, leave, comeBack, countRequests } = pageOf([words], async () => answer);
  await loader.load();
  answer = null;
  words.notifyListeners();
  await expect.poll(countRequests).toBe(2);
  await untilSettled();
  leave();
  answer = 'new';
  comeBack();
  await expect.poll(() => loader.data).toBe('new');

  answer = null;
  client.host.answers['connectivity check'] = 'none';
  await loader.load();
  expect(loader.failure?.errorType).toBe(NO_NETWORK);
  answer = 'back';
  client.host.answers['connectivity check'] = 'wifi';
  client.host.emit('connectivity', 'wifi');
  await expect.poll(() => loader.data).toBe('back');
  expect(loader.failure).toBeNull();

  // A phone may report a network again without having reported its loss. That repeats a failed load, too.
  answer = null;
  await loader.load();
  expect(loader.failure?.errorType).toBe(NO_SERVER);
  answer = 'known';
  client.host.emit('connectivity', 'wifi');
  await expect.poll(() => loader.data).toBe('known');

  // A load that fails after the phone has changed to another network is repeated, and nobody sees the failure.
  answer = delay(100).then(() => null);
  const end = loader.load();
  let hasFailed = false;
  loader.addListener(() => {
    hasFailed ||= loader.failure !== null;
  });
  await untilSettled();
  client.host.emit('connectivity', 'mobile');
  answer = 'changed over';
  await end;
  expect([loader.data, hasFailed]).toEqual(['changed over', false]);
});

test('a page without shownData loads again when the learner comes back, but only after a failure', async () => {
  let answer: string | null = null;
  const { loader, leave, comeBack, countRequests } = pageOf([], async () => answer);
  await loader.load();
  answer = 'new';
  leave();
  comeBack();
  await expect.poll(() => loader.data).toBe('new');
  leave();
  comeBack();
  await untilSettled();
  expect(countRequests()).toBe(2);
});

test('a page that shows the study day loads anew when the learner comes back after 2 in the morning', async () => {
  returnToClientAt(10, 8);
  const daysPage = pageOf([days]);
  const coinsPage = pageOf([coins]);
  await Promise.all([daysPage.loader.load(), coinsPage.loader.load()]);
  returnToClientAt(11, 1);
  returnToClientAt(11, 8);
  await expect.poll(() => daysPage.loader.data).toBe('answer 2');
  returnToClientAt(11, 10);
  await untilSettled();
  expect([daysPage.countRequests(), coinsPage.countRequests()]).toEqual([2, 1]);
});

test('a retry shows its failure only after half a second, even if it fails at once', async () => {
  client.host.answers['connectivity check'] = 'none';
  const loader = new Loader(async () => null);
  await loader.load();
  const start = performance.now();
  const retry = loader.retry();
  expect(loader.failure).toBeNull();
  await retry;
  // Half a second, less 10 ms: timers may be a little early.
  expect(performance.now() - start).toBeGreaterThan(490);
  expect(loader.failure?.errorType).toBe(NO_NETWORK);
  loader.dispose();
});
