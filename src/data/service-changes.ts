import { ChangeNotifier } from '~/toolkit/notifier';

/**
 * Each tells that the service may hold something else than before, since an operation that changes it has been sent:
 * whatever came back, it may have been done. Who shows it loads it anew in the background.
 */
export const serviceChanges = {
  books: new ChangeNotifier(),
  teams: new ChangeNotifier(),
  rounds: new ChangeNotifier(),
};
