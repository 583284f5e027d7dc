import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './report-link.module.css';

/** The link on dark pages with which the learner reports wrong content. */
export function ReportLink({ className = '', onTap }: { className?: string | undefined; onTap(): void }) {
  return (
    <KivoGestureDetector className={`${styles.link} ${className}`} onTap={onTap}>
      <span>报错</span>
    </KivoGestureDetector>
  );
}
