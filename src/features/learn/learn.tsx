import { createRef } from 'react';
import type { RespOfGetMyStudy } from '~/data/messages';
import { serviceChanges } from '~/data/service-changes';
import { Setting } from '~/data/setting';
import { isToday } from '~/data/study-day';
import { User } from '~/data/user';
import { Connectivity } from '~/host/connectivity';
import { DataHelper } from '~/host/data-center';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { HomeTab, type HomeTabNotifier } from '~/kit/router/home-tabs';
import { StatusIcons } from '~/kit/status-icons';
import { delay, Timer } from '~/toolkit/clock';
import { reportError } from '~/toolkit/errors';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { onceUncovered } from '~/toolkit/navigation/once-uncovered';
import { routeOf } from '~/toolkit/navigation/route-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { windowMetrics } from '~/toolkit/window';
import { InviteBanner } from '../invites/invite-banner';
import { DialogManager } from '../popups/dialog-manager';
import { ClockInManager } from '../session/clock-in-manager';
import { jumpToVideoStudyPage, prepareStudy } from '../session/jump-to-video-study-page';
import { LearnData, studyChanges } from '../session/learn-data';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import { LearnSetting } from '../session/learn-setting';
import { StudyTime } from '../session/study-time';
import { reportAppActive, reportAppActiveTimeStamp } from '../welcome/report-app-active';
import { KivoLimitScrollPhysics } from './kivo-limit-scroll-physics';
import styles from './learn.module.css';
import { LearnEmpty } from './learn-empty';
import { LearnEntries } from './learn-entries';
import { LearnMeterCard } from './learn-meter-card';
import { LearnVisibilityDetector } from './learn-visibility-detector';
import { StudyStatus } from './study-status';
import { WeekAttendance } from './week-attendance';

/** How many failed requests the tab repeats after `retryDelay`, in all its loads together. */
const maxRetries = 3;
const retryDelay = 500;
/** Milliseconds after the tab's data has come until the code of a study session begins to load. */
const prepareDelay = 600;

const physics = new KivoLimitScrollPhysics();

/** The home page's first tab: the learner's day. */
export class Learn extends LifecycleState<{ homeTabNotifier: HomeTabNotifier }> {
  private readonly _inviteBanner = createRef<InviteBanner>();
  private readonly _learnVisibilityDetector = new LearnVisibilityDetector();
  private readonly _prepareTimer = this.own(new Timer(prepareDelay, prepareStudy));
  private readonly _loader = this.own(
    new Loader(() => this._loadStudy(), this, [...studyChanges, learnRefreshNotifier]),
  );
  private _retryCount = 0;
  /** The number of clock-ins at the last load. If it has grown since, the learner has just clocked in. */
  private _clockInCount = ClockInManager.instance.count;

  override initState() {
    super.initState();
    LearnData.instance.isCrossUnitLearn = false;
    this.own(User.instance.learnerNotifier.subscribe(() => void LearnSetting.reload()));
    this.own(this.props.homeTabNotifier.subscribe(() => this._followHomeTab()));
    this._followHomeTab();
    this._loader.addListener(() => this._onStudyLoaded());
    for (const changes of [serviceChanges.books, serviceChanges.teams, learnRefreshNotifier]) {
      this.own(changes.subscribe(this._catchUp));
    }
    this.own(serviceChanges.days.subscribe(() => this._followDay()));
    // Study time that the last run of the client didn't report goes into the outbox first, since the loader sends the
    // outbox's letters before it asks for data. A report sent later would make the tab load again.
    void StudyTime.recover()
      .catch((error) => reportError(error, 'uncaught'))
      .then(() => this._loader.load());
    void LearnSetting.load();
  }

  /** Loads even below another page, so that a learner who has chosen a book there, say, comes back to the new data. */
  private readonly _catchUp = () => {
    if (this._loader.hasRequest && !this.isInSight) void this._loader.catchUp();
  };

  /** Loads on a new day even below other pages: a study session that begins there needs that day's data. */
  private _followDay() {
    if (!isToday(this._loader.lastLoadTime)) this._catchUp();
  }

  private _followHomeTab() {
    const isCurrent = this.props.homeTabNotifier.value === HomeTab.learn;
    this._learnVisibilityDetector.value = isCurrent;
  }

  override didPushNext() {
    const routeAbove = routeOf(this)?.navigator?.currentRoute;
    // Below a dialog or a sheet, the tab can still be seen.
    if (!(routeAbove instanceof ModalRoute)) this._learnVisibilityDetector.value = false;
  }

  override didPopNext() {
    super.didPopNext();
    if (this.props.homeTabNotifier.value === HomeTab.learn) this._learnVisibilityDetector.value = true;
  }

  private async _loadStudy(): Promise<RespOfGetMyStudy | null> {
    void this._inviteBanner.current?.refresh();
    if (reportAppActiveTimeStamp && !isToday(reportAppActiveTimeStamp)) await reportAppActive({ forceReport: true });
    if ((await Connectivity.checkOrNone()) === 'none') return null;
    const isSameLearner = User.instance.watchLearner();
    let study = await LearnData.instance.loadingStudyData();
    for (; !study && this._retryCount < maxRetries; this._retryCount++) {
      await delay(retryDelay);
      if (!this.mounted || !isSameLearner()) return null;
      study = await LearnData.instance.loadingStudyData();
    }
    return study;
  }

  private _onStudyLoaded() {
    const { data: study, failure } = this._loader;
    if (!study || failure) return;
    const { status, vocPackage, finishVocPackage } = study;
    const book = status === StudyStatus.finished ? finishVocPackage?.vocPackage : vocPackage?.pack;
    void LearnData.instance.loadVocMasteryData(book?.packageId ?? null);
    if (status in StudyStatus) void DataHelper.putInt('is_planing', status);
    this._prepareTimer.start();
    void this._clockIn();
  }

  /**
   * Clocks the learner in if the day's study time is enough, then shows the dialogs that are due. A clock-in makes the
   * tab load again, which calls this once more: then `hasJustClockedIn` is true, and only the dialogs are left.
   */
  private async _clockIn() {
    const manager = ClockInManager.instance;
    const hasJustClockedIn = manager.count !== this._clockInCount;
    this._clockInCount = manager.count;
    if (!hasJustClockedIn) {
      const data = LearnData.instance;
      await manager.clockInTime(data.isCompletedClockIn(), data.getTodayLearnTime()).catch(console.error);
    }
    // If the tab was loaded below other pages, its dialogs wait until the learner is back.
    if (await onceUncovered(this)) DialogManager.instance.tryShowDialog({ disableShowExcitationToast: false });
  }

  private readonly _onTapStudyCallback = async ({ isRelearn }: { isRelearn: boolean }) => {
    await jumpToVideoStudyPage(this, false, 'study_main_card', { isRelearn });
  };

  override build() {
    this.follow(windowMetrics);
    return <div className={styles.tab}>{this._buildMain()}</div>;
  }

  private _buildMain() {
    const { data: study, failure } = this.follow(this._loader);
    if (study) {
      const hasBook = study.status === StudyStatus.studying || study.status === StudyStatus.finished;
      return hasBook ? this._buildStudy(study) : <LearnEmpty />;
    }
    if (failure) {
      return <LoadingErrorDefault errorType={failure.errorType} retryCallback={() => void this._loader.retry()} />;
    }
    return <LoadingBar initialShow />;
  }

  private _buildStudy(study: RespOfGetMyStudy) {
    return (
      <>
        <StatusIcons color="light" />
        <div className={styles.statusBar} />
        <div className={styles.scroll}>
          <div className={styles.sky} />
          <KivoSingleChildScrollView physics={physics}>
            <div className={styles.content}>
              <LearnMeterCard
                data={study}
                learnVisibilityDetector={this._learnVisibilityDetector}
                onTapStudyCallback={this._onTapStudyCallback}
              />
              <LearnEntries data={study} />
              <WeekAttendance canShowNew={study.reviewUnit?.reviewMode === 1} clockIn={study.weekClockIn} />
              {!Setting.isAppStoreInReview && <InviteBanner ref={this._inviteBanner} module="home" />}
            </div>
          </KivoSingleChildScrollView>
        </div>
      </>
    );
  }
}
