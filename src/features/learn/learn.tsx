import { createRef } from 'react';
import type { RespOfGetMyStudy } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { serviceChanges } from '~/data/service-changes';
import { Setting } from '~/data/setting';
import { isToday, studyDayWatch } from '~/data/study-day';
import { User } from '~/data/user';
import { Connectivity, type ConnectivityResult } from '~/host/connectivity';
import { DataHelper } from '~/host/data-center';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { retryTime } from '~/kit/pages/load';
import { HomeTab, type HomeTabNotifier } from '~/kit/router/home-tabs';
import { StatusIcons } from '~/kit/status-icons';
import { clock, Timer } from '~/toolkit/clock';
import { ModalRoute } from '~/toolkit/navigation/modal-route';
import { routeOf } from '~/toolkit/navigation/route-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { windowMetrics } from '~/toolkit/window';
import { InviteBanner } from '../invites/invite-banner';
import { DialogManager } from '../popups/dialog-manager';
import { ClockInManager } from '../session/clock-in-manager';
import { jumpToVideoStudyPage, prepareStudy } from '../session/jump-to-video-study-page';
import { LearnData } from '../session/learn-data';
import { learnRefreshNotifier } from '../session/learn-refresh-notifier';
import { LearnSetting } from '../session/learn-setting';
import { StudyStatus } from '../session/study-status';
import { reportAppActive, reportAppActiveTimeStamp } from '../welcome/report-app-active';
import { KivoLimitScrollPhysics } from './kivo-limit-scroll-physics';
import styles from './learn.module.css';
import { LearnEmpty } from './learn-empty';
import { LearnEntries } from './learn-entries';
import { LearnMeterCard } from './learn-meter-card';
import { LearnVisibilityDetector } from './learn-visibility-detector';
import { WeekAttendance } from './week-attendance';

/** How often the tab tries again by itself, in all its life. */
const maxRetries = 3;
const retryPause = 500;
/** How long the tab is left alone before the code of a study session is loaded. */
const restTime = 600;

const physics = new KivoLimitScrollPhysics();

/** One way to the service and back. */
interface Load {
  /** Something changed on the way, so that the answer may be old. */
  isOutdated: boolean;
}

/** The home page's first tab: the learner's day. */
export class Learn extends LifecycleState<{ homeTabNotifier: HomeTabNotifier }> {
  private readonly _inviteBanner = createRef<InviteBanner>();
  private readonly _learnVisibilityDetector = new LearnVisibilityDetector();
  private readonly _retry = this.own(
    new Timer(retryPause, () => void this._loadingData({ isBackground: this._studyResp !== null })),
  );
  private readonly _rest = this.own(new Timer(restTime, prepareStudy));
  /** Several reasons for it may come at once. */
  private readonly _backgroundRefresh = this.own(
    new Timer(0, () => {
      void this._inviteBanner.current?.refresh();
      void this._loadingData({ isBackground: true });
    }),
  );
  private _studyResp: RespOfGetMyStudy | null = null;
  private _failure: LoadingErrorType | null = null;
  private _load: Load | null = null;
  private _lastLoadTime = 0;
  private _retryCount = 0;

  override initState() {
    super.initState();
    LearnData.instance.isCrossUnitLearn = false;
    this.own(User.instance.learnerNotifier.subscribe(() => this._onLearnerChange()));
    for (const changes of [learnRefreshNotifier, Outbox.instance, serviceChanges.books, serviceChanges.teams]) {
      this.own(changes.subscribe(() => this._backgroundRefresh.start()));
    }
    this.own(studyDayWatch.subscribe(() => void this._followDay()));
    this.own(Connectivity.listen(this._onNetwork, () => {}));
    this.own(this.props.homeTabNotifier.subscribe(() => this._followHomeTab()));
    this._followHomeTab();
    void this._loadingData();
    void LearnSetting.load();
  }

  override dispose() {
    super.dispose();
    this._load = null;
  }

  private _followHomeTab() {
    const isCurrent = this.props.homeTabNotifier.value === HomeTab.learn;
    this._learnVisibilityDetector.value = isCurrent;
  }

  override didPushNext() {
    const above = routeOf(this)?.navigator?.currentRoute;
    // Below a dialog or a sheet the tab stays in sight.
    if (!(above instanceof ModalRoute)) this._learnVisibilityDetector.value = false;
  }

  override didPopNext() {
    super.didPopNext();
    if (this.props.homeTabNotifier.value === HomeTab.learn) this._learnVisibilityDetector.value = true;
  }

  /** What couldn't be loaded is tried again. */
  override onResume() {
    if (this._failure) this._backgroundRefresh.start();
  }

  private async _followDay() {
    if (!this._lastLoadTime) return;
    if (reportAppActiveTimeStamp && !isToday(reportAppActiveTimeStamp)) await reportAppActive({ forceReport: true });
    if (!isToday(this._lastLoadTime)) this._backgroundRefresh.start();
  }

  private _onLearnerChange() {
    // What is on its way is for another learner.
    this._load = null;
    this._refreshForeground();
    void LearnSetting.reload();
  }

  /** What changed while there was no network is still to be shown. */
  private readonly _onNetwork = (network: ConnectivityResult) => {
    if (network !== 'none' && this._failure) this._backgroundRefresh.start();
  };

  private _refreshForeground({ leastTime = 0 } = {}) {
    this.setState(() => {
      this._studyResp = null;
      this._failure = null;
    });
    Timer.run(leastTime, () => void this._loadingData());
  }

  private readonly _onRetry = () => this._refreshForeground({ leastTime: retryTime });

  /** Loads the learner's study. In the background, what shows stays until there is something newer. */
  private async _loadingData({ isBackground = false } = {}): Promise<void> {
    if (!this.mounted) return;
    if (this._load) {
      this._load.isOutdated = true;
      return;
    }
    const load: Load = { isOutdated: false };
    this._load = load;
    const isOffline = (await Connectivity.checkOrNone()) === 'none';
    const study = isOffline ? null : await LearnData.instance.loadingStudyData();
    if (load !== this._load) return;
    if (study) {
      this._lastLoadTime = clock.now();
      this._show(study);
      const clockedIn = (await this._clockIn(load)) && (await LearnData.instance.loadingStudyData());
      if (load !== this._load) return;
      if (clockedIn) this._show(clockedIn);
      else if (clockedIn === null) load.isOutdated = true;
    }
    this._load = null;

    if (!study && !isOffline && this._retryCount < maxRetries) {
      this._retryCount++;
      this._retry.start();
      return;
    }
    if (!study) {
      this.setState(() => {
        if (!isBackground) this._studyResp = null;
        this._failure = isOffline ? LoadingErrorType.NO_NETWORK : LoadingErrorType.NO_SERVER;
      });
    }
    if (load.isOutdated) void this._loadingData({ isBackground: true });
  }

  /** Clocks the learner in, where the day's study time is enough for it. True when that has changed the day. */
  private async _clockIn(load: Load): Promise<boolean> {
    const data = LearnData.instance;
    const manager = ClockInManager.instance;
    const { count } = manager;
    await manager
      .clockInTime(data.isCompletedClockIn(), data.getTodayLearnTime())
      .catch((error) => console.error(error));
    if (load !== this._load) return false;
    if (routeOf(this)?.isCurrent) DialogManager.instance.tryShowDialog({ disableShowExcitationToast: false });
    return manager.count !== count;
  }

  private _show(study: RespOfGetMyStudy) {
    const { status, vocPackage, finishVocPackage } = study;
    const book = status === StudyStatus.finished ? finishVocPackage?.vocPackage : vocPackage?.pack;
    void LearnData.instance.loadVocMasteryData(book?.packageId ?? null);
    if (status in StudyStatus) void DataHelper.putInt('is_planing', status);
    this._rest.start();
    this.setState(() => {
      this._studyResp = study;
      this._failure = null;
    });
  }

  private readonly _onTapStudyCallback = async ({ isRelearn }: { isRelearn: boolean }) => {
    await jumpToVideoStudyPage(this, false, 'study_main_card', { isRelearn });
  };

  override build() {
    this.follow(windowMetrics);
    return <div className={styles.tab}>{this._buildMain()}</div>;
  }

  private _buildMain() {
    const study = this._studyResp;
    if (study) {
      const hasBook = study.status === StudyStatus.studying || study.status === StudyStatus.finished;
      return hasBook ? this._buildStudy(study) : <LearnEmpty />;
    }
    if (this._failure) return <LoadingErrorDefault errorType={this._failure} retryCallback={this._onRetry} />;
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
