import { ChangeNotifier } from '~/toolkit/notifier';
import type { WeekItem } from './clock-in-data';
import type { MonthItem } from './month-item';

/** The chosen day, and the month in view. */
export class AttendanceDataNotifier extends ChangeNotifier {
  constructor(
    public currentMonthItem: MonthItem,
    public selectedDayStr: string,
  ) {
    super();
  }

  select(day: string, monthItem: MonthItem): void {
    this.selectedDayStr = day;
    this.currentMonthItem = monthItem;
    this.notifyListeners();
  }

  /** The row of the chosen day in the month in view. */
  get selectedWeekIndex(): number {
    return this.currentMonthItem.weekIndexOfDateItemStr(this.selectedDayStr);
  }

  /** The chosen day if the given row holds it, or else undefined. */
  selectedDayIn({ monthItem, weekIndex }: WeekItem): string | undefined {
    return monthItem.weekIndexOfDateItemStr(this.selectedDayStr) === weekIndex ? this.selectedDayStr : undefined;
  }
}
