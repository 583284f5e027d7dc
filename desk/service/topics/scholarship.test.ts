import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

const coinsOf = async (phone: TestPhone) => (await phone.ask('GetProductList')).userCoins;

test('an order costs its price, stands in the list, and is refused without the coins', async () => {
  const phone = new TestPhone();
  const routeInfo = { receiver: '小满', phone: '139', cityZone: '上海', fullAddress: '南京路2号' };
  const { orderId } = await phone.ask('Order', { productId: 2, routeInfo });
  expect(await coinsOf(phone)).toBe(5000 - 3600);
  const { orderList } = await phone.ask('GetMyOrders', { count: 10 });
  expect(orderList[0]).toMatchObject({ orderId, product: { coinPrice: 3600 } });
  const expenses = await phone.ask('GetRevenueList', { count: 12, revenueType: 2 });
  expect(expenses.coinRecords[0]?.coins).toBe(-3600);
  expect(await phone.ask('ConfirmOrder', { productId: 1 })).toMatchObject({ routeInfo });
  expect(await phone.ask('Order', { productId: 2 })).toMatchObject({ errNo: 5, errTips: '奖学金余额不足' });
});

test('the records of coins add up to the balance', async () => {
  const phone = new TestPhone();
  const all = { count: 1000 };
  const { coinRecords: income } = await phone.ask('GetRevenueList', { ...all, revenueType: 1 });
  const { coinRecords: expenses } = await phone.ask('GetRevenueList', { ...all, revenueType: 2 });
  const failed = 2;
  const valid = [...income, ...expenses].filter(({ status }) => status !== failed);
  expect(valid.reduce((sum, { coins }) => sum + coins, 0)).toBe(await coinsOf(phone));
});

test('a withdrawal gives its coins back when it is left half-way, but not once it has gone through', async () => {
  const phone = new TestPhone(undefined, '2026-05-20T10:00');
  const amounts = async () => (await phone.ask('PrepareWithdraw')).withdrawList.map(({ cents }) => cents);
  expect((await phone.ask('ConfirmWithdraw', { cents: 300 })).cjUrl).toMatch(/^https:.*cents=300$/);
  expect(await coinsOf(phone)).toBe(2000);
  await phone.ask('TryCloseWithdraw');
  expect(await coinsOf(phone)).toBe(5000);
  expect(await amounts()).toEqual([300, 500, 1250]);

  await phone.ask('ConfirmWithdraw', { cents: 300 });
  phone.headers['x-desk-clock'] = String(Date.parse('2026-05-20T10:05'));
  expect(await coinsOf(phone)).toBe(5000);

  await phone.ask('ConfirmWithdraw', { cents: 300 });
  await phone.fetch('/c/withdrawal', { method: 'POST' });
  await phone.ask('TryCloseWithdraw');
  expect(await coinsOf(phone)).toBe(2000);
  expect(await amounts()).toEqual([500, 1250]);
  expect(await phone.ask('ConfirmWithdraw', { cents: -100 })).toMatchObject({ errNo: 5 });
});

test('clocking in brings coins once a day, times what the team has earned', async () => {
  const phone = new TestPhone();
  expect(await phone.ask('ClockIn')).toMatchObject({ coins: 30, coinTimes: 3, conseClockInDays: 4 });
  expect(await phone.ask('ClockIn')).toMatchObject({ coins: 0, coinTimes: 3, conseClockInDays: 4 });
  expect(await coinsOf(phone)).toBe(5090);
});
