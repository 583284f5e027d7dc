import { TextLayoutView, type TextLayoutViewProps } from '~/kit/text-layout/text-layout-view';
import { textWidth } from '~/toolkit/text/measure';
import { answerSlot } from '../answer-slot';
import type { Gaps } from '../gaps';

export interface FilledSentenceProps extends Omit<TextLayoutViewProps, 'title' | 'answerInfo'> {
  /** The sentence in pieces. A piece "#" is a gap. */
  stems: string[];
  gaps: Gaps;
  /** Whether the colours show which words are right. */
  isJudged: boolean;
}

const wordFont = { fontSize: 18, fontWeight: 500 };

/** A sentence with the words that were put into its gaps. All gaps are wide enough for the widest word. */
export function FilledSentence({ stems, gaps, isJudged, ...look }: FilledSentenceProps) {
  const slotWidth = Math.max(...gaps.options.map((option) => textWidth(option, wordFont))) + 10;
  const slots = gaps.placedOptions.map((option, gap) => {
    const isRight = isJudged && option !== null ? gaps.isRightIn(gap) : undefined;
    return answerSlot(gaps.textIn(gap), { ...wordFont, isRight }, slotWidth);
  });
  return <TextLayoutView {...look} title={stems} answerInfo={slots} hasWordGaps />;
}
