import { NewWordUtil } from '~/data/new-word-util';
import { User } from '~/data/user';
import { NewWordDataCenter } from '~/features/words/new-word-data-center';
import { rootNavigator } from '~/kit/router/root-navigator';
import { loginRouteName } from '~/kit/router/route-builders';

/**
 * Forgets what the phone keeps of the new-words book when somebody signs in or out. Once another learner has signed in,
 * also closes the pages of the one before, and so ends their study. The login page and the pages over it stay, since
 * they close by themselves. Nothing closes if the same learner signs in again, or if nobody was signed in before in this
 * run of the client.
 */
export function followLearners(): () => void {
  const { learnerNotifier } = User.instance;
  return learnerNotifier.subscribe(() => {
    void NewWordDataCenter.deleteDB();
    void NewWordUtil.resetNewWordCount();
    if (learnerNotifier.isAnotherLearner) closePages();
  });
}

function closePages(): void {
  const routes = rootNavigator.current?.routes ?? [];
  const signInIndex = routes.findIndex(({ name }) => name === loginRouteName);
  for (const route of routes.slice(1, signInIndex < 0 ? undefined : signInIndex)) route.close();
}
