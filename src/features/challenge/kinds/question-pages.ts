import type { ComponentType } from 'react';
import type { AnyQuestion } from '../../session/exercise-type';
import { ExerciseType } from '../../session/exercise-type';
import type { Round } from '../round/round';
import { AssembleSpellPage } from './assemble-spell-page';
import { ChoiceQuestion } from './choice-question';
import { CompleteSentencePage } from './complete-sentence-page';
import { MatchQuestion } from './match-question';

/** What asks the present question of a round, by the question's kind. */
export const questionPages = new Map<bigint, ComponentType<{ round: Round }>>([
  [ExerciseType.choose, ChoiceQuestion],
  [ExerciseType.sentence2Vocabulary, ChoiceQuestion],
  [ExerciseType.completeSentence, CompleteSentencePage],
  [ExerciseType.assembleSpell, AssembleSpellPage],
  [ExerciseType.matchVocabulary, MatchQuestion],
]);

/** The answer, for testers. */
export function answerOf(question: AnyQuestion): string {
  if ('rightOption' in question) return question.options[question.rightOption] ?? '';
  if ('answers' in question) return `[${question.answers.join(', ')}]`;
  return question.answerIndices.map((option, stem) => `${stem + 1}:${option + 1}/`).join('');
}
