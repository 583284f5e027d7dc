import * as m from '~/data/messages';
import { pageUrl, pictureUrl } from '../addresses';
import type { Answers } from '../answers';
import { dayAfter } from '../learner/days';
import type { Learner } from '../learner/learner';
import {
  coinsPerCent,
  dailyTaskId,
  firstClockInTaskId,
  type Product,
  products,
  rootPrices,
  type Task,
  tasks,
  withdrawalAmounts,
} from '../sample/shop';
import { clientLink } from '../sharing';

const dayLength = 24 * 60 * 60 * 1000;
const giftCoins = 88;

export const scholarship = {
  GetProductList: (learner) => ({
    userCoins: learner.wallet.coins,
    userCents: Math.floor(learner.wallet.coins / coinsPerCent),
    scholarshipTaskList: tasks.map((task) => ({
      ...task,
      ...(isDone(learner, task) && { taskStatus: 1, buttonText: '已完成' }),
      conseClockInTask:
        task.taskType === m.ScholarshipTaskType.ConseClockIn
          ? {
              clockInPath: learner.calendar.clockInPath(dayAfter(learner.today, 1), learner.today),
              conseClockInDays: daysInRow(learner),
              todayIsClocked: Number(learner.day.clockIn !== null),
            }
          : undefined,
    })),
    equipmentZone: [wordRoots(learner)],
    productList: products.map((product) => offerOf(product, learner.today)),
  }),

  UpdateScholarshipTask: (learner, { taskId, ignoreScholarship }) => ({
    coins: finishTask(learner, taskId, { isPaid: !ignoreScholarship }),
  }),

  GetRevenueList: ({ wallet }, { offset, count, revenueType }) => {
    const records = wallet.records.filter(({ coins }) => (revenueType === 2 ? coins < 0 : coins > 0));
    return { ...pageFields(records.length, offset, count), coinRecords: records.slice(offset, offset + count) };
  },

  PrepareWithdraw: ({ wallet }) => ({
    myCoins: wallet.coins,
    cents: Math.floor(wallet.coins / coinsPerCent),
    withdrawList: withdrawalAmounts
      .filter(({ newUserGift }) => !newUserGift || !wallet.hasWithdrawn)
      .map((packet) => ({ ...packet, coins: packet.cents * coinsPerCent })),
  }),

  /** Holds the coins back, and names the page that completes the withdrawal. */
  ConfirmWithdraw: (learner, { cents }) => {
    const coins = cents * coinsPerCent;
    if (!withdrawalAmounts.some((packet) => packet.cents === cents)) return { errNo: 5, errTips: '请选择提现金额' };
    if (coins > learner.wallet.coins) return { errNo: 5, errTips: '奖学金余额不足' };
    learner.wallet.withdraw(coins, learner.now);
    return { cjUrl: pageUrl(`/c/withdrawal?cents=${cents}`) };
  },

  TryCloseWithdraw: ({ wallet }) => {
    wallet.cancelWithdrawal();
    return {};
  },

  ConfirmOrder: (learner, { productId }) => {
    const product = products.find(({ id }) => id === productId);
    if (!product) return { errNo: 5, errTips: '这件奖品已经下架了' };
    learner.pricesShown.set(productId, priceOf(product, learner.today));
    return { product: offerOf(product, learner.today), routeInfo: learner.address ?? undefined };
  },

  Order: (learner, { productId, routeInfo }) => {
    const product = products.find(({ id }) => id === productId);
    if (!product) return { errNo: 5, errTips: '这件奖品已经下架了' };
    const price = learner.pricesShown.get(productId) ?? priceOf(product, learner.today);
    if (price > learner.wallet.coins) return { errNo: 5, errTips: '奖学金余额不足' };
    const id = 100_001 + learner.orders.length;
    learner.wallet.add(-price, `兑换${product.displayTitle}`, learner.now);
    if (routeInfo) learner.address = routeInfo;
    learner.orders.unshift({ id, productId, coins: price, createTime: learner.nowInSeconds, address: learner.address });
    return { orderId: id };
  },

  GetMyOrders: ({ orders }, { offset, count }) => ({
    ...pageFields(orders.length, offset, count),
    orderList: orders.slice(offset, offset + count).map(({ id, productId, coins, createTime }) => {
      const product = products.find((other) => other.id === productId);
      return {
        orderId: id,
        createTime,
        product: product && { ...productMessage(product), coinPrice: coins },
      };
    }),
  }),

  GetEquipmentList: ({ wallet }) => ({
    priceList: rootPrices.map((price) => ({ ...price, coins: BigInt(price.coins) })),
    myCoins: wallet.coins,
  }),

  DebitEquipment: (learner, { subId }) => {
    const price = rootPrices.find(({ id }) => id === subId);
    if (!price || price.coins > learner.wallet.coins) return { errNo: 5, errTips: '奖学金余额不足' };
    learner.wallet.add(-price.coins, `词根助记${price.addDays}天`, learner.now);
    learner.rootsPaidUntil = Math.max(learner.now, learner.rootsPaidUntil) + price.addDays * dayLength;
    return {};
  },
} satisfies Partial<Answers>;

/** Pays the task of the first clock-in, and the daily task once both the day's words and its clock-in are done. */
export function payForStudy(learner: Learner, date: string, time: number): void {
  const { clockIn, isPlanDone } = learner.calendar.openDay(date);
  if (clockIn && learner.calendar.clockInCount === 1) finishTask(learner, firstClockInTaskId, { date, time });
  if (clockIn && isPlanDone) finishTask(learner, dailyTaskId, { date, time });
}

/** Marks a task as done, and gives the coins that it brought. It pays once, the daily task once a day. */
export function finishTask(
  learner: Learner,
  taskId: number,
  { isPaid = true, date = learner.today, time = learner.now } = {},
): number {
  const task = tasks.find((other) => other.taskId === taskId);
  const lastDay = learner.doneTasks.get(taskId);
  if (!task || (taskId === dailyTaskId ? lastDay === date : lastDay)) return 0;
  learner.doneTasks.set(taskId, date);
  const coins = task.coins === 1 ? giftCoins : task.coins;
  if (isPaid) learner.wallet.add(coins, task.title, time);
  return isPaid ? coins : 0;
}

const pageFields = (total: number, offset: number, count: number) => ({
  hasMore: Number(offset + count < total),
  nextOffset: Math.min(total, offset + count),
});

function isDone({ calendar, day, doneTasks, wallet }: Learner, { taskId, taskType }: Task): boolean {
  if (taskType === m.ScholarshipTaskType.FirstWithdraw) return wallet.hasWithdrawn;
  if (taskType === m.ScholarshipTaskType.TodayClockIn) return day.isPlanDone && day.clockIn !== null;
  if (taskType === m.ScholarshipTaskType.FirstClockIn) return calendar.clockInCount > 0;
  return doneTasks.has(taskId);
}

/** The days in a row with a clock-in. Until the learner clocks in today, the streak up to yesterday counts. */
const daysInRow = ({ calendar, today }: Learner) =>
  calendar.streakUpTo(today) || calendar.streakUpTo(dayAfter(today, -1));

const productMessage = ({ sale, ...product }: Product) => ({
  ...product,
  picUrl: pictureUrl(`products/${product.id}`),
});

function offerOf(product: Product, today: string) {
  const { sale } = product;
  const date = Number(today.slice(-2));
  const isOnSale = sale && date >= sale.from && date <= sale.to;
  return {
    ...productMessage(product),
    ...(isOnSale && {
      isDiscount: 1,
      discountPrice: sale.coins,
      discountRemainDays: sale.to - date + 1,
      discountDesc: '限时特惠',
    }),
  };
}

function priceOf(product: Product, today: string): number {
  const { coinPrice, discountPrice = coinPrice } = offerOf(product, today);
  return discountPrice;
}

/** The only equipment on sale: the word roots, which help to remember words. */
function wordRoots({ hasRoots, rootsPaidUntil }: Learner) {
  const { EquipmentNotPay, EquipmentUsing, EquipmentExpired } = m.EquipmentStatus;
  return {
    equipmentType: m.EquipmentType.EquipmentMorpheme,
    displayTitle: '词根助记',
    desc: '7天起兑',
    picUrl: pictureUrl('products/roots'),
    coinPrice: rootPrices[0]?.coins,
    status: hasRoots ? EquipmentUsing : rootsPaidUntil ? EquipmentExpired : EquipmentNotPay,
    isPaid: Number(hasRoots),
    schema: clientLink('root_sell_page'),
  };
}
