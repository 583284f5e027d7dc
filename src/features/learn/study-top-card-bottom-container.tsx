import type { ReactNode } from 'react';
import styles from './study-top-card-bottom-container.module.css';

/** The lower part of today's card in its older style, without a daily target. */
export function studyTopCardBottomContainer(child: ReactNode): ReactNode {
  return <div className={styles.box}>{child}</div>;
}
