import type { ComponentType } from 'react';
import { ExerciseType } from '../session/exercise-type';
import { ExerciseScene } from './answer-result';
import { ChoiceQuestion } from './choice/choice-question';
import { AssembleSpell } from './groups/assemble-spell';
import { CompleteSpell } from './keyboard/complete-spell';
import { GridSpell } from './letter-grid/grid-spell';
import { MatchQuestion } from './match/match-question';
import type { Question, QuestionRules } from './question';
import { CompleteSentence } from './sentence/complete-sentence';

export interface QuestionKind extends QuestionRules {
  /** Asks the question of one try. The next try has a view of its own. */
  View: ComponentType<{ question: Question }>;
  /** Celebrates a right answer at the top of the page. */
  hasFlourish: boolean;
}

const choice: QuestionKind = {
  View: ChoiceQuestion,
  form: 'choice',
  mayLeadOn: 'right',
  hasNoTipIn: ExerciseScene.EXERCISE,
  hasFlourish: false,
};

/** All that differs from kind to kind. */
export const questionKinds = new Map<bigint, QuestionKind>([
  [ExerciseType.choose, choice],
  [ExerciseType.sentence2Vocabulary, choice],
  [
    ExerciseType.completeSentence,
    {
      View: CompleteSentence,
      form: 'sentence',
      mayLeadOn: 'all',
      hasNoTipIn: ExerciseScene.EXERCISE,
      hasFlourish: true,
    },
  ],
  [
    ExerciseType.completeSpell,
    {
      View: CompleteSpell,
      form: 'keyboard',
      mayLeadOn: 'all',
      hasFlourish: true,
    },
  ],
  [
    ExerciseType.gridSpell,
    {
      View: GridSpell,
      form: 'grid',
      mayLeadOn: 'all',
      hasFlourish: false,
    },
  ],
  [
    ExerciseType.assembleSpell,
    {
      View: AssembleSpell,
      form: 'groups',
      mayLeadOn: 'none',
      hasNoExample: true,
      hasFlourish: true,
    },
  ],
  [
    ExerciseType.matchVocabulary,
    {
      View: MatchQuestion,
      form: 'match',
      mayLeadOn: 'right',
      hasOwnAnswers: true,
      hasFlourish: false,
    },
  ],
]);
