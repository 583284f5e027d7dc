import type { ReactNode } from 'react';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { decisive } from '~/toolkit/stillness';
import { RightAnim } from '../right-anim';
import styles from './option-item.module.css';

/** "praised" is the right option that the learner has just chosen, "right" one that is only shown. */
export type OptionLook = 'neutral' | 'wrong' | 'right' | 'praised';

export interface OptionItemProps {
  children: ReactNode;
  /** Whether the option is English, and so has larger letters. */
  isEn: boolean;
  look: OptionLook;
  rightNum: number | null;
  onTap(): void;
}

export function OptionItem({ children, isEn, look, rightNum, onTap }: OptionItemProps) {
  return (
    <KivoGestureDetector
      className={`${styles.option} ${styles[look]} ${isEn ? styles.english : ''}`}
      {...decisive}
      onTap={onTap}
    >
      <span className={styles.text}>{children}</span>
      {look === 'right' && (
        <div className={styles.mark}>
          <Picture name="exercise_right" width={24} height={24} className={styles.icon} />
        </div>
      )}
      {look === 'praised' && rightNum !== null && (
        <div className={styles.mark}>
          <RightAnim rightNum={rightNum} />
        </div>
      )}
    </KivoGestureDetector>
  );
}
