import { afterEach, beforeEach, expect, onTestFinished, test, vi } from 'vitest';
import { SpUtil } from '~/data/preferences';
import { longestAnswerTime, replyTimeout } from '~/data/reply';
import { service } from '~/data/service';
import { TestService } from '~/data/service.testing';
import { SpKeys } from '~/data/sp-keys';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clock } from '~/toolkit/clock';
import { Signal } from '~/toolkit/signal';
import { longestArrivalTime, Purchases, shortestRetryDelay, type Ware } from './purchase';

const gift: Ware = { productId: 1 };
const aidForWeek: Ware = { equipmentType: 1, subId: 1, coins: 300n };
const aidForMonth: Ware = { equipmentType: 1, subId: 2, coins: 900n };
const expense = { coins: -300, createTime: 5n };

let client: TestService;
let purchases: Purchases;
let learnerId = 900n;
let orders: { orderId: number; product: { id: number; coinPrice?: number }; createTime?: bigint }[];
let expenses: { coins: number; createTime: bigint; eventType?: number }[];
const toast = vi.spyOn(ToastUtil, 'showShortToast').mockReturnValue(null as never);

const buy = (ware: Ware = gift, address = {}) =>
  purchases.buy<object>(
    ware,
    () => ('productId' in ware ? service.Order(ware) : service.DebitEquipment({ subId: ware.subId })),
    address,
  );
const noAnswer = () => new Promise<null>(() => {});

beforeEach(async () => {
  client = new TestService();
  await client.signIn(++learnerId);
  purchases = new Purchases();
  orders = [{ orderId: 7, product: { id: 1 } }];
  expenses = [{ coins: -300, createTime: 1n }];
  client.answers.GetMyOrders = () => ({ orderList: orders });
  client.answers.GetRevenueList = () => ({ coinRecords: expenses });
  toast.mockClear();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => vi.useRealTimers());

test.each([
  ['order of the same gift shows', gift, () => orders.unshift({ orderId: 8, product: { id: 1 } }), true],
  ['order of another gift doesn’t show', gift, () => orders.unshift({ orderId: 8, product: { id: 2 } }), false],
  ['expense of the same amount shows', aidForWeek, () => expenses.unshift(expense), true],
  ['expense without a minus sign shows', aidForWeek, () => expenses.unshift({ ...expense, coins: 300 }), true],
  ['expense of another amount doesn’t show', aidForWeek, () => expenses.unshift({ ...expense, coins: -900 }), false],
  [
    'withdrawal of the same amount doesn’t show',
    aidForWeek,
    () => expenses.unshift({ ...expense, eventType: -2 }),
    false,
  ],
  [
    'expense of the same amount for a gift doesn’t show',
    aidForWeek,
    () => {
      expenses.unshift(expense);
      orders.unshift({ orderId: 8, product: { id: 1, coinPrice: 300 }, createTime: 5n });
    },
    false,
  ],
])('if a purchase gets no answer, a new %s that it succeeded', async (_, ware, happens, isPaid) => {
  const lose = () => {
    happens();
    return null;
  };
  Object.assign(client.answers, { Order: lose, DebitEquipment: lose });
  expect((await buy(ware))?.failure === null).toBe(isPaid);
});

test('an order that reaches the service late is not paid twice, and a toast tells that it went through', async () => {
  client.answers.Order = noAnswer;
  const firstPurchase = buy();
  await vi.waitUntil(() => client.countRequests('Order') === 1);
  // A learner who leaves the page and comes back may order the same gift again while the first order is under way.
  const secondPurchase = buy();
  await vi.advanceTimersByTimeAsync(replyTimeout);
  expect(await firstPurchase).toMatchObject({ failure: { message: '请稍后重试' } });
  expect(await secondPurchase).toBe(await firstPurchase);
  orders.unshift({ orderId: 8, product: { id: 1 } });
  await vi.advanceTimersByTimeAsync(shortestRetryDelay);
  await vi.waitUntil(() => toast.mock.calls.length);
  expect(toast.mock.calls).toEqual([['兑换成功']]);
  expect(client.countRequests('Order')).toBe(1);
});

test.each([
  ['after an order without an answer, no gift can be bought for a minute', noAnswer, 1],
  ['after an order without an answer, gifts can be bought again even if the phone’s clock is put back', noAnswer, -1],
  [
    'after an order that failed only after two seconds, no gift can be bought for a minute',
    () => {
      clock.pass(2000);
      return null;
    },
    1,
  ],
])('%s', async (_, answer, direction) => {
  onTestFinished(() => clock.set(null));
  Object.assign(client.answers, { Order: answer, DebitEquipment: {} });
  const firstPurchase = buy();
  await vi.waitUntil(() => client.countRequests('Order') === 1);
  await vi.advanceTimersByTimeAsync(replyTimeout);
  await firstPurchase;
  client.answers.Order = { orderId: 9 };
  const tryLater = { failure: { message: '请稍后重试' } };
  expect(await buy()).toMatchObject(tryLater);
  // A restarted client still knows of the pending order.
  purchases = new Purchases();
  expect(await Promise.all([buy(), buy({ productId: 2 })])).toMatchObject([tryLater, tryLater]);
  expect(await buy(aidForWeek)).toMatchObject({ failure: null });
  expect(client.countRequests('Order')).toBe(1);
  clock.set(clock.now() + direction * (longestAnswerTime + 5000));
  expect(await buy()).toMatchObject({ data: { orderId: 9 } });
});

test('as long as the host waits for the answer to an order, no other gift can be bought', async () => {
  onTestFinished(() => clock.set(null));
  const answer = new Signal();
  client.answers.Order = () => answer.reached.then(() => null);
  const firstPurchase = buy();
  await vi.waitUntil(() => client.countRequests('Order') === 1);
  await vi.advanceTimersByTimeAsync(replyTimeout);
  await firstPurchase;
  client.answers.Order = { orderId: 9 };
  clock.pass(2 * longestArrivalTime);
  expect(await buy()).toMatchObject({ failure: { message: '请稍后重试' } });
  answer.complete();
  await vi.waitUntil(async () => (await buy())?.data);
  expect(client.countRequests('Order')).toBe(2);
});

test.each(['checks orders', 'buys again'])(
  'a restarted client that %s finds that the unanswered order went through',
  async (nextStep) => {
    client.answers.Order = () => {
      orders.unshift({ orderId: 8, product: { id: 1 } });
      return noAnswer();
    };
    void buy();
    await vi.waitUntil(() => client.countRequests('Order') === 1);
    purchases = new Purchases();
    if (nextStep === 'buys again') expect(await buy()).toEqual({ data: null, failure: null });
    else await purchases.settle();
    expect(toast).toHaveBeenCalledTimes(nextStep === 'buys again' ? 0 : 1);
    client.answers.Order = { orderId: 9 };
    expect(await buy()).toMatchObject({ data: { orderId: 9 } });
    expect(client.countRequests('Order')).toBe(2);
  },
);

test('something else that is ordered while an order is under way has to be ordered again', async () => {
  client.answers.DebitEquipment = {};
  const release = client.holdAnswers();
  const firstPurchases = Promise.all([buy(aidForWeek), buy(aidForWeek)]);
  const secondPurchase = buy(aidForMonth);
  release();
  expect(await firstPurchases).toEqual(Array(2).fill({ data: expect.anything(), failure: null }));
  expect(await secondPurchase).toMatchObject({ failure: null, notice: '之前的兑换已成功，本次尚未兑换' });
  expect(client.countRequests('DebitEquipment')).toBe(1);
  expect(await buy(aidForMonth)).toEqual({ data: expect.anything(), failure: null });
});

test('while the client checks whether an unanswered order went through, it sends no other order', async () => {
  client.answers.Order = noAnswer;
  const firstPurchase = buy();
  await vi.waitUntil(() => client.countRequests('Order') === 1);
  await vi.advanceTimersByTimeAsync(replyTimeout);
  await firstPurchase;
  orders.unshift({ orderId: 8, product: { id: 1 } });
  const release = client.holdAnswers();
  const settling = purchases.settle();
  const taps = [buy(), buy(gift, { phone: '13900000001' }), buy({ productId: 2 })];
  release();
  await settling;
  expect(await Promise.all(taps)).toEqual([
    { data: null, failure: null },
    { data: null, failure: null, notice: '之前的兑换已成功，将按原收货信息寄出' },
    { data: null, failure: null, notice: '之前的兑换已成功，本次尚未兑换', isStillToBuy: true },
  ]);
  expect([client.countRequests('Order'), toast.mock.calls]).toEqual([1, []]);
});

test('a refused list of orders is requested ever more rarely, and word roots can be bought meanwhile', async () => {
  Object.assign(client.answers, { Order: null, DebitEquipment: {} });
  await buy();
  client.answers.GetMyOrders = { errNo: 5 };
  expect((await buy())?.failure).toBeTruthy();
  expect((await buy(aidForWeek))?.failure).toBeNull();
  const before = client.countRequests('GetMyOrders');
  const time = clock.now();
  for (let minutes = 1; minutes <= 60; minutes++) {
    clock.set(time + minutes * 60_000);
    await vi.advanceTimersByTimeAsync(60_000);
  }
  clock.set(null);
  expect(client.countRequests('GetMyOrders') - before).toBeLessThan(10);
});

test.each([
  ['broken JSON', '{"ware":{"prod'],
  ['an empty object', '{}'],
  ['an object with a number for its ware', '{"ware":7,"earlier":[],"time":1}'],
])('a pending order that the phone has stored as %s stops no purchase', async (_, text) => {
  await (await SpUtil.getInstance()).putString(`${SpKeys.openOrder}${learnerId}`, text);
  client.answers.Order = { orderId: 9 };
  expect(await buy()).toMatchObject({ data: { orderId: 9 } });
});

test('a purchase that isn’t sent yet is dropped when another learner signs in', async () => {
  client.answers.Order = {};
  const release = client.holdAnswers();
  const purchase = buy();
  await vi.waitUntil(() => client.countRequests('GetMyOrders') === 1);
  await client.signIn(++learnerId);
  release();
  expect(await purchase).toBeNull();
  await purchases.settle();
  expect([client.countRequests('Order'), client.countRequests('GetMyOrders')]).toEqual([0, 1]);
});

test('an order that never reached the service can be made again at once', async () => {
  client.answers.Order = null;
  await buy();
  client.answers.Order = { orderId: 9 };
  expect(await buy()).toMatchObject({ data: { orderId: 9 } });
});

test('a refused purchase fails with the service’s reason, and can be tried again', async () => {
  client.answers.Order = { errNo: 5, errTips: '奖学金余额不足' };
  expect(await buy()).toMatchObject({ failure: { message: '奖学金余额不足' } });
  client.answers.Order = {};
  expect(await buy()).toMatchObject({ data: { errNo: 0 } });
});
