import { type Equipment, type ScholarshipTask, ScholarshipTaskType } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import type { ScrollMetrics } from '~/toolkit/scrolling/physics';

/** Tells the analytics of each row of a list when it first comes into sight during a visit. */
export class SeenRows<Row> {
  rows: readonly Row[] = [];
  private readonly _loggedRows = new Set<number>();

  constructor(private readonly _log: (row: Row) => void) {}

  /** Begins a new visit, for which no row has been reported yet. */
  resetLogStatus(): void {
    this._loggedRows.clear();
  }

  /**
   * Reports the rows whose lower edge is inside the window, each once in a visit. The first row begins at `top` in the
   * scrolled content.
   */
  appLog(top: number, rowHeight: number, pageHeight: number, offset: number): void {
    for (const [index, row] of this.rows.entries()) {
      const bottom = top - offset + (index + 1) * rowHeight;
      if (bottom <= 0 || bottom >= pageHeight || this._loggedRows.has(index)) continue;
      this._loggedRows.add(index);
      this._log(row);
    }
  }
}

const logPositions: Partial<Record<ScholarshipTaskType, string>> = {
  [ScholarshipTaskType.FirstWithdraw]: 'first_cash',
  [ScholarshipTaskType.TodayClockIn]: 'today_clock_in',
  [ScholarshipTaskType.FirstClockIn]: 'first_clock_in',
  [ScholarshipTaskType.ConseClockIn]: 'continue_study',
  [ScholarshipTaskType.AcquirePush]: 'open_push',
  [ScholarshipTaskType.UpdateUserProfile]: 'add_head',
  [ScholarshipTaskType.MoreVocPackage]: 'add_book',
  [ScholarshipTaskType.ExploreDiscovery]: 'explore_discovery',
  [ScholarshipTaskType.ExploreAboutVorel]: 'deep_know_app',
};

export const taskLogParams = ({ taskType }: ScholarshipTask) => ({
  content: 'scholarship',
  position: 'task_center',
  sub_position: logPositions[taskType] ?? '',
});

export const TaskLogManager = new SeenRows<ScholarshipTask>((task) =>
  AppLogUtil.onEventV3('show', { ...taskLogParams(task), button_type: 'to_checkorfinish' }),
);

export const EquipmentLogManager = new SeenRows<Equipment>(({ displayTitle, isFree, isPaid }) =>
  AppLogUtil.onEventV3('show_book', { book_type: displayTitle, is_paid: isFree ? 0 : isPaid }),
);

const titleHeight = 56;
const rowHeight = 79;

/**
 * Tells the analytics of the tasks and study aids that have come into sight. Their places are estimated from fixed
 * heights, not measured.
 */
export function logRowsInSight({ pixels, viewportDimension }: ScrollMetrics, rowsTop: number): void {
  const tasksTop = rowsTop + titleHeight;
  const equipmentTop = tasksTop + rowHeight * TaskLogManager.rows.length + titleHeight;
  TaskLogManager.appLog(tasksTop, rowHeight, viewportDimension, pixels);
  EquipmentLogManager.appLog(equipmentTop, rowHeight, viewportDimension, pixels);
}
