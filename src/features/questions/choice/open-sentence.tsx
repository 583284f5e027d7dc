import { TextLayoutView, type TextLayoutViewProps } from '~/kit/text-layout/text-layout-view';
import { isBlank } from '../../session/exercise-type';
import { answerSlot } from '../answer-slot';

const blankWidth = 72;

type OpenSentenceProps = Omit<TextLayoutViewProps, 'title' | 'answerInfo' | 'maxLine'> & { pieces: string[] };

/** A sentence for which a word is to be chosen. Its gap stays empty. */
export function OpenSentence({ pieces, ...look }: OpenSentenceProps) {
  const blank = answerSlot('', { fontSize: look.fontSize }, blankWidth);
  const answerInfo = pieces.filter(isBlank).map(() => blank);
  return <TextLayoutView {...look} title={pieces} answerInfo={answerInfo} hasWordGaps maxLine={6} />;
}
