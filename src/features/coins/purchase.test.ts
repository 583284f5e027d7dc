import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { service } from '~/data/service';
import { TestService } from '~/data/service.testing';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { TaskManager } from '../tasks/task-manager';
import { askForPrices, buy, lostAfter } from './purchase';

let client: TestService;
let balance: number;
let learner = 900n;
const order = (item = 'gift') => buy(item, () => service.Order({ productId: 1 }));

beforeEach(async () => {
  client = new TestService();
  await client.signIn(++learner);
  balance = 1000;
  client.answers.GetEquipmentList = () => ({ myCoins: balance });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => vi.useRealTimers());

/** The service never answers. It takes the coins at once, or after the phone has given up. */
test.each(['at once', 'late'])('what is paid %s is not paid again, though the answer never comes', async (moment) => {
  client.answers.Order = () => {
    if (moment === 'at once') balance = 700;
    return new Promise<null>(() => {});
  };
  const first = order();
  await vi.waitUntil(() => client.countOf('Order') === 1);
  // Whoever leaves the page meanwhile sees the new balance, and asks for the same thing when coming back to it.
  expect(TaskManager.needRefresh()).toBe(true);
  const second = order();
  await vi.advanceTimersByTimeAsync(lostAfter);
  expect(await second).toBe(await first);
  expect((await first).isPaid).toBe(moment === 'at once');
  if (moment === 'late') {
    balance = 700;
    expect(await order()).toEqual({ isPaid: true, answer: null });
  }
  expect(client.countOf('Order')).toBe(1);
});

test('the next balance tells how a doubtful purchase has ended, and another one is a purchase of its own', async () => {
  const toast = vi.spyOn(ToastUtil, 'showShortToast').mockReturnValue(null as never);
  client.answers.Order = () => {
    client.answers.GetEquipmentList = null;
    balance = 700;
    return null;
  };
  expect((await order()).isPaid).toBe(false);
  client.answers.GetEquipmentList = () => ({ myCoins: balance });
  await askForPrices(1);
  expect(toast.mock.calls).toEqual([['兑换成功']]);
  client.answers.Order = { orderId: 8 };
  expect(await order()).toMatchObject({ isPaid: true, answer: { orderId: 8 } });
});

test('a refusal is told, and the next try is a purchase of its own', async () => {
  client.answers.Order = { errNo: 5, errTips: '奖学金余额不足' };
  expect(await order()).toMatchObject({ isPaid: false, failure: { message: '奖学金余额不足' } });
  balance = 900;
  client.answers.Order = {};
  expect(await order()).toMatchObject({ isPaid: true, answer: { errNo: 0 } });
});
