import type { ReactNode } from 'react';
import type { RespOfPrepareVocExam, UserVocPackagePlan } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { AppLogUtil } from '~/host/app-log';
import type { VideoPlayerController, VideoStatusListener } from '~/host/video-player-controller';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { KivoRouter } from '~/kit/router/kivo-router';
import { delay, Timer } from '~/toolkit/clock';
import { lifecycle } from '~/toolkit/window';
import { prepareStudy } from '../session/jump-to-video-study-page';
import { LandingChecker } from '../session/landing-checker';
import { VideoUtil } from '../video/video-util';
import { LandingStage, LandingStageData } from '../welcome/landing-stage-data';
import { PermissionDialog } from '../welcome/permission-dialog';
import { askForReminders } from './ask-for-reminders';
import { startFirstStudy } from './start-first-study';
import { stageTimes, testDescription, WelcomeStage } from './welcome-stage';

const { WELCOME, VOCABULARY_RESULT, STUDY_PLAN, PERMISSION } = WelcomeStage;

/** Milliseconds that the clip may stand still. After that, the layer that it leads up to is shown at once. */
const clipStallTimeout = 5000;
/** Milliseconds from the welcome's start until the first study's code begins to load, so that the clip loads first. */
const prepareDelay = 3000;
/** Milliseconds that the books still cover the clip after one was chosen, while the clip jumps to its next part. */
const seekTime = 300;

interface InheritedWelcomeWidgetProps {
  controller: VideoPlayerController;
  currentStage: WelcomeStage;
  /** The plan of the book that was chosen before the client was closed. */
  localPlan: UserVocPackagePlan | null;
  children: ReactNode;
}

/**
 * The welcome's state, which all layers over its clip share. Each part of the clip leads up to a layer, which shows
 * once that part has ended or was skipped.
 */
export class InheritedWelcomeWidget extends LifecycleState<InheritedWelcomeWidgetProps> implements VideoStatusListener {
  currentStage = this.props.currentStage;
  /** The plan that the learner is making. */
  localPlan = this.props.localPlan;
  /** The learner has come back from the plan to choose another book. */
  changingBook = false;
  /** Whether a change of the book leads back to the vocabulary test's result, and not to the list of all books. */
  planFromExamResult = false;
  prepareVocExamResp: RespOfPrepareVocExam | null = null;
  /** Which layers over the clip are shown. */
  readonly data = {
    imageCoverVisible: true,
    scriptVisible: true,
    skipButtonVisible: true,
    selectVocabularyBookVisible: false,
    studyPlanVisible: false,
    playButtonVisible: false,
    vocabularyTestVisible: false,
    vocabularyTestResultVisible: this.currentStage === VOCABULARY_RESULT,
  };

  private _positionMs = 0;
  /** Whether the stage's part of the clip is over: it has ended, was skipped or doesn't play. */
  private _isClipOver = this.currentStage === VOCABULARY_RESULT;
  private _isTestDescribed = false;
  private readonly _stallTimer = this.own(
    new Timer(clipStallTimeout, () => lifecycle.value === 'resumed' && this._endClip()),
  );

  override initState() {
    super.initState();
    const { controller } = this.props;
    controller.addStatusListener(this);
    this.own(controller.subscribe(this._followClip));
    if (!this._isClipOver) this._stallTimer.start();
    void this._prepareVocabularyData();
    this.own(Timer.run(prepareDelay, prepareStudy));
  }

  private async _prepareVocabularyData() {
    const answer = answerOf(await service.PrepareVocExam({}));
    if (answer?.avatarUrls.length) this.prepareVocExamResp = answer;
  }

  /** Shows and hides layers. */
  show(change: Partial<InheritedWelcomeWidget['data']>): void {
    this.setState(() => Object.assign(this.data, change));
  }

  private readonly _followClip = () => {
    const { isPlaying, position } = this.props.controller.value;
    const { start, end } = stageTimes[this.currentStage];
    // Ignores positions before this stage's part: the clip may still be jumping to it.
    if (!isPlaying || this._isClipOver || position < start) return;
    if (position !== this._positionMs) this._stallTimer.start();
    this._positionMs = position;
    if (this.data.imageCoverVisible || !this.data.skipButtonVisible) {
      this.show({ imageCoverVisible: false, skipButtonVisible: true });
    }
    if (!this._isTestDescribed && position > testDescription.start && position < testDescription.end) {
      this._isTestDescribed = true;
      AppLogUtil.onEventV3('enter_page', { content: 'vocabulary_test_describe' });
    }
    if (position >= end) this._endClip();
  };

  onCompleted(): void {
    this._endClip();
  }

  onFailed(): void {
    this._endClip();
  }

  /** Shows the layer that the clip leads up to, whether the clip got there, was skipped or doesn't play at all. */
  private _endClip() {
    if (this._isClipOver) return;
    this._isClipOver = true;
    this._stallTimer.cancel();
    void this.props.controller.pause();
    this.show({
      skipButtonVisible: false,
      vocabularyTestVisible: this.currentStage === WELCOME,
      studyPlanVisible: this.currentStage === STUDY_PLAN,
    });
    if (this.currentStage === WELCOME) AppLogUtil.onEventV3('enter_page', { content: 'vocabulary_test_entrance' });
    if (this.currentStage === PERMISSION) void this.checkPermission();
  }

  readonly skipToNextStage = () =>
    this.act(async () => {
      if (this._isClipOver || (this.currentStage === WELCOME && (await this.skipIfNotNeeded()))) return;
      AppLogUtil.onEventV3('click_button', { button_type: 'skip', position: this._logPosition });
      this._endClip();
      void this.props.controller.seekTo(stageTimes[this.currentStage].end);
    });

  private get _logPosition(): string {
    if (this.currentStage === STUDY_PLAN) return 'initial_book_setting';
    if (this.currentStage === PERMISSION) return 'initial_book_push_verify';
    const { start, end } = testDescription;
    return this._positionMs >= start && this._positionMs <= end ? 'vocabulary_test_describe' : 'anchor_welcome';
  }

  handleStageChange(stage: WelcomeStage): void {
    this.currentStage = stage;
    this._positionMs = 0;
    this._isClipOver = false;
    if (this.isInSight) this._play();
  }

  private _play() {
    VideoUtil.seekToPlayVideo(this.props.controller, Math.max(this._positionMs, stageTimes[this.currentStage].start));
    this._stallTimer.start();
  }

  /** Stops only the timer: the player pauses by itself when the page is covered or the client is left. */
  protected override onPause() {
    this._stallTimer.cancel();
  }

  protected override onResume() {
    if (!this._isClipOver) this._play();
  }

  /** Opens the home page and returns true if it turns out that the phone needs no welcome. */
  async skipIfNotNeeded(): Promise<boolean> {
    const isNotNeeded = (await LandingChecker.shouldSkipLanding()) && !(await LandingChecker.isDebugForceLanding());
    if (isNotNeeded) KivoRouter.navigatorBackToHomeNewCreate(this);
    return isNotNeeded;
  }

  /**
   * Goes on to the plan of the book that was chosen. Resolves once the books have disappeared: at once if the learner
   * had come back from a plan to change the book, else after `seekTime`.
   */
  async choosePlan(plan: UserVocPackagePlan, { isFromExamResult = false } = {}): Promise<void> {
    this.localPlan = plan;
    this.planFromExamResult = isFromExamResult;
    void LandingStageData.updateLandingStageData(new LandingStageData(true, LandingStage.bookChosen, plan));
    const booksHidden = { selectVocabularyBookVisible: false, vocabularyTestResultVisible: false };
    if (this.changingBook) {
      this.changingBook = false;
      this.show({ ...booksHidden, studyPlanVisible: true });
    } else {
      this.handleStageChange(STUDY_PLAN);
      await delay(seekTime);
      this.show(booksHidden);
    }
  }

  /** Goes back from the plan to the books. */
  changeBook(): void {
    this.changingBook = true;
    this.show({
      studyPlanVisible: false,
      vocabularyTestResultVisible: this.planFromExamResult,
      selectVocabularyBookVisible: !this.planFromExamResult,
    });
  }

  async checkPermission(): Promise<void> {
    AppLogUtil.onEventV3('enter_page', { content: 'initial_book_push_verify' });
    // The button that begins the study shows at once, whatever becomes of the question about reminders.
    this.show({ playButtonVisible: true, scriptVisible: false });
    const answer = await askForReminders(this, PermissionDialog.showPermissionDialog);
    if (answer && this.localPlan) this.localPlan.needRemind = Number(answer !== 'refused');
  }

  readonly jumpToStudy = () =>
    this.act(() =>
      startFirstStudy(this, this.localPlan, {
        popCurrent: true,
        onSaved: () => LandingStageData.updateLandingStageData(new LandingStageData(false, LandingStage.finished)),
      }),
    );

  protected override build() {
    return this.props.children;
  }
}
