import { AwardType } from '~/data/messages';
import { type DayItem, monthStrOf } from './month-item';

export type DateCellStyle =
  | 'normal'
  | 'today'
  | 'selected'
  | 'clockedIn'
  | 'coin'
  | 'gift'
  /** The day has earned its check mark. */
  | 'learnedEnoughWords'
  /** A day of another month that has no record. It isn't shown. */
  | 'exclude';

/** How the band behind a clocked-in day joins those beside it. */
export type ClockedInUIStyle = 'circle' | 'leftHalfCircle' | 'rightHalfCircle' | 'fullSqure';

export interface DayContext {
  /** Whether the study screens show a daily target. Only then do days show finished plans, and a band for clock-ins. */
  isLearnTargetTest: boolean;
  /** yyyy-MM-dd */
  today: string;
  /** The month that is shown, as yyyy-MM. */
  month: string;
}

/** What a day of the calendar has to show. */
export function stylesOf({ clockInRecord, dateTimeStr }: DayItem, context: DayContext): Set<DateCellStyle> {
  if (!clockInRecord) return new Set([monthStrOf(dateTimeStr) === context.month ? 'normal' : 'exclude']);
  const { clockIn, planFinish, awardType, coins } = clockInRecord;
  const styles = new Set<DateCellStyle>();
  if (context.isLearnTargetTest && clockIn) styles.add('clockedIn');
  if (context.isLearnTargetTest ? planFinish : clockIn) styles.add('learnedEnoughWords');
  if (dateTimeStr === context.today) styles.add('today');
  if (styles.size) return styles;
  if (awardType === AwardType.Gift) return styles.add('gift');
  return styles.add(awardType === AwardType.Coin && coins > 0 ? 'coin' : 'normal');
}

/** The shape of the band behind a clocked-in day of a week. */
export function bandOf(week: DayItem[], index: number): ClockedInUIStyle {
  const joinsLeft = week[index - 1]?.clockInRecord?.clockIn;
  const joinsRight = week[index + 1]?.clockInRecord?.clockIn;
  if (joinsLeft) return joinsRight ? 'fullSqure' : 'rightHalfCircle';
  return joinsRight ? 'leftHalfCircle' : 'circle';
}
