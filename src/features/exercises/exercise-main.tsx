import type { RespOfNextStudyUnit } from '~/data/messages';
import { Outbox } from '~/data/outbox';
import { orDefault, Setting } from '~/data/setting';
import { getNormalCompleteFlag } from '~/data/study-flags';
import { AppLogUtil } from '~/host/app-log';
import { KivoRouter } from '~/kit/router/kivo-router';
import { cubic } from '~/toolkit/animation/curves';
import { clock } from '~/toolkit/clock';
import { ValueNotifier } from '~/toolkit/notifier';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { reportWrongContent } from '../feedback/report-wrong-content';
import { ExerciseScene } from '../questions/answer-result';
import { AnswerSource, createAsker } from '../questions/asker';
import { ExerciseDataWrapper } from '../questions/exercise-data-wrapper';
import { QuestionPage } from '../questions/question-page';
import { logEventParams } from '../session/exercise-type';
import { LearnBaseState } from '../session/learn-base-state';
import { LearnData } from '../session/learn-data';
import { openNextStudyUnit, type StudySessionParams, studyCompletedRoute } from '../session/open-study-unit';
import { VideoFirstLoadingState as session } from '../session/video-first-loading-state';
import styles from './exercise-main.module.css';
import { NavigatorWidget } from './navigator-widget';

export interface ExerciseMainProps {
  /** The study unit whose questions are asked. */
  response: RespOfNextStudyUnit;
  sessionParams: StudySessionParams;
}

const slideTime = 333;
const slideCurve = cubic(0.32, 0.94, 0.6, 1);
const physics = new ClampingScrollPhysics();
/** The `nextTaskType` of a unit that ends the day's plan. */
const dayCompleted = 3;

/** Asks the questions of a study unit, one after the other. The learner can swipe back to earlier questions. */
export class ExerciseMain extends LearnBaseState<ExerciseMainProps> {
  private readonly _exercises = this.props.response.exerciseUnit?.exerciseList ?? [];
  private readonly _questions = ExerciseDataWrapper.ofAll(this._exercises);
  private _shownCount = 0;
  private readonly _page = new ValueNotifier(0);
  private _furthestPage = 0;
  private readonly _pageController = this.own(new PageController());
  private readonly _startedAt = clock.now();
  private _isFinished = false;
  private _skipsAnswers = false;

  private readonly _asker = createAsker({
    scene: ExerciseScene.EXERCISE,
    source: AnswerSource.exercise,
    next: (question) => this._nextQuestion(question),
    shouldNext: () => this._skipsAnswers,
  });

  override initState() {
    super.initState();
    void this._readSetting();
    this._addQuestion();
  }

  /** Goes on at once if the unit has no question. */
  override didMount() {
    if (!this._questions.length) void this._finishUnit();
  }

  private async _readSetting() {
    this._skipsAnswers = await orDefault(Setting.instance.getExerciseNext());
  }

  override dispose() {
    super.dispose();
    const book = LearnData.instance.getPackInfo();
    AppLogUtil.onEventV3('stay_page', {
      content: 'exercise_quiz',
      enter_from: this.props.sessionParams.log_enter_from,
      stay_time: clock.now() - this._startedAt,
      exercise_num: this._page.value + 1,
      book_id: book?.packageId ?? 0,
      book_label: book?.label ?? '',
      unit: LearnData.instance.getDailyVocPackage()?.packUnit?.id ?? 0,
    });
    void LearnBaseState.reportStudyDuration();
  }

  private _addQuestion() {
    const question = this._questions[this._shownCount];
    if (!question) return;
    this._shownCount++;
    session.sLogTotalExerciseCount++;
    const { quizType, vocabulary } = logEventParams(question.exercise);
    AppLogUtil.onEventV3('enter_page', {
      content: 'exercise_quiz',
      enter_from: this.props.sessionParams.log_enter_from,
      quiz_type: quizType,
      vocabulary,
    });
  }

  /** Goes to the question after `question`, not after the one in sight, so that a second tap skips none. */
  private _nextQuestion(question: ExerciseDataWrapper) {
    const nextIndex = this._questions.indexOf(question) + 1;
    if (nextIndex === this._questions.length) {
      void this._finishUnit();
      return;
    }
    if (nextIndex === this._shownCount) this.setState(() => this._addQuestion());
    void this._pageController.animateToPage(nextIndex, slideTime, slideCurve);
  }

  private readonly _onPageChanged = (index: number) => {
    const isBack = index < this._page.value;
    this._page.value = index;
    if (index > this._furthestPage) {
      this._furthestPage = index;
      return;
    }
    const { vocabulary, vocId } = logEventParams(this._questions[index]?.exercise);
    AppLogUtil.onEventV3('slide_vocabulary_card', {
      content: 'exercise_quiz',
      button_type: isBack ? 'slide_before' : 'slide_next',
      vocabulary,
      voc_id: String(vocId ?? ''),
    });
  };

  private async _finishUnit() {
    if (this._isFinished) return;
    this._isFinished = true;
    const { response, sessionParams } = this.props;
    await Outbox.instance.settle();
    // If the learner was signed out meanwhile, the guest must not see the page for the completed day. Opening the next
    // unit asks for a sign-in.
    if (response.nextTaskType !== dayCompleted || session.isSignedOut) {
      openNextStudyUnit(this, response.nextTaskType, sessionParams);
      return;
    }
    const route = (await getNormalCompleteFlag()) ? studyCompletedRoute : '//first_complete_video';
    void KivoRouter.navigatorFadePushBySchema(this, route, {
      navigatorType: 'pushReplacement',
      params: { ...sessionParams },
    });
  }

  private readonly _feedBack = () => {
    const exercise = this._questions[this._page.value]?.exercise;
    if (exercise) reportWrongContent(this, { entryFrom: 'question', exercise });
  };

  private readonly _buildQuestion = (index: number) => {
    const question = this._questions[index];
    return question && <QuestionPage record={question} asker={this._asker} />;
  };

  protected override buildMainContent() {
    return (
      <div className={styles.session}>
        <KivoSpecialPageView
          controller={this._pageController}
          physics={physics}
          itemCount={this._shownCount}
          itemBuilder={this._buildQuestion}
          onPageChanged={this._onPageChanged}
          front={
            <NavigatorWidget
              page={this._page}
              exercisesLen={this._questions.length}
              onBackPressed={() => void this.onBackPressed()}
              onFeedback={this._feedBack}
            />
          }
        />
      </div>
    );
  }
}
