import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './calendar-week.module.css';
import { DateCell } from './date-cell';
import { bandOf, stylesOf } from './day-look';
import type { DayItem, MonthItem } from './month-item';

export interface CalendarWeekProps {
  /** Whether the study screens show a daily target. */
  isLearnTargetTest: boolean;
  /** yyyy-MM-dd */
  today: string;
  monthItem: MonthItem;
  /** Which row of the month this is, from 0. */
  weekIndex: number;
  selectedDayItemStr?: string | undefined;
  /** Called after a tap on a day that isn't selected yet. Without it, the days take no taps. */
  onDayTapped?(day: DayItem): void;
}

/** A row of the study calendar, or the week on the learn tab. */
export function CalendarWeek(props: CalendarWeekProps) {
  const { isLearnTargetTest, today, monthItem, weekIndex, selectedDayItemStr, onDayTapped } = props;
  const week = monthItem.dayItemsOfWeek(weekIndex);
  return (
    <div className={styles.week}>
      {week.map((day, index) => {
        const { dateTimeStr, clockInRecord } = day;
        const looks = stylesOf(day, { isLearnTargetTest, today, month: monthItem.monthStr });
        const isSelected = dateTimeStr === selectedDayItemStr;
        if (looks.has('exclude')) return <div key={dateTimeStr} />;
        if (isSelected) looks.add('selected');
        const takesTaps = onDayTapped && !isSelected;
        return (
          <KivoGestureDetector
            key={dateTimeStr}
            className={styles.day}
            aria-current={isSelected ? 'date' : undefined}
            onTap={takesTaps ? () => onDayTapped(day) : undefined}
          >
            <DateCell
              looks={looks}
              content={looks.has('coin') ? `+${clockInRecord?.coins}` : String(Number(dateTimeStr.slice(-2)))}
              continuousTips={clockInRecord?.tips}
              clockedInUIStyle={looks.has('clockedIn') ? bandOf(week, index) : undefined}
            />
          </KivoGestureDetector>
        );
      })}
    </div>
  );
}

const titles = ['Sun', 'Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat'];

/** The names of the days, above the rows. */
export function CalendarWeekTitle() {
  return (
    <div className={styles.titles}>
      {titles.map((title) => (
        <span key={title}>{title}</span>
      ))}
    </div>
  );
}
