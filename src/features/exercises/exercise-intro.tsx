import { saveCountDownShowFlag } from '~/data/study-flags';
import { KivoRouter } from '~/kit/router/kivo-router';
import { ValueNotifier } from '~/toolkit/notifier';
import { ExerciseDataWrapper } from '../questions/exercise-data-wrapper';
import { LearnBaseState } from '../session/learn-base-state';
import { ExerciseCountDown } from './exercise-count-down';
import { ExerciseMain, type ExerciseMainProps } from './exercise-main';
import styles from './exercise-main.module.css';
import { NavigatorWidget } from './navigator-widget';

/** The countdown before the questions of a study unit. The learner can't go back from it. */
export class ExerciseIntro extends LearnBaseState<ExerciseMainProps> {
  private readonly _page = new ValueNotifier(0);

  override initState() {
    super.initState();
    void saveCountDownShowFlag();
  }

  protected override onBackPressed(): boolean {
    return false;
  }

  private readonly _startTransitionAnim = () => {
    const page = <ExerciseMain {...this.props} />;
    void KivoRouter.navigatorFadePushByWidget(this, page, { navigatorType: 'pushReplacement' });
  };

  protected override buildMainContent() {
    return (
      <div className={styles.session}>
        <ExerciseCountDown finishCountDown={this._startTransitionAnim} />
        <NavigatorWidget
          page={this._page}
          exercisesLen={ExerciseDataWrapper.ofAll(this.props.response.exerciseUnit?.exerciseList ?? []).length}
          onBackPressed={() => void this.onBackPressed()}
        />
      </div>
    );
  }
}
