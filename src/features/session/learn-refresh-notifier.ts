import { ServiceChange } from '~/data/service-changes';

/** Asks the learn tab to load its data anew, be it below other pages, and though nothing of it is known to have changed. */
export const learnRefreshNotifier = new ServiceChange();
