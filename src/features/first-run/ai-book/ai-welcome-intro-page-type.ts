/** The steps to a word book that is made for the learner. */
export enum AIWelcomeIntroPageType {
  introPage,
  interestPage,
  vocTestIntroPage,
  vocLevelChoosePage,
  vocTestResultPage,
  beginStudyPage,
}

const { introPage, interestPage, vocTestIntroPage, vocLevelChoosePage, vocTestResultPage, beginStudyPage } =
  AIWelcomeIntroPageType;

/** How the learner came to a step, for the analytics: by the vocabulary test, or with the result of an earlier one. */
export type StepSource = 'exam' | 'last result';

const logNames = { exam: 'vocabulary_test', 'last result': 'use_last_test' };

/** What the analytics are told when the learner comes to a step. */
export function enterParameters(
  step: AIWelcomeIntroPageType,
  enter_from: string,
  source?: StepSource,
): Record<string, string> {
  switch (step) {
    case introPage:
      return { content: 'ai_introduction', enter_from: 'activation_page' };
    case interestPage:
      return { content: 'interest_selection_page', enter_from };
    case vocTestIntroPage:
      return { content: 'vocabulary_test_entrance', position: 'interest_selection_page', enter_from };
    case vocLevelChoosePage: {
      const enterFrom = source === 'exam' ? 'vocabulary_test_quit' : 'vocabulary_test_entrance';
      return { content: 'vocabulary_soon_select', enter_from: enterFrom };
    }
    case vocTestResultPage: {
      const enterFrom = source ? logNames[source] : 'vocabulary_soon_select';
      return { content: 'vocabulary_test_result', type: 'new', enter_from: enterFrom };
    }
    case beginStudyPage:
      return { content: 'book_plan', enter_from: 'vocabulary_test_result' };
  }
}
