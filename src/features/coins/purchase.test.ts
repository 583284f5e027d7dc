import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { service } from '~/data/service';
import { TestService } from '~/data/service.testing';
import { lostAfter, Purchase } from './purchase';

let client: TestService;
let balance: number;
const buy = (purchase: Purchase) => purchase.pay(() => service.DebitEquipment({ subId: 1 }));

beforeEach(async () => {
  client = new TestService();
  await client.signIn();
  balance = 1000;
  client.answers.GetEquipmentList = () => ({ myCoins: balance });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
});
afterEach(() => vi.useRealTimers());

/** The service never answers. It takes the coins at once, or after the phone has given up. */
test.each(['at once', 'late'])('what is paid %s is not paid again, though the answer never comes', async (moment) => {
  client.answers.DebitEquipment = () => {
    if (moment === 'at once') balance = 700;
    return new Promise<null>(() => {});
  };
  const purchase = new Purchase();
  const first = buy(purchase);
  await vi.waitUntil(() => client.countOf('DebitEquipment') === 1);
  await vi.advanceTimersByTimeAsync(lostAfter);
  expect((await first).isPaid).toBe(moment === 'at once');
  if (moment === 'late') {
    balance = 700;
    expect(await buy(purchase)).toEqual({ isPaid: true, answer: null });
  }
  expect(client.countOf('DebitEquipment')).toBe(1);
});

test('a refusal is told, and the next try is a purchase of its own', async () => {
  client.answers.DebitEquipment = { errNo: 5, errTips: '奖学金余额不足' };
  const purchase = new Purchase();
  expect(await buy(purchase)).toMatchObject({ isPaid: false, failure: { message: '奖学金余额不足' } });
  balance = 900;
  client.answers.DebitEquipment = {};
  expect(await buy(purchase)).toMatchObject({ isPaid: true, answer: { errNo: 0 } });
});
