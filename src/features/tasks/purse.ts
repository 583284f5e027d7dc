import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { User } from '~/data/user';
import { ChangeNotifier } from '~/toolkit/notifier';

/**
 * The learner's scholarship: one balance, which all pages read, and which every answer that names it renews. Listeners
 * are told of each, also where nothing has changed.
 */
class Purse extends ChangeNotifier {
  private _coins: number | null = null;
  private _asked = 0;
  private _answered = 0;
  /** How often the service's coins had changed when it was last asked. */
  private _changeCount = -1;

  constructor() {
    super();
    User.instance.learnerNotifier.addListener(() => this._renew(null));
  }

  /** Null until the service has told. */
  get coins(): number | null {
    return this._coins;
  }

  canPay(price: number | bigint): boolean {
    return (this._coins ?? 0) >= price;
  }

  /** Takes the balance from an answer, unless that of a later request was there first. */
  async follow<T>(request: Promise<Reply<T>>, coinsOf: (answer: T) => number): Promise<Reply<T>> {
    const number = ++this._asked;
    const isSameLearner = User.instance.watchLearner();
    this._changeCount = serviceChanges.coins.count;
    const reply = await request;
    const answer = answerOf(reply);
    if (!answer) this._changeCount = -1;
    if (answer && isSameLearner() && number > this._answered) {
      this._answered = number;
      this._renew(coinsOf(answer));
    }
    return reply;
  }

  /** Asks for the balance where it may have changed since, for those whose own answers don't name it. */
  async catchUp(): Promise<void> {
    if (this._coins !== null && this._changeCount === serviceChanges.coins.count) return;
    await this.follow(service.GetProductList(), ({ userCoins }) => userCoins);
  }

  private _renew(coins: number | null): void {
    this._coins = coins;
    this.notifyListeners();
  }
}

export const purse = new Purse();
