import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { FrameLater } from '~/toolkit/frame-later';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './calendar-day.module.css';
import type { DayRecord } from './day-record';
import type { DayItem } from './month-item';
import { TodayLearnStatusCard } from './today-learn-status-card';
import { WordsListWidget } from './words-list-widget';

export interface CalendarDayProps {
  record: DayRecord;
  dayItem: DayItem;
  /** The word lists that were in sight, by day. The analytics are told of each only once. */
  shownPositions: Set<string>;
  onActionButtonTap(isLearn: boolean): void;
}

/** What the chosen day holds: what was done on it, and its words. */
export class CalendarDay extends StatefulWidget<CalendarDayProps> {
  override build() {
    const { record, dayItem, shownPositions, onActionButtonTap } = this.props;
    const { answer, failure, isLoading } = this.follow(record);
    if (answer && dayItem.clockInRecord) {
      return (
        <>
          <TodayLearnStatusCard dayItem={dayItem} clockInRecord={dayItem.clockInRecord} dailyRecord={answer} />
          <FrameLater key={dayItem.dateTimeStr}>
            <WordsListWidget
              record={record}
              dailyRecord={answer}
              dayItem={dayItem}
              clockInRecord={dayItem.clockInRecord}
              shownPositions={shownPositions}
              onActionButtonTap={onActionButtonTap}
            />
          </FrameLater>
        </>
      );
    }
    return (
      <div className={styles.state}>
        {isLoading && <LoadingBar initialShow />}
        {failure && <LoadingErrorDefault {...failure} retryCallback={() => record.retry()} />}
      </div>
    );
  }
}
