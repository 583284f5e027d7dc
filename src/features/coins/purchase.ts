import { EquipmentType } from '~/data/messages';
import { service } from '~/data/service';
import { type LoadFailure, load } from '~/kit/pages/load';
import { within } from '~/toolkit/clock';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import { purse } from '../tasks/purse';
import { TaskManager } from '../tasks/task-manager';

/** Nobody waits any longer for an answer. */
export const lostAfter = 20_000;

/** What became of a purchase. Its answer may be lost although the coins are spent. */
export type Purchased<T> = { isPaid: true; answer: T | null } | { isPaid: false; failure: LoadFailure };

export const askForPrices = (equipmentType: number) =>
  within(
    lostAfter,
    purse.follow(service.GetEquipmentList({ equipmentType }), ({ myCoins }) => myCoins),
  );

/** Buys something once, however often answers are lost: the balance tells whether it has been paid. */
export class Purchase {
  /** The balance before a purchase of which nobody knows how it ended. */
  private _doubtfulSince: number | null = null;

  async pay<T extends { errNo: number }>(send: () => Promise<T | null>): Promise<Purchased<T>> {
    const before = await load(askForPrices(EquipmentType.EquipmentMorpheme));
    if (before.failure) return { isPaid: false, failure: before.failure };
    if (this._isPaid(before.data.myCoins)) return this._end(null);
    this._doubtfulSince = before.data.myCoins;
    const answer = await within(lostAfter, send());
    const { failure } = await load(Promise.resolve(answer));
    if (!failure) return this._end(answer);
    if (answer) this._doubtfulSince = null;
    const after = answer ? null : await askForPrices(EquipmentType.EquipmentMorpheme);
    return after?.errNo === 0 && this._isPaid(after.myCoins) ? this._end(null) : { isPaid: false, failure };
  }

  private _isPaid(balance: number): boolean {
    return this._doubtfulSince !== null && balance < this._doubtfulSince;
  }

  /** The balance and what the learner owns are no longer what the home page shows. */
  private _end<T>(answer: T | null): Purchased<T> {
    this._doubtfulSince = null;
    TaskManager.forceRefresh();
    learnRefreshNotifier.notifyListeners();
    return { isPaid: true, answer };
  }
}
