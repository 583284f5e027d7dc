import type { RespOfClockIn } from '~/data/messages';
import { OrientationConfig } from '~/data/orientation-config';
import { Outbox } from '~/data/outbox';
import { SpUtil } from '~/data/preferences';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { orDefault, Setting } from '~/data/setting';
import { User } from '~/data/user';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingError } from '~/kit/loading/loading-error';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { LoginInterceptModel } from '~/kit/router/login-intercept-model';
import { ScreenUtil } from '~/kit/screen-util';
import { ShareDialog } from '~/kit/share/share-dialog';
import { Timer } from '~/toolkit/clock';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ClockInManager } from '../session/clock-in-manager';
import { confirmRelearn } from '../session/confirm-relearn';
import { isFirstDay } from '../session/first-day';
import { jumpToVideoStudyPage } from '../session/jump-to-video-study-page';
import { LandingChecker } from '../session/landing-checker';
import { LearnBaseState } from '../session/learn-base-state';
import { LearnData } from '../session/learn-data';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import {
  ENTRY_FROM_CONTINUE_CLOCK,
  ENTRY_FROM_TARGET_FINISH,
  gotoReview,
  logReviewClickButton,
} from '../session/review-entry';
import { StudyTime } from '../session/study-time';
import { completedSEPlay } from '../sound/sound-effects';
import { CloseBar } from './close-bar';
import styles from './completion-page.module.css';
import { DailyResult } from './daily-result';
import { ExerciseCompletedInternal } from './exercise-completed-internal';
import { ExerciseGoldCompleted } from './exercise-gold-completed';
import { ExerciseTargetGoldCompletedCard } from './exercise-target-gold-completed-card';
import { NewUserExerciseCompletedCard } from './new-user-exercise-completed-card';
import type { StepButton } from './step-buttons';
import { StudyResultView } from './study-result-view';

/**
 * The end of a day's study with a daily target: reports the time, clocks the learner in, and offers the next steps. A
 * new learner is asked to sign in instead.
 */
export class ExerciseTarget extends LearnBaseState<{ isNewUser: boolean }> {
  private _result: DailyResult | null = null;
  private _loadingErrorType: LoadingErrorType | null = null;
  private _studyDurationReported = false;
  /** Today's clock-in, whose coins this page shows; null if there are none to show. */
  private _clockIn: RespOfClockIn | null = null;

  override initState() {
    super.initState();
    void OrientationConfig.saveOrientation(true);
    ScreenUtil.setPortraitOrientation();
    if (this.props.isNewUser) void LandingChecker.updateClockInOnThisDevice();
    else void this._fetchTarget();
  }

  private async _fetchTarget() {
    if ((await Connectivity.checkOrNone()) === 'none') {
      this._showError(LoadingErrorType.NO_NETWORK);
      return;
    }
    if (!this._studyDurationReported) await this._reportAndClockIn().catch((error) => console.error(error));
    // The learn tab loads again, so that it shows the clock-in by the time that the learner is back.
    learnRefreshNotifier.notifyListeners();
    const isSameLearner = User.instance.watchLearner();
    const answer = answerOf(await service.GetDailyStudyResult({}));
    // The day's total may include study time whose report got no answer. `takeDayTotal` finds that out, and tells
    // whether a report has to be sent again.
    if (answer && isSameLearner() && StudyTime.takeDayTotal(answer.dailyStudyDruation)) void Outbox.instance.sendAll();
    const result =
      answer &&
      new DailyResult(answer, {
        unreportedSeconds: StudyTime.unreportedSeconds,
        isFirstDay: isFirstDay(await SpUtil.getInstance()),
        clockInMinutes: await orDefault(Setting.instance.getClockInThresholdTimeMinutes()),
      });
    // The sound also plays if the learner has left by then: the day is done.
    Timer.run(200, () => completedSEPlay());
    const clockIn = result?.isBookFinished ? null : ClockInManager.instance.getClockInfo();
    logShown(result, clockIn);
    // If the learner has left this page, the home page celebrates the clock-in instead.
    if (!routeOf(this)?.isActive) return;
    if (!result) {
      this._showError(LoadingErrorType.NO_SERVER);
      return;
    }
    if (result.isUnitFinished) LearnData.instance.isCrossUnitLearn = true;
    this.setState(() => {
      this._result = result;
      this._clockIn = clockIn;
      // Otherwise the home page would celebrate the clock-in once more.
      if (clockIn) ClockInManager.instance.clearData();
    });
  }

  private async _reportAndClockIn() {
    const report = await LearnBaseState.reportStudyDuration({ forceReport: true, shouldContinueRecord: false });
    this._studyDurationReported = report !== null;
    if (report) {
      await ClockInManager.instance.clockInTime(report.todayClockIn === 1, report.totalDuration);
      return;
    }
    const seconds = LearnData.instance.getTodayLearnTime() + StudyTime.unreportedSeconds;
    await ClockInManager.instance.clockInTime(LearnData.instance.isCompletedClockIn(), seconds);
  }

  private _showError(errorType: LoadingErrorType | null) {
    this.setState(() => {
      this._loadingErrorType = errorType;
    });
  }

  private readonly _retry = () => {
    this._showError(null);
    void this._fetchTarget();
  };

  private readonly _leave = () => void this.onBackPressed();

  protected override onBackPressed(): boolean {
    LearnBaseState.exitLandscapePage(this);
    return false;
  }

  private readonly _takeBreak = () => {
    this._leave();
    AppLogUtil.onEventV3('click_button', { content: 'continue_clock_in', button_type: 'rest' });
  };

  /** Opens another page in the place of this one. Another tap before it has opened does nothing. */
  private _leaveFor(open: () => Promise<unknown>) {
    return this.act(() => {
      LearnBaseState.exitLandscapePage(this, { backToHome: false });
      return open();
    });
  }

  private readonly _startStudy = (enterFrom: string) =>
    this._leaveFor(() =>
      jumpToVideoStudyPage(this, true, enterFrom, {
        disableCheckLogin: true,
        isForceRefreshData: true,
        isCrossUnitLearn: LearnData.instance.isCrossUnitLearn,
      }),
    );

  private readonly _chooseBook = () =>
    this._leaveFor(() =>
      KivoRouter.navigatorPushBySchema(this, '//voc_package', {
        navigatorType: 'pushReplacement',
        params: { log_enter_from: 'next_book', dictionary_first_enter: false },
        loginInterceptModel: new LoginInterceptModel(true, 'study_others'),
      }),
    );

  private readonly _relearn = async () => {
    const vocPackage = this._result?.response.userPackPlan?.vocPackage;
    if (!(await confirmRelearn(this, '词书'))) return;
    await this._leaveFor(() =>
      jumpToVideoStudyPage(this, true, 'exercise_complete', {
        ...(vocPackage && { vocPackage }),
        disableCheckLogin: true,
        isRelearn: true,
        isForceRefreshData: true,
      }),
    );
  };

  private readonly _startReview = (entry: string) =>
    this._leaveFor(() => {
      logReviewClickButton(entry, 'to_review');
      return gotoReview(this, entry);
    });

  private readonly _shareClockIn = () => {
    if (!this._clockIn?.share) return;
    void ShareDialog.showDialog(this, { ...this._clockIn.share, logParams: { content_type: 'continue_clock_in' } });
  };

  protected override buildMainContent() {
    const isDark = this.props.isNewUser || this._clockIn !== null;
    if (this._loadingErrorType !== null) {
      return (
        <LoadingError
          errorType={this._loadingErrorType}
          positiveCallback={this._retry}
          negativeCallback={this._leave}
        />
      );
    }
    return (
      <div className={isDark ? styles.page : styles.violet}>
        {this.props.isNewUser ? (
          <ExerciseCompletedInternal card={<NewUserExerciseCompletedCard />} />
        ) : (
          this._buildResult()
        )}
        <CloseBar onClose={this._leave}>
          {this._clockIn && (
            <KivoGestureDetector aria-label="分享" onTap={this._shareClockIn}>
              <Picture name="share_white" width={28} height={28} />
            </KivoGestureDetector>
          )}
        </CloseBar>
      </div>
    );
  }

  private _buildResult() {
    const result = this._result;
    if (!result) return <LoadingBar initialShow />;
    if (!this._clockIn) return <StudyResultView result={result} steps={this._stepsAfter(result)} />;
    return (
      <ExerciseGoldCompleted>
        <ExerciseTargetGoldCompletedCard
          data={this._clockIn}
          studyStatusDescription={result.description}
          steps={this._stepsAfterClockIn(result)}
        />
      </ExerciseGoldCompleted>
    );
  }

  private _stepsAfter(result: DailyResult): StepButton[] {
    const reviewStep = { text: '立即复习', onTap: () => void this._startReview(ENTRY_FROM_TARGET_FINISH) };
    if (result.isBookFinished) {
      return [
        { text: '再学一遍', onTap: this._relearn },
        { text: '换其他词书', onTap: () => void this._chooseBook() },
      ];
    }
    const nextStep = { text: nextText(result), onTap: () => void this._startStudy('exercise_complete') };
    if (!result.hasReview) return [nextStep];
    return result.isTargetMet ? [reviewStep] : [reviewStep, nextStep];
  }

  private _stepsAfterClockIn(result: DailyResult): StepButton[] {
    const reviewStep = { text: '立即复习', onTap: () => void this._startReview(ENTRY_FROM_CONTINUE_CLOCK) };
    const nextStep = { text: nextText(result), onTap: () => void this._startStudy('continue_clock_in') };
    if (!result.hasReview) return [{ text: '休息一下', onTap: this._takeBreak }, nextStep];
    return result.isUnitFinished && !result.isTargetMet ? [reviewStep, nextStep] : [reviewStep];
  }
}

const nextText = ({ isUnitFinished }: DailyResult) => (isUnitFinished ? '继续学习' : '再学一组');

function logShown(result: DailyResult | null, clockIn: RespOfClockIn | null): void {
  const status = result?.hasReview ? 'to_review' : 'nothing_review';
  if (result && clockIn) {
    AppLogUtil.onEventV3('notice_popup_show', {
      content: 'continue_clock_in',
      continue_day: String(clockIn.conseClockInDays),
      coins: String(clockIn.coins),
      study_duration: result.minutes,
      status,
    });
    return;
  }
  const book = LearnData.instance.getPackInfo();
  const finished = result?.isUnitFinished ? 'unit_study_finish' : 'day_target_finish';
  AppLogUtil.onEventV3('target_finish_show', {
    content: result?.isBookFinished ? 'book_study_finish' : finished,
    book_type: book?.title ?? '',
    book_id: String(book?.packageId ?? 0),
    book_label: book?.label ?? '',
    unit: String(result?.response.packUnit?.id ?? 0),
    status,
  });
}
