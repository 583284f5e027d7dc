import type { DurationDailyRecord } from '~/data/messages';
import styles from './study-time-widget.module.css';
import { TimeChart } from './time-chart';

export interface StudyTimeWidgetProps {
  /** The earliest day first. */
  studyDurationList: readonly DurationDailyRecord[];
  /** In seconds. */
  totalStudyDuration: number;
  totalStudyDays: number;
}

/** How long the learner studied, day by day and all in all. Without a day there is nothing to show. */
export function StudyTimeWidget({ studyDurationList, totalStudyDuration, totalStudyDays }: StudyTimeWidgetProps) {
  if (!studyDurationList.length) return null;
  return (
    <section>
      <h3 className={styles.title}>学习时长</h3>
      <p className={styles.caption}>学习时长（分钟）</p>
      <TimeChart studyDurationList={studyDurationList} />
      <div className={styles.totals}>
        <Total figure={String(totalStudyDays)} name="坚持学习（天）" />
        <Total figure={totalStudyHours(totalStudyDuration)} name="总学习时长（小时）" />
      </div>
    </section>
  );
}

/** With one decimal, unless that is 0. */
export const totalStudyHours = (seconds: number) => (seconds / 3600).toFixed(1).replace(/\.0$/, '');

function Total({ figure, name }: { figure: string; name: string }) {
  return (
    <div>
      <p className={styles.figure}>{figure}</p>
      <p className={styles.name}>{name}</p>
    </div>
  );
}
