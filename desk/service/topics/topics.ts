import type { Answers } from '../answers';
import { books } from './books';
import { challenge } from './challenge';
import { clockIn } from './clock-in';
import { discovery } from './discovery';
import { feedback } from './feedback';
import { invitations } from './invitations';
import { learnTab } from './learn-tab';
import { review } from './review';
import { scholarship } from './scholarship';
import { search } from './search';
import { statistics } from './statistics';
import { study } from './study';
import { teams } from './teams';
import { user } from './user';
import { vocabularyTest } from './vocabulary-test';
import { words } from './words';

/** The service's answers to all operations. */
export const answers: Answers = {
  ...user,
  ...vocabularyTest,
  ...books,
  ...learnTab,
  ...study,
  ...review,
  ...words,
  ...search,
  ...discovery,
  ...clockIn,
  ...scholarship,
  ...invitations,
  ...teams,
  ...challenge,
  ...statistics,
  ...feedback,
};
