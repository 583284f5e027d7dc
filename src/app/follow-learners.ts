import { User } from '~/data/user';
import { loginRouteName } from '~/kit/router/route-builders';
import type { Navigator } from '~/toolkit/navigation/navigator';

/**
 * Closes a learner's pages, and with them their study, once another one has signed in. A sign-in on its way, with all
 * that it has opened, ends by itself. Who signs out and in again, or signs in as a guest, keeps their place.
 */
export function followLearners(navigator: () => Navigator | null): () => void {
  const user = User.instance;
  let last: bigint | null = null;
  void user.initialize().then(() => {
    last ??= user.userId;
  });
  return user.learnerNotifier.subscribe(() => {
    if (!user.isLoggedIn) return;
    const isAnother = last !== null && last !== user.userId;
    last = user.userId;
    if (isAnother) closePages(navigator());
  });
}

function closePages(navigator: Navigator | null): void {
  const routes = navigator?.routes ?? [];
  const signIn = routes.findIndex(({ settings }) => settings.name === loginRouteName);
  for (const route of routes.slice(1, signIn < 0 ? undefined : signIn)) route.close();
}
