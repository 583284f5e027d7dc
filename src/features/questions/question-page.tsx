import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { windowMetrics } from '~/toolkit/window';
import { showAnswerDialog } from './answer-sheet/show-answer-dialog';
import type { Asker } from './asker';
import { ExerciseContinueLearn } from './exercise-continue-learn';
import type { ExerciseDataWrapper } from './exercise-data-wrapper';
import { Question } from './question';
import { type QuestionKind, questionKinds } from './question-kinds';
import styles from './question-page.module.css';
import { GradientRightAnim } from './right-anim';

export interface QuestionPageProps {
  record: ExerciseDataWrapper;
  asker: Asker;
}

/** Pixels by which a finished question can be scrolled past its end, so that its foot hides nothing. */
const footOverlap = 60;

/** One question on a page of its own, with a button to go on once it is finished. */
export class QuestionPage extends LifecycleState<QuestionPageProps> {
  private readonly _kind = questionKinds.get(this.props.record.exercise.exerciseType) as QuestionKind;
  private readonly _question: Question = this.own(
    new Question(this.props.record, this.props.asker, this._kind, async (verdict) => {
      await this._untilInSight();
      // Shows no answer sheet while the learner is turning the page to another question.
      if (this.find(KivoSpecialPageView)?.controller.position.isScrolling.value) return;
      await showAnswerDialog(this, this._question, verdict);
    }),
  );
  private _onSight = () => {};

  private async _untilInSight(): Promise<void> {
    if (this.isInSight) return;
    await new Promise<void>((resolve) => {
      this._onSight = resolve;
    });
  }

  protected override onResume() {
    this._onSight();
  }

  /** The widget around this page is built again at each step of the session, which changes nothing here. */
  override shouldComponentUpdate() {
    return false;
  }

  override build() {
    this.follow(windowMetrics);
    const { View, isPraisedByPage, hasOwnAnswers } = this._kind;
    const { tryCount, isOpen, isFinished, rightNum } = this.follow(this._question);
    const hasFoot = isFinished && !hasOwnAnswers;
    return (
      <div className={styles.page}>
        <KivoSingleChildScrollView trailing={hasFoot ? footOverlap : 0}>
          <div className={styles.content} aria-busy={!isOpen && !isFinished}>
            <View key={tryCount} question={this._question} />
          </div>
        </KivoSingleChildScrollView>
        {isPraisedByPage && rightNum !== null && (
          <div className={styles.praise}>
            <GradientRightAnim rightNum={rightNum} />
          </div>
        )}
        {hasFoot && (
          <div className={styles.foot}>
            <ExerciseContinueLearn question={this._question} />
          </div>
        )}
      </div>
    );
  }
}
