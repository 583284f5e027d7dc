import { ServiceChange } from '~/data/service-changes';

/** Asks the learn tab to load its data anew at once, also below other pages, so that whoever comes back finds it up to date. */
export const learnRefreshNotifier = new ServiceChange();
