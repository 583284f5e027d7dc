import type { ReactNode } from 'react';
import styles from './fading-text.module.css';

/** One line of text. If it is too long, it fades out in the last 12 px; else it leaves them free. */
export function FadingText({ className, children }: { className?: string | undefined; children: ReactNode }) {
  return <span className={[styles.text, className].join(' ')}>{children}</span>;
}
