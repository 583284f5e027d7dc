export type LayoutAlign = 'left' | 'center' | 'right';

export interface MeasuredWord {
  /** The pixels that it takes in its line. */
  length: number;
  /** Whether it belongs on the same line as the word before it, as the gaps for the letters of one word do. */
  isJoined?: boolean;
  /** Whether its line is always shown, even if that takes more than `maxLine` lines. */
  isAlwaysShown?: boolean;
  /** In pixels; 0 for a word that doesn't count for the height of the lines. */
  height: number;
  isAtLineBottom?: boolean;
}

export type PlacedWord<W> = W & { x: number; y: number; line: number };

interface LayoutOptions<W> {
  width: number;
  align?: LayoutAlign | undefined;
  maxLine?: number | undefined;
  /** Ends the last line if there are more words than `maxLine` lines can hold. */
  ellipsis: W;
}

const lineGap = 5;
const wordGap = 5;
const leastLineHeight = 25;
const underlineGap = 1;

/** Breaks words into lines, and gives each word its place in pixels. */
export function layOutWords<W extends MeasuredWord>(
  words: W[],
  { width, align = 'left', ellipsis, ...limits }: LayoutOptions<W>,
): { words: PlacedWord<W>[]; lineHeight: number; height: number } {
  const lineHeight = Math.max(leastLineHeight, ...[...words, ellipsis].map((word) => word.height));
  const placeWord = (word: W, x: number, line: number): PlacedWord<W> => ({
    ...word,
    x,
    y: line * (lineHeight + lineGap) + (word.isAtLineBottom ? lineHeight - word.height : 0),
    line,
  });

  let placedWords: PlacedWord<W>[] = [];
  const joinedLengths = joinedLengthsOf(words);
  let x = 0;
  let line = 0;
  for (const [index, word] of words.entries()) {
    const joinedLength = joinedLengths[index] as number;
    // Joined words that are too long for a whole line may be parted.
    if (x + (joinedLength > width ? word.length : joinedLength) > width) {
      line++;
      x = 0;
    }
    placedWords.push(placeWord(word, x, line));
    x += word.length + wordGap;
  }

  const maxLine =
    limits.maxLine && Math.max(limits.maxLine, ...placedWords.map((word) => (word.isAlwaysShown ? word.line + 1 : 0)));
  if (maxLine && line >= maxLine) {
    placedWords = placedWords.filter((word) => word.line < maxLine);
    const last = placedWords.at(-1);
    // After a word that is always shown, the ellipsis may reach beyond the edge.
    if (last && !last.isAlwaysShown && width - endOf(last) < ellipsis.length) placedWords.pop();
    const lastInLine = placedWords.findLast((word) => word.line === maxLine - 1);
    placedWords.push(placeWord(ellipsis, lastInLine ? endOf(lastInLine) + wordGap : 0, maxLine - 1));
  }

  const lineEnds: number[] = [];
  for (const word of placedWords) lineEnds[word.line] = endOf(word);
  for (const word of placedWords) {
    const freeWidth = width - (lineEnds[word.line] ?? 0);
    word.x += { left: 0, center: freeWidth / 2, right: freeWidth }[align];
  }

  const last = placedWords.at(-1);
  return { words: placedWords, lineHeight, height: last ? last.y + lineHeight + underlineGap : 0 };
}

/** Gives the length of each word, together with the words after it that are joined to it. */
function joinedLengthsOf(words: MeasuredWord[]): number[] {
  const lengths = words.map(({ length }) => length);
  for (let index = words.length - 2; index >= 0; index--) {
    if (words[index + 1]?.isJoined) lengths[index] = (lengths[index] ?? 0) + wordGap + (lengths[index + 1] ?? 0);
  }
  return lengths;
}

const endOf = (word: PlacedWord<MeasuredWord>) => word.x + word.length;
