import type { FillExercise } from '~/data/messages';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { AnswerButtons } from '../answer-buttons';
import { ExerciseMaster, MasterPosition } from '../exercise-master';
import { Gaps } from '../gaps';
import { Pieces } from '../pieces';
import type { Question } from '../question';
import styles from './complete-sentence.module.css';
import { FilledSentence } from './filled-sentence';

/** A sentence with gaps, and the words that may go into them. */
export class CompleteSentence extends StatefulWidget<{ question: Question }> {
  private readonly _content = this.props.question.record.content as FillExercise;
  private readonly _gaps = new Gaps(this._content);

  override initState() {
    const { answer } = this.props.question.record;
    if (answer) this._gaps.placedOptions = answer as Gaps['placedOptions'];
  }

  private readonly _select = (option: number) => {
    const { question } = this.props;
    if (!question.isOpen) return;
    this.setState(() => this._gaps.select(option));
    question.record.answer = this._gaps.placedOptions;
    if (this._gaps.isComplete) question.judge(this._gaps.isRight);
  };

  override build() {
    const { question } = this.props;
    const { stemDesc, stems } = this._content;
    return (
      <div className={styles.question}>
        <p className={styles.translation}>{stemDesc}</p>
        <FilledSentence
          stems={stems}
          gaps={this._gaps}
          isJudged={!question.isOpen}
          width={563}
          fontSize={20}
          fontWeight={500}
          maxLine={6}
          align={isLandscape() ? 'center' : 'left'}
        />
        <ExerciseMaster position={MasterPosition.STEM} studyTimeTip={question.tip} />
        <div className={styles.words}>
          <Pieces gaps={this._gaps} isDone={question.isFinished} onSelect={this._select} />
        </div>
        <AnswerButtons question={question} />
      </div>
    );
  }
}
