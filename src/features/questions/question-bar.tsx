import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ReportLink } from '../feedback/report-link';
import styles from './question-bar.module.css';

export interface BarActions {
  onBackPressed(): void;
  /** Lets the learner report that something is wrong with the question. */
  onFeedback?(): void;
}

export interface QuestionBarProps extends BarActions {
  title: string;
  /** How far the session is, such as "3/10". It follows the title, and shows even if the title is cut off. */
  position: string;
  settingsLabel: string;
  onSettings(): void;
}

/** The bar at the top of a study unit's questions, and of a review. */
export function QuestionBar({ title, position, settingsLabel, ...actions }: QuestionBarProps) {
  const { onBackPressed, onFeedback, onSettings } = actions;
  return (
    <div className={styles.bar}>
      <div>
        <KivoGestureDetector className={styles.button} aria-label="关闭" onTap={onBackPressed}>
          <Picture name="x_icon" width={28} height={28} />
        </KivoGestureDetector>
      </div>
      <h1>
        <span>{title}</span>
        {position}
      </h1>
      <div>
        {onFeedback && <ReportLink onTap={onFeedback} />}
        <KivoGestureDetector className={styles.button} aria-label={settingsLabel} onTap={onSettings}>
          <Picture name="learn_setting" width={28} height={28} />
        </KivoGestureDetector>
      </div>
    </div>
  );
}
