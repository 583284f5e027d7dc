import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './report-link.module.css';

/** Lets the learner say that something on a dark page is wrong. */
export function ReportLink({ className = '', onTap }: { className?: string | undefined; onTap(): void }) {
  return (
    <KivoGestureDetector className={`${styles.link} ${className}`} onTap={onTap}>
      <span>报错</span>
    </KivoGestureDetector>
  );
}
