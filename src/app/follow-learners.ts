import { User } from '~/data/user';
import { rootNavigator } from '~/kit/router/root-navigator';
import { loginRouteName } from '~/kit/router/route-builders';

/**
 * Closes a learner's pages, and with them their study, once another one has signed in. A sign-in on its way, with all
 * that it has opened, ends by itself. Who signs out and in again, or signs in as a guest, keeps their place.
 */
export function followLearners(): () => void {
  const { learnerNotifier } = User.instance;
  return learnerNotifier.subscribe(() => {
    if (learnerNotifier.isAnother) closePages();
  });
}

function closePages(): void {
  const routes = rootNavigator.current?.routes ?? [];
  const signIn = routes.findIndex(({ name }) => name === loginRouteName);
  for (const route of routes.slice(1, signIn < 0 ? undefined : signIn)) route.close();
}
