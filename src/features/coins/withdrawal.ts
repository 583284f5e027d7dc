import { Preference } from '~/data/preference';
import { service } from '~/data/service';
import { SpKeys } from '~/data/sp-keys';
import { User } from '~/data/user';
import { Alog } from '~/host/alog';
import { within } from '~/toolkit/clock';
import { TaskManager } from '../tasks/task-manager';
import { lostAfter } from './purchase';

/** The withdrawal page closes with this once the host's page, where the money is paid, has closed. */
export const withdrawalClosed = -1;

/** Whether the service may still hold coins for a withdrawal that went no further. */
const isInDoubt = new Preference(SpKeys.isWithdrawalInDoubt, false, 'learner');
let closing: Promise<boolean> | null = null;

/** Gives back what is held for a withdrawal that went no further. Tells whether the service has answered. */
export function closeWithdrawal(): Promise<boolean> {
  void isInDoubt.save(true);
  closing ??= close().finally(() => {
    closing = null;
  });
  return closing;
}

async function close(): Promise<boolean> {
  const isSameLearner = User.instance.watchLearner();
  void Alog.info('test-test', '_rollbackWithdraw');
  const answer = await within(lostAfter, service.TryCloseWithdraw());
  if (!answer || !isSameLearner()) return false;
  void isInDoubt.save(false);
  TaskManager.forceRefresh();
  TaskManager.refreshNotifier.notifyListeners();
  return true;
}

/** Comes before every new withdrawal, so that coins aren't held twice, nor a late word for the last one ends this one. */
export async function settleWithdrawal(): Promise<boolean> {
  return !(await isInDoubt.read()) || closeWithdrawal();
}
