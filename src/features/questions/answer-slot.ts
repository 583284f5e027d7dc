import { type AnswerInfo, WordMode } from '~/kit/text-layout/word';
import { type TextStyle, textWidth } from '~/toolkit/text/measure';
import { isGap } from '../session/exercise-type';

const colors = { [WordMode.Right]: '#00c888', [WordMode.Wrong]: '#ff5b6b' } as Partial<Record<WordMode, string>>;

/** A gap of a sentence or a word, with the answer in it. An answer that isn't judged has the sentence's own colour. */
export function answerSlot(
  text: string,
  { isRight, ...style }: TextStyle & { isRight?: boolean | undefined },
  slotWidth: number,
): AnswerInfo {
  const wordMode = isRight === undefined ? WordMode.Answer : isRight ? WordMode.Right : WordMode.Wrong;
  const color = colors[wordMode];
  return { wordMode, span: { text, style: { fontWeight: 500, ...style, ...(color && { color }) } }, slotWidth };
}

/** Pixels that `TextLayoutView` leaves between two slots. */
const slotSpacing = 5;
const widestSlot = 20;

/** The width of the slots for missing letters, so small that each word and its punctuation fit on one line. */
export function letterSlotWidth(stems: string[], font: TextStyle, room: number): number {
  const words = stems
    .map((piece) => (isGap(piece) ? '#' : piece))
    .join('')
    .split(' ');
  const widths = words.map((word) => {
    const letterCount = word.split('#').length - 1;
    const given = word.split(/#+/).filter(Boolean);
    const left = given.reduce((left, text) => left - textWidth(text, font) - slotSpacing, room);
    return letterCount ? Math.floor((left + slotSpacing) / letterCount) - slotSpacing : widestSlot;
  });
  return Math.min(widestSlot, ...widths);
}

/** The slot of a letter. The letter isn't judged as long as `right` is undefined. */
export function letterSlot(letter: string, right: string | undefined, slotWidth: number): AnswerInfo {
  const isRight = right === undefined ? undefined : letter === right;
  return answerSlot(letter, { fontSize: Math.min(18, slotWidth + 3), isRight }, slotWidth);
}
