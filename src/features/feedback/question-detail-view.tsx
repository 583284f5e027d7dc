import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './feed-back-question.module.css';

export interface QuestionDetailViewProps {
  question: string;
  answer: string;
  isOpen: boolean;
  onToggle(): void;
}

/** A question that unfolds to its answer. */
export function QuestionDetailView({ question, answer, isOpen, onToggle }: QuestionDetailViewProps) {
  return (
    <div className={styles.entry} data-open={isOpen}>
      <div className={styles.text}>
        <KivoGestureDetector className={styles.question} aria-expanded={isOpen} onTap={onToggle}>
          {question}
        </KivoGestureDetector>
        {isOpen && <p className={styles.answer}>{answer}</p>}
      </div>
      <KivoGestureDetector className={styles.arrow} aria-hidden excludeFromSemantics onTap={onToggle}>
        <Picture name="feedback_index_arrow" width={8} height={12} />
      </KivoGestureDetector>
    </div>
  );
}
