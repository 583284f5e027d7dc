import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { User } from '~/data/user';
import { ChangeNotifier } from '~/toolkit/notifier';

/**
 * The learner's coins: one balance for all pages. Each balance that `updateFrom` takes notifies the listeners, even if
 * it is the same as before.
 */
class Purse extends ChangeNotifier {
  private _coins: number | null = null;
  private _requestCount = 0;
  private _lastAnsweredRequest = 0;
  /** The count of `serviceChanges.coins` when the balance was last asked for; -1 at first, and if it didn't come. */
  private _changeCount = -1;

  constructor() {
    super();
    User.instance.learnerNotifier.addListener(() => this._setCoins(null));
  }

  /** The balance; null until the service has told it. */
  get coins(): number | null {
    return this._coins;
  }

  canPay(price: number | bigint): boolean {
    return (this._coins ?? 0) >= price;
  }

  /**
   * Takes the balance from the answer to a request, unless a later request was answered first, or the learner has
   * changed.
   */
  async updateFrom<T>(request: Promise<Reply<T>>, coinsOf: (answer: T) => number): Promise<Reply<T>> {
    const requestNumber = ++this._requestCount;
    const isSameLearner = User.instance.watchLearner();
    this._changeCount = serviceChanges.coins.count;
    const reply = await request;
    const answer = answerOf(reply);
    if (!answer) this._changeCount = -1;
    if (answer && isSameLearner() && requestNumber > this._lastAnsweredRequest) {
      this._lastAnsweredRequest = requestNumber;
      this._setCoins(coinsOf(answer));
    }
    return reply;
  }

  /** Loads the balance, unless it is known and `serviceChanges.coins` has told of no change since. */
  async catchUp(): Promise<void> {
    if (this._coins !== null && this._changeCount === serviceChanges.coins.count) return;
    await this.updateFrom(service.GetProductList(), ({ userCoins }) => userCoins);
  }

  private _setCoins(coins: number | null): void {
    this._coins = coins;
    this.notifyListeners();
  }
}

export const purse = new Purse();
