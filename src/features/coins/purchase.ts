import type { CoinRecord } from '~/data/messages';
import { Preference } from '~/data/preference';
import { lostAfter, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { type Loaded, load } from '~/kit/pages/load';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { clock, Timer, within } from '~/toolkit/clock';
import { packJson, unpackJson } from '~/toolkit/json';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import { TaskManager } from '../tasks/task-manager';
import { RevenueType, withdrawalEvent } from './coin-records';

/** So long after a lost answer the client asks again by itself. */
export const askAgainAfter = 30_000;
/** An order that the service hasn't taken by then never reached it. */
const arrivesWithin = 300_000;
/** So many entries at the top of a list hold all that is new. */
const newEntries = 20;

/** What coins buy. An aid for a week is another ware than for a month. */
export type Ware = { productId: number } | { equipmentType: number; subId: number; coins: bigint };

/** What became of a purchase: the service's answer, or no data where it was lost although the coins are spent. */
export type Purchased<T> = Loaded<T | null>;

/** An order whose answer hasn't come, as the phone keeps it. */
interface OpenOrder {
  ware: Ware;
  /** The purchases of the same ware that were there before. */
  earlier: bigint[];
  time: number;
}

const openOrder = new Preference<string>(SpKeys.openOrder, '', 'learner');

/**
 * All that is bought for coins. An order has no number by which the service could tell that it comes twice, so each is
 * kept on the phone until its end is known. Where no answer tells, the service's lists do, also to the next run of the
 * client.
 */
export class Purchases {
  static readonly instance = new Purchases();

  /** One at a time, so that what is new in a list has one cause. */
  private readonly _line = new AsyncMutex();
  private readonly _underWay = new Map<string, Promise<Purchased<unknown> | null>>();
  private readonly _again = new Timer(askAgainAfter, () => void this.settle());

  /** Buys something once, however often its page is opened meanwhile. Null once another learner is there. */
  buy<T>(ware: Ware, send: () => Promise<Reply<T>>): Promise<Purchased<T> | null> {
    const name = `${User.instance.userId} ${packJson(ware)}`;
    let purchase = this._underWay.get(name);
    if (!purchase) {
      const isSameLearner = User.instance.watchLearner();
      // Whoever leaves before the answer finds the balance up to date, and whoever has left hears of the end.
      TaskManager.forceRefresh();
      purchase = this._line
        .run(() => this._buy(ware, send, isSameLearner))
        .finally(() => {
          this._underWay.delete(name);
          refreshWallet();
        });
      this._underWay.set(name, purchase);
    }
    return purchase as Promise<Purchased<T> | null>;
  }

  private async _buy<T>(
    ware: Ware,
    send: () => Promise<Reply<T>>,
    isSameLearner: () => boolean,
  ): Promise<Purchased<T> | null> {
    const last = await this._findOut();
    if (last.failure) return last;
    if (last.data && packJson(last.data) === packJson(ware)) return { data: null, failure: null };
    if (last.data) ToastUtil.showShortToast(S.coins.bought);

    const before = await listPurchases(ware);
    if (before.failure) return before;
    if (!isSameLearner()) return null;
    await openOrder.save(packJson({ ware, earlier: before.data, time: clock.now() } satisfies OpenOrder));
    if (!isSameLearner()) return null;
    const reply = await within(lostAfter, send());
    if (!isSameLearner()) return null;
    if (reply) void openOrder.save('');
    else if ((await this._findOut()).data) return { data: null, failure: null };
    const outcome = await load(Promise.resolve(reply));
    if (!outcome.failure) learnRefreshNotifier.notifyListeners();
    return outcome;
  }

  /** Finds out what became of an order whose answer never came, and tells the learner if it went through. */
  settle(): Promise<void> {
    return this._line.run(async () => {
      if (!(await this._findOut()).data) return;
      ToastUtil.showShortToast(S.coins.bought);
      refreshWallet();
    });
  }

  /** What the open order has bought. Null when there is none, or the service doesn't know of it. */
  private async _findOut(): Promise<Loaded<Ware | null>> {
    const isSameLearner = User.instance.watchLearner();
    const text = await openOrder.read();
    if (!text) return { data: null, failure: null };
    const { ware, earlier, time } = unpackJson(text) as OpenOrder;
    const { data, failure } = await listPurchases(ware);
    if (!isSameLearner()) return { data: null, failure: null };
    const isBought = data?.some((purchase) => !earlier.includes(purchase)) ?? false;
    const isOver = isBought || (!failure && clock.now() - time > arrivesWithin);
    if (isOver) void openOrder.save('');
    else this._again.start();
    if (isBought) learnRefreshNotifier.notifyListeners();
    return failure ? { data: null, failure } : { data: isBought ? ware : null, failure: null };
  }
}

/** Names each purchase of a ware that the service lists. */
async function listPurchases(ware: Ware): Promise<Loaded<bigint[]>> {
  if ('productId' in ware) {
    const { data, failure } = await load(within(lostAfter, service.GetMyOrders({ count: newEntries })));
    if (failure) return { data: null, failure };
    const orders = data.orderList.filter(({ product }) => product?.id === ware.productId);
    return { data: orders.map(({ orderId }) => BigInt(orderId)), failure: null };
  }
  const request = { count: newEntries, revenueType: RevenueType.expense };
  const { data, failure } = await load(within(lostAfter, service.GetRevenueList(request)));
  if (failure) return { data: null, failure };
  const isPurchase = ({ coins, eventType }: CoinRecord) =>
    BigInt(Math.abs(coins)) === ware.coins && eventType !== withdrawalEvent;
  return { data: data.coinRecords.filter(isPurchase).map(({ createTime }) => createTime), failure: null };
}

/** The balance has changed, or may have. */
export function refreshWallet(): void {
  TaskManager.forceRefresh();
  TaskManager.refreshNotifier.notifyListeners();
}
