import type { RespOfConfirmWithdraw } from '~/data/messages';
import { Preference } from '~/data/preference';
import { lostAfter, Refusal, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { AsyncMutex } from '~/toolkit/async-mutex';
import { Timer, within } from '~/toolkit/clock';
import { askAgainAfter, refreshWallet } from './purchase';

/** The withdrawal page closes with this once the host's page, where the money is paid, has closed. */
export const withdrawalClosed = -1;

/** Whether the service may still hold coins for a withdrawal that went no further. */
const isInDoubt = new Preference(SpKeys.isWithdrawalInDoubt, false, 'learner');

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
    await isInDoubt.save(true);
    if (!isSameLearner()) return null;
    const reply = await within(lostAfter, service.ConfirmWithdraw({ cents }));
    if (!isSameLearner()) return null;
    // Only a refusal is sure to have held nothing back.
    if (reply instanceof Refusal) void isInDoubt.save(false);
    return reply;
  }

  /** Closes what an earlier withdrawal may have left open. Tells whether nothing is held any more. */
  settle(): Promise<boolean> {
    return this._line.run(() => this._close());
  }

  private async _close(): Promise<boolean> {
    const isSameLearner = User.instance.watchLearner();
    if (!(await isInDoubt.read())) return true;
    void Alog.info('test-test', '_rollbackWithdraw');
    const reply = await within(lostAfter, service.TryCloseWithdraw());
    if (!isSameLearner()) return false;
    if (!reply) {
      this._again.start();
      return false;
    }
    void isInDoubt.save(false);
    refreshWallet();
    return true;
  }
}
