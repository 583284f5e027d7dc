import { ChangeNotifier } from '~/toolkit/notifier';

/** Asks the learn tab to load its data anew. */
export const learnRefreshNotifier = new ChangeNotifier();
