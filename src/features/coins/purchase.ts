import type { CoinRecord, Order, RouteInfo } from '~/data/messages';
import { Preference } from '~/data/preference';
import { readKept } from '~/data/read-kept';
import { longestAnswerTime, type Reply, replyTimeout } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { type Loaded, type LoadFailure, load } from '~/kit/pages/load';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { clamp } from '~/toolkit/animation/curves';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { clock, Timer, within } from '~/toolkit/clock';
import { isJsonMap, packJson } from '~/toolkit/json';
import { generateMd5 } from '~/toolkit/md5';
import { RevenueType, withdrawalEvent } from './coin-records';

const pendingGiftOrder = new Preference<string>(SpKeys.openOrder, '', 'learner');
const pendingAidOrder = new Preference<string>(SpKeys.openAidOrder, '', 'learner');

/**
 * The shortest time, in milliseconds, after which a timer checks again on a pending order, whose answer hasn't come.
 * Also the time after which a timer tries again to close a withdrawal.
 */
export const shortestRetryDelay = 30_000;
/** Milliseconds in which an order reaches the service, if at all. */
export const longestArrivalTime = 300_000;
/** A request that fails within this many milliseconds has never left the phone. */
const unsentFailureTime = 1000;
/** The longest time, in milliseconds, after which a timer checks again. The time grows with the order's age. */
const longestRetryDelay = 3_600_000;
/** Seconds that lie at most between a gift's order and its expense in the coin records. */
const longestBookingDelay = 5;
/** How many entries to load from the top of a list to find all that are new. */
const newestCount = 20;

/** What coins buy: a gift, or a study aid for some days. An aid for a week is another ware than one for a month. */
export type Ware = { productId: number } | { equipmentType: number; subId: number; coins: bigint };

/**
 * The service's answer to a purchase. `data` is null if the coins are spent but the answer was lost. `notice` tells the
 * learner that an earlier order went through in place of this one. If that order was for something else, `isStillToBuy`
 * is true, and this purchase can still be made.
 */
export type PurchaseResult<T> = Loaded<T | null> & { notice?: string; isStillToBuy?: boolean };

/** An order, as the phone keeps it while its answer hasn't come. */
interface PendingOrder {
  ware: Ware;
  /** A hash of the address: it tells two addresses apart, and keeps neither on the phone. */
  addressMark: string;
  /** The purchases of the same ware that the service listed before this order. */
  earlier: bigint[];
  time: number;
  /** Whether the order may have left the phone. If the request failed at once, it hasn't. */
  isOnItsWay: boolean;
}

/** Which order went through, and the service's answer to it where there is one. */
type Outcome<T> = { data: T | null; failure: null; order: PendingOrder } | { data: null; failure: LoadFailure };

/**
 * Buys gifts, or study aids, and takes care not to pay twice. The service can't tell when the same order comes again,
 * so the phone notes each order before it is sent. If the answer is lost, this looks for the purchase in the service's
 * lists, if need be in the next run of the client.
 */
class Buyer {
  /** One order at a time: with two, a new purchase in the service's lists could come from either. */
  private readonly _queue = new AsyncMutex();
  private readonly _purchasesUnderWay = new Map<string, Promise<Outcome<unknown> | null>>();
  /** The last order that went through. */
  private _lastOrder: PendingOrder | null = null;
  /** The times of the orders that the host hasn't answered yet. Without a network, it may send one only minutes later. */
  private readonly _unansweredOrders = new Set<number>();
  private readonly _checkTimer = new Timer(shortestRetryDelay, () => void this.settle());

  constructor(private readonly _pendingOrder: Preference<string>) {}

  async buy<T>(ware: Ware, addressMark: string, send: () => Promise<Reply<T>>): Promise<PurchaseResult<T> | null> {
    const key = wareKey(ware);
    let purchase = this._purchasesUnderWay.get(key);
    if (!purchase) {
      const isSameLearner = User.instance.watchLearner();
      const lastOrder = this._lastOrder;
      purchase = this._queue
        .run(() => this._buy({ ware, addressMark }, send, isSameLearner, lastOrder))
        .finally(() => this._purchasesUnderWay.delete(key));
      this._purchasesUnderWay.set(key, purchase);
    }
    const outcome = (await purchase) as Outcome<T> | null;
    if (!outcome || outcome.failure) return outcome;
    const { data, order } = outcome;
    const spent = { data: null, failure: null };
    if (wareKey(order.ware) !== key) return { ...spent, notice: '之前的兑换已成功，本次尚未兑换', isStillToBuy: true };
    if (order.addressMark !== addressMark) return { ...spent, notice: '之前的兑换已成功，将按原收货信息寄出' };
    return { data, failure: null };
  }

  private async _buy<T>(
    wish: Pick<PendingOrder, 'ware' | 'addressMark'>,
    send: () => Promise<Reply<T>>,
    isSameLearner: () => boolean,
    lastOrder: PendingOrder | null,
  ): Promise<Outcome<T> | null> {
    const failure = await this._checkPendingOrder();
    if (!isSameLearner()) return null;
    // An earlier order has gone through since the tap for this one. The learner may not want both, so this isn't sent.
    if (this._lastOrder && this._lastOrder !== lastOrder) return { data: null, failure: null, order: this._lastOrder };
    if (failure) return { data: null, failure };

    const purchasesBefore = await listPurchases(wish.ware);
    if (purchasesBefore.failure) return purchasesBefore;
    if (!isSameLearner()) return null;
    const order: PendingOrder = { ...wish, earlier: purchasesBefore.data, time: clock.now(), isOnItsWay: true };
    await this._pendingOrder.save(packJson(order));
    if (!isSameLearner()) return null;
    const began = clock.steady();
    this._unansweredOrders.add(order.time);
    const sent = send().finally(() => {
      this._unansweredOrders.delete(order.time);
      order.isOnItsWay = clock.steady() - began > unsentFailureTime;
    });
    const reply = await within(replyTimeout, sent);
    if (!isSameLearner()) return null;
    if (reply) void this._pendingOrder.save('');
    else {
      void this._pendingOrder.save(packJson(order));
      await this._checkPendingOrder();
      if (this._lastOrder !== lastOrder) return { data: null, failure: null, order };
    }
    const outcome = await load(Promise.resolve(reply));
    if (outcome.failure) return outcome;
    this._lastOrder = order;
    return { ...outcome, order };
  }

  settle(): Promise<unknown> {
    return this._queue.run(() => this._checkPendingOrder());
  }

  /**
   * Finds out whether the pending order went through. If so, a toast tells the learner, unless a call of `buy` is under
   * way, whose result tells it. Gives a failure as long as no other order may be sent.
   */
  private async _checkPendingOrder(): Promise<LoadFailure | null> {
    const isSameLearner = User.instance.watchLearner();
    const order = readKept(await this._pendingOrder.read(), isOrder);
    if (!order) return null;
    // Looked up before the service's lists are loaded, which may lack an order that arrives in the meantime.
    const isUnanswered = this._unansweredOrders.has(order.time);
    const { data, failure } = await findNewPurchases(order);
    if (!isSameLearner()) return null;
    const age = clock.since(order.time);
    if (data?.length) {
      void this._pendingOrder.save('');
      this._lastOrder = order;
      if (!this._purchasesUnderWay.size) ToastUtil.showShortToast(S.coins.bought);
      serviceChanges.coins.notifyListeners();
    } else if (!failure && !isUnanswered && age > longestArrivalTime) void this._pendingOrder.save('');
    else {
      this._checkTimer.start(clamp(age, shortestRetryDelay, longestRetryDelay));
      // Stops a new order while the pending one may still arrive: the learner would pay for both.
      const mayArrive = isUnanswered || (order.isOnItsWay && age < longestAnswerTime);
      return mayArrive ? (await load(Promise.resolve(null))).failure : failure;
    }
    return null;
  }
}

/** Buys gifts and aids for coins. A pending order for a gift doesn't hold up one for an aid, nor the other way round. */
export class Purchases {
  static readonly instance = new Purchases();

  private readonly _gifts = new Buyer(pendingGiftOrder);
  private readonly _aids = new Buyer(pendingAidOrder);

  /** Buys something once, even if its page is opened again meanwhile. Null if the learner has changed by then. */
  buy<T>(
    ware: Ware,
    send: () => Promise<Reply<T>>,
    address: Partial<RouteInfo> = {},
  ): Promise<PurchaseResult<T> | null> {
    const buyer = 'productId' in ware ? this._gifts : this._aids;
    return buyer.buy(ware, generateMd5(packJson(address)).slice(0, 8), send);
  }

  /** Finds out what became of orders whose answers never came, and tells the learner if one went through. */
  async settle(): Promise<void> {
    await Promise.all([this._gifts.settle(), this._aids.settle()]);
  }
}

const isOrder = ({ ware, earlier, time }: PendingOrder) =>
  isJsonMap(ware) && Array.isArray(earlier) && Number.isFinite(time);

const wareKey = (ware: Ware) => `${User.instance.userId} ${packJson(ware)}`;

/** The purchases of the ordered ware that the service lists now, but didn't list before the order. */
async function findNewPurchases({ ware, earlier }: PendingOrder): Promise<Loaded<bigint[]>> {
  const { data, failure } = await listPurchases(ware);
  if (failure) return { data: null, failure };
  const newPurchases = data.filter((purchase) => !earlier.includes(purchase));
  if ('productId' in ware || !newPurchases.length) return { data: newPurchases, failure: null };
  // The expense for an aid is recognised by its price, which a gift may have, too.
  const gifts = await listGifts();
  if (gifts.failure) return gifts;
  const isGift = (time: bigint) =>
    gifts.data.some(
      ({ product, createTime }) =>
        [product?.coinPrice, product?.discountPrice].includes(Number(ware.coins)) &&
        Math.abs(Number(createTime - time)) <= longestBookingDelay,
    );
  return { data: newPurchases.filter((time) => !isGift(time)), failure: null };
}

async function listGifts(): Promise<Loaded<Order[]>> {
  const { data, failure } = await load(within(replyTimeout, service.GetMyOrders({ count: newestCount })));
  return failure ? { data: null, failure } : { data: data.orderList, failure: null };
}

/** The purchases of a ware that the service lists: gifts by the order's id, aids by the time of the expense. */
async function listPurchases(ware: Ware): Promise<Loaded<bigint[]>> {
  if ('productId' in ware) {
    const { data, failure } = await listGifts();
    if (failure) return { data: null, failure };
    const orders = data.filter(({ product }) => product?.id === ware.productId);
    return { data: orders.map(({ orderId }) => BigInt(orderId)), failure: null };
  }
  const request = { count: newestCount, revenueType: RevenueType.expense };
  const { data, failure } = await load(within(replyTimeout, service.GetRevenueList(request)));
  if (failure) return { data: null, failure };
  const isPurchase = ({ coins, eventType }: CoinRecord) =>
    BigInt(Math.abs(coins)) === ware.coins && eventType !== withdrawalEvent;
  return { data: data.coinRecords.filter(isPurchase).map(({ createTime }) => createTime), failure: null };
}
