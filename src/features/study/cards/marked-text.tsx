import styles from './word-card.module.css';

interface Mark {
  start: number;
  end: number;
}

interface Run {
  text: string;
  isMarked: boolean;
}

/** Cuts a text at its marks. Where they overlap or lie beyond the text, no letter is lost and none comes twice. */
export function runsOf(text: string, marks: readonly Mark[]): Run[] {
  const runs: Run[] = [];
  let runStart = 0;
  const addRunTo = (end: number, isMarked: boolean) => {
    if (end <= runStart) return;
    runs.push({ text: text.slice(runStart, end), isMarked });
    runStart = Math.min(end, text.length);
  };
  for (const { start, end } of marks) {
    addRunTo(Math.min(start, text.length), false);
    addRunTo(Math.min(end, text.length), true);
  }
  addRunTo(text.length, false);
  return runs;
}

/** A text whose marked parts are amber. */
export function MarkedText({ text, marks }: { text: string; marks: readonly Mark[] }) {
  let end = 0;
  return runsOf(text, marks).map((run) => {
    end += run.text.length;
    return (
      <span key={end} className={run.isMarked ? styles.marked : undefined}>
        {run.text}
      </span>
    );
  });
}
