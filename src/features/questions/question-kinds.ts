import type { ComponentType } from 'react';
import { ExerciseType } from '../session/exercise-type';
import { ExerciseScene } from './answer-result';
import { ChoiceQuestion } from './choice/choice-question';
import { AssembleSpell } from './groups/assemble-spell';
import { CompleteSpell } from './keyboard/complete-spell';
import { GridSpell } from './letter-grid/grid-spell';
import { MatchQuestion } from './match/match-question';
import type { Pauses, Question, QuestionRules } from './question';
import { CompleteSentence } from './sentence/complete-sentence';

const { EXERCISE, REVIEW } = ExerciseScene;

export interface QuestionKind extends QuestionRules {
  /** Asks the question of one try. The next try has a view of its own. */
  View: ComponentType<{ question: Question }>;
  /** Celebrates a right answer at the top of the page. */
  hasFlourish: boolean;
}

const pauses = (right: number, retry: number, final: number, unknown: number, cleared: number): Pauses => ({
  right,
  retry,
  final,
  unknown,
  cleared,
});

const choice: QuestionKind = {
  View: ChoiceQuestion,
  pauses: { [EXERCISE]: pauses(666, 240, 240, 240, 240), [REVIEW]: pauses(666, 240, 240, 240, 240) },
  mayLeadOn: 'right',
  hasNoTipIn: EXERCISE,
  hasFlourish: false,
};

/** All that differs from kind to kind, and from one session to the other. */
export const questionKinds = new Map<bigint, QuestionKind>([
  [ExerciseType.choose, choice],
  [ExerciseType.sentence2Vocabulary, choice],
  [
    ExerciseType.completeSentence,
    {
      View: CompleteSentence,
      pauses: { [EXERCISE]: pauses(240, 240, 240, 0, 240), [REVIEW]: pauses(240, 240, 240, 0, 240) },
      mayLeadOn: 'all',
      hasNoTipIn: EXERCISE,
      hasFlourish: true,
    },
  ],
  [
    ExerciseType.completeSpell,
    {
      View: CompleteSpell,
      pauses: { [EXERCISE]: pauses(966, 1000, 400, 0, 0), [REVIEW]: pauses(966, 240, 240, 0, 0) },
      mayLeadOn: 'all',
      hasFlourish: true,
    },
  ],
  [
    ExerciseType.gridSpell,
    {
      View: GridSpell,
      pauses: { [EXERCISE]: pauses(1000, 1000, 1000, 0, 200), [REVIEW]: pauses(240, 240, 240, 0, 240) },
      mayLeadOn: 'all',
      hasFlourish: false,
    },
  ],
  [
    ExerciseType.assembleSpell,
    {
      View: AssembleSpell,
      pauses: { [EXERCISE]: pauses(1000, 1000, 1000, 0, 0), [REVIEW]: pauses(240, 240, 240, 0, 0) },
      mayLeadOn: 'none',
      hasNoExample: true,
      hasFlourish: true,
    },
  ],
  [
    ExerciseType.matchVocabulary,
    {
      View: MatchQuestion,
      pauses: { [EXERCISE]: pauses(1300, 0, 0, 0, 0), [REVIEW]: pauses(1300, 0, 0, 0, 0) },
      mayLeadOn: 'right',
      hasOwnAnswers: true,
      hasFlourish: false,
    },
  ],
]);
