import { service } from '~/data/service';
import { within } from '~/toolkit/clock';
import { TaskManager } from '../tasks/task-manager';
import { lostAfter } from './purchase';

/** The withdrawal page closes with this once the host's page, where the money is paid, has closed. */
export const withdrawalClosed = -1;

/** Whether the service may still hold coins for a withdrawal that went no further. */
let isInDoubt = false;
let closing: Promise<boolean> | null = null;

/** Gives back what is held for a withdrawal that went no further. Tells whether the service has answered. */
export function closeWithdrawal(): Promise<boolean> {
  isInDoubt = true;
  closing ??= within(lostAfter, service.TryCloseWithdraw())
    .then((answer) => {
      if (!answer) return false;
      isInDoubt = false;
      TaskManager.forceRefresh();
      TaskManager.refreshNotifier.notifyListeners();
      return true;
    })
    .finally(() => {
      closing = null;
    });
  return closing;
}

/** Comes before every new withdrawal, so that coins aren't held twice, nor a late word for the last one ends this one. */
export async function settleWithdrawal(): Promise<boolean> {
  return !isInDoubt || closeWithdrawal();
}
