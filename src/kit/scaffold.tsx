import type { ReactNode } from 'react';
import styles from './scaffold.module.css';

export interface KivoScaffoldProps {
  /** As a rule a `KivoCustomAppBar`. */
  appBar?: ReactNode;
  body?: ReactNode;
  backgroundColor?: string;
  /** Whether the page ends above the keyboard; else the keyboard covers a part of it. */
  resizeToAvoidBottomInset?: boolean;
}

/** The frame of a page: the bar, and the body in the room below it. */
export function KivoScaffold({
  appBar,
  body,
  backgroundColor = '#fff',
  resizeToAvoidBottomInset = true,
}: KivoScaffoldProps) {
  return (
    <div className={resizeToAvoidBottomInset ? styles.resizing : styles.scaffold} style={{ backgroundColor }}>
      {appBar}
      <main className={styles.body}>{body}</main>
    </div>
  );
}
