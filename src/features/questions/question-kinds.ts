import type { ComponentType } from 'react';
import { byKind } from '../session/exercise-type';
import { ExerciseScene } from './answer-result';
import { ChoiceQuestion } from './choice/choice-question';
import { AssembleSpell } from './groups/assemble-spell';
import { CompleteSpell } from './keyboard/complete-spell';
import { GridSpell } from './letter-grid/grid-spell';
import { MatchQuestion } from './match/match-question';
import type { Question, QuestionRules } from './question';
import { CompleteSentence } from './sentence/complete-sentence';

export interface QuestionKind extends QuestionRules {
  /** Shows the question for one try. Another try gets a new instance. */
  View: ComponentType<{ question: Question }>;
  /** Whether the page praises a right answer, at its top. If not, the question's `View` does. */
  isPraisedByPage: boolean;
}

const choice: QuestionKind = {
  View: ChoiceQuestion,
  form: 'choice',
  mayLeadOnAfter: 'right',
  hasNoTipIn: ExerciseScene.EXERCISE,
  isPraisedByPage: false,
};

/** The view and the rules of each kind of question. */
export const questionKinds = byKind<QuestionKind>({
  choose: choice,
  sentence2Vocabulary: choice,
  completeSentence: {
    View: CompleteSentence,
    form: 'sentence',
    mayLeadOnAfter: 'all',
    hasNoTipIn: ExerciseScene.EXERCISE,
    isPraisedByPage: true,
  },
  completeSpell: {
    View: CompleteSpell,
    form: 'keyboard',
    mayLeadOnAfter: 'all',
    isPraisedByPage: true,
  },
  gridSpell: {
    View: GridSpell,
    form: 'grid',
    mayLeadOnAfter: 'all',
    isPraisedByPage: false,
  },
  assembleSpell: {
    View: AssembleSpell,
    form: 'groups',
    mayLeadOnAfter: 'none',
    hasNoExample: true,
    isPraisedByPage: true,
  },
  matchVocabulary: {
    View: MatchQuestion,
    form: 'match',
    mayLeadOnAfter: 'right',
    hasOwnAnswers: true,
    isPraisedByPage: false,
  },
});
