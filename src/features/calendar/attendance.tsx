import type { ReactNode } from 'react';
import type { RespOfMonthClockInRecord } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { serviceChanges } from '~/data/service-changes';
import { orDefault, Setting } from '~/data/setting';
import { studyDateOf } from '~/data/study-day';
import { AppLogUtil } from '~/host/app-log';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import type { LoadFailure } from '~/kit/pages/load';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { Picture } from '~/kit/picture';
import { KivoScaffold } from '~/kit/scaffold';
import { ShareDialog } from '~/kit/share/share-dialog';
import { clock } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import styles from './attendance.module.css';
import { CalendarHelp } from './calendar-help';
import { ClockInData } from './clock-in-data';
import { StudyCalendar } from './study-calendar';
import { useTargetStyle } from './use-target-style';

/** How many words of each of today's two lists are loaded at first. */
const firstWordCount = 3;

declare module '~/kit/router/routes' {
  interface Routes {
    '//attendance': NoParams;
  }
}

/** The study calendar: the months with what was done on each day, and the words of the chosen day. */
export class Attendance extends KivoRequestPageState<object, RespOfMonthClockInRecord> {
  private _data: ClockInData | null = null;
  /** Kept while the page is drawn again: it follows its data by itself, and is costly to build anew. */
  private _calendar: ReactNode = null;

  protected override initState() {
    super.initState();
    AppLogUtil.onEventV3('enter_page', { content: 'clock_calendar' });
  }

  protected override dispose() {
    super.dispose();
    this._data?.dispose();
  }

  protected override get shownData() {
    return [serviceChanges.books, serviceChanges.words, serviceChanges.days];
  }

  protected override async createRequestFuture() {
    if (this._data?.isUsable) return this._data.refresh();
    this._data?.dispose();
    const data = new ClockInData();
    this._data = data;
    this._calendar = <StudyCalendar data={data} />;
    const reply = data.loadFirst();
    // Loads today's record at the same time as the months. The phone's date is most probably the service's today.
    data.recordOf(studyDateOf(clock.now()), firstWordCount);
    // Without the service's today, the calendar has no day to begin with, so the load counts as failed.
    return answerOf(await reply) && !data.currentMonth ? null : reply;
  }

  private readonly _showDialog = () =>
    this.act(async () => {
      const minutes = await orDefault(Setting.instance.getClockInThresholdTimeMinutes());
      await showDialog(this, {
        builder: () => <KivoDialog positive="我知道了" messageWidget={<CalendarHelp clockInMinutes={minutes} />} />,
      });
    });

  private readonly _showShareBottomSheet = () => {
    const share = this._data?.share;
    if (!share) return;
    const { title, description, thumbUrl, pageUrl } = share;
    void ShareDialog.showDialog(this, { title, description, thumbUrl, pageUrl, logParams: { content_type: 'clock' } });
  };

  protected override errorWidget(failure: LoadFailure) {
    const isUnexplained = failure.errorType === LoadingErrorType.NO_SERVER && !failure.errorTitle;
    return super.errorWidget(isUnexplained ? { ...failure, errorTitle: '请稍候重试' } : failure);
  }

  protected override buildResponseWidget() {
    return this._calendar;
  }

  protected override build() {
    return (
      <KivoScaffold
        appBar={<KivoCustomAppBar title={<Title onTap={this._showDialog} />} rightAction={this._buildShareButton()} />}
        body={this.buildContentWidget()}
      />
    );
  }

  private _buildShareButton() {
    return (
      <KivoGestureDetector className={styles.share} aria-label="分享" onTap={this._showShareBottomSheet}>
        <Picture name="share" width={28} height={28} />
      </KivoGestureDetector>
    );
  }
}

function Title({ onTap }: { onTap(): void }) {
  const title = <h1>学习日历</h1>;
  if (!useTargetStyle()) return <div className={styles.title}>{title}</div>;
  return (
    <KivoGestureDetector className={styles.title} aria-label="学习日历说明" onTap={onTap}>
      {title}
      <Picture name="calendar_question_mark" width={12} height={12} />
    </KivoGestureDetector>
  );
}
