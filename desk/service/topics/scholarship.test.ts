import { expect, test } from 'vitest';
import { TestPhone } from '../service.testing';

const coinsOf = async (phone: TestPhone) => (await phone.ask('GetProductList')).userCoins;

test('an order costs its price, stands in the list, and is refused without the coins', async () => {
  const phone = new TestPhone();
  const routeInfo = { receiver: '小满', phone: '139', cityZone: '上海', fullAddress: '南京路2号' };
  const { orderId } = await phone.ask('Order', { productId: 2, routeInfo });
  expect(await coinsOf(phone)).toBe(5000 - 3600);
  expect((await phone.ask('GetMyOrders', { count: 10 })).orderList[0]?.orderId).toBe(orderId);
  const expenses = await phone.ask('GetRevenueList', { count: 12, revenueType: 2 });
  expect(expenses.coinRecords[0]?.coins).toBe(-3600);
  expect(await phone.ask('ConfirmOrder', { productId: 1 })).toMatchObject({ routeInfo });
  expect(await phone.ask('Order', { productId: 2 })).toMatchObject({ errNo: 5, errTips: '奖学金余额不足' });
});

test('a withdrawal that is left half-way gives its coins back', async () => {
  const phone = new TestPhone();
  expect((await phone.ask('ConfirmWithdraw', { cents: 300 })).cjUrl).toMatch(/^https:.*cents=300$/);
  expect(await coinsOf(phone)).toBe(2000);
  await phone.ask('TryCloseWithdraw');
  expect(await coinsOf(phone)).toBe(5000);
});

test('clocking in brings coins once a day, times what the team has earned', async () => {
  const phone = new TestPhone();
  expect(await phone.ask('ClockIn')).toMatchObject({ coins: 30, coinTimes: 3, conseClockInDays: 4 });
  expect(await phone.ask('ClockIn')).toMatchObject({ coins: 0, conseClockInDays: 4 });
  expect(await coinsOf(phone)).toBe(5090);
});
