import { Picture } from '~/kit/picture';
import styles from './exercise-master.module.css';

/** Where a tip stands: under a question, in an answer sheet, or in a list of words. */
export enum MasterPosition {
  STEM = 'stem',
  DIALOG = 'dialog',
  WORD = 'word',
}

/** The part of a tip that stands for a ticked box. */
const finishMark = '#finish#';

export interface ExerciseMasterProps {
  position: MasterPosition;
  studyTimeTip: string;
  isCenter?: boolean;
}

/** The service's tip about a word's progress, on a line of its own. */
export function ExerciseMaster({ position, studyTimeTip, isCenter }: ExerciseMasterProps) {
  if (!studyTimeTip) return null;
  const isTicked = position === MasterPosition.DIALOG && studyTimeTip.includes(finishMark);
  return (
    <div className={`${styles.line} ${styles[position]} ${isCenter ? styles.centered : ''}`}>
      {isTicked && <Picture name="checkbox_checked_icon" width={16} height={16} />}
      <span>{studyTimeTip.replaceAll(finishMark, '')}</span>
    </div>
  );
}
