import type { WeekClockIn } from '~/data/messages';
import { SpUtil } from '~/data/preferences';
import { SpKeys } from '~/data/sp-keys';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { clock } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { targetPlatform } from '~/toolkit/platform';
import { StatefulWidget } from '~/toolkit/widget';
import { CalendarWeek, CalendarWeekTitle } from '../calendar/calendar-week';
import { MonthItem } from '../calendar/month-item';
import { LearnData } from '../session/learn-data';
import styles from './week-attendance.module.css';

/** The NEW badge shows for these milliseconds after its first showing, or until the learner opens the calendar. */
const badgeTime = 24 * 60 * 60 * 1000;
const badgeUsedMark = -1;

export interface WeekAttendanceProps {
  /** Whether the way to the calendar may carry a badge for what is new there. */
  canShowNew: boolean;
  clockIn: WeekClockIn | null | undefined;
}

/** This week's days with what the learner did on them, and the way to the study calendar. */
export class WeekAttendance extends StatefulWidget<WeekAttendanceProps> {
  /** yyyy-MM-dd */
  private _today: string | null = null;
  private _monthItem: MonthItem | null = null;
  private _showNewIcon = false;

  override initState() {
    this._initData();
    if (this.props.canShowNew) void this._checkStudyCalendarEntryNewIcon();
  }

  override didUpdateWidget(old: WeekAttendanceProps) {
    if (old.clockIn !== this.props.clockIn) this._initData();
  }

  /** Without a day that the service calls today, the strip stays as it is. */
  private _initData() {
    const records = this.props.clockIn?.records ?? [];
    const today = parseDay(records.find(({ isToday }) => isToday)?.statDate);
    if (!today) return;
    this._today = DateUtils.apiDayFormat(today);
    this._monthItem = new MonthItem(DateUtils.firstDayOfMonth(today));
    for (const record of records) {
      const day = this._monthItem.dayItemsMap.get(record.statDate);
      if (day) day.clockInRecord = record;
    }
  }

  private async _checkStudyCalendarEntryNewIcon() {
    const preferences = await SpUtil.getInstance();
    const firstShownAt = preferences.getInt(SpKeys.studyCalendarEntryNewIconShowTime, 0);
    if (firstShownAt === 0) void preferences.putInt(SpKeys.studyCalendarEntryNewIconShowTime, clock.now());
    this.setState(() => {
      this._showNewIcon = firstShownAt === 0 || (firstShownAt > 0 && clock.now() - firstShownAt < badgeTime);
    });
  }

  private async _updateStudyCalendarEntryNewIcon() {
    if (!this._showNewIcon) return;
    this._showNewIcon = false;
    await (await SpUtil.getInstance()).putInt(SpKeys.studyCalendarEntryNewIconShowTime, badgeUsedMark);
  }

  private readonly _onAttendance = () => {
    void this._updateStudyCalendarEntryNewIcon();
    void KivoRouter.navigatorPushBySchema(this, '//attendance');
  };

  override build() {
    return (
      <KivoGestureDetector className={styles.card} aria-label="学习日历" onTap={this._onAttendance}>
        <div className={styles.title}>
          <h2>学习日历</h2>
          {this._showNewIcon ? (
            <>
              查看复习规划
              {/* Centres the text: each kind of phone draws capitals a little off the middle. */}
              <span className={styles.new} style={{ [targetPlatform() === 'ios' ? 'paddingBottom' : 'paddingTop']: 1 }}>
                NEW
              </span>
            </>
          ) : (
            '查看全部'
          )}
          <Picture name="grey_arr" />
        </div>
        <div className={styles.days}>
          <CalendarWeekTitle />
          {this._today && this._monthItem && (
            <CalendarWeek
              isLearnTargetTest={LearnData.instance.useTargetStyleABTest}
              today={this._today}
              monthItem={this._monthItem}
              weekIndex={this._monthItem.weekIndexOfDateItemStr(this._today)}
            />
          )}
        </div>
      </KivoGestureDetector>
    );
  }
}

function parseDay(text: string | undefined): Date | null {
  try {
    return text ? DateUtils.apiDayParse(text) : null;
  } catch (error) {
    console.error(error);
    return null;
  }
}
