import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { TestService } from '~/data/service.testing';
import { clock } from '~/toolkit/clock';
import { Signal } from '~/toolkit/signal';
import { arrivesWithin, askAgainAfter } from './purchase';
import { Withdrawals } from './withdrawal';

let client: TestService;
let withdrawals: Withdrawals;
let learner = 800n;
const closings = () => client.countOf('TryCloseWithdraw');

/** Begins a withdrawal, and leaves the learner on its payment page. */
async function openPaymentPage(): Promise<{ pageClosed: Signal; end: Promise<void> }> {
  const [isOpen, pageClosed] = [new Signal(), new Signal()];
  const end = withdrawals.make(300, () => {
    isOpen.complete();
    return pageClosed.reached;
  });
  await isOpen.reached;
  return { pageClosed, end };
}

beforeEach(async () => {
  client = new TestService();
  client.answers.ConfirmWithdraw = { cjUrl: 'https://pay' };
  client.answers.TryCloseWithdraw = {};
  await client.signIn(++learner);
  withdrawals = new Withdrawals();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => vi.useRealTimers());

test('nothing closes a withdrawal before its payment page has closed', async () => {
  const { pageClosed, end } = await openPaymentPage();
  const settled = withdrawals.settle();
  await vi.advanceTimersByTimeAsync(askAgainAfter);
  expect(closings()).toBe(0);
  pageClosed.complete();
  await end;
  expect(await settled).toBe(true);
  expect(closings()).toBe(1);
});

test('if the client ended on the payment page, the coins come back once their owner is signed in again', async () => {
  await openPaymentPage();
  withdrawals = new Withdrawals();
  await client.signIn(1n);
  expect([await withdrawals.settle(), closings()]).toEqual([true, 0]);
  await client.signIn(learner);
  expect([await withdrawals.settle(), await withdrawals.settle(), closings()]).toEqual([true, true, 1]);
});

test.each([
  ['an answer', {}],
  ['a refusal', { errNo: 5 }],
])('a withdrawal whose closing got no answer is closed again by itself until %s comes', async (_, answer) => {
  client.answers.TryCloseWithdraw = null;
  const { pageClosed, end } = await openPaymentPage();
  pageClosed.complete();
  await end;
  expect(await withdrawals.settle()).toBe(false);
  client.answers.TryCloseWithdraw = answer;
  const before = closings();
  await vi.advanceTimersByTimeAsync(askAgainAfter);
  await vi.waitUntil(() => closings() > before);
  await withdrawals.settle();
  await vi.advanceTimersByTimeAsync(askAgainAfter);
  expect(closings()).toBe(before + 1);
});

test('a withdrawal without an answer is closed again and again while it may still reach the service', async () => {
  onTestFinished(() => clock.set(null));
  client.answers.ConfirmWithdraw = null;
  await withdrawals.make(300, async () => {});
  await withdrawals.settle();
  await vi.advanceTimersByTimeAsync(askAgainAfter);
  await withdrawals.settle();
  expect(closings()).toBe(2);
  clock.set(clock.now() + arrivesWithin);
  await vi.advanceTimersByTimeAsync(askAgainAfter);
  await withdrawals.settle();
  await vi.advanceTimersByTimeAsync(askAgainAfter);
  expect([await withdrawals.settle(), closings()]).toEqual([true, 3]);
});

test('no withdrawal begins once another learner has signed in, nor while an earlier one may hold coins', async () => {
  client.answers.TryCloseWithdraw = null;
  const { pageClosed, end } = await openPaymentPage();
  pageClosed.complete();
  await end;
  const answers: unknown[] = [];
  const order = () => withdrawals.make(300, async (answer) => void answers.push(answer));
  await order();
  const release = client.holdAnswers();
  client.answers.TryCloseWithdraw = {};
  const late = order();
  await client.signIn(++learner);
  release();
  await late;
  expect([answers, client.countOf('ConfirmWithdraw')]).toEqual([[null, null], 1]);
});
