import type { ClockInRecord, RespOfGetMyDailyRecord } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { DateUtils } from '~/toolkit/date-utils';
import type { DayItem } from './month-item';
import styles from './today-learn-status-card.module.css';
import { useTargetStyle } from './use-target-style';

export interface TodayLearnStatusCardProps {
  dayItem: DayItem;
  clockInRecord: ClockInRecord;
  dailyRecord: RespOfGetMyDailyRecord;
}

/** What was done on a day, and whether that was enough. Days to come have no such card. */
export function TodayLearnStatusCard(props: TodayLearnStatusCardProps) {
  const { dayItem, clockInRecord, dailyRecord } = props;
  /** Whether the study screens show a daily target. Only then does a finished plan count. */
  const hasTarget = useTargetStyle();
  const { clockIn, planFinish } = clockInRecord;
  const { vocCount = 0, reviewCount = 0, studyDuration = 0 } = dailyRecord.dailySummary ?? {};
  const isUncounted = vocCount + reviewCount + studyDuration === 0 && (dailyRecord.studyRecord?.total ?? 0) > 0;
  if (isUncounted || dayItem.isFuture) return null;
  const isDone = clockIn && (planFinish || !hasTarget);
  const hasStatus = isDone || !dayItem.isBeforeInstalled;
  return (
    <section className={styles.card}>
      <header className={styles.band}>
        {isDone && <Picture className={styles.stamp} name="calendar_today_done" width={58} height={55} />}
        <h2 className={styles.date}>{DateUtils.monthDayFormat2(DateUtils.apiDayParse(dayItem.dateTimeStr))}</h2>
        {hasStatus && hasTarget && <Status isMet={planFinish} name="学习目标" />}
        {hasStatus && <Status isMet={clockIn} name="打卡" />}
      </header>
      <div className={styles.figures}>
        <Figure label="已学习" value={vocCount} unit="词" />
        <Figure label="已复习" value={reviewCount} unit="词" />
        <Figure label="学习时长" value={Math.floor(studyDuration / 60)} unit="分钟" />
      </div>
    </section>
  );
}

function Status({ isMet, name }: { isMet: boolean; name: string }) {
  return (
    <span className={styles.status}>
      <Picture name={isMet ? 'calendar_today_item_done' : 'calendar_today_item_undone'} width={14} height={14} />
      <span className={isMet ? undefined : styles.unmet}>{`${name}${isMet ? '已' : '未'}完成`}</span>
    </span>
  );
}

function Figure({ label, value, unit }: { label: string; value: number; unit: string }) {
  return (
    <div className={styles.figure}>
      <p>{label}</p>
      <b>{value}</b>
      <span>{unit}</span>
    </div>
  );
}
