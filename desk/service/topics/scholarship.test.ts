import { expect, test } from 'vitest';
import { ExerciseType } from '~/features/session/exercise-type';
import { stringifyJson } from '~/toolkit/json';
import { dictionary } from '../dictionary';
import { TestPhone } from '../service.testing';

const coinsOf = async (phone: TestPhone) => (await phone.ask('GetProductList')).userCoins;

test('an order costs its price and is listed, and is refused without enough coins', async () => {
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

test("an order's page tells when the gift is sent, and where to, even after orders to other addresses", async () => {
  const phone = new TestPhone();
  const { orderList } = await phone.ask('GetMyOrders', { count: 30 });
  const routeInfo = { receiver: '小满', phone: '139', cityZone: '上海', fullAddress: '南京路2号' };
  const { orderId } = await phone.ask('Order', { productId: 6, routeInfo });
  const orderPage = async (id = 0) => (await phone.fetch(`/c/exchange_detail?order_id=${id}`)).text();
  const oldest = await orderPage(orderList.at(-1)?.orderId);
  expect(oldest).toContain('已于4月6日寄出');
  expect(oldest).toContain('文三路1号');
  expect(await orderPage(orderId)).toMatch(/5个工作日内寄出.*南京路2号/s);
  phone.headers['x-desk-clock'] = String(Date.parse('2026-05-24T10:00'));
  expect(await orderPage(orderId)).toContain('已于5月23日寄出');
});

test('a sale counts its days down and ends, and an order costs what its page has shown', async () => {
  const phone = new TestPhone();
  const cupPriceOn = async (day: string) => {
    phone.headers['x-desk-clock'] = String(Date.parse(`${day}T10:00`));
    const { isDiscount, discountPrice, discountRemainDays, coinPrice } =
      (await phone.ask('GetProductList')).productList.find(({ id }) => id === 2) ?? {};
    return isDiscount ? [discountPrice, discountRemainDays] : [coinPrice];
  };
  expect(await cupPriceOn('2026-05-27')).toEqual([3600, 2]);
  expect(await cupPriceOn('2026-05-28')).toEqual([3600, 1]);
  await phone.ask('ConfirmOrder', { productId: 2 });
  expect(await cupPriceOn('2026-05-29')).toEqual([4500]);
  await phone.ask('Order', { productId: 2 });
  expect(await coinsOf(phone)).toBe(5000 - 3600);

  await phone.setScenario('some months in');
  await phone.ask('ConfirmOrder', { productId: 2 });
  await phone.ask('Order', { productId: 2 });
  expect(await coinsOf(phone)).toBe(5000 - 4500);
});

test('words show their roots only for the days that were bought, also in questions', async () => {
  const phone = new TestPhone();
  const vocId = dictionary.lookUp('ancient')?.id ?? 0n;
  const roots = async () => (await phone.ask('GetVideoUnit', { vocId })).videoUnit?.vocMeta?.morpheme;
  const questions = async () =>
    stringifyJson(await phone.ask('GetAdvancedExercises', { exerciseCapable: ExerciseType.all }));
  expect(await roots()).toBeUndefined();
  expect(await questions()).not.toContain('"morpheme"');
  await phone.ask('DebitEquipment', { subId: 1 });
  expect(await questions()).toContain('"morpheme"');
  phone.headers['x-desk-clock'] = String(Date.parse('2026-05-27T09:59'));
  expect(await roots()).toBeDefined();
  phone.headers['x-desk-clock'] = String(Date.parse('2026-05-27T10:00'));
  expect(await roots()).toBeUndefined();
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

test.each([
  ['learns the words, then clocks in,', 'plan done', 'ClockIn'],
  ['clocks in, then learns the words,', 'ClockIn', 'plan done'],
])('a learner who %s is paid each day, and once for the first clock-in', async (_, ...steps) => {
  const phone = new TestPhone(undefined, '2026-05-20T10:00');
  phone.headers['x-desk-newcomer'] = 'yes';
  await phone.setScenario('AI book not begun');
  const doStep = (step: string) => (step === 'ClockIn' ? phone.ask(step) : phone.setScenario(step));
  const isDayDone = async () => (await phone.ask('GetProductList')).scholarshipTaskList[1]?.taskStatus;
  const incomes = async () => {
    const { coinRecords } = await phone.ask('GetRevenueList', { count: 100, revenueType: 1 });
    return coinRecords
      .map(({ description, coins }) => `${description} ${coins}`)
      .filter((text) => !/打卡奖励|新人礼包/.test(text));
  };
  await doStep(steps[0]);
  expect(await isDayDone()).toBe(0);
  for (const step of [steps[1], ...steps]) await doStep(step);
  expect(await isDayDone()).toBe(1);
  expect((await incomes()).sort()).toEqual(['完成今日学习 50', '第一次打卡 100']);
  phone.headers['x-desk-clock'] = String(Date.parse('2026-05-21T10:00'));
  for (const step of steps) await doStep(step);
  expect((await incomes()).sort()).toEqual(['完成今日学习 50', '完成今日学习 50', '第一次打卡 100']);
});

test('a daily count lowered to the words learned so far completes the day, which is then paid', async () => {
  const phone = new TestPhone();
  await phone.ask('ClockIn');
  const balance = await coinsOf(phone);
  const { vocPackageList } = await phone.ask('GetMyPackPlan');
  await phone.ask('UpdateMyPlan', { plan: { vocPackage: vocPackageList[0]?.vocPackage, planCount: 4 } });
  expect(await coinsOf(phone)).toBe(balance + 50);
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

test('clocking in brings coins once a day, multiplied by the team’s rate', async () => {
  const phone = new TestPhone();
  expect(await phone.ask('ClockIn')).toMatchObject({ coins: 40, coinTimes: 4, conseClockInDays: 4 });
  expect(await phone.ask('ClockIn')).toMatchObject({ coins: 0, coinTimes: 4, conseClockInDays: 4 });
  expect(await coinsOf(phone)).toBe(5160);
});
