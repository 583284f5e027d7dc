import { TextLayoutView, type TextLayoutViewProps } from '~/kit/text-layout/text-layout-view';
import { isGap } from '../../session/exercise-type';
import { answerSlot } from '../answer-slot';

const blankWidth = 72;

type OpenSentenceProps = Omit<TextLayoutViewProps, 'title' | 'answerInfo' | 'maxLine'> & { pieces: string[] };

/** A sentence for which a word is to be chosen. Its gap stays empty. */
export function OpenSentence({ pieces, ...look }: OpenSentenceProps) {
  const blank = answerSlot('', { fontSize: look.fontSize }, blankWidth);
  const answerInfo = pieces.filter(isGap).map(() => blank);
  return <TextLayoutView {...look} title={pieces} answerInfo={answerInfo} hasWordGaps maxLine={6} />;
}
