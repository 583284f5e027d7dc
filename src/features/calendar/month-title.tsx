import { Picture } from '~/kit/picture';
import { DateUtils } from '~/toolkit/date-utils';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { useReading } from '~/toolkit/notifier';
import type { AttendanceDataNotifier } from './attendance-data-notifier';
import type { ClockInData } from './clock-in-data';
import styles from './month-title.module.css';

export interface MonthTitleProps {
  data: ClockInData;
  dataNotifier: AttendanceDataNotifier;
  /** Called with 1 for the next month, and with -1 for the previous one. */
  onTurn(step: 1 | -1): void;
}

/** The month in view, and the arrows to the months beside it. */
export function MonthTitle({ data, dataNotifier, onTurn }: MonthTitleProps) {
  const { month, index } = useReading(dataNotifier, () => dataNotifier.currentMonthItem);
  return (
    <div className={styles.title}>
      <h2>{DateUtils.formatMonth2(month)}</h2>
      <Arrow label="上个月" isEnabled={index > 0} onTap={() => onTurn(-1)} />
      <Arrow label="下个月" isEnabled={index < data.months.length - 1} onTap={() => onTurn(1)} />
    </div>
  );
}

function Arrow({ label, isEnabled, onTap }: { label: string; isEnabled: boolean; onTap(): void }) {
  return (
    <KivoGestureDetector
      className={styles.arrow}
      aria-label={label}
      aria-disabled={!isEnabled}
      onTap={isEnabled ? onTap : undefined}
    >
      <Picture name={isEnabled ? 'calendar_right_arr' : 'calendar_right_arr_light'} width={20} height={20} />
    </KivoGestureDetector>
  );
}
