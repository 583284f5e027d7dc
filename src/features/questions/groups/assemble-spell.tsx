import type { FillExercise } from '~/data/messages';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { AnswerButtons } from '../answer-buttons';
import { ExerciseMaster, MasterPosition } from '../exercise-master';
import { type Gaps, LetterGroups } from '../gaps';
import { Pieces } from '../pieces';
import type { Question } from '../question';
import styles from './assemble-spell.module.css';
import { LetterCells } from './letter-cells';

const pageMargins = 56;

/** A word to be put together from groups of letters. */
export class AssembleSpell extends StatefulWidget<{ question: Question }> {
  private readonly _content = this.props.question.record.content as FillExercise;
  private readonly _groups = new LetterGroups(this._content);

  override initState() {
    const { answer } = this.props.question.record;
    if (answer) this._groups.placedOptions = answer as Gaps['placedOptions'];
  }

  private readonly _select = (group: number) => {
    const { question } = this.props;
    if (!question.isOpen) return;
    this.setState(() => this._groups.select(group));
    question.record.answer = this._groups.placedOptions;
    if (this._groups.isComplete) question.judge(this._groups.isRight);
  };

  override build() {
    const { question } = this.props;
    return (
      <div className={styles.question}>
        <p className={styles.meaning}>{this._content.stemDesc}</p>
        <LetterCells
          groups={this._groups}
          isJudged={!question.isOpen}
          width={windowMetrics.value.width - pageMargins}
        />
        <div className={styles.tip}>
          <ExerciseMaster position={MasterPosition.STEM} studyTimeTip={question.tip} />
        </div>
        <div className={styles.groups}>
          <Pieces gaps={this._groups} isDone={question.isFinished} onSelect={this._select} />
        </div>
        <AnswerButtons question={question} answer={this._content.answers.join('')} />
      </div>
    );
  }
}
