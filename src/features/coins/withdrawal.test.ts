import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { TestService } from '~/data/service.testing';
import { clock } from '~/toolkit/clock';
import { Signal } from '~/toolkit/signal';
import { longestArrivalTime, shortestRetryDelay } from './purchase';
import { Withdrawals } from './withdrawal';

let client: TestService;
let withdrawals: Withdrawals;
let learnerId = 800n;
const closingCount = () => client.countRequests('TryCloseWithdraw');

/** Begins a withdrawal, and leaves the learner on its payment page. */
async function openPaymentPage(): Promise<{ pageClosed: Signal; end: Promise<void> }> {
  const [pageOpened, pageClosed] = [new Signal(), new Signal()];
  const end = withdrawals.make(300, () => {
    pageOpened.complete();
    return pageClosed.reached;
  });
  await pageOpened.reached;
  return { pageClosed, end };
}

beforeEach(async () => {
  client = new TestService();
  client.answers.ConfirmWithdraw = { cjUrl: 'https://pay' };
  client.answers.TryCloseWithdraw = {};
  await client.signIn(++learnerId);
  withdrawals = new Withdrawals();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => vi.useRealTimers());

test('nothing closes a withdrawal before its payment page has closed', async () => {
  const { pageClosed, end } = await openPaymentPage();
  const settled = withdrawals.settle();
  await vi.advanceTimersByTimeAsync(shortestRetryDelay);
  expect(closingCount()).toBe(0);
  pageClosed.complete();
  await end;
  expect(await settled).toBe(true);
  expect(closingCount()).toBe(1);
});

test('if the client ended on the payment page, the coins come back once their owner is signed in again', async () => {
  await openPaymentPage();
  withdrawals = new Withdrawals();
  await client.signIn(1n);
  expect([await withdrawals.settle(), closingCount()]).toEqual([true, 0]);
  await client.signIn(learnerId);
  expect([await withdrawals.settle(), await withdrawals.settle(), closingCount()]).toEqual([true, true, 1]);
});

test.each([
  ['an answer', {}],
  ['a refusal', { errNo: 5 }],
])('the request to close a withdrawal is sent again until %s comes', async (_, answer) => {
  client.answers.TryCloseWithdraw = null;
  const { pageClosed, end } = await openPaymentPage();
  pageClosed.complete();
  await end;
  expect(await withdrawals.settle()).toBe(false);
  client.answers.TryCloseWithdraw = answer;
  const before = closingCount();
  await vi.advanceTimersByTimeAsync(shortestRetryDelay);
  await vi.waitUntil(() => closingCount() > before);
  await withdrawals.settle();
  await vi.advanceTimersByTimeAsync(shortestRetryDelay);
  expect(closingCount()).toBe(before + 1);
});

test('a withdrawal that got no answer is closed repeatedly, since it may still reach the service', async () => {
  onTestFinished(() => clock.set(null));
  client.answers.ConfirmWithdraw = null;
  await withdrawals.make(300, async () => {});
  await withdrawals.settle();
  await vi.advanceTimersByTimeAsync(shortestRetryDelay);
  await withdrawals.settle();
  expect(closingCount()).toBe(2);
  clock.set(clock.now() + longestArrivalTime);
  await vi.advanceTimersByTimeAsync(shortestRetryDelay);
  await withdrawals.settle();
  await vi.advanceTimersByTimeAsync(shortestRetryDelay);
  expect([await withdrawals.settle(), closingCount()]).toEqual([true, 3]);
});

test('no withdrawal begins while an earlier one may hold coins, or if another learner signs in meanwhile', async () => {
  client.answers.TryCloseWithdraw = null;
  const { pageClosed, end } = await openPaymentPage();
  pageClosed.complete();
  await end;
  const answers: unknown[] = [];
  const withdraw = () => withdrawals.make(300, async (answer) => void answers.push(answer));
  await withdraw();
  const release = client.holdAnswers();
  client.answers.TryCloseWithdraw = {};
  const lateWithdrawal = withdraw();
  await client.signIn(++learnerId);
  release();
  await lateWithdrawal;
  expect([answers, client.countRequests('ConfirmWithdraw')]).toEqual([[null, null], 1]);
});
