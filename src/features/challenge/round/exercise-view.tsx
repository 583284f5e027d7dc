import { challengeHint } from '~/data/debug-settings';
import type { RespOfReportGameResult } from '~/data/messages';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { fitHeight } from '~/toolkit/text/fit';
import { isClientAway } from '~/toolkit/window';
import { questionPages, rightAnswerText } from '../kinds/question-pages';
import { CountDownBadge } from './count-down-badge';
import styles from './exercise-common.module.css';
import { ExerciseResultLoading } from './exercise-result-loading';
import type { Round } from './round';

export interface ExerciseViewProps {
  round: Round;
  /** Called with the service's answer to the report of the round. */
  completeCallback(response: RespOfReportGameResult): void;
}

/** The questions of a round, one after the other on the same card. */
export class ExerciseView extends LifecycleState<ExerciseViewProps> {
  private _hintedIndex = -1;

  override didMount() {
    if (this.isInSight && !isClientAway()) this.props.round.start();
    void this._showHint();
  }

  /** Starts the clock of a round that came while the learner was away. */
  protected override onResume() {
    this.props.round.start();
  }

  override didBuild() {
    void this._showHint();
  }

  private async _showHint() {
    const { questionIndex, question } = this.props.round;
    if (questionIndex === this._hintedIndex) return;
    this._hintedIndex = questionIndex;
    if (await challengeHint().catch(() => false)) ToastUtil.showLongToast(`答案：${rightAnswerText(question)}`);
  }

  override build() {
    const { round, completeCallback } = this.props;
    const { exercise } = this.follow(round);
    const QuestionPage = questionPages.get(exercise.exerciseType);
    return (
      <>
        <div className={styles.card}>
          <div key={round.questionIndex} ref={fitHeight} className={styles.question}>
            {QuestionPage && <QuestionPage round={round} />}
          </div>
        </div>
        {round.report && <ExerciseResultLoading report={round.report} completeCallback={completeCallback} />}
        <div className={styles.badge}>
          <CountDownBadge key={round.questionIndex} round={round} />
        </div>
      </>
    );
  }
}
