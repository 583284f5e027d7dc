import styles from './word-card.module.css';

interface Mark {
  start: number;
  end: number;
}

interface TextPiece {
  text: string;
  isMarked: boolean;
}

/** Cuts a text at its marks. Where they overlap or lie beyond the text, no letter is lost and none comes twice. */
export function piecesOf(text: string, marks: readonly Mark[]): TextPiece[] {
  const pieces: TextPiece[] = [];
  let pieceStart = 0;
  const addPieceTo = (end: number, isMarked: boolean) => {
    if (end <= pieceStart) return;
    pieces.push({ text: text.slice(pieceStart, end), isMarked });
    pieceStart = Math.min(end, text.length);
  };
  for (const { start, end } of marks) {
    addPieceTo(Math.min(start, text.length), false);
    addPieceTo(Math.min(end, text.length), true);
  }
  addPieceTo(text.length, false);
  return pieces;
}

/** A text whose marked parts are amber. */
export function MarkedText({ text, marks }: { text: string; marks: readonly Mark[] }) {
  let end = 0;
  return piecesOf(text, marks).map((piece) => {
    end += piece.text.length;
    return (
      <span key={end} className={piece.isMarked ? styles.marked : undefined}>
        {piece.text}
      </span>
    );
  });
}
