import { User } from '~/data/user';
import { rootNavigator } from '~/kit/router/root-navigator';
import { loginRouteName } from '~/kit/router/route-builders';

/**
 * Closes a learner's pages, and so ends their study, once another learner has signed in. The login page and the pages
 * over it stay, since they close by themselves. Nothing closes if the same learner signs in again, or if nobody was
 * signed in before in this run of the client.
 */
export function followLearners(): () => void {
  const { learnerNotifier } = User.instance;
  return learnerNotifier.subscribe(() => {
    if (learnerNotifier.isAnotherLearner) closePages();
  });
}

function closePages(): void {
  const routes = rootNavigator.current?.routes ?? [];
  const signInIndex = routes.findIndex(({ name }) => name === loginRouteName);
  for (const route of routes.slice(1, signInIndex < 0 ? undefined : signInIndex)) route.close();
}
