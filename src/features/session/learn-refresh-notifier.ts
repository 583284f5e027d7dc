import { ServiceChange } from '~/data/service-changes';

/**
 * Asks the learn tab to load its data anew at once, even below other pages, so that a learner who comes back finds it
 * up to date.
 */
export const learnRefreshNotifier = new ServiceChange();
