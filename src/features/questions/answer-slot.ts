import { type AnswerInfo, WordMode } from '~/kit/text-layout/word';
import type { TextStyle } from '~/toolkit/text/measure';

const colors = { [WordMode.Right]: '#00c888', [WordMode.Wrong]: '#ff5b6b' } as Partial<Record<WordMode, string>>;

/** What a blank of a sentence or a word holds. Until it is judged, it is in the sentence's own colour. */
export function answerSlot(
  text: string,
  { isRight, ...style }: TextStyle & { isRight?: boolean | undefined },
  slotWidth: number,
): AnswerInfo {
  const wordMode = isRight === undefined ? WordMode.Answer : isRight ? WordMode.Right : WordMode.Wrong;
  const color = colors[wordMode];
  return { wordMode, span: { text, style: { fontWeight: 500, ...style, ...(color && { color }) } }, slotWidth };
}

/** What `TextLayoutView` leaves between two slots. */
const letterGap = 5;

/** The width of the slots of a word's letters, such that a long word keeps to one line. */
export function letterSlotWidth(letterCount: number, room: number): number {
  return Math.min(20, Math.floor((room + letterGap) / letterCount) - letterGap);
}

/** Without the right letter to compare it with, a letter isn't judged. */
export function letterSlot(letter: string, right: string | undefined, slotWidth: number): AnswerInfo {
  const isRight = right === undefined ? undefined : letter === right;
  return answerSlot(letter, { fontSize: Math.min(18, slotWidth + 3), isRight }, slotWidth);
}
