import { beforeEach, expect, test } from 'vitest';
import { Signal } from '~/toolkit/signal';
import { Outbox } from './outbox';
import { TestService } from './service.testing';

let learner = 700n;
let service: TestService;
let outbox: Outbox;

const put = (vocId: bigint, options = {}) => outbox.put('LogVocStudy', { vocId }, options);
const sent = () => service.requests('LogVocStudy').map(({ vocId }) => Number(vocId));

beforeEach(async () => {
  service = new TestService();
  service.answers.LogVocStudy = {};
  await service.signIn(++learner);
  outbox = new Outbox();
});

test.each([
  ['no answer', null],
  ['a refusal', { errNo: 5 }],
])('after %s a letter is kept, also by the next run of the client, and the oldest goes first', async (_, failure) => {
  service.answers.LogVocStudy = failure;
  put(1n);
  put(9_007_199_254_740_993n);
  await outbox.sendAll();
  service.answers.LogVocStudy = {};
  outbox = new Outbox();
  put(3n);
  await outbox.sendAll();
  await outbox.sendAll();
  expect(service.requests('LogVocStudy').map(({ vocId }) => vocId)).toEqual([
    ...[1n, 9_007_199_254_740_993n],
    ...[1n, 9_007_199_254_740_993n, 3n],
  ]);
});

test('a stuck letter holds up none but those about the same thing; a newer one may take its place', async () => {
  service.answers.LogVocStudy = ({ vocId }) => (vocId === 1n ? null : {});
  put(1n, { subject: 'cat' });
  put(2n, { subject: 'cat' });
  put(3n, { subject: 'dog' });
  await outbox.sendAll();
  expect(sent()).toEqual([1, 3]);
  put(4n, { subject: 'cat', replacesOlder: true });
  await outbox.sendAll();
  expect(sent()).toEqual([1, 3, 4]);
});

test('nothing is sent in the name of another learner, and what a guest did belongs to whoever signs in', async () => {
  const isAsked = new Signal();
  service.answers.LogVocStudy = () => {
    isAsked.complete();
    return {};
  };
  put(1n);
  put(2n);
  const release = service.holdAnswers();
  const run = outbox.sendAll();
  await isAsked.reached;
  const first = learner;
  await service.signIn(++learner);
  release();
  await run;
  await outbox.sendAll();
  expect(sent()).toEqual([1]);
  await service.signOut();
  put(7n);
  await service.signIn(first);
  await outbox.sendAll();
  expect(sent()).toEqual([1, 2, 7]);
});

test('without a network nothing is tried, and what was loaded meanwhile is to be loaded again', async () => {
  let news = 0;
  outbox.addListener(() => news++);
  service.host.answers['connectivity check'] = 'none';
  put(1n, { isCounted: true });
  await outbox.sendAll();
  expect([sent(), news]).toEqual([[], 0]);
  service.host.answers['connectivity check'] = 'wifi';
  await outbox.sendAll();
  expect([sent(), news]).toEqual([[1], 1]);
});

test('a letter rides on a larger request, once, and its answer goes to whoever put it in', async () => {
  service.answers.LogVocStudy = { errTips: 'thanks' };
  const letter = put(1n);
  const answer = letter.deliver({ source: 4 });
  await Promise.all([outbox.sendAll(), outbox.settle()]);
  expect(service.requests('LogVocStudy')).toMatchObject([{ vocId: 1n, source: 4 }]);
  expect(await letter.taken).toBe(await answer);
  expect(outbox.count).toBe(0);
});

test('a load waits a moment, and hears when it should be made again', async () => {
  const release = service.holdAnswers();
  put(1n);
  const heard = new Signal();
  outbox.addListener(heard.complete);
  await outbox.settle();
  release();
  await heard.reached;
  expect(outbox.count).toBe(0);
});

test('what the service counts isn’t sent again while it is in doubt whether it came', async () => {
  service.answers.LogVocStudy = null;
  const letter = put(1n, { isCounted: true });
  await outbox.sendAll();
  await outbox.sendAll();
  expect(sent()).toEqual([1]);
  letter.free(0);
  await outbox.sendAll();
  expect(sent()).toEqual([1, 1]);
});

test('what the service counts isn’t sent again either when the client ended before the answer', async () => {
  const isAsked = new Signal();
  service.answers.LogVocStudy = () => {
    isAsked.complete();
    return {};
  };
  put(1n, { isCounted: true });
  const release = service.holdAnswers();
  void outbox.sendAll();
  await isAsked.reached;
  outbox = new Outbox();
  await outbox.sendAll();
  expect(sent()).toEqual([1]);
  expect(outbox.count).toBe(1);
  release();
});

test('what the service takes after it had refused it is to be loaded', async () => {
  let news = 0;
  outbox.addListener(() => news++);
  service.answers.LogVocStudy = { errNo: 5 };
  put(1n);
  await outbox.sendAll();
  service.answers.LogVocStudy = {};
  await outbox.sendAll();
  put(2n);
  await outbox.sendAll();
  expect([sent(), news]).toEqual([[1, 1, 2], 1]);
});
