import { type AnswerInfo, WordMode } from '~/kit/text-layout/word';

const colors = { [WordMode.Right]: '#00c888', [WordMode.Wrong]: '#ff5b6b' } as Record<WordMode, string>;

/** What a blank of a sentence or a word holds. Once there is something to compare it with, it shows right or wrong. */
export function answerSlot(
  text: string,
  { right, ...style }: { right?: string | undefined; fontSize: number; fontWeight?: number },
  slotWidth: number,
): AnswerInfo {
  const wordMode = right === undefined ? WordMode.Answer : text === right ? WordMode.Right : WordMode.Wrong;
  return {
    wordMode,
    span: { text, style: { fontWeight: 500, color: colors[wordMode] ?? '#fff', ...style } },
    slotWidth,
  };
}

/** What `TextLayoutView` leaves between two slots. */
const letterGap = 5;

export const letterSlotsRoom = (letterCount: number, slotWidth: number) =>
  letterCount * (slotWidth + letterGap) - letterGap;

/** The width of the slots of a word's letters, such that a long word keeps to one line. */
export function letterSlotWidth(letterCount: number, room: number): number {
  return Math.min(20, Math.floor((room + letterGap) / letterCount) - letterGap);
}

export function letterSlot(letter: string, right: string | undefined, slotWidth: number): AnswerInfo {
  return answerSlot(letter, { fontSize: Math.min(18, slotWidth + 3), right }, slotWidth);
}
