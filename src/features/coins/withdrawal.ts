import type { RespOfConfirmWithdraw } from '~/data/messages';
import { Preference } from '~/data/preference';
import { Refusal, type Reply, replyTimeout } from '~/data/reply';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { clock, Timer, within } from '~/toolkit/clock';
import { longestArrivalTime, shortestRetryDelay } from './purchase';

/** The result of the withdrawal page after the learner has been on the host's payment page. */
export const withdrawalClosed = -1;

/** The time of the last withdrawal for which the service may still hold coins; 0 if it holds none. */
const pendingWithdrawalTime = new Preference(SpKeys.withdrawalOrderTime, 0, 'learner');
/** Stored as the time of a withdrawal that was answered: it can't still be on its way to the service. */
const longAgo = 1;

/** Has coins paid out as money, and gives back the coins that the service holds for an unfinished withdrawal. */
export class Withdrawals {
  static readonly instance = new Withdrawals();

  private readonly _queue = new AsyncMutex();
  private readonly _retryTimer = new Timer(shortestRetryDelay, () => void this.settle());

  /**
   * Orders the money, and lets `pay` show the page where it is paid out. Until `pay` has ended, nothing closes a
   * withdrawal. `pay` gets null if no answer came, if an earlier withdrawal couldn't be closed, or if the learner has
   * changed or signed out since the tap.
   */
  make(cents: number, pay: (reply: Reply<RespOfConfirmWithdraw>) => Promise<void>): Promise<void> {
    const isSameLearner = User.instance.watchLearner();
    return this._queue
      .run(async () => pay(await this._orderMoney(cents, isSameLearner)))
      .finally(() => void this.settle());
  }

  private async _orderMoney(cents: number, isSameLearner: () => boolean): Promise<Reply<RespOfConfirmWithdraw>> {
    // Close the last withdrawal first. Else coins would be held for both, and closing it later would close this one.
    if (!(await this._closeEarlier()) || !isSameLearner()) return null;
    this._retryTimer.cancel();
    await pendingWithdrawalTime.save(clock.now());
    if (!isSameLearner()) return null;
    const reply = await within(replyTimeout, service.ConfirmWithdraw({ cents }));
    if (!isSameLearner()) return null;
    // Only after a refusal is it sure that the service holds no coins.
    if (reply) void pendingWithdrawalTime.save(reply instanceof Refusal ? 0 : longAgo);
    return reply;
  }

  /**
   * Closes an earlier withdrawal that may still be open. Gives false if the service didn't answer. While `_retryTimer`
   * waits for the next try, this does nothing and gives false, since the wallet calls it often.
   */
  settle(): Promise<boolean> {
    return this._queue.run(() => !this._retryTimer.isActive && this._closeEarlier());
  }

  private async _closeEarlier(): Promise<boolean> {
    const isSameLearner = User.instance.watchLearner();
    const time = await pendingWithdrawalTime.read();
    if (!time) return true;
    Alog.info('test-test', '_rollbackWithdraw');
    const reply = await within(replyTimeout, service.TryCloseWithdraw());
    if (!isSameLearner()) return false;
    // A withdrawal whose answer was lost may reach the service only after this, and has to be closed again later.
    if (!reply || clock.since(time) < longestArrivalTime) this._retryTimer.start();
    else void pendingWithdrawalTime.save(0);
    if (reply) serviceChanges.coins.notifyListeners();
    return reply !== null;
  }
}
