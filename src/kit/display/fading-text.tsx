import type { ReactNode } from 'react';
import styles from './fading-text.module.css';

/** One line that fades out where it is too long. 12 px behind it stay free. */
export function FadingText({ className, children }: { className?: string | undefined; children: ReactNode }) {
  return <span className={[styles.text, className].join(' ')}>{children}</span>;
}
