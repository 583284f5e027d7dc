/** A piece of a line of subtitles. */
export interface TextSpanSplit {
  text: string;
  /** What a tap on the piece looks up. A piece without a `word` can't be tapped. */
  word?: string | undefined;
  /** The studied word, or one that was searched for. */
  look?: 'focus' | 'keyword' | undefined;
}

interface SplitOptions {
  /** Whether the text is English, and is cut into its words. A translation is only cut at the keyword. */
  isSourceText: boolean;
  isTappable: boolean;
  keyword: string;
}

export function splitText(text: string, { isSourceText, isTappable, keyword }: SplitOptions): TextSpanSplit[] {
  // Every second piece is a word of the line, or the keyword.
  const pieces = isSourceText ? text.split(/([\w'’]+)/) : splitAt(text, keyword);
  return pieces
    .map((piece, index): TextSpanSplit => {
      if (index % 2 === 0) return { text: piece };
      const isKeyword = piece.toLowerCase() === keyword.toLowerCase();
      return {
        text: piece,
        word: isSourceText && isTappable ? piece : undefined,
        look: isKeyword ? 'keyword' : undefined,
      };
    })
    .filter((piece) => piece.text);
}

function splitAt(text: string, keyword: string): string[] {
  if (!keyword) return [text];
  return text.split(keyword).flatMap((piece, index) => (index ? [keyword, piece] : [piece]));
}
