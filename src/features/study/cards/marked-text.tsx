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
  let place = 0;
  const goTo = (end: number, isMarked: boolean) => {
    if (end <= place) return;
    runs.push({ text: text.slice(place, end), isMarked });
    place = Math.min(end, text.length);
  };
  for (const { start, end } of marks) {
    goTo(Math.min(start, text.length), false);
    goTo(Math.min(end, text.length), true);
  }
  goTo(text.length, false);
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
