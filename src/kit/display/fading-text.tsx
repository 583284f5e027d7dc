import type { ReactNode } from 'react';
import styles from './fading-text.module.css';

/** One line of text, which fades out at its end if it is too long. */
export function FadingText({ className, children }: { className?: string | undefined; children: ReactNode }) {
  return <span className={[styles.text, className].join(' ')}>{children}</span>;
}
