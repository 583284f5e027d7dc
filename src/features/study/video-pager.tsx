import { Outbox } from '~/data/outbox';
import { AppLogUtil } from '~/host/app-log';
import { ScreenUtil } from '~/kit/screen-util';
import { clock, Timer } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import {
  ScrollEndNotification,
  type ScrollNotification,
  ScrollStartNotification,
} from '~/toolkit/scrolling/notifications';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import type { AppLifecycleState } from '~/toolkit/window';
import { reportWrongContent } from '../feedback/report-wrong-content';
import { LearnBaseState } from '../session/learn-base-state';
import { LearnData } from '../session/learn-data';
import { OrientationState } from '../session/orientation-state';
import { ReportTimeManager, startAndEndSince, stretchSince } from '../session/report-time-manager';
import { StudyTime } from '../session/study-time';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';
import { SearchWordPopup } from '../video/search-word-popup';
import { DialogActionType } from './learn-stay-dialog-notifier';
import { MainLearnPage } from './main-learn-page';
import { StudyVerdicts } from './study-verdicts';
import { VideoPageLoadingDB } from './video-page-loading-db';
import { VideoPageLoadingVocId } from './video-page-loading-voc-id';
import styles from './video-pager.module.css';
import { VideoPagerProxy } from './video-pager-proxy';
import { type VideoPagerOptions, VideoPagerState } from './video-pager-state';
import { VideoPortraitTitleBar } from './video-portrait-title-bar';
import { VideoStudyDataType } from './video-study-data-wrapper';

const pageTypes = {
  [VideoStudyDataType.STUDY_UNIT_DATA]: MainLearnPage,
  [VideoStudyDataType.LOADING_NET_ACTION]: MainLearnPage,
  [VideoStudyDataType.LOADING_DB_ACTION]: VideoPageLoadingDB,
  [VideoStudyDataType.LOADING_VOC_ID_ACTION]: VideoPageLoadingVocId,
};

/** How many pages before and after the current one keep their word cards built. */
const keptPages = 5;

/** The pager of words. Each word has a page of its own, and all share one title bar. */
export class VideoPager extends LearnBaseState<VideoPagerOptions> {
  private readonly _pager = new VideoPagerState(this.props);
  private readonly _physics = new ClampingScrollPhysics();
  private _pageCount = this._pager.pageCount;
  private readonly _enteredAt = clock.now();
  /**
   * When this pager began to measure study time, on the steady clock. 0 while it doesn't, as in a study session, which
   * measures its own.
   */
  private _listTimeBegan = 0;

  override initState() {
    super.initState();
    const { dialogNotifier } = this._pager;
    this.dialogPositiveListener = () => {
      dialogNotifier.value = DialogActionType.POSITIVE_CLICK;
    };
    this.dialogNegativeListener = () => {
      dialogNotifier.value = DialogActionType.NEGATIVE_CLICK;
    };
    this.own(this._pager.subscribe(() => this._updatePageCount()));
    // A clip that is opened from an answer sheet counts for the learner who began the session or review below it.
    if (this.props.occasion !== 'answerSheet') session.noteLearner();
    this._beginListTime();
    this._rememberWord();
  }

  private _updatePageCount() {
    const { pageCount } = this._pager;
    if (pageCount === this._pageCount) return;
    this.setState(() => {
      this._pageCount = pageCount;
    });
  }

  override dispose() {
    super.dispose();
    ScreenUtil.keepOn(false);
    // Tells the service of skipped words whose unit hasn't come yet. Words that aren't skipped still have to be shown.
    const unsentRecords = this._pager.records.filter(({ studyStatus, isLoaded }) => studyStatus.isSkipped && !isLoaded);
    for (const record of unsentRecords) StudyVerdicts.send(record);
    if (unsentRecords.length) void Outbox.instance.sendAll();
    if (!this._pager.records.some(({ isLoaded }) => isLoaded)) this._listTimeBegan = 0;
    else if (this._pager.isLoadingFromVocId) this._reportListTime();
    else this._logStayPageEvent();
  }

  protected override didChangeAppLifecycleState(state: AppLifecycleState) {
    super.didChangeAppLifecycleState(state);
    if (state === 'paused') this._reportListTime();
    if (state === 'resumed') this._beginListTime();
  }

  /** Notes which word is seen now, so that the list from which the learner came can scroll to it afterwards. */
  private _rememberWord() {
    this.props.onWordSeen?.(this._pager.currentRecord.vocIdFromVocabularyBook);
  }

  private _logStayPageEvent() {
    const book = LearnData.instance.getPackInfo();
    AppLogUtil.onEventV3('stay_page', {
      content: 'word_page',
      enter_from: this._pager.enterFrom,
      stay_time: clock.now() - this._enteredAt,
      video_num: this._pager.videoCount,
      book_id: book?.packageId ?? 0,
      book_label: book?.label ?? '',
      unit: LearnData.instance.getDailyVocPackage()?.packUnit?.id ?? 0,
    });
    void LearnBaseState.reportStudyDuration();
  }

  private _beginListTime() {
    if (!this._pager.occasion.measuresStudyTime || session.sBookId) return;
    // The time still runs if the client was only inactive, and not paused.
    this._listTimeBegan ||= clock.steady();
    StudyTime.saveWhileRunning(this._runningListTime, () => this._reportListTime());
  }

  private readonly _runningListTime = () => {
    const { bookId, videoCount } = this._pager;
    return stretchSince(this._listTimeBegan, bookId, { exerciseNum: videoCount });
  };

  private _reportListTime() {
    const [began, exerciseNum] = [this._listTimeBegan, this._pager.videoCount];
    if (!began) return;
    this._listTimeBegan = 0;
    this._pager.videoCount = 0;
    void ReportTimeManager.instance.reportDuration(...startAndEndSince(began), this._pager.bookId, { exerciseNum });
  }

  private readonly _onPageChanged = (index: number) => {
    const previousIndex = this._pager.currentPageIndex;
    const wasSeen = this._pager.onPageChanged(index);
    this._rememberWord();
    if (!wasSeen) return;
    const word = this._pager.currentRecord.vocMeta;
    AppLogUtil.onEventV3('slide_vocabulary_card', {
      content: 'word_page',
      button_type: index < previousIndex ? 'slide_before' : 'slide_next',
      vocabulary: word?.vocabulary ?? '',
      voc_id: String(word?.vocId ?? ''),
    });
  };

  override onNotification(notification: ScrollNotification): undefined {
    if (notification.depth) return;
    if (notification instanceof ScrollStartNotification) this._pager.onScrollStart();
    if (notification instanceof ScrollEndNotification) this._pager.onScrollEnd();
  }

  protected override onBackPressed(): boolean | Promise<boolean> {
    if (SearchWordPopup.dismiss()) return false;
    if (this._pager.occasion.nextClosesPage) {
      Timer.run(0, () => ScreenUtil.showStatusBar());
      return true;
    }
    if (this._pager.isLoadingFromVocId) {
      OrientationState.onBack(this, { backToHome: false });
      return false;
    }
    this._pager.dialogNotifier.value = DialogActionType.SHOWING;
    return super.onBackPressed();
  }

  private readonly _onBack = async () => {
    if (await this.onBackPressed()) routeOf(this)?.close();
  };

  private readonly _onFeedback = () => {
    const { videoUnit, itemMeta, vocMeta, isLoaded } = this._pager.currentRecord;
    reportWrongContent(this, {
      entryFrom: 'word',
      itemId: /^\d+$/.test(itemMeta?.groupId ?? '') ? BigInt(itemMeta?.groupId ?? 0) : 0n,
      vocText: vocMeta?.vocabulary ?? '',
      vocId: vocMeta?.vocId ?? 0n,
      haveVideo: Boolean(videoUnit),
      haveMorpheme: !isLoaded || Boolean(vocMeta?.morpheme),
    });
  };

  private readonly _pageBuilder = (index: number) => {
    const record = this._pager.records[index];
    if (!record) return null;
    const Page = pageTypes[record.type];
    return <Page pager={this._pager} record={record} />;
  };

  /**
   * Whether a page near the current one stays built. Word cards do, since building one would hold up a swipe. Pages
   * with a player don't.
   */
  private readonly _isKeptAlive = (index: number): boolean => {
    const { records, currentPageIndex } = this._pager;
    const { isLoaded = false, hasPlayer = false, inheritedModel } = records[index] ?? {};
    const isCard = isLoaded && !hasPlayer && Boolean(inheritedModel?.videoCompleteLayerVisible);
    return isCard && Math.abs(index - currentPageIndex) <= keptPages;
  };

  protected override buildMainContent() {
    return (
      <VideoPagerProxy state={this._pager}>
        <div className={styles.pager}>
          <KivoSpecialPageView
            scrollDirection="vertical"
            controller={this._pager.pageController}
            physics={this._physics}
            itemCount={this._pageCount}
            itemBuilder={this._pageBuilder}
            keepAlive={this._isKeptAlive}
            onPageChanged={this._onPageChanged}
          />
          <VideoPortraitTitleBar pager={this._pager} onBack={this._onBack} onFeedback={this._onFeedback} />
        </div>
      </VideoPagerProxy>
    );
  }
}
