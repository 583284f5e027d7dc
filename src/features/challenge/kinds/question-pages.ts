import type { ComponentType } from 'react';
import { type AnyQuestion, byKind } from '../../session/exercise-type';
import type { Round } from '../round/round';
import { AssembleSpellPage } from './assemble-spell-page';
import { ChoiceQuestion } from './choice-question';
import { CompleteSentencePage } from './complete-sentence-page';
import { MatchQuestion } from './match-question';

/** The component that asks a question in a round, by the question's kind. Null for kinds that the game doesn't have. */
export const questionPages = byKind<ComponentType<{ round: Round }> | null>({
  choose: ChoiceQuestion,
  sentence2Vocabulary: ChoiceQuestion,
  completeSentence: CompleteSentencePage,
  assembleSpell: AssembleSpellPage,
  completeSpell: null,
  gridSpell: null,
  matchVocabulary: MatchQuestion,
});

/** The right answer as text, for a hint that testers can turn on. */
export function rightAnswerText(question: AnyQuestion): string {
  if ('rightOption' in question) return question.options[question.rightOption] ?? '';
  if ('answers' in question) return `[${question.answers.join(', ')}]`;
  return question.answerIndices.map((option, stem) => `${stem + 1}:${option + 1}/`).join('');
}
