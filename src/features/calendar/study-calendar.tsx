import { createRef, type ReactNode } from 'react';
import { cubic } from '~/toolkit/animation/curves';
import { frameTime, Timer } from '~/toolkit/clock';
import { DateUtils } from '~/toolkit/date-utils';
import { FrameLater } from '~/toolkit/frame-later';
import { useReading, useValue, ValueNotifier } from '~/toolkit/notifier';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { ScrollUpdateNotification } from '~/toolkit/scrolling/notifications';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import { wholePixels } from '~/toolkit/window';
import { jumpToVideoStudyPage } from '../session/jump-to-video-study-page';
import { ENTRY_FROM_CALENDAR, gotoReview, logReviewClickButton } from '../session/review-entry';
import { AttendanceDataNotifier } from './attendance-data-notifier';
import { CalendarDay, type CalendarDayProps } from './calendar-day';
import { CalendarWeek, CalendarWeekTitle } from './calendar-week';
import type { ClockInData, WeekItem } from './clock-in-data';
import { type DayItem, type MonthItem, monthStrOf } from './month-item';
import { MonthTitle } from './month-title';
import styles from './study-calendar.module.css';
import { useTargetStyle } from './use-target-style';
import { VerticalScrollPhysics } from './vertical-scroll-physics';

const titleHeight = 53;
/** The names of the weekdays, with the room around them. */
const weekdaysHeight = 54;
const rowHeight = 56;
/** Pixels before the end of the page at which the next words are loaded. */
const loadMoreReach = 100;
/** Pixels that the calendar has to be folded before the chosen week is shown over the month. */
const leastFold = 5;
const turnCurve = cubic(0.32, 0.94, 0.6, 1);
const turnTime = 250;

/**
 * A month, which folds into the week of the chosen day as the page scrolls, and below it what that day holds. A swipe
 * turns to another month or, once the month has folded, to another week.
 *
 * It is drawn again only when another day begins. Its parts follow the finger and the chosen day by themselves.
 */
export class StudyCalendar extends StatefulWidget<{ data: ClockInData }> {
  private _today = this.props.data.serverToday as string;
  private readonly _dataNotifier = new AttendanceDataNotifier(this.props.data.currentMonth as MonthItem, this._today);
  /** The day that is shown below the calendar: the chosen one, as soon as neither month nor week is turning. */
  private readonly _shownDay = new ValueNotifier(this._dataNotifier.selectedDayStr);
  /** The pager is three months wide, with only the middle one in view: so the others are built before they are seen. */
  private readonly _monthPageController = this.own(
    new PageController(this._dataNotifier.currentMonthItem.index, 1 / 3),
  );
  private readonly _weekPageController = this.own(new PageController(this._selectedWeekPage));
  private readonly _scrollController = this.own(new ScrollController());
  private readonly _physics = new VerticalScrollPhysics(() => this._scrollBoundaryOffset);
  /** Folds or unfolds a calendar that the mouse wheel or a key has left half folded. */
  private readonly _settleTimer = this.own(new Timer(200, () => this._settleFold()));
  /** Begins to load the chosen day's record, even if the month or week still turns and the day isn't shown yet. */
  private readonly _loadRecordTimer = this.own(
    new Timer(40, () => this.props.data.recordOf(this._dataNotifier.selectedDayStr)),
  );
  /**
   * These two timers choose the month that the pager has turned to, and show the chosen day. They do so between two
   * frames, since the frames that move a page have little time left.
   */
  private readonly _followMonthTimer = this.own(new Timer(0, () => this._followMonth()));
  private readonly _showDayTimer = this.own(new Timer(frameTime, () => this._showDay()));
  private readonly _calendarBox = createRef<HTMLDivElement>();
  private readonly _weekdaysBox = createRef<HTMLDivElement>();
  private readonly _monthsBox = createRef<HTMLDivElement>();
  private readonly _floatingWeekBox = createRef<HTMLDivElement>();
  private readonly _dayBox = createRef<HTMLDivElement>();
  private _weekCount = 0;
  /** The word lists that were in sight, by day. The analytics are told of each only once. */
  private readonly _shownPositions = new Set<string>();

  /** The offset at which the calendar has folded into one week. */
  private get _scrollBoundaryOffset(): number {
    return titleHeight + rowHeight * (this._dataNotifier.currentMonthItem.weekCount - 1);
  }

  private get _isFolded(): boolean {
    return this._scrollController.offset >= this._scrollBoundaryOffset;
  }

  private get _selectedWeekPage(): number {
    const { selectedDayStr, currentMonthItem } = this._dataNotifier;
    return this.props.data.weekIndexOfDayItemStr(selectedDayStr, currentMonthItem);
  }

  private get _isTurning(): boolean {
    return [this._monthPageController, this._weekPageController].some(({ position }) => position.isScrolling.value);
  }

  override didMount() {
    this._resizeMonth();
    this._applyFold();
    this._scrollController.addListener(() => this._applyFold());
    this.own(this._monthPageController.position.isScrolling.subscribe(() => this._showDayTimer.start()));
    this.own(this._weekPageController.position.isScrolling.subscribe(() => this._showDayTimer.start()));
    this.own(this.props.data.subscribe(() => this._followToday()));
  }

  override onNotification(notification: object): undefined {
    if (!(notification instanceof ScrollUpdateNotification) || notification.depth > 0) return;
    const { pixels, maxScrollExtent } = notification.metrics;
    if (pixels > maxScrollExtent - loadMoreReach) this._loadMoreWords();
  }

  /** Loads more words at the end of the page. After a failure, it leaves that to a tap of the learner. */
  private _loadMoreWords() {
    const { data } = this.props;
    const day = this._shownDay.value;
    const { review, learned } = data.recordOf(day);
    const words = data.dayItemOf(day).isFuture ? review : learned;
    if (words.hasMore && !words.isLoadingMore && !words.failure) void words.loadMore();
  }

  /** At two at night another day begins. If the learner had chosen today, the new today is chosen. */
  private _followToday() {
    const { serverToday, currentMonth } = this.props.data;
    if (!serverToday || !currentMonth || serverToday === this._today) return;
    const wasTodaySelected = this._dataNotifier.selectedDayStr === this._today;
    // Draws the pagers anew, too: if a month has begun, they have more pages.
    this.setState(() => {
      this._today = serverToday;
    });
    if (wasTodaySelected) this._selectDay(serverToday, currentMonth);
  }

  /** Gives the month as much room as it has weeks. Unless it is folded, the day below glides to its new place. */
  private _resizeMonth() {
    const { weekCount } = this._dataNotifier.currentMonthItem;
    const distance = (this._weekCount - weekCount) * rowHeight;
    if (!distance) return;
    const isFirst = this._weekCount === 0;
    this._weekCount = weekCount;
    (this._calendarBox.current as HTMLElement).style.height = `${weekdaysHeight + weekCount * rowHeight}px`;
    if (isFirst || this._isFolded) return;
    const frames = [{ transform: `translateY(${distance}px)` }, { transform: 'none' }];
    this._dayBox.current?.animate(frames, { duration: turnTime, easing: 'ease-out' });
  }

  /** Keeps the weekdays at the top, and the chosen week in sight. The other weeks scroll away behind them. */
  private _applyFold() {
    const shrink = Math.max(0, wholePixels(this._scrollController.offset) - titleHeight);
    const weekTop = Math.max(this._dataNotifier.selectedWeekIndex * rowHeight, shrink);
    const weekdays = this._weekdaysBox.current as HTMLElement;
    const week = this._floatingWeekBox.current as HTMLElement;
    weekdays.style.transform = `translateY(${shrink}px)`;
    weekdays.dataset.folded = String(this._isFolded);
    week.style.transform = `translateY(${weekTop}px)`;
    week.style.visibility = shrink < leastFold ? 'hidden' : '';
    (this._monthsBox.current as HTMLElement).style.visibility = this._isFolded ? 'hidden' : '';
    if (shrink >= leastFold) this._turnPager(this._weekPageController, this._selectedWeekPage);
    if (!this._isFolded) this._turnPager(this._monthPageController, this._dataNotifier.currentMonthItem.index);
    this._settleTimer.start();
  }

  /** Turns a pager that is in sight to the chosen day, unless a finger or a tap is turning one. */
  private _turnPager(controller: PageController, page: number) {
    if (this._isTurning || this._followMonthTimer.isActive) return;
    if (Math.round(controller.page) !== page) controller.jumpToPage(page);
  }

  private _settleFold() {
    const { position } = this._scrollController;
    if (position.activity !== 'idle' || this._isFolded) return;
    const target = this._physics.getTargetPixels(position, 0);
    if (target !== position.pixels) void position.animateTo(target, turnTime, turnCurve);
  }

  private readonly _turnMonth = (step: number) =>
    void this._monthPageController.animateToPage(this._dataNotifier.currentMonthItem.index + step, turnTime, turnCurve);

  /** Chooses the same day in the month that was turned to, or the last day of a month that is too short. */
  private _followMonth() {
    const monthItem = this.props.data.months[Math.round(this._monthPageController.page)];
    if (!monthItem || monthItem === this._dataNotifier.currentMonthItem) return;
    const { month } = monthItem;
    const lastDay = DateUtils.lastDayOfMonth(month);
    const day = Math.min(lastDay.getDate(), Number(this._dataNotifier.selectedDayStr.slice(-2)));
    this._selectDay(DateUtils.apiDayFormat(new Date(month.getFullYear(), month.getMonth(), day)), monthItem);
  }

  private readonly _onWeekChanged = (index: number) => {
    const week = this.props.data.weeks[index];
    if (!week || index === this._selectedWeekPage) return;
    const { monthItem, weekIndex } = week;
    const { monthStr } = monthItem;
    const day = monthItem.dayItemsOfWeek(weekIndex).find(({ dateTimeStr }) => monthStrOf(dateTimeStr) === monthStr);
    if (day) this._selectDay(day.dateTimeStr, monthItem);
  };

  private readonly _onDayTapped = ({ dateTimeStr }: DayItem) =>
    this._selectDay(dateTimeStr, this._dataNotifier.currentMonthItem);

  private _selectDay(day: string, monthItem: MonthItem) {
    const isFolded = this._isFolded;
    const boundary = this._scrollBoundaryOffset;
    this._dataNotifier.select(day, monthItem);
    this._resizeMonth();
    // A folded calendar stays folded, however many weeks the new month has.
    const distance = this._scrollBoundaryOffset - boundary;
    if (isFolded && distance) this._scrollController.jumpTo(this._scrollController.offset + distance);
    this._applyFold();
    this._loadRecordTimer.start();
    this._showDay();
  }

  /** Shows what the chosen day holds. While a month or week still turns, it waits, or the turn would stutter. */
  private _showDay() {
    const { selectedDayStr } = this._dataNotifier;
    if (selectedDayStr === this._shownDay.value || this._isTurning) return;
    this._shownDay.value = selectedDayStr;
    const boundary = this._scrollBoundaryOffset;
    if (this._scrollController.offset > boundary) this._scrollController.jumpTo(boundary);
  }

  private readonly _onActionButtonTap = (isLearn: boolean) =>
    this.act(async () => {
      if (isLearn) {
        await jumpToVideoStudyPage(this, true, 'calendar');
        return;
      }
      logReviewClickButton(ENTRY_FROM_CALENDAR, 'to_review');
      await gotoReview(this, ENTRY_FROM_CALENDAR, { navigatorType: 'push' });
    });

  /**
   * Builds the month in view first, and those beside it in the next frames. While the pager turns, all are built at
   * once, since each may soon be in view.
   */
  private readonly _buildMonth = (index: number) => {
    const weeks = this.props.data.weeks.filter(({ monthItem }) => monthItem.index === index).map(this._buildWeek);
    const isInView = index === this._dataNotifier.currentMonthItem.index;
    return (
      <Month dataNotifier={this._dataNotifier} index={index}>
        {isInView || this._isTurning ? weeks : <FrameLater>{weeks}</FrameLater>}
      </Month>
    );
  };

  private readonly _buildWeek = (week: WeekItem) => (
    <Week
      key={week.weekIndex}
      data={this.props.data}
      dataNotifier={this._dataNotifier}
      week={week}
      onDayTapped={this._onDayTapped}
    />
  );

  override build() {
    const { data } = this.props;
    return (
      <div className={styles.view}>
        <KivoSingleChildScrollView controller={this._scrollController} physics={this._physics}>
          <div>
            <MonthTitle data={data} dataNotifier={this._dataNotifier} onTurn={this._turnMonth} />
            <div ref={this._calendarBox} className={styles.calendar}>
              <div ref={this._monthsBox} className={styles.months}>
                <KivoSpecialPageView
                  controller={this._monthPageController}
                  itemCount={data.months.length}
                  itemBuilder={this._buildMonth}
                  onPageChanged={() => this._followMonthTimer.start()}
                  pagesAhead={1}
                />
              </div>
              <div ref={this._weekdaysBox} className={styles.weekdays}>
                <CalendarWeekTitle />
              </div>
              <div ref={this._floatingWeekBox} className={styles.floatingWeek}>
                <KivoSpecialPageView
                  controller={this._weekPageController}
                  itemCount={data.weeks.length}
                  itemBuilder={(index) => this._buildWeek(data.weeks[index] as WeekItem)}
                  onPageChanged={this._onWeekChanged}
                />
              </div>
            </div>
            <div ref={this._dayBox} className={styles.day}>
              <ShownDay
                data={data}
                day={this._shownDay}
                shownPositions={this._shownPositions}
                onActionButtonTap={this._onActionButtonTap}
              />
            </div>
          </div>
        </KivoSingleChildScrollView>
      </div>
    );
  }
}

interface MonthProps {
  dataNotifier: AttendanceDataNotifier;
  index: number;
  children: ReactNode;
}

/** Keys and screen readers come only to the month in view, not to those that wait beside it. */
function Month({ dataNotifier, index, children }: MonthProps) {
  const isInView = useReading(dataNotifier, () => dataNotifier.currentMonthItem.index === index);
  return <div inert={!isInView}>{children}</div>;
}

interface WeekProps {
  data: ClockInData;
  dataNotifier: AttendanceDataNotifier;
  week: WeekItem;
  onDayTapped(day: DayItem): void;
}

/** A row. It is drawn again when its month's records come, or when the chosen day in it changes. */
function Week({ data, dataNotifier, week, onDayTapped }: WeekProps) {
  useReading(data, () => week.monthItem.revision);
  return (
    <CalendarWeek
      {...week}
      isLearnTargetTest={useTargetStyle()}
      today={data.serverToday as string}
      selectedDayItemStr={useReading(dataNotifier, () => dataNotifier.selectedDayIn(week))}
      onDayTapped={onDayTapped}
    />
  );
}

interface ShownDayProps extends Pick<CalendarDayProps, 'shownPositions' | 'onActionButtonTap'> {
  data: ClockInData;
  day: ValueNotifier<string>;
}

function ShownDay({ data, day, ...props }: ShownDayProps) {
  const shown = useValue(day);
  const dayItem = useReading(data, () => data.dayItemOf(shown));
  return <CalendarDay record={data.recordOf(shown)} dayItem={dayItem} {...props} />;
}
