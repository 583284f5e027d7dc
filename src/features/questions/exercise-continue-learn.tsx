import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { showAnswerDialog } from './answer-sheet/show-answer-dialog';
import styles from './exercise-continue-learn.module.css';
import type { Question } from './question';

/** The foot of a finished question: a link that opens its answer sheet, and the button to go on. */
export class ExerciseContinueLearn extends StatefulWidget<{ question: Question }> {
  private readonly _showVocAnswer = () => void showAnswerDialog(this, this.props.question);

  override build() {
    const { asker, record } = this.props.question;
    return (
      <div className={styles.foot}>
        <KivoGestureDetector className={styles.link} onTap={this._showVocAnswer}>
          查看单词释义
          <Picture name="bottom_arr" width={12} height={8} className={styles.arrow} />
        </KivoGestureDetector>
        <div className={styles.button}>
          <KivoCornflowerButton
            text={asker.nextText()}
            height={isLandscape() ? 36 : 48}
            onPressed={() => asker.next(record)}
          />
        </div>
      </div>
    );
  }
}
