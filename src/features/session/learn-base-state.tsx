import type { ReactNode } from 'react';
import type { RespOfReportStudyDuration } from '~/data/messages';
import { serviceChanges } from '~/data/service-changes';
import { orDefault, Setting } from '~/data/setting';
import { AppLogUtil } from '~/host/app-log';
import { UIUtil } from '~/kit/dialogs/show-dialog';
import { ScreenUtil } from '~/kit/screen-util';
import { clock } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import type { BuildContext } from '~/toolkit/widget';
import { type AppLifecycleState, lifecycle } from '~/toolkit/window';
import { LearnData } from './learn-data';
import { LearnStayDialog } from './learn-stay-dialog';
import { OrientationState } from './orientation-state';
import { ReportTimeManager, startAndEndSince, stretchSince } from './report-time-manager';
import { type Stretch, StudyTime } from './study-time';
import { VideoFirstLoadingState as session } from './video-first-loading-state';

export interface StayDialogListeners {
  /** The learner leaves. */
  negativeListener?: (() => void) | undefined;
  /** The learner goes on studying. */
  positiveListener?: (() => void) | undefined;
}

/** How many study pages are open, in sight or below others. */
let openPageCount = 0;

/**
 * A page of a study session. Unless a page does otherwise, the back key asks whether to leave the session. The study
 * time is reported at the latest when the session ends, or when the client leaves the screen.
 */
export abstract class LearnBaseState<P extends object = object> extends OrientationState<P> {
  protected dialogNegativeListener: (() => void) | undefined;
  protected dialogPositiveListener: (() => void) | undefined;
  protected isStayDialogShowing = false;

  protected abstract buildMainContent(): ReactNode;

  protected override initState() {
    super.initState();
    openPageCount++;
    this.own(lifecycle.subscribe(() => this.didChangeAppLifecycleState(lifecycle.value)));
    if (session.sStudyBeginTimeStamp) startSavingTime();
  }

  /** Begins a session. If a link has led away from another session, that one ends first. */
  protected beginSession(newSession: Parameters<typeof session.begin>[0]): void {
    LearnBaseState.exitLandscapePage(this, { backToHome: false });
    session.begin(newSession);
    startSavingTime();
  }

  /**
   * Ends the session with the last of its pages, however that was closed. As long as a session goes on, its next page
   * opens before this one closes.
   */
  protected override dispose() {
    super.dispose();
    openPageCount--;
    if (openPageCount || session.sBookId === 0) return;
    OrientationState.restoreScreen();
    LearnBaseState.exitLandscapePage(this, { backToHome: false });
  }

  protected didChangeAppLifecycleState(state: AppLifecycleState): void {
    if (state === 'paused') {
      ScreenUtil.keepOn(false);
      reportStudyDurationAndLogStayPageEvent();
    }
    if (state === 'resumed' && session.sBookId !== 0) {
      // Both times still run if the client was only inactive, and not paused.
      session.sLogEnterPageTimeStamp ||= clock.steady();
      session.sStudyBeginTimeStamp ||= clock.steady();
      startSavingTime();
    }
  }

  protected override buildContent(): ReactNode {
    return <WillPopScope onWillPop={() => this.onBackPressed()}>{this.buildMainContent()}</WillPopScope>;
  }

  /** Says whether the back key may close the page. */
  protected onBackPressed(): boolean | Promise<boolean> {
    if (this.isStayDialogShowing) return false;
    this.isStayDialogShowing = true;
    void LearnBaseState.showConfirmDialog(this, {
      negativeListener: () => {
        this.isStayDialogShowing = false;
        this.dialogNegativeListener?.();
      },
      positiveListener: () => {
        this.isStayDialogShowing = false;
        this.dialogPositiveListener?.();
      },
    });
    return false;
  }

  /** Asks whether to leave the session, and leaves it if so. The back key doesn't close the dialog. */
  static async showConfirmDialog(
    context: BuildContext,
    { negativeListener, positiveListener }: StayDialogListeners = {},
  ): Promise<void> {
    // `navigator` outlives the page, which may have given way to the next one by the time the learner answers.
    const navigator = Navigator.of(context);
    const coin = await orDefault(Setting.instance.getNewUserCoin());
    await UIUtil.showDialogWithoutSafeArea(context, {
      onWillPop: () => false,
      builder: () => (
        <LearnStayDialog
          coin={coin}
          positiveListener={positiveListener}
          negativeListener={() => {
            negativeListener?.();
            if (navigator) LearnBaseState.exitLandscapePage(navigator);
          }}
        />
      ),
    });
  }

  /** Ends the session, and goes back to the home page unless `backToHome` is false. */
  static exitLandscapePage(context: BuildContext, { backToHome = true } = {}): void {
    reportStudyDurationAndLogStayPageEvent();
    if (backToHome) OrientationState.onBack(context);
    session.end();
    // The service may have paid coins for a task that the day's words have finished.
    serviceChanges.coins.notifyListeners();
  }

  /** Reports what was studied since the last report. Null when there is nothing to report, or no answer. */
  static async reportStudyDuration({
    forceReport = false,
    shouldContinueRecord = true,
  } = {}): Promise<RespOfReportStudyDuration | null> {
    if (!forceReport && (session.sBookId === 0 || !session.sStudyBeginTimeStamp)) return null;
    const time = startAndEndSince(session.sStudyBeginTimeStamp);
    const options = { ...unreportedCounts(), forceReport };
    session.sStudyBeginTimeStamp = shouldContinueRecord ? clock.steady() : 0;
    session.sStudyReportedNewLearnedVideoCount = session.sLogTotalNewLearnedVideoCount;
    session.sStudyReportedExerciseCount = session.sLogTotalExerciseCount;
    return ReportTimeManager.instance.reportDuration(...time, session.sBookId, options);
  }
}

const unreportedCounts = () => ({
  videoNum: session.sLogTotalNewLearnedVideoCount - session.sStudyReportedNewLearnedVideoCount,
  exerciseNum: session.sLogTotalExerciseCount - session.sStudyReportedExerciseCount,
});

/** The study time since the last report; null while none is measured. */
function runningStretch(): Stretch | null {
  const { sBookId, sStudyBeginTimeStamp } = session;
  return sBookId ? stretchSince(sStudyBeginTimeStamp, sBookId, unreportedCounts()) : null;
}

const startSavingTime = () => StudyTime.saveWhileRunning(runningStretch, reportStudyDurationAndLogStayPageEvent);

function reportStudyDurationAndLogStayPageEvent(): void {
  void LearnBaseState.reportStudyDuration({ shouldContinueRecord: false });
  const { sBookId, sLogTotalNewLearnedVideoCount: videos, sLogTotalExerciseCount: exercises } = session;
  if (sBookId !== 0 && session.sLogEnterPageTimeStamp > 0) {
    AppLogUtil.onEventV3('stay_page', {
      content: 'daily_study',
      stay_time: clock.steady() - session.sLogEnterPageTimeStamp,
      video_num: videos,
      exercise_num: exercises,
      item_total_num: videos + exercises,
      book_type: session.sBookTitle,
      enter_from: session.sEnterFrom,
      book_id: sBookId,
      book_label: LearnData.instance.getPackInfo()?.label ?? '',
      unit: LearnData.instance.getDailyVocPackage()?.packUnit?.id ?? 0,
    });
  }
  session.sLogEnterPageTimeStamp = 0;
  session.sLogTotalNewLearnedVideoCount = 0;
  session.sLogTotalExerciseCount = 0;
  session.sStudyBeginTimeStamp = 0;
  session.sStudyReportedNewLearnedVideoCount = 0;
  session.sStudyReportedExerciseCount = 0;
}
