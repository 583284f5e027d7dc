import type { ExerciseBlock, RespOfGetAdvancedExercises } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { answerOf, type Reply } from '~/data/reply';
import { service } from '~/data/service';
import { AppLogUtil } from '~/host/app-log';
import { Connectivity } from '~/host/connectivity';
import { failureOf } from '~/kit/failure-of';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingError } from '~/kit/loading/loading-error';
import { LoadingErrorType } from '~/kit/loading/loading-error-type';
import { type LoadFailure, load } from '~/kit/pages/load';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { PageBundle } from '~/kit/router/routes';
import { ScreenUtil } from '~/kit/screen-util';
import { S } from '~/kit/texts';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { cubic } from '~/toolkit/animation/curves';
import { delay } from '~/toolkit/clock';
import { routeOf } from '~/toolkit/navigation/route-view';
import { WillPopScope } from '~/toolkit/navigation/will-pop-scope';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { NeverScrollableScrollPhysics } from '~/toolkit/scrolling/physics';
import { lifecycle } from '~/toolkit/window';
import { reportWrongContent } from '../feedback/report-wrong-content';
import { ExerciseScene } from '../questions/answer-result';
import { AnswerSource, createAsker } from '../questions/asker';
import type { ExerciseDataWrapper } from '../questions/exercise-data-wrapper';
import { QuestionBar } from '../questions/question-bar';
import { QuestionPage } from '../questions/question-page';
import { CloseBar } from '../rewards/close-bar';
import { logEventParams } from '../session/exercise-type';
import { OrientationState } from '../session/orientation-state';
import { ENTRY_FROM_CALENDAR, ENTRY_FROM_STUDY, isNewWordBookReview } from '../session/review-entry';
import { askableTypes } from '../session/review-setting';
import { EmptyReview } from './empty-review';
import styles from './exercise-review.module.css';
import { ReviewCompleted } from './review-completed';
import { ReviewRun } from './review-run';
import { isReviewGuideWanted, ReviewSettingGuide } from './review-setting-guide';
import { ReviewSettingPage } from './review-setting-page';
import { ReviewTime } from './review-time';

const slideTime = 333;
/** Milliseconds for the change to a newly loaded question: so few that it doesn't slide in. */
const changeTime = 10;
const slideCurve = cubic(0.32, 0.94, 0.6, 1);
const physics = new NeverScrollableScrollPhysics();
/** Milliseconds that the result waits, so that an open answer sheet can close first. */
const pauseBeforeResult = 200;

declare module '~/kit/router/routes' {
  interface Routes {
    '//exercise_review': { exercise_review_size?: number; exercise_review_type?: string; log_enter_from?: string };
  }
}

/** A review: one question after the other about learned words, or about those of the new-words book. */
export class ExerciseReviewPage extends OrientationState<{ bundle: PageBundle<'//exercise_review'> }> {
  private readonly _logEnterFrom = this.props.bundle.getString('log_enter_from', ENTRY_FROM_STUDY);
  private readonly _isNewWordBookReview = isNewWordBookReview(this._logEnterFrom);
  private readonly _logParams = {
    enter_from: this._logEnterFrom,
    review_type: this._isNewWordBookReview ? 'new_words_book' : 'overall',
  };
  private readonly _reviewRun = new ReviewRun();
  private readonly _reviewTime = new ReviewTime(this._logParams);
  private readonly _pageController = this.own(new PageController());
  /** The kinds of questions that the learner wants, a bit for each. */
  private _wantedTypes = askableTypes(this.props.bundle.getString('exercise_review_type'));
  /** The kinds that were asked for when questions were last loaded; null before that. */
  private _loadedTypes: bigint | null = null;
  private _exerciseBlocks: ExerciseBlock[] = [];
  private _errorType: LoadingErrorType | null = null;
  private _isLoading = false;
  private _isEmpty = false;
  private _isFinished = false;

  /** Whether the review isn't finished, and the learner hasn't left it. */
  private get _isUnderWay(): boolean {
    return !this._isFinished && Boolean(routeOf(this)?.isActive);
  }

  private readonly _asker = createAsker({
    scene: ExerciseScene.REVIEW,
    source: this._isNewWordBookReview ? AnswerSource.newWordBookReview : AnswerSource.review,
    next: (question) => this._nextQuestion(question),
    nextText: () => (this._reviewRun.isAtEnd ? '完成复习' : '继续学习'),
    answerResult: () => this._reviewTime.countAnswer(),
  });

  override initState() {
    super.initState();
    this.own(lifecycle.subscribe(() => this._didChangeAppLifecycleState()));
    void this._requestReviewSetting();
    void this._requestReviewInfo();
  }

  /** Ends the timing, unless `_leave` or `_finish` has done so. Reports the time only if a question was shown. */
  override dispose() {
    if (this._reviewRun.current) this._reviewTime.stop();
    else this._reviewTime.cancel();
  }

  private _didChangeAppLifecycleState() {
    if (lifecycle.value === 'resumed' && this._isUnderWay) this._reviewTime.start();
    if (lifecycle.value !== 'paused') return;
    ScreenUtil.keepOn(false);
    this._reviewTime.stop();
  }

  private async _requestReviewSetting(): Promise<LoadFailure | null> {
    const { data, failure } = await load(service.GetReviewPage({}));
    if (data) this._exerciseBlocks = data.exerciseBlocks;
    return failure;
  }

  /** Loads questions. If the learner has chosen other kinds by the time of the answer, asks again for those. */
  private async _requestReviewInfo() {
    if (this._isLoading) return;
    this._isLoading = true;
    let types: bigint;
    let isOffline: boolean;
    let reply: Reply<RespOfGetAdvancedExercises>;
    do {
      types = this._wantedTypes;
      reply = (await Connectivity.isWorthATry()) ? await this._getExercises(types) : null;
      isOffline = !reply && (await Connectivity.checkOrNone()) === 'none';
    } while (types !== this._wantedTypes);
    this._isLoading = false;
    if (!this._isUnderWay) return;
    const answer = answerOf(reply);
    if (answer) {
      this._loadedTypes = types;
      this._dealData(answer);
    } else if (this._reviewRun.current) {
      // The learner can go on with the questions that are there.
      ToastUtil.showShortToast(isOffline ? S.failure.checkNetwork : failureOf(reply));
    } else this._showError(isOffline ? LoadingErrorType.NO_NETWORK : LoadingErrorType.NO_SERVER);
  }

  private async _getExercises(exerciseCapable: bigint) {
    await Outbox.instance.settle();
    return service.GetAdvancedExercises({ exerciseCapable, source: Number(this._isNewWordBookReview) });
  }

  /** Shows the first of the loaded questions at once. Without any, the review is finished, or empty from the start. */
  private _dealData(response: RespOfGetAdvancedExercises) {
    const isFirst = !this._reviewRun.current;
    if (this._reviewRun.takeQuestions(response)) {
      if (isFirst) this._reviewTime.countQuestion();
      this._showNext(changeTime);
    } else if (response.index > 0) void this._finish();
    else {
      this.setState(() => {
        this._isEmpty = true;
      });
    }
  }

  private _showError(errorType: LoadingErrorType | null) {
    this.setState(() => {
      this._errorType = errorType;
    });
  }

  private readonly _retry = () => {
    this._showError(null);
    void this._requestReviewInfo();
    if (!this._exerciseBlocks.length) void this._requestReviewSetting();
  };

  /** Goes on from `question` to the next one, unless another question has taken its place already. */
  private _nextQuestion(question: ExerciseDataWrapper) {
    if (question !== this._reviewRun.current || !this._isUnderWay) return;
    this._reviewTime.countQuestion();
    this._showNext(slideTime);
  }

  private _showNext(milliseconds: number) {
    const question = this._reviewRun.next();
    if (!question) {
      void this._finish();
      return;
    }
    this.setState();
    void this._pageController.animateToPage(this._reviewRun.shownQuestions.length - 1, milliseconds, slideCurve);
    const { quizType, vocabulary } = logEventParams(question.exercise);
    AppLogUtil.onEventV3('enter_page', {
      content: 'exercise_review',
      quiz_type: quizType,
      vocabulary,
      ...this._logParams,
    });
  }

  private async _finish() {
    this._isFinished = true;
    this._reviewTime.stop();
    AppLogUtil.onEventV3('notice_popup_show', { content: 'exercise_finish' });
    await delay(pauseBeforeResult);
    // The learner may have left in the meantime.
    if (!routeOf(this)?.isActive) return;
    const page = (
      <ReviewCompleted
        answers={this._asker.answerLogs}
        entryFrom={this._logEnterFrom}
        isNewWordBookReview={this._isNewWordBookReview}
      />
    );
    void KivoRouter.navigatorFadeInPushByWidget(this, page, {
      navigatorType: 'pushReplacement',
      result: false,
    });
  }

  private readonly _gotoReviewSetting = () =>
    this.act(async () => {
      if (!this._exerciseBlocks.length) {
        const failure = await ToastUtil.showLoadingWhile(this, this._requestReviewSetting());
        // The settings mustn't open over an answer sheet, or if the learner has left meanwhile.
        if (!this._isUnderWay || !routeOf(this)?.isCurrent) return;
        if (failure) {
          ToastUtil.showShortToast(failure.message);
          return;
        }
      }
      isReviewGuideWanted.value = false;
      const types = await KivoRouter.navigatorPushByWidget(
        this,
        <ReviewSettingPage exerciseBlocks={this._exerciseBlocks} isNewWordBookReview={this._isNewWordBookReview} />,
      );
      if (typeof types !== 'bigint') return;
      this._wantedTypes = types;
      if (types !== this._loadedTypes) void this._requestReviewInfo();
    });

  private readonly _feedBack = () => {
    const exercise = this._reviewRun.current?.exercise;
    if (exercise) reportWrongContent(this, { entryFrom: 'question', exercise });
  };

  private readonly _leave = () => {
    AppLogUtil.onEventV3('click_button', { content: 'exercise_ing', button_type: 'quit_exercise' });
    this._reviewTime.stop();
    const returnsToPageBelow = this._isNewWordBookReview || this._logEnterFrom === ENTRY_FROM_CALENDAR;
    OrientationState.onBack(this, { backToHome: !returnsToPageBelow });
    return false;
  };

  private readonly _buildQuestion = (index: number) => {
    const question = this._reviewRun.shownQuestions[index];
    return question && <QuestionPage record={question} asker={this._asker} />;
  };

  protected override buildContent() {
    return <WillPopScope onWillPop={this._leave}>{this._buildView()}</WillPopScope>;
  }

  private _buildView() {
    if (this._isEmpty) return <EmptyReview onClose={() => OrientationState.onBack(this, { backToHome: false })} />;
    if (this._reviewRun.current) return this._buildQuestions();
    if (this._errorType) {
      return <LoadingError errorType={this._errorType} positiveCallback={this._retry} negativeCallback={this._leave} />;
    }
    return (
      <div className={styles.loading}>
        <LoadingBar initialShow isDarkTheme />
        <CloseBar onClose={this._leave} />
      </div>
    );
  }

  private _buildQuestions() {
    return (
      <div className={styles.session}>
        <KivoSpecialPageView
          controller={this._pageController}
          physics={physics}
          itemCount={this._reviewRun.shownQuestions.length}
          itemBuilder={this._buildQuestion}
        />
        <QuestionBar
          title={this._reviewRun.title}
          position={this._reviewRun.position}
          settingsLabel="复习设置"
          onBackPressed={this._leave}
          onFeedback={this._feedBack}
          onSettings={this._gotoReviewSetting}
        />
        <ReviewSettingGuide />
      </div>
    );
  }
}
