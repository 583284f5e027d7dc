import type { FillExercise } from '~/data/messages';
import { TextLayoutView } from '~/kit/text-layout/text-layout-view';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import { isGap } from '../../session/exercise-type';
import { AnswerButtons } from '../answer-buttons';
import { letterSlot, letterSlotWidth } from '../answer-slot';
import { ExerciseGuideType, tryShowExerciseGuideDialog } from '../exercise-guide';
import { ExerciseMaster, MasterPosition } from '../exercise-master';
import type { Question } from '../question';
import { RightAnim } from '../right-anim';
import styles from './grid-spell.module.css';
import { MatrixLetterView } from './matrix-letter-view';
import { QuestionInfo } from './question-info';

const font = { fontSize: 28, fontWeight: 500 };

/** A word to be found in a grid of letters. */
export class GridSpell extends StatefulWidget<{ question: Question }> {
  private readonly _content = this.props.question.record.content as FillExercise;
  private readonly _letterGrid = new QuestionInfo(this._content.options, this._content.stems.filter(isGap).length);

  override initState() {
    const { answer } = this.props.question.record;
    if (Array.isArray(answer)) this._letterGrid.selectPoints = answer;
  }

  override didMount() {
    void tryShowExerciseGuideDialog(this, ExerciseGuideType.GRID);
  }

  private _trace(step: (grid: QuestionInfo) => void) {
    const { question } = this.props;
    if (!question.isOpen) return;
    this.setState(() => step(this._letterGrid));
    question.record.answer = this._letterGrid.selectPoints;
    if (this._letterGrid.isComplete)
      question.judge(this._letterGrid.getSelectInfo().join('') === this._content.answers.join(''));
  }

  private _buildSlots() {
    const { width, height, padding } = windowMetrics.value;
    const columnsWidth = width - 84 - padding.left - padding.right;
    const room = isLandscape() ? Math.max(columnsWidth - (height - 99), columnsWidth / 2) : width - 56;
    const { answerLength, isComplete } = this._letterGrid;
    const slotWidth = letterSlotWidth(this._content.stems, font, room);
    const letters = this._letterGrid.getSelectInfo();
    return Array.from({ length: answerLength }, (_, gap) => {
      return letterSlot(letters[gap] ?? '', isComplete ? this._content.answers[gap] : undefined, slotWidth);
    });
  }

  override build() {
    const { question } = this.props;
    const { stemDesc, stems, answers } = this._content;
    return (
      <div className={styles.question}>
        <div className={styles.word}>
          <p className={styles.reminder}>请连线完成单词</p>
          <p className={styles.meaning}>{stemDesc}</p>
          <TextLayoutView
            title={stems}
            answerInfo={this._buildSlots()}
            {...font}
            maxLine={6}
            align={isLandscape() ? 'center' : 'left'}
          />
          <div className={styles.tip}>
            <ExerciseMaster position={MasterPosition.STEM} studyTimeTip={question.tip} />
          </div>
          {question.rightNum !== null && (
            <div className={styles.praise}>
              <RightAnim rightNum={question.rightNum} />
            </div>
          )}
        </div>
        <div className={`${styles.room} ${question.isFinished ? styles.done : ''}`}>
          <div className={styles.grid}>
            <MatrixLetterView
              info={this._letterGrid}
              onPress={(point) => this._trace((grid) => grid.press(point))}
              onSlide={(point) => this._trace((info) => info.slide(point))}
              onRelease={() => this._trace((info) => info.release())}
            />
          </div>
        </div>
        <AnswerButtons question={question} answer={answers.join('')} />
      </div>
    );
  }
}
