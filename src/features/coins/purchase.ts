import { EquipmentType } from '~/data/messages';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { User } from '~/data/user';
import { type LoadFailure, load } from '~/kit/pages/load';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { within } from '~/toolkit/clock';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import { purse } from '../tasks/purse';
import { TaskManager } from '../tasks/task-manager';

/** Nobody waits any longer for an answer. */
export const lostAfter = 20_000;

/** What became of a purchase. Its answer may be lost although the coins are spent. */
export type Purchased<T> = { isPaid: true; answer: T | null } | { isPaid: false; failure: LoadFailure };

/** The purchase under way, which may outlive its page. */
let underWay: { item: string; outcome: Promise<Purchased<unknown>> } | null = null;
/** A purchase of which nobody knows how it ended, and the balance before it. The next balance tells. */
let doubt: { item: string; balance: number } | null = null;

purse.addListener(() => {
  if (doubt && purse.coins !== null && purse.coins < doubt.balance) ToastUtil.showShortToast(S.coins.bought);
  doubt = null;
});

export const askForPrices = (equipmentType: number) =>
  within(
    lostAfter,
    purse.follow(service.GetEquipmentList({ equipmentType }), ({ myCoins }) => myCoins),
  );

/** Buys something once, however often answers are lost or its page is opened: the balance tells whether it has been paid. */
export async function buy<T>(name: string, send: () => Promise<Reply<T>>): Promise<Purchased<T>> {
  const item = `${User.instance.userId} ${name}`;
  while (underWay) {
    const earlier = underWay;
    const outcome = await earlier.outcome;
    if (earlier.item === item) return outcome as Purchased<T>;
  }
  // Whoever leaves before the answer finds the balance up to date, and whoever has left hears of the end.
  TaskManager.forceRefresh();
  const outcome = pay(item, send).finally(() => {
    underWay = null;
    TaskManager.forceRefresh();
    TaskManager.refreshNotifier.notifyListeners();
  });
  underWay = { item, outcome };
  return outcome;
}

async function pay<T>(item: string, send: () => Promise<Reply<T>>): Promise<Purchased<T>> {
  const earlier = doubt;
  const before = await load(askForPrices(EquipmentType.EquipmentMorpheme));
  if (before.failure) return { isPaid: false, failure: before.failure };
  const balance = before.data.myCoins;
  if (earlier?.item === item && balance < earlier.balance) return paid(null);
  const answer = await within(lostAfter, send());
  const { data, failure } = await load(Promise.resolve(answer));
  if (!failure) return paid(data);
  if (!answer) {
    const after = answerOf(await askForPrices(EquipmentType.EquipmentMorpheme));
    if (after && after.myCoins < balance) return paid(null);
    doubt = { item, balance };
  }
  return { isPaid: false, failure };
}

function paid<T>(answer: T | null): Purchased<T> {
  learnRefreshNotifier.notifyListeners();
  return { isPaid: true, answer };
}
