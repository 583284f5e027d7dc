import type { FillExercise } from '~/data/messages';
import { TextLayoutView } from '~/kit/text-layout/text-layout-view';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { textWidth } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import { isBlank } from '../../session/exercise-type';
import { AnswerButtons } from '../answer-buttons';
import { answerSlot } from '../answer-slot';
import { ExerciseMaster, MasterPosition } from '../exercise-master';
import pieces from '../pieces.module.css';
import type { Question } from '../question';
import styles from './complete-sentence.module.css';

const wordFont = { fontSize: 18, fontWeight: 500 };

/** A sentence with gaps, and the words that may go into them. A word that is tapped again leaves its gap. */
export class CompleteSentence extends StatefulWidget<{ question: Question }> {
  private readonly _content = this.props.question.record.content as FillExercise;
  private readonly _slotWidth = Math.max(...this._content.options.map((option) => textWidth(option, wordFont))) + 10;
  /** For each gap the index of the option in it, or null. */
  private _filled: (number | null)[] = this._content.stems.filter(isBlank).map(() => null);

  override initState() {
    const { answer } = this.props.question.record;
    if (Array.isArray(answer)) this._filled = answer;
  }

  private _select(option: number) {
    const { question } = this.props;
    if (!question.isOpen) return;
    const isPlaced = this._filled.includes(option);
    const gap = this._filled.indexOf(isPlaced ? option : null);
    this.setState(() => {
      this._filled = this._filled.with(gap, isPlaced ? null : option);
    });
    question.record.answer = this._filled;
    if (this._filled.includes(null)) return;
    question.judge(this._filled.every((_, index) => this._wordIn(index) === this._content.answers[index]));
  }

  private _wordIn(gap: number): string {
    return this._content.options[this._filled[gap] ?? -1] ?? '';
  }

  private _slotOf(gap: number) {
    const isJudged = !this.props.question.isOpen && this._filled[gap] !== null;
    const right = isJudged ? (this._content.answers[gap] ?? '') : undefined;
    return answerSlot(this._wordIn(gap), { ...wordFont, right }, this._slotWidth);
  }

  override build() {
    const { question } = this.props;
    const { stemDesc, stems, options } = this._content;
    return (
      <div className={styles.question}>
        <p className={styles.translation}>{stemDesc}</p>
        <TextLayoutView
          title={stems}
          answerInfo={this._filled.map((_, gap) => this._slotOf(gap))}
          width={563}
          fontSize={20}
          fontWeight={500}
          maxLine={6}
          align={isLandscape() ? 'center' : 'left'}
        />
        <ExerciseMaster position={MasterPosition.STEM} studyTimeTip={question.tip} />
        <div className={`${styles.words} ${question.isFinished ? pieces.done : ''}`}>
          {options.map((option, index) => (
            <KivoGestureDetector
              // biome-ignore lint/suspicious/noArrayIndexKey: options may read alike, and stay where they are
              key={index}
              className={this._filled.includes(index) ? pieces.placed : pieces.piece}
              aria-pressed={this._filled.includes(index)}
              onTap={() => this._select(index)}
            >
              {option}
            </KivoGestureDetector>
          ))}
        </div>
        <AnswerButtons question={question} />
      </div>
    );
  }
}
