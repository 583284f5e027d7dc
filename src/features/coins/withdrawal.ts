import type { RespOfConfirmWithdraw } from '~/data/messages';
import { Preference } from '~/data/preference';
import { lostAfter, Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { clock, Timer, within } from '~/toolkit/clock';
import { arrivesWithin, askAgainAfter } from './purchase';

/** The withdrawal page closes with this once the host's page, where the money is paid, has closed. */
export const withdrawalClosed = -1;

/** When money was ordered for which the service may still hold coins. 0 where it holds none. */
const orderTime = new Preference(SpKeys.withdrawalOrderTime, 0, 'learner');
/** The time of every order that was answered: it isn't on its way any more. */
const longAgo = 1;

/** Has coins paid out as money, and gives back what the service holds for a withdrawal that went no further. */
export class Withdrawals {
  static readonly instance = new Withdrawals();

  private readonly _line = new AsyncMutex();
  private readonly _again = new Timer(askAgainAfter, () => void this.settle());

  /**
   * Orders the money, and lets `pay` show the page where it is paid out. Until `pay` has ended, nothing closes a
   * withdrawal. It gets null when no answer came, or when the learner is no longer the one who tapped.
   */
  make(cents: number, pay: (reply: Reply<RespOfConfirmWithdraw>) => Promise<void>): Promise<void> {
    const isSameLearner = User.instance.watchLearner();
    return this._line.run(async () => pay(await this._order(cents, isSameLearner))).finally(() => void this.settle());
  }

  private async _order(cents: number, isSameLearner: () => boolean): Promise<Reply<RespOfConfirmWithdraw>> {
    // Else coins would be held twice, and a late word for the last withdrawal would end this one.
    if (!(await this._close()) || !isSameLearner()) return null;
    this._again.cancel();
    await orderTime.save(clock.now());
    if (!isSameLearner()) return null;
    const reply = await within(lostAfter, service.ConfirmWithdraw({ cents }));
    if (!isSameLearner()) return null;
    // Only a refusal is sure to have held nothing back.
    if (reply) void orderTime.save(reply instanceof Refusal ? 0 : longAgo);
    return reply;
  }

  /**
   * Closes what an earlier withdrawal may have left open. Tells whether nothing is held any more. The wallet's load asks
   * for it and is asked for by it, so it lets some time pass before it tries again.
   */
  settle(): Promise<boolean> {
    return this._line.run(() => !this._again.isActive && this._close());
  }

  private async _close(): Promise<boolean> {
    const isSameLearner = User.instance.watchLearner();
    const time = await orderTime.read();
    if (!time) return true;
    Alog.info('test-test', '_rollbackWithdraw');
    const reply = await within(lostAfter, service.TryCloseWithdraw());
    if (!isSameLearner()) return false;
    // An order whose answer was lost may reach the service after this.
    if (!reply || clock.since(time) < arrivesWithin) this._again.start();
    else void orderTime.save(0);
    if (reply) serviceChanges.coins.notifyListeners();
    return reply !== null;
  }
}
