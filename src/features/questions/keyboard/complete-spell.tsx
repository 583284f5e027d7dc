import type { FillExercise } from '~/data/messages';
import { TextLayoutView } from '~/kit/text-layout/text-layout-view';
import { type AnswerInfo, WordMode } from '~/kit/text-layout/word';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import { isLandscape, windowMetrics } from '~/toolkit/window';
import { isGap } from '../../session/exercise-type';
import { AnswerButtons } from '../answer-buttons';
import { AnswerResult } from '../answer-result';
import { letterSlot, letterSlotWidth } from '../answer-slot';
import { ExerciseMaster, MasterPosition } from '../exercise-master';
import type { Question } from '../question';
import styles from './complete-spell.module.css';
import { VirtualKeyboardWidget } from './virtual-keyboard';

/** Whether the learner types this character. Others, such as a hyphen, stand in the word from the start. */
const isTyped = (answer: string) => /^[a-z]$/i.test(answer);
const isCapital = (answer: string) => answer !== answer.toLowerCase();

const font = { fontSize: 20, fontWeight: 500 };

/** A word with missing letters, which the learner types. */
export class CompleteSpell extends StatefulWidget<{ question: Question }> {
  private readonly _content = this.props.question.record.content as FillExercise;
  /** The right character for each gap. */
  private readonly _answers = this._content.stems.filter(isGap).map((_, gap) => this._content.answers[gap] ?? '');
  private _typedLetters = '';

  override initState() {
    const { answer } = this.props.question.record;
    if (typeof answer === 'string') this._typedLetters = answer;
  }

  private readonly _onKey = (key: string) => {
    const { question } = this.props;
    if (!question.isOpen) return;
    this.setState(() => {
      this._typedLetters = key === 'delete' ? this._typedLetters.slice(0, -1) : this._typedLetters + key;
    });
    question.record.answer = this._typedLetters;
    if (this._typedLetters.length < this._answers.filter(isTyped).length) return;
    question.judge(this._spelling.join('') === this._answers.join(''));
  };

  /** Built once, so that typing doesn't build the keyboard again. */
  private readonly _keyboard = <VirtualKeyboardWidget onTap={this._onKey} />;

  /** The character in each gap. Capitals are typed as small letters. */
  private get _spelling(): string[] {
    const typed = this._typedLetters[Symbol.iterator]();
    return this._answers.map((answer) => {
      if (!isTyped(answer)) return answer;
      const letter = typed.next().value ?? '';
      return isCapital(answer) ? letter.toUpperCase() : letter;
    });
  }

  override build() {
    const { question } = this.props;
    const { stemDesc, stems } = this._content;
    const isInLandscape = isLandscape();
    const slotWidth = letterSlotWidth(stems, font, windowMetrics.value.width - (isInLandscape ? 104 : 56));
    // Colours show at once which letters are right; after giving up, only when the question is finished.
    const isJudged = question.record.result === AnswerResult.unknown ? question.isFinished : !question.isOpen;
    const slots = this._spelling.map((text, gap) => {
      const answer = this._answers[gap] ?? '';
      const slot = letterSlot(text, isJudged ? answer : undefined, slotWidth);
      return isTyped(answer) ? slot : signSlot(slot);
    });
    // In landscape, the meanings stand in the sentence, since there is no room above it.
    const meanings = isInLandscape && stemDesc ? `（${stemDesc}）`.split('\n').map(meaningSlot) : [];
    return (
      <div className={styles.question}>
        <KivoSingleChildScrollView className={styles.scroll}>
          <div className={styles.stem}>
            {!isInLandscape && (
              <>
                <p className={styles.reminder}>请根据上下文完成拼写</p>
                <p className={styles.meaning}>{stemDesc}</p>
              </>
            )}
            <TextLayoutView
              title={[...stems.slice(0, -1), ...meanings.map(() => '#'), ...stems.slice(-1)]}
              answerInfo={[...slots, ...meanings]}
              {...font}
              align={isInLandscape ? 'center' : 'left'}
              revealsNextGap={question.isOpen}
            />
            <div className={styles.tip}>
              <ExerciseMaster position={MasterPosition.STEM} studyTimeTip={question.tip} />
            </div>
          </div>
        </KivoSingleChildScrollView>
        {question.isFinished ? <div className={styles.foot} /> : this._keyboard}
        <AnswerButtons question={question} answer={this._answers.join('')} />
      </div>
    );
  }
}

/** A sign such as a hyphen is drawn as text, and not as a gap of a letter's width. */
const signSlot = ({ span }: AnswerInfo): AnswerInfo => ({ wordMode: WordMode.Normal, span });

const meaningSlot = (text: string): AnswerInfo => ({
  wordMode: WordMode.Translation,
  span: { text, style: { fontSize: 12, fontWeight: 500, color: '#727892' } },
});
