import type { FillExercise } from '~/data/messages';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { isBlank } from '../../session/exercise-type';
import { AnswerButtons } from '../answer-buttons';
import { ExerciseMaster, MasterPosition } from '../exercise-master';
import pieces from '../pieces.module.css';
import type { Question } from '../question';
import styles from './assemble-spell.module.css';

/** What the cells of the word hold, and which of the groups are in use. */
interface Assembled {
  cells: string[];
  taken: number[];
}

/** A word to be put together from groups of letters. A group that is tapped again leaves the word. */
export class AssembleSpell extends StatefulWidget<{ question: Question }> {
  private readonly _content = this.props.question.record.content as FillExercise;
  private readonly _groups = this._content.options.filter(Boolean);
  private _assembled: Assembled = { cells: this._content.stems.filter(isBlank).map(() => ''), taken: [] };

  override initState() {
    const { answer } = this.props.question.record;
    if (answer) this._assembled = answer as Assembled;
  }

  private _select(index: number, group: string) {
    const { question } = this.props;
    if (!question.isOpen) return;
    const { cells, taken } = this._assembled;
    const isTaken = taken.includes(index);
    const cell = cells.indexOf(isTaken ? group : '');
    this.setState(() => {
      this._assembled = {
        cells: cells.with(cell, isTaken ? '' : group),
        taken: isTaken ? taken.filter((other) => other !== index) : [...taken, index],
      };
    });
    question.record.answer = this._assembled;
    if (!this._assembled.cells.includes('')) question.judge(this._assembled.cells.every(this._isRight));
  }

  private readonly _isRight = (text: string, cell: number) => text === this._content.answers[cell];

  private _lookOf(text: string, cell: number) {
    if (this.props.question.isOpen) return '';
    return this._isRight(text, cell) ? styles.right : styles.wrong;
  }

  override build() {
    const { question } = this.props;
    const { cells, taken } = this._assembled;
    return (
      <div className={styles.question}>
        <p className={styles.meaning}>{this._content.stemDesc}</p>
        <div className={styles.word} style={{ fontSize: fontSizeOf(cells) }}>
          {cells.map((text, cell) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a cell is known by its place
            <div key={cell} className={`${styles.cell} ${this._lookOf(text, cell)}`}>
              {text}
            </div>
          ))}
        </div>
        <div className={styles.tip}>
          <ExerciseMaster position={MasterPosition.STEM} studyTimeTip={question.tip} />
        </div>
        <div className={`${styles.groups} ${question.isFinished ? pieces.done : ''}`}>
          {this._groups.map((group, index) => (
            <KivoGestureDetector
              // biome-ignore lint/suspicious/noArrayIndexKey: groups may read alike, and stay where they are
              key={index}
              className={taken.includes(index) ? pieces.placed : pieces.piece}
              aria-pressed={taken.includes(index)}
              onTap={() => this._select(index, group)}
            >
              {group}
            </KivoGestureDetector>
          ))}
        </div>
        <AnswerButtons question={question} answer={this._content.answers.join('')} />
      </div>
    );
  }
}

const pageMargins = 56;
const cellGap = 8;
const cellPadding = 4;
const narrowestCell = 15;

/** A long word is written smaller, so that there is room for the cells that are still empty. */
function fontSizeOf(cells: string[]): number {
  const taken = cells.map((text) => cellGap + (text ? cellPadding : narrowestCell));
  const room = windowMetrics.value.width - pageMargins + cellGap - taken.reduce((sum, width) => sum + width, 0);
  return fittingFontSize(cells.join(''), room, 10, { fontSize: 28, fontWeight: 500 });
}
