import type { ReactNode } from 'react';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './text-list.module.css';

/** What stands before a line. */
export enum KivoDialogTextListPrefixType {
  none = 'none',
  number = 'number',
  circle_symbol = 'circle_symbol',
}

/** A part of a line: the index of its first character, and the index after its last one. */
export interface TextRange {
  start: number;
  end: number;
}

export interface TextListProps {
  contents: string[];
  /** What stands before each line; by default a dot. */
  prefixTypes?: KivoDialogTextListPrefixType[] | undefined;
  /** The links of each line, by the line's index, in the order in which they stand there. */
  urlLinkRanges?: Record<number, TextRange[]> | undefined;
  /** What a tap on each of these links does, in the same order. */
  linkOnTaps?: Record<number, (() => void)[]> | undefined;
}

/** Lines of text that may have dots or numbers before them, and links in them. */
export function TextList({ contents, prefixTypes, urlLinkRanges, linkOnTaps }: TextListProps) {
  return contents.map((text, line) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change
    <div key={line} className={styles.line}>
      <Prefix type={prefixTypes?.[line] ?? KivoDialogTextListPrefixType.circle_symbol} number={line + 1} />
      <div className={styles.text}>{withLinks(text, urlLinkRanges?.[line] ?? [], linkOnTaps?.[line] ?? [])}</div>
    </div>
  ));
}

function Prefix({ type, number }: { type: KivoDialogTextListPrefixType; number: number }) {
  if (type === KivoDialogTextListPrefixType.circle_symbol) return <i className={styles.dot} />;
  return type === KivoDialogTextListPrefixType.number ? <span className={styles.number}>{number}. </span> : null;
}

function withLinks(text: string, links: TextRange[], onTaps: (() => void)[]): ReactNode[] {
  const parts: ReactNode[] = [];
  let cursor = 0;
  for (const [index, { start, end }] of links.entries()) {
    parts.push(
      text.slice(cursor, start),
      <KivoGestureDetector key={start} className={styles.link} role="link" onTap={onTaps[index]}>
        {text.slice(start, end)}
      </KivoGestureDetector>,
    );
    cursor = end;
  }
  return [...parts, text.slice(cursor)];
}
